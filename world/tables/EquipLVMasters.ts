import type { EquipMasterRow } from '~/data/rows';
import { attack, defence, neat, nothing, range, table } from './kit';

/** Masters of strengthening, one for every ten levels that all six pieces have, up to 150. Level 0 must stand. */
export default table<EquipMasterRow>(
  range(0, 15).map(level => {
    const value = neat(40 * level ** 1.4);
    return {
      id: level,
      level,
      equipLevel: 10 * level,
      effect: level ? { ...attack(value), ...defence(neat(value / 2)), hpMax: neat(10 * value) } : nothing,
    };
  }),
);
