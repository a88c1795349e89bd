/*
 * Builds the modal of floor prizes: a fixed hint above a growing list named floors, whose cells
 * come from the stepLookRewardItem prefab.
 */
import { prefab } from '~/engine';
import lookStepRewardUI from '~/events/pools/lookStepRewardUI';
import { label, list, modal } from '~/ui/kit';

export default prefab(
  lookStepRewardUI,
  modal(
    '塔层大奖',
    { w: 580, h: 812, pad: [56, 24, 20, 24] },
    label('', '经过每层的最后一格，就能获得该层的大奖', { size: 20, align: 'center' }),
    list('floors', 'module/activity/stepToHeight/stepLookRewardItem', { grow: 1 }),
  ),
);
