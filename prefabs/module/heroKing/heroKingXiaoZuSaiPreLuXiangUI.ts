/*
 * Builds the dialog of earlier group stage bouts, with a heading line above a list of kingBoutItem
 * rows, the same row the group dialog uses.
 */
import HeroKingXiaoZuSaiPreLuXiangUI from '~/contests/heroKing/HeroKingXiaoZuSaiPreLuXiangUI';
import { prefab } from '~/engine';
import { HIGHEST, label, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  HeroKingXiaoZuSaiPreLuXiangUI,
  modal(
    Lang[105212],
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    label('head', '', { size: 22, h: 30, quality: 5, self: 'center', align: 'center' }),
    list('bouts', 'module/heroKing/kingBoutItem'),
  ),
);
