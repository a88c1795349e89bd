/*
 * Builds the dialog of former champions, a single list of formerKingItem rows in a modal of the
 * greatest height.
 */
import HeroKingHistoryFirstPlayerUI from '~/contests/heroKing/HeroKingHistoryFirstPlayerUI';
import { prefab } from '~/engine';
import { HIGHEST, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  HeroKingHistoryFirstPlayerUI,
  modal(
    Lang[105073],
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    list('players', 'module/heroKing/formerKingItem'),
  ),
);
