import type { EquipMasterRow } from '~/data/rows';
import { attack, neat, nothing, range, table } from './kit';

/** Masters of strengthening, one for every ten levels that all six pieces have. Level 0 must stand. */
export default table<EquipMasterRow>(
  range(0, 20).map(level => ({
    id: level,
    level,
    equipLevel: 10 * level,
    effect: level ? { ...attack(neat(40 * level ** 1.4)), hpMax: neat(400 * level ** 1.4) } : nothing,
  })),
);
