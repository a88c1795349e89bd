import type { HelpBoxTimesRewardRow } from '~/data/rows';
import { ASSISTS, COINS, HELPS, items, table } from './kit';

/** What so many opened boxes bring together. */
export default table<HelpBoxTimesRewardRow>(
  [1, 3, 5, 10, 20, 40, 70, 100].map((times, i) => ({
    id: i + 1,
    times,
    rewards: items([HELPS, 10 * times], [ASSISTS, 10 * times], [20_016, i], [COINS, 20_000 * (i + 1)]),
  })),
);
