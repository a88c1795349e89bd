import type { ExchangeActivityRow } from '~/data/rows';
import { DIAMONDS, items, range, table } from './kit';

const TREASURE = 8;

/** What is exchanged on a day of an event: VIP level, how often, price, things. */
type Offer = readonly [vip: number, times: number, cost: string, gives: string];

/** The treasures of the king: what is good about a day, and something for the few. */
const treasures = (day: number): readonly Offer[] => [
  [0, 5, items([DIAMONDS, 30]), items([20_003, 10 + 2 * day])],
  [0, 3, items([DIAMONDS, 80]), items([20_016, 1], [10_001, 20_000 * day])],
  [0, 2, items([20_003, 40], [DIAMONDS, 50]), items([20_016, 2])],
  [2, 2, items([DIAMONDS, 200]), items([20_016, 3], [20_031, 1])],
  [10, 1, items([DIAMONDS, 500]), items([20_016, 8], [20_031, 3])],
];

/** Goods of events that are exchanged, a row for each. */
export default table<ExchangeActivityRow>(
  range(1, 7).flatMap(day =>
    treasures(day).map(([vip, times, costItem, itemInfo], i) => ({
      id: 1000 * TREASURE + 10 * day + i,
      type: TREASURE,
      group: 1,
      days: day,
      lv: 1,
      vip,
      times,
      costItem,
      itemInfo,
    })),
  ),
);
