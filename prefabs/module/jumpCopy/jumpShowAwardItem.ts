/*
 * Lays out one award row, a title beside a reward strip. The 8 of padding inside the 116 keeps the
 * cards of neighbouring rows apart.
 */
import JumpShowAwardItem from '~/campaign/JumpShowAwardItem';
import { prefab } from '~/engine';
import { card, column, label } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

export default prefab(
  JumpShowAwardItem,
  column(
    { w: 484, h: 116, pad: [0, 0, 8, 0] },
    card(
      { grow: 1 },
      label('T_instance', '', { size: 26, quality: 5, w: 100, align: 'center' }),
      rewardStrip('content', { size: 76, grow: 1, h: 76 }),
    ),
  ),
);
