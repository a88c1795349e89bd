import type { ActivityElevenRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, table } from './kit';

/** What a gift costs, and how many must want it. */
export const groupPrices = [6, 30, 68, 98, 198];
const groups = [300, 200, 120, 80, 40];
const tenths = [2, 3, 3, 4, 5];

const rewards = [
  items([20_016, 5], [COINS, 200_000]),
  items([20_016, 20], [20_015, 10]),
  items([20_104, 10], [HERO_EXP, 1_000_000]),
  items([20_103, 20], [20_155, 100]),
  items([20_182, 40], [20_104, 20], [20_016, 30]),
];

/** Gifts for groups. The first row is the box that all players have when enough gifts were bought. */
export default table<ActivityElevenRow>([
  {
    id: 1,
    isBigBox: 1,
    name: '0',
    value: 0,
    discount: 0,
    money: 0,
    people: 500,
    reward: items([DIAMONDS, 500], [20_016, 10], [COINS, 500_000]),
  },
  ...groupPrices.map((money, i) => ({
    id: i + 2,
    isBigBox: 0,
    name: String(i + 1),
    value: Math.round((10 * money) / tenths[i]!),
    discount: tenths[i]!,
    money,
    people: groups[i]!,
    reward: rewards[i]!,
  })),
]);
