/*
 * Lets the player pick a mate from a list, or pay gold to search for others. The text for an empty
 * list shares the growing column with the list. The gap in the bottom row pushes price and button
 * to the right, away from the note about the daily reset.
 */
import GloryTeamSelectFriendUI from '~/contests/glory/GloryTeamSelectFriendUI';
import { prefab } from '~/engine';
import { button, column, flow, gap, label, list, modal, row, sprite } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  GloryTeamSelectFriendUI,
  modal(
    Lang[101449],
    { w: 640, h: 880, pad: [60, 16, 24, 16] },
    column(
      { grow: 1 },
      list('list', 'module/gloryTeam/gloryTeamSelectFriendItem'),
      nothing('empty', '暂时没有人可以并肩作战', { icon: 'sign/friend' }),
    ),
    row(
      { h: 60, gap: 12, align: 'center' },
      label('', '每天24:00重置所有奖励', { size: 18 }),
      gap(),
      flow(
        { h: 32, w: 84, gap: 4, justify: 'end', align: 'center' },
        sprite('', 'icon/gold', { w: 28, h: 28 }),
        label('price', '', { size: 20 }),
      ),
      button('', Lang[101448], 'search', { look: 'Blue' }),
    ),
  ),
);
