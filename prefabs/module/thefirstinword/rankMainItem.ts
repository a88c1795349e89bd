/*
 * Builds one row of the ranking list for `RankMainItem`: a place mark, then a face that grows over
 * the remaining width and passes `clickFlameIcon` as its handler.
 */
import RankMainItem from '~/contests/rankings/RankMainItem';
import { rankFace } from '~/contests/rankings/rankFaces';
import { prefab } from '~/engine';
import { column, skin } from '~/ui/kit';
import { placeMark } from '~/ui/kit/PlaceMark';

const WIDTH = 608;

export default prefab(
  RankMainItem,
  column(
    { w: WIDTH, h: 112 },
    skin(
      'card',
      { w: WIDTH, h: 104, dir: 'row', pad: [8, 16, 8, 12], gap: 12, align: 'center' },
      placeMark('place'),
      rankFace('face', 'clickFlameIcon', { grow: 1 }),
    ),
  ),
);
