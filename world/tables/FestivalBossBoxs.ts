import type { FestivalBossBoxRow } from '~/data/rows';
import { COINS, DIAMONDS, items, table } from './kit';

/** Boxes for the points of a hunter. */
export default table<FestivalBossBoxRow>(
  [1500, 3000, 6000, 10_000].map((need, i) => ({
    id: i + 1,
    need,
    award: items([DIAMONDS, 100 * (i + 1)], [COINS, 200_000 * (i + 1)], [20_016, 2 + 2 * i]),
  })),
);
