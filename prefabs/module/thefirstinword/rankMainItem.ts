import RankMainItem from '~/contests/rankings/RankMainItem';
import { rankFace } from '~/contests/rankings/rankFaces';
import { prefab } from '~/engine';
import { column, label, skin, sprite } from '~/ui/kit';

const WIDTH = 608;

export default prefab(
  RankMainItem,
  column(
    { w: WIDTH, h: 112 },
    skin(
      'card',
      { w: WIDTH, h: 104, dir: 'row', pad: [8, 16, 8, 12], gap: 12, align: 'center' },
      column(
        { w: 64, h: 64 },
        sprite('medal', '', { w: 64, h: 64, at: { left: 0, top: 0 } }),
        label('place', '', { size: 24, w: 64, h: 34, fit: true, align: 'center', at: { left: 0, top: 15 } }),
      ),
      rankFace('face', 'clickFlameIcon', { grow: 1 }),
    ),
  ),
);
