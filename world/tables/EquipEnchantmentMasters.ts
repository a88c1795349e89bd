import type { EquipEnchantmentMasterRow } from '~/data/rows';
import { range, share, table } from './kit';

/** Masters of enchantment: whole percentages, as their panel writes them. */
export default table<EquipEnchantmentMasterRow>(
  range(1, 30).map(level => ({
    id: level,
    level,
    prop: { allAttr: share(0.01 * level), subDmg: share(0.01 * Math.ceil(level / 5)) },
  })),
);
