import type { CorpsRow } from '~/data/rows';
import { CONTRIBUTION, DIAMONDS, items, neat, range, table } from './kit';

/** Counts are multiples of five: each later bag holds a fifth more. */
const bagReward = items([CONTRIBUTION, 200], [DIAMONDS, 50], [20_112, 10], [20_016, 5]);

/** A legion grows by what its members give and do; each level has room for two more. */
export default table<CorpsRow>(
  range(1, 10).map(id => ({ id, memberCount: 8 + 2 * id, groupExp: neat(150 * id ** 1.8), bagReward })),
);
