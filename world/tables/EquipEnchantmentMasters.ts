import type { EquipEnchantmentMasterRow } from '~/data/rows';
import { range, share, table } from './kit';

/** Masters of enchantment. */
export default table<EquipEnchantmentMasterRow>(
  range(1, 30).map(level => ({
    id: level,
    level,
    prop: { allAttr: share(0.002 * level), subDmg: share(0.001 * level) },
  })),
);
