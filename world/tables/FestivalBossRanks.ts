import type { FestivalBossRankRow } from '~/data/rows';
import { DIAMONDS, items, range, table } from './kit';

/** For the hunters of a day by their damage: the first ten, then up to the 20th, 50th and 1000th. */
export default table<FestivalBossRankRow>(
  range(1, 13).map(id => ({
    id,
    award: items([DIAMONDS, 50 * (15 - id)], [20_016, Math.max(1, 11 - id)], [20_104, id > 3 ? 0 : 4 - id]),
  })),
);
