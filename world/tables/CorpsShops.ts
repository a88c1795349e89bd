/*
 * Turns a short list of item, stack size and price into the rows of the legion shop, priced in
 * CONTRIBUTION.
 */
import type { CorpsShopRow } from '~/data/rows';
import { CONTRIBUTION, table } from './kit';

/** What the legion's shop may show, whole stacks at a price each. */
const goods: [itemId: number, num: number, price: number][] = [
  [20_016, 1, 400],
  [20_015, 1, 400],
  [20_016, 5, 1800],
  [20_102, 10, 600],
  [20_104, 2, 500],
  [20_112, 20, 400],
  [20_116, 30, 300],
  [20_114, 5, 500],
  [20_110, 50, 500],
  [20_155, 50, 800],
  [20_095, 5, 900],
  [20_181, 5, 1500],
  [20_002, 2, 200],
  [20_004, 2, 200],
];

/**
 * Ids follow the place in the list, so a line put in the middle renumbers those after it. The
 * first becomes id 1 with goods 2_20016_1.
 */
export default table<CorpsShopRow>(
  goods.map(([itemId, num, price], i) => ({
    id: i + 1,
    goods: `2_${itemId}_${num}`,
    price: `${CONTRIBUTION}_${price}`,
    showDiscount: 0,
  })),
);
