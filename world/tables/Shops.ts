import type { ShopRow } from '~/data/rows';
import { table } from './kit';

type Good = [itemId: number, num: number, price: number, quota?: number];

/** Goods by type of shop; each type takes one currency. */
const shops: { type: number; currency: number; functionID?: number; goods: Good[] }[] = [
  {
    type: 1,
    currency: 10_002,
    goods: [
      [20_016, 1, 280],
      [20_015, 1, 280],
      [20_030, 1, 20],
      [20_002, 1, 50],
      [20_004, 1, 50],
      [20_102, 1, 30],
      [20_104, 1, 100],
      [20_112, 1, 20],
      [20_134, 1, 10],
      [20_031, 1, 200],
      [20_032, 1, 500],
      [20_406, 1, 100],
    ],
  },
  {
    type: 2,
    currency: 10_006,
    functionID: 4,
    goods: [
      [20_016, 1, 500, 1],
      [20_112, 5, 200],
      [20_815, 1, 5000, 1],
      [20_003, 1, 50],
    ],
  },
  {
    type: 4,
    currency: 10_010,
    functionID: 10,
    goods: [
      [20_114, 1, 100],
      [20_112, 5, 80],
      [20_822, 1, 300],
    ],
  },
  {
    type: 5,
    currency: 10_005,
    functionID: 8,
    goods: [
      [20_102, 1, 100],
      [20_104, 1, 400],
      [20_116, 10, 100],
    ],
  },
  {
    type: 6,
    currency: 10_009,
    functionID: 12,
    goods: [
      [20_115, 1, 500],
      [20_105, 1, 200],
      [20_181, 5, 400],
    ],
  },
  {
    type: 8,
    currency: 10_011,
    functionID: 15,
    goods: [
      [20_103, 1, 500],
      [20_106, 1, 500],
      [20_182, 5, 800],
    ],
  },
  {
    type: 11,
    currency: 10_019,
    functionID: 28,
    goods: [
      [20_110, 10, 100],
      [20_111, 5, 200],
      [20_170, 1, 500],
    ],
  },
  {
    type: 25,
    currency: 10_024,
    functionID: 38,
    goods: [
      [20_233, 1, 500],
      [20_234, 5, 200],
      [20_235, 1, 500],
    ],
  },
  {
    type: 31,
    currency: 10_020,
    functionID: 30,
    goods: [
      [20_155, 10, 200],
      [20_171, 1, 500],
      [20_183, 5, 2000],
    ],
  },
  {
    type: 63,
    currency: 20_266,
    functionID: 63,
    goods: [
      [20_163, 5, 200],
      [20_164, 10, 200],
      [20_184, 5, 200],
    ],
  },
];

export default table<ShopRow>(
  shops.flatMap(({ type, currency, functionID, goods }) =>
    goods.map(([itemId, num, price, quota = 0], i) => ({
      id: 100 * type + i + 1,
      shopType: type,
      itemType: 2,
      itemId,
      num,
      price: `${currency}_${price}`,
      oldCost: '',
      order: i + 1,
      quota,
      hotSale: type === 1 && i === 0 ? 1 : 0,
      stars: 0,
      ...(type === 1 && { vipCount: 0.8, vipCountLevel: 8 }),
      ...(i === 0 && functionID && { functionID }),
    })),
  ),
);
