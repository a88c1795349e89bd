/*
 * One row of the friend list: portrait, place, name, level, reward and the state of the claim.
 */
import { prefab } from '~/engine';
import FriendNum from '~/events/help/FriendNum';
import { button, column, dot, flow, label, skin } from '~/ui/kit';
import { itemFace, portrait } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * The row is 124 high but its card 112, which leaves 12 between neighbours. The claim button and
 * the stamp lie in the same box of 132 by 60, so a row should show one or the other.
 */
export default prefab(
  FriendNum,
  column(
    { w: 608, h: 124 },
    skin(
      'card',
      { h: 112, dir: 'row', pad: [10, 16, 14, 16], gap: 14, align: 'center' },
      portrait('head', { size: 84 }),
      column(
        { grow: 1, gap: 6 },
        label('slot', '', { size: 18, color: 0xb9c4e4 }),
        flow(
          { h: 32, gap: 12, justify: 'start', align: 'center' },
          label('title', '', { size: 22 }),
          label('level', '', { size: 20, quality: 5 }),
        ),
      ),
      itemFace('reward', { size: 80 }),
      column(
        { w: 132, h: 60 },
        button('claimButton', Lang[100350], 'getBtn', { at: { left: 0, top: 0 } }, dot('dot')),
        stamp('已领取', { name: 'taken', at: { left: 0, top: 2 } }),
      ),
    ),
  ),
);
