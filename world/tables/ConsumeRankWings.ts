import type { ConsumeRankWingRow } from '~/data/rows';
import { DIAMONDS, HERO_EXP, items, range, table } from './kit';

/** Places of who spends most on all servers, single ones first: what they ask for, and the diamonds they earn. */
type Place = readonly [ranking: readonly number[], minNeed: number, diamonds: number];
const places: readonly Place[] = [
  [[1], 10_000, 3000],
  [[2], 8000, 2000],
  [[3], 6000, 1500],
  ...range(4, 10).map(
    place => [[place], 5000 - 300 * (place - 4), 1000 - 60 * (place - 4)] as const satisfies Place,
  ),
  [[11, 20], 2000, 400],
  [[21, 50], 1000, 200],
];

export default table<ConsumeRankWingRow>(
  places.map(([ranking, minNeed, diamonds], i) => ({
    id: i + 1,
    groupId: 1,
    ranking: [...ranking],
    minNeed,
    award: items([DIAMONDS, diamonds], [20_016, Math.ceil(diamonds / 150)], [HERO_EXP, 400 * diamonds]),
  })),
);
