/*
 * Lays out one season reward row: rank icon, rank name and a reward strip that takes the remaining
 * width.
 */
import IntegralArenaAwardItem_sj from '~/contests/integral/IntegralArenaAwardItem_sj';
import { prefab } from '~/engine';
import { column, label, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

/**
 * The card is 104 high in a cell of 116, which keeps 12 between stacked rows.
 */
export default prefab(
  IntegralArenaAwardItem_sj,
  column(
    { w: 592, h: 116 },
    skin(
      'card',
      { dir: 'row', h: 104, pad: [10, 16], gap: 12, align: 'center' },
      sprite('rankIcon', '', { w: 76, h: 76 }),
      label('rankName', '', { size: 24, quality: 5, w: 120, h: 32, fit: true }),
      rewardStrip('rewards', { size: 76, grow: 1 }),
    ),
  ),
);
