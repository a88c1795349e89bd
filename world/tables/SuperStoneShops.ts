import type { SuperStoneShopRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, table, things } from './kit';

const HOLY_STONES = 10_030;
/** Sorts of the shop: a day's goods, and a week's. */
const DAY = 1;
const WEEK = 2;

/** What is offered: how often, for so many diamonds and stones, and what it is. */
type Good = readonly [times: number, diamonds: number, stones: number, itemId: number, num: number];

/** What can be had every day, and every week, whatever the set. */
const daily: readonly Good[] = [
  [5, 10, 5, COINS, 50_000],
  [5, 10, 5, HERO_EXP, 30_000],
  [3, 40, 10, 20_016, 1],
];
const weekly: readonly Good[] = [
  [5, 300, 60, 20_016, 10],
  [3, 200, 80, 20_103, 5],
];

/** The sets take turns. */
const sets: readonly (readonly [type: number, goods: readonly Good[]])[] = [
  [
    DAY,
    [
      [3, 30, 15, 20_102, 3],
      [2, 30, 20, 20_105, 2],
      [2, 20, 20, 20_112, 5],
    ],
  ],
  [
    DAY,
    [
      [3, 50, 15, 20_104, 1],
      [2, 30, 20, 20_155, 20],
      [2, 20, 20, 20_180, 2],
    ],
  ],
  [
    DAY,
    [
      [3, 20, 15, 20_134, 10],
      [2, 30, 20, 20_100, 30],
      [2, 20, 20, 20_163, 10],
    ],
  ],
  [
    WEEK,
    [
      [2, 300, 150, 20_106, 3],
      [2, 200, 120, 20_233, 20],
      [1, 500, 400, 20_815, 1],
    ],
  ],
  [
    WEEK,
    [
      [2, 300, 150, 20_170, 3],
      [2, 200, 120, 20_111, 60],
      [1, 500, 400, 20_014, 1],
    ],
  ],
];

/** What holy stones buy, together with diamonds. */
export default table<SuperStoneShopRow>(
  sets.flatMap(([type, own], set) =>
    [...(type === DAY ? daily : weekly), ...own].map(([times, diamonds, stones, itemId, num], i) => ({
      id: 100 * (set + 1) + i + 1,
      shopIndex: sets.slice(0, set + 1).filter(([one]) => one === type).length,
      type,
      costItem: things([1, DIAMONDS, diamonds], [1, HOLY_STONES, stones]),
      itemInfo: things([2, itemId, num]),
      times,
    })),
  ),
);
