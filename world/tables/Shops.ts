/*
 * Lists the goods of each shop in short form and expands them into rows at the end. A good names
 * an item, a price and any columns that differ from the defaults; the shop adds its type and
 * currency. The gear helper makes goods from the rows of Relics, MagicWeapons and DragonBalls, so
 * new gear in those tables goes on sale by itself. Its price is the star price times 1 + rarity: a
 * relic of star 7 and rarity 3 costs 150 × 2⁵ × 4 = 19200. The bargain helper fills quota, days
 * and old price for the second week.
 */
import type { ShopRow } from '~/data/rows';
import DragonBalls from './DragonBalls';
import { ASSISTS, DIAMONDS, HELPS, table } from './kit';
import MagicWeapons from './MagicWeapons';
import Relics from './Relics';

/** A thing, the price of one piece, and what else its row says. */
type Good = [itemId: number, price: number, more?: Partial<ShopRow>];

/** Gear of a kind, dearer with each star and rarity: nobody earns by breaking it up again. */
const gear = (
  itemType: number,
  rows: Record<number, { id: number; star: number; rarity?: number }>,
  price: (star: number) => number,
): Good[] =>
  Object.values(rows).map(({ id, star, rarity = 0 }) => [id, price(star) * (1 + rarity), { itemType }]);

/** Once, from a day of the role to the end of its second week. */
const bargain = (daysStart: number, before: number): Partial<ShopRow> => ({
  quota: 1,
  daysStart,
  daysEnd: 14,
  oldCost: `${DIAMONDS}_${before}`,
});

/** Goods by type of shop; each type takes one currency. */
const shops: { type: number; currency: number; functionID?: number; goods: Good[] }[] = [
  {
    type: 1,
    currency: DIAMONDS,
    goods: [
      [20_016, 100, { hotSale: 1 }],
      [20_015, 100],
      [20_030, 20],
      // What VIPs get at half price
      [20_002, 50, { vipCount: 0.5 }],
      [20_004, 50],
      [20_102, 30],
      [20_104, 100],
      [20_112, 20],
      [20_134, 10],
      [20_031, 200],
      [20_180, 60],
      [20_406, 100],
      // For a fortnight
      [20_103, 200, { hotSale: 1, daysStart: 20, daysEnd: 33 }],
    ],
  },
  {
    type: 2,
    currency: 10_006,
    functionID: 4,
    goods: [
      [20_016, 500],
      [20_112, 40],
      [20_815, 5000],
      [20_003, 50],
      [20_015, 500],
      [20_832, 150],
      [20_113, 30],
    ],
  },
  {
    type: 4,
    currency: 10_010,
    functionID: 10,
    goods: [
      [20_114, 100],
      [20_112, 16],
      [20_822, 300],
      [20_115, 400],
      [20_174, 10],
      [20_177, 10],
    ],
  },
  {
    type: 5,
    currency: 10_005,
    functionID: 8,
    goods: [
      [20_102, 100],
      [20_104, 400],
      [20_116, 10],
      [20_114, 150],
      [20_134, 60],
      [20_094, 20],
    ],
  },
  {
    type: 6,
    currency: 10_009,
    functionID: 12,
    goods: [
      [20_115, 500],
      [20_105, 200],
      [20_181, 80],
      [20_095, 30],
      [20_100, 20],
      [20_134, 80],
    ],
  },
  {
    // The legends' shop: each once, opened by stars
    type: 7,
    currency: DIAMONDS,
    functionID: 11,
    goods: [
      [20_112, 10, { stars: 6, num: 20, oldCost: '10002_60' }],
      [20_110, 50, { stars: 15, num: 100, oldCost: '10002_200' }],
      [20_102, 80, { stars: 25, num: 20, oldCost: '10002_300' }],
      [20_016, 150, { stars: 40, num: 3, oldCost: '10002_300' }],
      [20_104, 200, { stars: 60, num: 5, oldCost: '10002_500' }],
      [20_105, 300, { stars: 80, num: 5, oldCost: '10002_800' }],
      [20_406, 400, { stars: 100, num: 10, oldCost: '10002_1000' }],
      [20_031, 500, { stars: 120, num: 5, oldCost: '10002_1000' }],
      [20_052, 800, { stars: 150, num: 1, oldCost: '10002_1500' }],
      [20_106, 1200, { stars: 180, num: 10, oldCost: '10002_3000' }],
      [20_855, 160, { stars: 50, num: 1, oldCost: '10002_400' }],
    ],
  },
  {
    type: 8,
    currency: 10_011,
    functionID: 15,
    goods: [
      [20_103, 500],
      [20_106, 500],
      [20_182, 160],
      [20_181, 60],
      [20_101, 200],
      [20_107, 300],
    ],
  },
  {
    type: 11,
    currency: 10_019,
    functionID: 28,
    goods: [
      [20_110, 10],
      [20_111, 40],
      [20_170, 500],
      [20_179, 5],
      [20_180, 45],
      [20_178, 60],
      ...gear(9, Relics, star => 150 * 2 ** (star - 2)),
    ],
  },
  {
    // For those who open boxes with friends, and for those who helped
    type: 22,
    currency: HELPS,
    goods: [
      [20_016, 40],
      [20_102, 20],
      [20_104, 60, { quota: 10 }],
      [20_105, 80, { quota: 5 }],
      [20_181, 100, { quota: 5 }],
      [20_103, 300, { quota: 1 }],
    ],
  },
  {
    type: 23,
    currency: ASSISTS,
    goods: [
      [20_015, 40],
      [20_112, 10],
      [20_134, 10, { quota: 20 }],
      [20_115, 150, { quota: 5 }],
      [20_180, 60, { quota: 5 }],
      [20_052, 400, { quota: 1 }],
    ],
  },
  {
    // A bargain for each day of a role's second week
    type: 24,
    currency: DIAMONDS,
    goods: [
      [20_016, 300, { num: 6, ...bargain(8, 600) }],
      [20_104, 350, { num: 7, ...bargain(9, 700) }],
      [20_105, 450, { num: 8, ...bargain(10, 900) }],
      [20_015, 400, { num: 8, ...bargain(11, 800) }],
      [20_181, 600, { num: 15, ...bargain(12, 1200) }],
      [20_106, 800, { num: 4, ...bargain(13, 1600) }],
      [23, 1480, { itemType: 4, ...bargain(14, 2960) }],
    ],
  },
  {
    type: 21,
    currency: 10_017,
    goods: [
      [20_112, 4, { quota: 50 }],
      [20_016, 60, { quota: 10 }],
      [20_180, 20, { quota: 10, siegePoints: 100 }],
      [20_110, 8, { quota: 30, siegePoints: 100 }],
      [20_182, 80, { quota: 5, siegePoints: 250, power: 500_000 }],
      [20_103, 120, { quota: 5, siegePoints: 250, power: 1_000_000 }],
      [20_106, 100, { quota: 5, siegePoints: 500, power: 2_000_000 }],
      [20_816, 900, { quota: 1, siegePoints: 500, power: 4_000_000 }],
    ],
  },
  {
    type: 25,
    currency: 10_024,
    functionID: 38,
    goods: [
      [20_233, 500],
      [20_234, 40],
      [20_235, 500],
      [20_104, 300],
      [20_175, 30],
      [20_176, 280],
      ...gear(13, MagicWeapons, star => 2500 * (star - 3)),
    ],
  },
  {
    type: 31,
    currency: 10_020,
    functionID: 30,
    goods: [
      [20_155, 20],
      [20_171, 500],
      [20_183, 400],
      [20_016, 400],
      [20_175, 25],
      [20_156, 30],
    ],
  },
  {
    type: 63,
    currency: 20_266,
    functionID: 63,
    goods: [
      [20_163, 40],
      [20_164, 20],
      [20_184, 40],
      [20_161, 30],
      [20_158, 120],
      [20_182, 150],
      ...gear(12, DragonBalls, star => 60 * 2 ** (star - 3)),
    ],
  },
  // For coins of the wheel of fortune
  {
    type: 51,
    currency: 10_013,
    goods: [
      [20_014, 1500, { hotSale: 1 }],
      [20_052, 800],
      [20_106, 120],
      [20_104, 100],
      [20_016, 40],
      [20_015, 40],
      [20_114, 30],
      [20_102, 15],
      [20_112, 5],
    ],
  },
];

/**
 * In shop 1 the id is the item id, so an item may stand there only once. Elsewhere it is 100 ×
 * type + position: the first relic follows six goods in shop 11 and becomes 1107, and inserting a
 * good shifts the ids after it. With neighbouring types such as 21 to 25, a shop has room for 100
 * goods. The spread of more must stay last, as it overrides the defaults: item 20002 replaces
 * vipCount 0.8 by 0.5 yet keeps vipCountLevel 8. The functionID goes only on a shop's first row,
 * so whatever good comes first carries it.
 */
export default table<ShopRow>(
  shops.flatMap(({ type, currency, functionID, goods }) =>
    goods.map(([itemId, price, more], i) => ({
      // Things for diamonds are also sold by themselves, found by their own ids
      id: type === 1 ? itemId : 100 * type + i + 1,
      shopType: type,
      itemType: 2,
      itemId,
      num: 1,
      price: `${currency}_${price}`,
      oldCost: '',
      order: i + 1,
      quota: 0,
      hotSale: 0,
      stars: 0,
      ...(type === 1 && { vipCount: 0.8, vipCountLevel: 8 }),
      ...(i === 0 && functionID && { functionID }),
      ...more,
    })),
  ),
);
