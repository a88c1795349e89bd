import type { SpendingRankRow } from '~/data/rows';
import { DIAMONDS, HERO_EXP, items, table } from './kit';

/** Places, what they ask for in units of the ranking, and the diamonds they earn. Single ones stand first. */
const places: [ranking: number[], needs: number, diamonds: number][] = [
  [[1], 100, 2000],
  [[2], 60, 1200],
  [[3], 40, 800],
  [[4, 10], 20, 500],
  [[11, 20], 10, 300],
  [[21, 50], 5, 200],
];

/** The prizes of an event that ranks what was spent. */
export const spendingRanks = <R extends SpendingRankRow>(unit: number): Record<number, R> =>
  table(
    places.map(([ranking, needs, diamonds], i) => ({
      id: i + 1,
      groupId: 1,
      ranking,
      minNeed: unit * needs,
      award: items([DIAMONDS, diamonds], [20_016, 20 - 3 * i], [HERO_EXP, 500 * diamonds]),
    })) as unknown as R[],
  );
