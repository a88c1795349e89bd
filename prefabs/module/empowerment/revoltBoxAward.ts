/*
 * Shows a chest's rewards above a single slot for its claim state.
 */
import RevoltBoxAward from '~/contests/bosses/RevoltBoxAward';
import { prefab } from '~/engine';
import { button, column, label, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';

/**
 * Button, stamp and label lie over each other in the 200 by 64 slot and all start visible, so the
 * component should leave only one showing.
 */
export default prefab(
  RevoltBoxAward,
  modal(
    '宝箱奖励',
    {},
    label('titleText', '', { size: 24, align: 'center', quality: 5 }),
    rewardStrip('rewards', { size: 96, side: 'center' }),
    column(
      { h: 64, w: 200, self: 'center' },
      button('@claimButton', '领取', 'claim', { w: 200, at: { left: 0, top: 0 } }),
      stamp('已领取', { name: 'taken', at: { left: 34, top: 2 } }),
      label('@below', '未达成', {
        size: 24,
        align: 'center',
        quality: 6,
        at: { left: 0, right: 0, top: 14 },
      }),
    ),
  ),
);
