import type { ExchangeActivityRow } from '~/data/rows';
import { COINS, DIAMONDS, items, range, table } from './kit';

const TREASURE = 8;
const FLASH = 15;
const WEEKLY = 60;

/** What is exchanged: VIP level, how often, price, things, and what it cost before. */
type Offer = readonly [vip: number, times: number, cost: string, gives: string, before?: number];

const diamonds = (num: number): string => items([DIAMONDS, num]);

/** The treasures of the king: what is good about a day, and something for the few. */
const treasures = (day: number): readonly Offer[] => [
  [0, 5, diamonds(30), items([20_003, 10 + 2 * day])],
  [0, 3, diamonds(80), items([20_016, 1], [COINS, 20_000 * day])],
  [0, 2, items([20_003, 40], [DIAMONDS, 50]), items([20_016, 2])],
  [2, 2, diamonds(200), items([20_016, 3], [20_031, 1])],
  [10, 1, diamonds(500), items([20_016, 8], [20_031, 3])],
];

/** A sale of three days: each has goods for all, and better ones from VIP levels on. */
const flashes: readonly (readonly Offer[])[] = [
  [
    [0, 5, diamonds(60), items([20_016, 1])],
    [0, 3, diamonds(50), items([20_102, 3])],
    [0, 2, diamonds(120), items([20_104, 2])],
    [2, 3, diamonds(240), items([20_016, 4], [COINS, 100_000])],
    [5, 2, diamonds(480), items([20_105, 4], [20_102, 10])],
    [9, 1, diamonds(1280), items([20_106, 4], [20_181, 10])],
  ],
  [
    [0, 5, diamonds(60), items([20_015, 1])],
    [0, 3, diamonds(50), items([20_112, 5])],
    [0, 2, diamonds(100), items([20_134, 20])],
    [2, 3, diamonds(240), items([20_015, 4], [COINS, 100_000])],
    [5, 2, diamonds(480), items([20_115, 2], [20_112, 30])],
    [9, 1, diamonds(1280), items([20_110, 100], [20_111, 20])],
  ],
];

/** Bargains of a week, each to be had once. */
const weeks: readonly (readonly Offer[])[] = [
  [
    [0, 1, diamonds(100), items([20_016, 2], [COINS, 50_000]), 250],
    [1, 1, diamonds(180), items([20_104, 3], [20_102, 2]), 360],
    [3, 1, diamonds(300), items([20_016, 6]), 600],
    [5, 1, diamonds(500), items([20_105, 5], [20_102, 10]), 1200],
    [8, 1, diamonds(900), items([20_106, 3], [20_181, 8]), 2000],
    [12, 1, diamonds(1800), items([20_103, 6], [20_182, 8]), 4500],
  ],
  [
    [0, 1, diamonds(100), items([20_015, 2], [COINS, 50_000]), 250],
    [1, 1, diamonds(180), items([20_112, 20], [20_134, 10]), 500],
    [3, 1, diamonds(300), items([20_015, 6]), 600],
    [5, 1, diamonds(500), items([20_115, 2], [20_112, 30]), 1400],
    [8, 1, diamonds(900), items([20_180, 20], [20_178, 10]), 2000],
    [12, 1, diamonds(1800), items([20_052, 3], [20_111, 30]), 4500],
  ],
];

/** Rows of an event's offers, with ids of their own for each group and day. */
const rows = (type: number, group: number, offers: readonly Offer[], days = 0): ExchangeActivityRow[] =>
  offers.map(([vip, times, costItem, itemInfo, oldCost], i) => ({
    id: 1000 * type + 100 * (group - 1) + 10 * days + i,
    type,
    group,
    days,
    lv: 1,
    vip,
    times,
    costItem,
    itemInfo,
    ...(oldCost && { oldCost }),
  }));

/** Goods of events that are exchanged, a row for each. */
export default table<ExchangeActivityRow>([
  ...range(1, 7).flatMap(day => rows(TREASURE, 1, treasures(day), day)),
  ...flashes.flatMap((offers, i) => rows(FLASH, i + 1, offers)),
  ...weeks.flatMap((offers, i) => rows(WEEKLY, i + 1, offers)),
]);
