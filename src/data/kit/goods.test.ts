/*
 * Runs five offers through `goodsList` to check their order, what is left of each, and their lock
 * texts.
 */
import { expect, test } from 'vitest';
import { goodsList } from './goods';

test('shops list what can be bought, then what is locked, then what is sold out', () => {
  const rows = [
    { id: 1, times: 2, vip: 0 },
    { id: 2, times: 1, vip: 5 },
    { id: 3, times: 0, vip: 5 },
    { id: 4, times: 3, vip: 0 },
    { id: 5, times: 0, vip: 1 },
  ];
  // Row 2 is bought beyond its limit, so its rest stops at 0; row 5 has limit 0, so 99 purchases
  // leave it open.
  const bought: Record<number, number> = { 1: 2, 2: 4, 4: 1, 5: 99 };
  const list = goodsList(rows, {
    bought: ({ id }) => bought[id] ?? 0,
    limit: ({ times }) => times,
    locked: ({ vip }) => vip > 3 && `VIP${vip}`,
  });
  expect(list.map(({ id, sale, left, opens }) => [id, sale, left, opens])).toEqual([
    [4, 0, 2, undefined],
    [5, 0, Number.POSITIVE_INFINITY, undefined],
    [3, 1, Number.POSITIVE_INFINITY, 'VIP5'],
    [1, 2, 0, undefined],
    [2, 2, 0, 'VIP5'],
  ]);
});
