import type { CorpsRow } from '~/data/rows';
import { neat, range, table } from './kit';

/** A legion grows by what its members give and do; each level has room for two more. */
export default table<CorpsRow>(
  range(1, 10).map(id => ({ id, memberCount: 8 + 2 * id, groupExp: neat(150 * id ** 1.8) })),
);
