/*
 * Makes thirty enchantment levels for each piece of star 7, with attributes that depend on where
 * the piece is worn.
 */
import type { EquipEnchantmentRow } from '~/data/rows';
import Equipments from './Equipments';
import { attack, defence, items, neat, range, share, table, worth } from './kit';

const UPLIFT = 20171;

/** Enchantments of pieces of star 7; every tenth level takes materials instead of experience. */
export default table<EquipEnchantmentRow>(
  Object.values(Equipments)
    .filter(({ star }) => star === 7)
    .flatMap(({ id, star, rarity, type }) =>
      range(1, 30).map(level => {
        // Levels 10, 20 and 30 have needExp 0 and ask for as many UPLIFT as the level; the others
        // have no materials.
        const uplift = level % 10 === 0;
        const value = neat(30 * level ** 1.2 * worth(star, rarity), 3);
        // The test for types 1 and 6 must come first, since type 1 would also pass type < 4. That
        // leaves life for 2 and 3, and defence for 4 and 5.
        const given =
          type === 1 || type === 6
            ? attack(value)
            : type < 4
              ? { hpMax: 10 * value }
              : defence(neat(value / 2, 3));
        return {
          id: 100 * id + level,
          equipXmlId: id,
          level,
          needExp: uplift ? 0 : neat(100 * level ** 1.5),
          needMaterials: uplift ? items([UPLIFT, level]) : '',
          prop: { ...given, ...(level >= 10 && { addDmg: share(0.01 * Math.floor(level / 10)) }) },
        };
      }),
    ),
);
