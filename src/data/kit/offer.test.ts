/*
 * Checks `offerState` case by case, then the list that `shopOrder` makes of its results. The cases
 * lean on the order of its checks: many rows meet two conditions at once, and the expected state
 * shows which one wins.
 */
import { expect, test } from 'vitest';
import { type Bought, type Buyer, type OfferRow, offerState, Sale, shopOrder } from './offer';

/**
 * With limit 0 nothing is counted down, so `left` stays infinite even after 99 purchases.
 */
const always = Number.POSITIVE_INFINITY;
const asks = [{ id: 10002, num: 80 }];
/**
 * A purse that looks at the first amount alone, which is enough because `asks` has just one.
 */
const held = (num: number) => (asked: typeof asks) => asked[0]!.num <= num;
const vip1 = { sale: Sale.Locked, left: 1, lock: ['vip', 1] } as const;

// The columns are name, row, buyer, what was bought, day of the server and expected state.
test.each<[string, Omit<OfferRow, 'id'>, Buyer, Bought, number, ReturnType<typeof offerState>]>([
  ['for everybody', {}, {}, '', 1, { sale: Sale.Open, left: 1 }],
  ['bought counts before all else', { vip: 5, lastDay: 3 }, {}, '13|3', 9, { sale: Sale.Bought, left: 0 }],
  ['the id of another', {}, {}, [13, 33], 1, { sale: Sale.Open, left: 1 }],
  ['the last of some', { limit: 3 }, {}, [3, 7, 3], 1, { sale: Sale.Open, left: 1 }],
  ['all of some', { limit: 3 }, {}, '7_1|3_4', 1, { sale: Sale.Bought, left: 0 }],
  ['any number', { limit: 0 }, {}, '3_99', 1, { sale: Sale.Open, left: always }],
  ['the first day', { firstDay: 3, lastDay: 5 }, {}, '', 3, { sale: Sale.Open, left: 1 }],
  ['the last day', { firstDay: 3, lastDay: 5 }, {}, '', 5, { sale: Sale.Open, left: 1 }],
  ['too late', { firstDay: 3, lastDay: 5 }, {}, '', 6, { sale: Sale.Out, left: 0 }],
  [
    'the day comes first',
    { firstDay: 3, vip: 5 },
    {},
    '',
    2,
    { sale: Sale.Ahead, left: 1, lock: ['day', 3] },
  ],
  ['VIP', { vip: 5 }, { vipLv: 4 }, '', 2, { sale: Sale.Locked, left: 1, lock: ['vip', 5] }],
  ['VIP reached', { vip: 5 }, { vipLv: 5 }, '', 2, { sale: Sale.Open, left: 1 }],
  ['the last one for all', { limit: 3, inStock: 1 }, {}, '3_1', 1, { sale: Sale.Open, left: 1 }],
  ['others were faster', { limit: 3, inStock: 0 }, {}, '3_1', 1, { sale: Sale.Out, left: 0 }],
  ['bought, and nobody can any more', { inStock: 0 }, {}, '3', 1, { sale: Sale.Out, left: 0 }],
  [
    'bought, while others still can',
    { limit: 2, inStock: 207 },
    {},
    '3_2',
    1,
    { sale: Sale.Bought, left: 0 },
  ],
  ['just enough', { asks }, { has: held(80) }, '', 1, { sale: Sale.Open, left: 1 }],
  ['too dear', { asks }, { has: held(79) }, '', 1, { sale: Sale.Dear, left: 1 }],
  ['too dear, but VIP comes first', { asks, vip: 1 }, { has: held(0) }, '', 1, vip1],
  ['level', { level: 30 }, { level: 29 }, '', 2, { sale: Sale.Locked, left: 1, lock: ['level', 30] }],
])('an offer: %s', (_, row, buyer, bought, day, state) => {
  // Every row gets id 3, so the logs speak of it where they hold 3: '13|3' counts one purchase,
  // '7_1|3_4' counts four, which against a limit of 3 leaves 0 and not -1.
  expect(offerState({ id: 3, ...row }, buyer, bought, day)).toEqual(state);
});

test('shops list what can be bought, then what opens later, then what is gone', () => {
  const rows = [
    { id: 1 },
    { id: 2, vip: 5 },
    { id: 3, inStock: 0 },
    { id: 4 },
    { id: 5, firstDay: 2 },
    { id: 6 },
  ];
  // Offer 3 was bought twice but its stock is 0, and stock is checked first, so it is `Out` and
  // stands before offer 1, which is `Bought`.
  const list = shopOrder(rows.map(row => ({ ...row, ...offerState(row, {}, [1, 3, 3], 1) })));
  // The states in this order are 0 0 1 2 4 5; offers 4 and 6 are both open and keep the order
  // given, as the sort is stable.
  expect(list.map(({ id }) => id)).toEqual([4, 6, 5, 2, 3, 1]);
});
