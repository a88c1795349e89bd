import type { OpenRankRow } from '~/data/rows';
import { DIAMONDS, HERO_EXP, items, neat, table } from './kit';
import { BEFORE_FIRST } from './road';

/** What the first place of each day asks for, and the least that counts. */
const contests: readonly (readonly [first: number, least: number])[] = [
  [50, 5],
  [50, 5],
  [500, 20],
  [BEFORE_FIRST + 150, BEFORE_FIRST + 20],
  [2000, 100],
  [3000, 100],
  [10_000, 500],
  [60, 5],
  [100, 10],
  [50_000, 1000],
  [100, 10],
  [100, 10],
  [100, 10],
  [200, 10],
];
/** Places of their own; the last row is for all others who take part. */
const PLACES = 10;

const gifts = (place: number): string =>
  items([DIAMONDS, neat(1000 / place)], [20_016, Math.max(1, 11 - place)], [HERO_EXP, neat(500_000 / place)]);

export default table<OpenRankRow>(
  contests.flatMap(([first, least], day) =>
    Array.from({ length: PLACES + 1 }, (_, i) => ({
      id: 100 * (day + 1) + i + 1,
      days: day + 1,
      rank: i < PLACES ? i + 1 : -1,
      minValue: i < PLACES ? Math.round(first - ((first - least) * i) / PLACES) : least,
      logicType: day + 1,
      award: gifts(i + 1),
    })),
  ),
);
