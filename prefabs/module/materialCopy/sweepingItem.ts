/*
 * Builds one entry of the sweeping list: its number above the rewards won.
 */
import SweepingItem from '~/contests/dungeons/SweepingItem';
import { prefab } from '~/engine';
import { column, label, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

/**
 * Width of both the column and its card. The contents need 110 (28 + 4 + 78) of the card's inner
 * 114.
 */
const WIDTH = 504;

export default prefab(
  SweepingItem,
  column(
    { w: WIDTH, h: 140 },
    skin(
      'card',
      { w: WIDTH, h: 130, pad: [8, 16], gap: 4 },
      label('number', '', { size: 20, h: 28, quality: 5 }),
      rewardStrip('rewards', { size: 78 }),
    ),
  ),
);
