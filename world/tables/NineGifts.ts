import type { NineGiftRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, range, table } from './kit';

type Gift = readonly [id: number, num: number];

/** What the box of nine can hold: how many of a tier, and what there is to choose from. */
const tiers: readonly { max: number; gifts: readonly Gift[] }[] = [
  {
    max: 2,
    gifts: [
      [20_016, 30],
      [20_183, 20],
      [20_106, 20],
      [20_233, 30],
      [DIAMONDS, 3000],
    ],
  },
  {
    max: 3,
    gifts: [
      [20_016, 10],
      [20_171, 5],
      [20_170, 5],
      [20_105, 20],
      [20_182, 15],
      [DIAMONDS, 800],
    ],
  },
  {
    max: 4,
    gifts: [
      [20_016, 3],
      [20_015, 5],
      [20_112, 50],
      [20_103, 5],
      [20_155, 30],
      [COINS, 2_000_000],
      [HERO_EXP, 1_000_000],
      [DIAMONDS, 200],
    ],
  },
];

/** The gifts for a box of nine, the same in each phase of the race. */
export default table<NineGiftRow>(
  range(1, 3).flatMap(date =>
    tiers.flatMap(({ max, gifts }, tier) =>
      gifts.map((gift, i) => ({
        id: 1000 * date + 100 * (tier + 1) + i + 1,
        type: tier + 1,
        date,
        max,
        reward: items(gift),
      })),
    ),
  ),
);
