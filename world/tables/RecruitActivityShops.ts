/*
 * Builds the exchange shops of the draw events, from the goods listed here and from those of
 * ringDraws. Both go through shop, which numbers the rows and sets the price.
 */
import type { RecruitActivityShopRow } from '~/data/rows';
import { items, table, things } from './kit';
import { type RingGoods, ringDraws } from './ringDraws';

/**
 * In order: kind, id, count, price and times.
 */
type Goods = RingGoods;

/** What the tokens of the events for draws are good for. */
const goods: Record<number, Goods[]> = {
  10: [
    [3, 31_701, 1, 300, 1],
    [3, 30_701, 1, 80, 2],
    [3, 30_702, 1, 80, 2],
    [3, 30_601, 1, 20, 5],
    [2, 20_114, 1, 15, 10],
    [2, 20_112, 10, 5, 20],
  ],
  11: [
    [4, 22, 1, 300, 1],
    [4, 8, 1, 80, 2],
    [4, 17, 1, 20, 5],
    [2, 20_106, 1, 15, 10],
    [2, 20_102, 2, 5, 20],
  ],
  12: [
    [6, 60_009, 1, 300, 1],
    [6, 61_007, 1, 80, 4],
    [6, 62_006, 1, 40, 8],
    [2, 20_163, 5, 5, 20],
  ],
  13: [
    [5, 80_707, 1, 300, 1],
    [5, 80_601, 1, 60, 4],
    [5, 80_602, 1, 60, 4],
    [2, 20_180, 2, 5, 20],
  ],
};

/**
 * With token 0 the price is asked in score and costItem stays empty.
 */
const shop = (type: number, token: number, rows: readonly Goods[]) =>
  rows.map(([kind, id, count, price, times], i) => ({
    id: 100 * type + i + 1,
    type,
    shopIndex: 1,
    itemInfo: things([kind, id, count]),
    ...(token ? { costItem: items([token, price]) } : { costItem: '', costScore: price }),
    times,
  }));

/**
 * Integer keys come out in ascending order, so types 10 to 13 get tokens 20311 to 20314; a smaller
 * key would shift them all.
 */
export default table<RecruitActivityShopRow>([
  ...Object.entries(goods).flatMap(([type, rows], event) => shop(Number(type), 20_311 + event, rows)),
  ...ringDraws.flatMap(({ type, token, goods: rows }) => shop(type, token, rows)),
]);
