import type { KindomBattleRankRewardRow } from '~/data/rows';
import { DIAMONDS, items, range, table } from './kit';

const EMPEROR_POINTS = 10_011;
/** Places from the first to the tenth, then up to the 20th, the 50th and the 1000th. */
const TIERS = 13;

/** What damage in the siege earns, by the attacker's place. */
export default table<KindomBattleRankRewardRow>(
  range(1, TIERS).map(id => ({
    id,
    award: items([EMPEROR_POINTS, 100 * (2 * TIERS - id)], [DIAMONDS, 20 * (TIERS + 1 - id)]),
  })),
);
