import type { MineRankAwardRow } from '~/data/rows';
import { COINS, DIAMONDS, items, table } from './kit';

/** Players, paid each night, and servers, paid once a week: places and the diamonds of the first. */
const kinds = [
  { type: 1, places: ['1', '2', '3', '4:10', '11:20', '21:50'], diamonds: 200 },
  { type: 2, places: ['1', '2', '3', '4:10'], diamonds: 600 },
];

export default table<MineRankAwardRow>(
  kinds.flatMap(({ type, places, diamonds }) =>
    places.map((ranking, i) => {
      const share = 1 - i / (places.length + 1);
      return {
        id: 100 * type + i + 1,
        type,
        ranking,
        award: items([DIAMONDS, diamonds * share], [20_016, 5 * share], [COINS, 1000 * diamonds * share]),
      };
    }),
  ),
);
