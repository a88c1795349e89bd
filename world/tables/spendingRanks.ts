import type { SpendingRankRow } from '~/data/rows';
import { DIAMONDS, HERO_EXP, items, table } from './kit';

/** Places, and what they ask for in units of the ranking. Single ones stand first. */
const places: [ranking: number[], needs: number][] = [
  [[1], 100],
  [[2], 60],
  [[3], 40],
  [[4, 10], 20],
  [[11, 20], 10],
  [[21, 50], 5],
];

/** The prizes of an event that ranks what was spent. */
export const spendingRanks = <R extends SpendingRankRow>(unit: number): Record<number, R> =>
  table(
    places.map(([ranking, needs], i) => ({
      id: i + 1,
      groupId: 1,
      ranking,
      minNeed: unit * needs,
      award: items([DIAMONDS, 2000 / (i + 1)], [20_016, 20 - 3 * i], [HERO_EXP, 1_000_000 / (i + 1)]),
    })) as unknown as R[],
  );
