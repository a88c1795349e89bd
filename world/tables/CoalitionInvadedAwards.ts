import type { CoalitionInvadedAwardRow } from '~/data/rows';
import { COINS, DIAMONDS, HONOR, items, table } from './kit';

type Type = CoalitionInvadedAwardRow['type'];

/** Places of players and of leagues, with the diamonds of the first. */
const ranks: [type: Type, places: string[], diamonds: number][] = [
  [1, ['1', '2', '3', '4:10', '11:20', '21:50', '51:100'], 500],
  [2, ['1', '2', '3', '4'], 300],
];
/** Scores of a player and of his league, with the coins of the first. */
const scores: [type: Type, needs: number[], coins: number][] = [
  [3, [1000, 2000, 3000, 4500, 6000, 8000, 10_000], 20_000],
  [4, [20_000, 40_000, 60_000, 80_000, 100_000], 30_000],
];

/** What a raid pays: by rank when it is over, by score while it goes on. */
export default table<CoalitionInvadedAwardRow>([
  ...ranks.flatMap(([type, places, diamonds]) =>
    places.map((ranking, i) => {
      const share = 1 - i / (places.length + 1);
      const award = items([DIAMONDS, diamonds * share], [20_016, 5 * share], [HONOR, 2 * diamonds * share]);
      return { id: 100 * type + i + 1, type, ranking, needScore: 0, award };
    }),
  ),
  ...scores.flatMap(([type, needs, coins]) =>
    needs.map((needScore, i) => ({
      id: 100 * type + i + 1,
      type,
      ranking: '',
      needScore,
      award: items([DIAMONDS, 20 + 10 * i], [COINS, coins * (i + 1)], [20_104, i + 1]),
    })),
  ),
]);
