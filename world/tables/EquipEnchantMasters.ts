import type { EquipMasterRow } from '~/data/rows';
import { attack, defence, neat, nothing, range, table } from './kit';

/** The master that gives rage at the beginning of a battle. */
const RAGES = 10;

/** Masters of refining, one for each level that all six pieces have. Level 0 must stand. */
export default table<EquipMasterRow>(
  range(0, 20).map(level => {
    const value = neat(60 * level ** 1.4);
    const given = { ...attack(value), ...defence(neat(value / 2)), hpMax: neat(10 * value) };
    return {
      id: level,
      level,
      equipLevel: level,
      effect: level ? { ...given, ...(level >= RAGES && { rage: 200 }) } : nothing,
    };
  }),
);
