import { prefab } from '~/engine';
import { column, label, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { RankAwardItem } from '~/ui/kit/RankAwards';

const WIDTH = 504;

export default prefab(
  RankAwardItem,
  column(
    { w: WIDTH, h: 106 },
    skin(
      'card',
      { w: WIDTH, h: 98, dir: 'row', pad: [10, 12], gap: 8, align: 'center' },
      column(
        { w: 124, h: 64 },
        sprite('medal', '', { w: 64, h: 64, at: { left: 30, top: 0 } }),
        label('place', '', { size: 22, w: 124, h: 34, fit: true, align: 'center', at: { left: 0, top: 15 } }),
      ),
      rewardStrip('rewards', { size: 78, grow: 1 }),
    ),
  ),
);
