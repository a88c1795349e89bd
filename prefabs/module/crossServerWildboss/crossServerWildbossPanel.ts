/*
 * Builds the reward preview for a boss: sure drops first, then rare ones, each strip under its own
 * caption.
 */
import CrossServerWildbossPanel from '~/contests/bosses/CrossServerWildbossPanel';
import { prefab } from '~/engine';
import { label, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

export default prefab(
  CrossServerWildbossPanel,
  modal(
    '奖励预览',
    {},
    label('', '固定掉落', { size: 22, quality: 5 }),
    rewardStrip('sure', { size: 92 }),
    label('', '珍稀掉落', { size: 22, quality: 6 }),
    rewardStrip('rare', { size: 92 }),
  ),
);
