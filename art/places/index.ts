/**
 * Landscapes. Names that the game asks for:
 * - "fight/field/<map>" and "fight/field/min/<map>": the road behind the city; maps 10001 to 10011 are the
 *   eleven regions, higher numbers begin again
 */
import { recipe } from '../provider';
import { regions } from './regions';
import { paintRoad, ROAD } from './road';

const regionOf = (map: string) => {
  const index = (Number.parseInt(map, 10) || 1) - 1;
  return ((index % 100) + regions.length) % regions.length;
};

recipe(/^fight\/field\/(?:min\/)?(.+)$/, {
  ...ROAD,
  draw(ctx, [, map = '']) {
    const index = regionOf(map);
    paintRoad(ctx, regions[index]!, index + 1);
  },
});
