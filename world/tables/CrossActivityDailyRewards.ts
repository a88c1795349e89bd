import type { CrossActivityDailyRewardRow } from '~/data/rows';
import { forRuns, supplies } from './festival';
import { COINS, DIAMONDS, items, table } from './kit';

/** For each day of the festival on which a player comes. */
export default table<CrossActivityDailyRewardRow>(
  forRuns(30_101, 7, (groupId, i, id) => ({
    id,
    groupId,
    days: i + 1,
    award: items(
      supplies(groupId, 4 + 2 * i),
      [DIAMONDS, 50 * (i + 1)],
      i % 3 === 2 ? [20_016, i] : [COINS, 100_000 * (i + 1)],
    ),
  })),
);
