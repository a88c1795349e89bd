/*
 * Runs case tables through the sale clock, gift prices and boss states; discount levels are passed
 * in directly.
 */
import { expect, test } from 'vitest';
import { Claim } from '../kit/ladder';
import { bossState, discountAt, priceAt, saleAt } from './festival';

const at = (hour: number, minute = 0) => new Date(2026, 5, 10, hour, minute).getTime() / 1000;

// Goods change at 2, 8, 14 and 20, so 00:30 belongs to the span begun at 20:00 the day before, and
// 02:00 already opens a new one.
test.each([
  ['19:59', at(19, 59), 60],
  ['21:00', at(21), 5 * 3600],
  ['00:30', at(0, 30), 1.5 * 3600],
  ['02:00', at(2), 6 * 3600],
])('at %s other goods are %i seconds away', (_, now, left) => {
  const { since, until, turn } = saleAt(now);
  expect([until - now, until - since]).toEqual([left, 6 * 3600]);
  expect(saleAt(until).turn).toBe(turn + 1);
});

// 250 points take the last level reached, from 100: 1000 * 90 / 100 = 900.
test.each([
  [0, 1000],
  [99, 1000],
  [100, 900],
  [250, 900],
  [300, 800],
  [5000, 800],
])('with %i points a gift for 1000 costs %i', (points, price) => {
  const levels = [
    { from: 0, cost: 100 },
    { from: 100, cost: 90 },
    { from: 300, cost: 80 },
  ];
  expect(priceAt(1000, discountAt(levels, points))).toBe(price);
});

// Payment is judged before life.
test.each([
  [299, 300, 50, Claim.Below],
  [299, 300, 0, Claim.Below],
  [300, 300, 50, Claim.Ready],
  [600, 300, 0, Claim.Taken],
])('who has paid %i of %i for a boss with life %i', (paid, needs, life, state) => {
  expect(bossState(paid, needs, life)).toBe(state);
});
