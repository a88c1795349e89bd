/*
 * Checks how a draw log turns into the state of a pool, and how that log grows and marks prizes as
 * won.
 */
import { expect, test } from 'vitest';
import { addDraw, poolOf, prizesOf } from './pools';

const row = { rewards: '1_1,2_1,3_1', costs: '10002_500,2_7_1,2_7_3' };

// Prices follow the number of draws, not the places: after '3_0' the second price holds, while
// place 1 is still the next closed one.
test.each([
  ['new', '', { won: [], left: [0, 1, 2], next: 1, price: { id: 10_002, num: 500 } }],
  ['by places', '3_0', { won: [0], left: [1, 2], next: 1, price: { id: 7, num: 1 } }],
  ['without places', '2|0', { won: [2, 0], left: [1], next: 1, price: { id: 7, num: 3 } }],
  ['empty', '1_2|2_0|3_1', { won: [2, 0, 1], left: [], next: 0, price: { id: 7, num: 3 } }],
])('a pool that is %s', (_, log, stands) => {
  expect(poolOf(row, log)).toMatchObject({ ...stands, key: 7 });
});

test('a draw opens its place once, and takes its reward out of the tiers that are shown', () => {
  // The third call repeats reward 2, so the log stays as it was.
  const log = addDraw(addDraw(addDraw('', 2, 0), 3, 2), 3, 2);
  expect([log, addDraw('5', 0, 1)]).toEqual(['2_0|3_2', '5|1']);
  const { open, rewards, won } = poolOf(row, log);
  expect([open.get(1), open.get(2), open.get(3)]).toEqual([undefined, '1_1', '3_1']);
  expect(prizesOf(rewards, [1, 2], won).map(tier => tier.map(({ isWon }) => isWon))).toEqual([
    [true],
    [false, true],
  ]);
  expect(poolOf(undefined, log)).toMatchObject({ rewards: [], next: 0, key: 0 });
});
