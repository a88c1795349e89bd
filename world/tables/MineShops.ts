import type { MineShopRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, table, things } from './kit';

/** Kind and id of a thing, how many of it there are in one, the score for it, and how often a day. */
const goods = [
  [2, 20_016, 1, 6000, 5],
  [2, 20_015, 1, 4000, 5],
  [2, 20_104, 5, 3000, 10],
  [2, 20_105, 5, 5000, 10],
  [2, 20_110, 100, 2500, 10],
  [10, 65_104, 1, 20_000, 2],
  [6, 60_004, 1, 12_000, 3],
  [2, 20_134, 2, 8000, 5],
  [2, DIAMONDS, 50, 15_000, 2],
  [2, HERO_EXP, 50_000, 1000, 20],
  [2, COINS, 50_000, 1000, 20],
] as const;

/** What the score of the mines buys. */
export default table<MineShopRow>(
  goods.map(([kind, id, num, costScore, times], i) => ({
    id: i + 1,
    costScore,
    times,
    itemInfo: things([kind, id, num]),
  })),
);
