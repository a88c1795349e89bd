/*
 * Lists the festival's limited sales and works out the reduced price of each. Ids run on from
 * 30401 in list order, and since the sales go in fours, moving a line also moves it to another
 * four.
 */
import type { CrossActivityLimitBuyRow } from '~/data/rows';
import { COINS, HERO_EXP, items, table } from './kit';

/**
 * tenths is the part of the old price that is still paid, not the part taken off: 1000 at 5 costs
 * 500, and 900 at 4 costs 360.
 */
type Sale = [
  item: number,
  num: number,
  price: number,
  tenths: number,
  stock: number,
  times: number,
  vip: number,
];

/** Four at a time; after some hours the next four take their place. */
const sales: Sale[] = [
  [20_016, 10, 1000, 5, 200, 2, 0],
  [20_104, 3, 900, 4, 100, 1, 2],
  [20_112, 50, 500, 5, 300, 3, 0],
  [20_102, 20, 800, 3, 50, 1, 4],
  [20_015, 10, 1000, 5, 200, 2, 0],
  [20_155, 40, 600, 4, 150, 2, 2],
  [HERO_EXP, 500_000, 400, 5, 300, 3, 0],
  [20_103, 10, 1200, 3, 50, 1, 5],
  [20_163, 30, 700, 5, 200, 2, 0],
  [20_180, 20, 800, 4, 150, 2, 2],
  [COINS, 1_000_000, 400, 5, 300, 3, 0],
  [20_182, 10, 1500, 4, 40, 1, 5],
  [20_111, 60, 600, 5, 200, 2, 0],
  [20_134, 30, 700, 4, 150, 2, 1],
  [20_175, 20, 500, 5, 300, 3, 0],
  [20_233, 20, 1600, 3, 40, 1, 6],
];

export default table<CrossActivityLimitBuyRow>(
  sales.map(([item, num, oldCost, tenths, allTimes, times, vip], i) => ({
    id: 30_401 + i,
    itemInfo: items([item, num]),
    oldCost,
    costNum: (oldCost * tenths) / 10,
    allTimes,
    times,
    vip,
  })),
);
