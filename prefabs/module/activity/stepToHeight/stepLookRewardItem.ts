/*
 * Builds one cell of the floor prize list, a floor caption over a named prize strip. The 160 by
 * 168 card sits in a 168 by 176 column, which leaves 8 pixels each way between neighbours.
 */
import { prefab } from '~/engine';
import stepLookRewardItem from '~/events/pools/stepLookRewardItem';
import { column, label, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

export default prefab(
  stepLookRewardItem,
  column(
    { w: 168, h: 176 },
    skin(
      'card',
      { w: 160, h: 168, pad: [10, 8], gap: 6, align: 'center' },
      label('floor', '', { size: 22, quality: 5, align: 'center' }),
      rewardStrip('prize', { size: 84, named: true, side: 'center', w: 144 }),
    ),
  ),
);
