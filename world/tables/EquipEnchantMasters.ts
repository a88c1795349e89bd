import type { EquipMasterRow } from '~/data/rows';
import { nothing, range, share, table } from './kit';

/** Masters of refining, from level 0. */
export default table<EquipMasterRow>(
  range(0, 10).map(level => ({
    id: level,
    level,
    equipLevel: 2 * level,
    effect: level ? { allAttr: share(0.01 * level) } : nothing,
  })),
);
