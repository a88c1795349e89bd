import type { OpenRankRow } from '~/data/rows';
import { DIAMONDS, HERO_EXP, items, neat, range, table } from './kit';
import { contestOf } from './OpenRankNamess';

/** Shares of what the keenest has that each place asks for; the last row is for all who take part. */
const places = [
  [1, 0.5],
  [2, 0.35],
  [3, 0.25],
  [4, 0.2],
  [5, 0.15],
  [6, 0.1],
  [7, 0.1],
  [8, 0.1],
  [9, 0.1],
  [10, 0.1],
  [-1, 0.05],
] as const;

export default table<OpenRankRow>(
  range(1, 14).flatMap(days =>
    places.map(([rank, share], i) => ({
      id: 100 * days + i + 1,
      days,
      rank,
      minValue: Math.max(1, neat(share * contestOf(days).most)),
      logicType: days,
      award: items(
        [DIAMONDS, neat(1000 / (i + 1))],
        [20_016, Math.max(1, 10 - i)],
        [HERO_EXP, neat(500_000 / (i + 1))],
      ),
    })),
  ),
);
