/*
 * Shows a place mark beside a strip of rewards on one card; the strip grows into the width that
 * the mark leaves.
 */
import { prefab } from '~/engine';
import { column, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { placeMark } from '~/ui/kit/PlaceMark';
import { RankAwardItem } from '~/ui/kit/RankAwards';

const WIDTH = 504;

/**
 * The card is 8 lower than the cell, which keeps neighbouring rows apart.
 */
export default prefab(
  RankAwardItem,
  column(
    { w: WIDTH, h: 106 },
    skin(
      'card',
      { w: WIDTH, h: 98, dir: 'row', pad: [10, 12], gap: 8, align: 'center' },
      placeMark('place', { w: 124 }),
      rewardStrip('rewards', { size: 78, grow: 1 }),
    ),
  ),
);
