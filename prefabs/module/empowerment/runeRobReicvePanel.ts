/*
 * Shows the robbery reward dialog: a progress sentence, a reward strip and one slot for the claim
 * state.
 */
import RuneRobReicvePanel from '~/contests/rob/RuneRobReicvePanel';
import { prefab } from '~/engine';
import { button, column, flow, label, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';

/**
 * The sentence is split around 'progress' so only that part changes. The button and both stamps
 * share a centre near 252 and overlap, so one should show at a time.
 */
export default prefab(
  RuneRobReicvePanel,
  modal(
    '抢夺宝藏',
    {},
    flow(
      { h: 40, gap: 6, align: 'center' },
      label('', '成功抢夺', { size: 24 }),
      label('progress', '', { size: 24 }),
      label('', '次符文奖励：', { size: 24 }),
    ),
    rewardStrip('rewards', { size: 96, named: true, side: 'center' }),
    column(
      { h: 66 },
      button('@getBtn', '领取', 'claim', { w: 200, at: { left: 152, top: 3 } }),
      stamp('未达成', { name: 'weidacheng', isOut: true, at: { left: 186, top: 5 } }),
      stamp('已领取', { name: 'yilingqu', at: { left: 186, top: 5 } }),
    ),
  ),
);
