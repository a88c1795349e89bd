/*
 * Checks that risenSuits goes by the tier that is reached and not by the number of pieces, using
 * two made-up suits.
 */
import { beforeAll, expect, test } from 'vitest';
import modelData from '~/data/modelData';
import { risenSuits } from './suits';

const TWO = 1;
const ONE = 2;

beforeAll(() => {
  // Pieces needed for each tier. Going from 2 to 3 pieces of TWO stays on its first tier and tells
  // nothing; the fourth reaches the next.
  const rows = { [TWO]: [2, 4], [ONE]: [3] };
  const EquipSuits = Object.fromEntries(
    Object.entries(rows).map(([id, tiers]) => [
      id,
      { id: Number(id), name: '', effect: tiers.map(n => [n, {}]) },
    ]),
  );
  modelData.addData({ EquipSuits } as never);
});

test.each([
  ['the first tier', [], [{ suitId: TWO, num: 2 }], [TWO]],
  ['more of the same tier', [{ suitId: TWO, num: 2 }], [{ suitId: TWO, num: 3 }], []],
  ['the second tier', [{ suitId: TWO, num: 3 }], [{ suitId: TWO, num: 4 }], [TWO]],
  ['too few', [], [{ suitId: ONE, num: 2 }], []],
  [
    'one gives way to another',
    [{ suitId: TWO, num: 4 }],
    [
      { suitId: TWO, num: 3 },
      { suitId: ONE, num: 3 },
    ],
    [ONE],
  ],
])('a suit is told when it works better than before: %s', (_, before, now, risen) => {
  // Suits that fall back, such as TWO from 4 pieces to 3, must not appear.
  expect(risenSuits(before, now).map(({ suitId }) => suitId)).toEqual(risen);
});
