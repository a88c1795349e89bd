import type { ActivityGrouponBoxRow, ActivityGrouponRow } from '~/data/rows';
import { COINS, DIAMONDS, items, table } from './kit';

/** VIP level, price and the one before, and what it brings. */
type Offer = readonly [vip: number, price: number, before: number, gives: string];

const offers: readonly Offer[] = [
  [0, 100, 300, items([20_016, 2], [20_015, 2], [COINS, 100_000])],
  [1, 300, 900, items([20_104, 6], [20_102, 5])],
  [3, 600, 1800, items([20_105, 8], [20_181, 6])],
  [6, 1200, 3600, items([20_106, 4], [20_103, 4], [20_182, 4])],
];

export default table<ActivityGrouponRow>(
  offers.map(([vip, price, oldCost, itemInfo], i) => ({
    id: i + 1,
    vip,
    times: 1,
    costItem: items([DIAMONDS, price]),
    oldCost,
    itemInfo,
  })),
);

/** So many buyers open a box of an offer; together they hold nearly as much as it costs. */
const needs = [10, 30, 60, 100];

export const boxes = table<ActivityGrouponBoxRow>(
  offers.flatMap(([, price], offer) =>
    needs.map((needTimes, i) => ({
      id: 10 * (offer + 1) + i + 1,
      grouponId: offer + 1,
      needTimes,
      itemInfo: items(
        [DIAMONDS, (price * (i + 1)) / 20],
        [[COINS, 20_016, 20_102, 20_104][i]!, i ? i : 50_000],
      ),
    })),
  ),
);
