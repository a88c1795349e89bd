/*
 * Lays out one player line where a tap on the line calls look and the added button calls agree.
 */
import { prefab } from '~/engine';
import LegionOtherAdminItem from '~/legion/home/LegionOtherAdminItem';
import { playerLine } from '~/social/PlayerLine';
import { button } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  LegionOtherAdminItem,
  playerLine(
    'player',
    { w: 608, on: 'look' },
    button('', Lang[101215], 'agree', { at: { right: 14, top: 32 } }),
  ),
);
