/*
 * Turns short tuples into shop rows, taking name and description from the item table, with empty
 * text where an item has no entry.
 */
import type { FestivalBossShopRow } from '~/data/rows';
import Items from './Items';
import { COINS, HERO_EXP, items, table } from './kit';
import { petEggs } from './Pets';

/**
 * The position gives the row id, 30601 + index. The eggs stand last, so a change in their number
 * leaves the ids before them alone.
 */
const goods: [item: number, num: number, cost: number, times: number][] = [
  [20_016, 5, 50, 3],
  [20_015, 5, 50, 3],
  [20_104, 1, 120, 2],
  [20_103, 5, 150, 2],
  [20_182, 3, 200, 1],
  [20_155, 20, 60, 5],
  [20_112, 30, 40, 5],
  [HERO_EXP, 100_000, 20, 10],
  [COINS, 200_000, 20, 10],
  ...petEggs.map(({ id }): [number, number, number, number] => [id, 1, 800, 1]),
];

/** Goods for the festival's tokens. */
export default table<FestivalBossShopRow>(
  goods.map(([item, num, cost, times], i) => ({
    id: 30_601 + i,
    name: Items[item]?.name ?? '',
    desc: Items[item]?.desc ?? '',
    itemInfo: items([item, num]),
    cost,
    times,
  })),
);
