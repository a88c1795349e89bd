/*
 * Makes the rows of the festival gifts by giving forRuns a first id, the number of gifts and a
 * callback that looks up gift i.
 */
import type { CrossActivityPriceGiftRow } from '~/data/rows';
import { forRuns } from './festival';
import { COINS, HERO_EXP, items, table } from './kit';

/**
 * The awards are packed into strings once, here, and the rows only pass them on.
 */
const gifts: [name: string, price: number, award: string][] = [
  ['召唤礼包', 1000, items([20_016, 10], [COINS, 200_000])],
  ['寻宝礼包', 1000, items([20_015, 10], [20_112, 30])],
  ['进阶礼包', 2000, items([20_104, 5], [HERO_EXP, 500_000])],
  ['星辰礼包', 3000, items([20_155, 100], [20_163, 50])],
  ['至尊礼包', 5000, items([20_103, 20], [20_102, 50], [20_182, 10])],
];

/** Gifts that become cheaper with the festival's points. */
export default table<CrossActivityPriceGiftRow>(
  forRuns(30_201, gifts.length, (groupId, i, id) => {
    // The ! relies on i staying below gifts.length, the count given to forRuns.
    const [name, price, award] = gifts[i]!;
    return { id, groupId, name, price, award };
  }),
);
