/*
 * Checks `shareAt` between points, past both ends and with no points.
 */
import { expect, test } from 'vitest';
import { shareAt } from './BoxBar';

test('a bar runs straight from one of its points to the next', () => {
  const points = [
    [90, 0.2],
    [160, 0.42],
    [240, 0.63],
  ] as const;
  // 125 lies halfway from 90 to 160: 0.2 + 0.22 / 2 = 0.31.
  const cases = [
    [-5, 0],
    [0, 0],
    [45, 0.1],
    [90, 0.2],
    [125, 0.31],
    [240, 0.63],
    [900, 0.63],
  ] as const;
  for (const [value, share] of cases) expect(shareAt(value, points)).toBeCloseTo(share);
  expect(shareAt(50, [])).toBe(0);
});
