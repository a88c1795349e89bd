/*
 * Puts the same four goods into several event shops and checks their states, their order and who
 * sees them at all. The rows are loaded once into the shared `modelData`; each test then pairs a
 * made-up server record with a buyer and reads the result of `offersOf`.
 */
import { beforeAll, expect, test } from 'vitest';
import { tables } from '../../../world/tables';
import { Sale } from '../kit/offer';
import modelData from '../modelData';
import { type EventShop, offersOf, shops } from './eventShops';

/** Two goods for all, one for VIP 2, one for VIP 12; the first and the third are cheap. */
const goods = [
  [1, 0, 3, 10],
  [2, 0, 3, 100],
  [3, 2, 3, 10],
  [4, 12, 1, 100],
] as const;
/**
 * Ids are built from the type, so good 2 of type 15 is 1502. Type 60 gets a limit of 1 because its
 * log holds bare ids, which can't count further.
 */
const exchange = (type: number) =>
  goods.map(([i, vip, times, price]) => ({
    id: 100 * type + i,
    type,
    group: 1,
    lv: 60,
    vip,
    times: type === 60 ? 1 : times,
    costItem: `10002_${price}`,
    itemInfo: '20016_1',
  }));
const { kingTreasure, flashSale, weekly, magic } = shops;

beforeAll(() => {
  const rows = [8, 15, 60].flatMap(exchange);
  modelData.addData({
    ...structuredClone(tables),
    ExchangeActivitys: Object.fromEntries(rows.map(row => [row.id, row])),
    MagicShops: Object.fromEntries(
      goods.map(([i, needVipLv, dailyQuota, price]) => [
        8100 + i,
        { id: 8100 + i, needVipLv, dailyQuota, cost: `10002_${price}`, reward: '20016_1' },
      ]),
    ),
  } as never);
});

/**
 * Good 1 is used up in either form of the log: "801_3" meets its limit of 3, and with `once` the
 * bare id "6001" meets a limit of 1.
 */
const told = (first: number, once = false) => ({
  groupId: 1,
  taskId: [1, 2, 3, 4].map(i => first + i),
  exchangeLog: once ? String(first + 1) : `${first + 1}_3`,
  magicShopLog: `${first + 1}_3`,
});
const { Open, Locked, Dear, Bought } = Sale;

test.each<[what: string, EventShop, first: number]>([
  ["the king's treasures", kingTreasure, 800],
  ['the shop of the week', weekly, 6000],
  ['the shop of mages', magic, 8100],
])('%s: what can be had, what is locked, what is too dear, what was bought', (_, shop, first) => {
  const listed = (vipLv: number, diamonds: number) =>
    offersOf(
      shop,
      told(first, shop === weekly),
      { vipLv, level: 61, has: price => price.every(({ num }) => num <= diamonds) },
      { day: 1 },
    ).map(({ id, sale }) => [id - first, sale]);
  // At VIP 0 with 99 diamonds, good 2 lacks one diamond, while good 4 costs 100 as well but counts
  // as locked: the VIP level outranks the price.
  expect(listed(0, 99)).toEqual([
    [3, Locked],
    [4, Locked],
    [2, Dear],
    [1, Bought],
  ]);
  // Having just as much is enough
  expect(listed(2, 100)).toEqual([
    [2, Open],
    [3, Open],
    [4, Locked],
    [1, Bought],
  ]);
  // VIP 12 unlocks everything, so only the price still divides the goods: 10 is within 99, 100
  // isn't.
  expect(listed(12, 99)).toEqual([
    [3, Open],
    [2, Dear],
    [4, Dear],
    [1, Bought],
  ]);
});

test('the flash sale lists what the player may buy first, whatever it costs', () => {
  // `has` refuses every price, yet good 2 must come out open, since `ignoresPrice` keeps the price
  // from being asked.
  const buyer = { vipLv: 0, level: 61, has: () => false };
  const listed = offersOf(flashSale, told(1500), buyer, { day: 1 });
  expect(listed.map(({ id, sale }) => [id - 1500, sale])).toEqual([
    [2, Open],
    [3, Locked],
    [4, Locked],
    [1, Bought],
  ]);
});

test('goods are there from a role level on, those of the flash sale above it; the week sells what the server names', () => {
  const count = (shop: EventShop, level: number, body = told(0)) =>
    offersOf(shop, body, { level }, { day: 1 }).length;
  expect([count(kingTreasure, 59), count(kingTreasure, 60)]).toEqual([0, 4]);
  // The rows ask for level 60 and the shop takes one off the role's level: 60 counts as 59 and
  // sees nothing, 61 counts as 60 and sees all four.
  expect([count(flashSale, 60), count(flashSale, 61)]).toEqual([0, 4]);
  expect(count(weekly, 60, { ...told(6000, true), taskId: [6002, 6003] })).toBe(2);
});
