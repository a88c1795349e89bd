import type { MagicShopRow } from '~/data/rows';
import { COINS, items, table } from './kit';

/** VIP level, exchanges a day, what is paid and what is got. */
type Exchange = readonly [needVipLv: number, dailyQuota: number, cost: string, reward: string];

/** Stuff of mages: what lies around becomes something that is wanted. */
const exchanges: readonly Exchange[] = [
  [0, 5, items([20_174, 20]), items([20_175, 2])],
  [0, 5, items([20_179, 20]), items([20_180, 1])],
  [0, 3, items([20_155, 10]), items([20_156, 2], [COINS, 50_000])],
  [0, 2, items([20_155, 20], [20_156, 5]), items([20_157, 3])],
  [2, 3, items([20_175, 10]), items([20_176, 2])],
  [5, 2, items([20_157, 5]), items([20_158, 2], [20_161, 5])],
  [9, 1, items([20_158, 5], [20_176, 5]), items([20_159, 2], [20_171, 1])],
];

export default table<MagicShopRow>(
  exchanges.map(([needVipLv, dailyQuota, cost, reward], i) => ({
    id: 8101 + i,
    needVipLv,
    dailyQuota,
    cost,
    reward,
  })),
);
