import type { RevoltRankAwardRow } from '~/data/rows';
import { DIAMONDS, items, range, table } from './kit';

const FEATS = 10_005;
/** Places from the first to the tenth, then up to the 20th, the 50th and the 1000th. */
const TIERS = 13;

/** What damage earns at the end of a cycle. */
export default table<RevoltRankAwardRow>(
  range(1, TIERS).map(id => ({
    id,
    award: items([FEATS, 150 * (TIERS + 1 - id)], [DIAMONDS, 25 * (TIERS + 1 - id)], [20_104, 6 - id]),
    fixReward: '',
  })),
);
