import type { RuneEnchantmentRow } from '~/data/rows';
import { attack, items, neat, range, share, table } from './kit';
import Runes from './Runes';

const UPLIFT = 20170;

/** Seals cut into runes from star 6; every fifth level takes materials instead of experience. */
export default table<RuneEnchantmentRow>(
  Object.values(Runes)
    .filter(({ star }) => star >= 6)
    .flatMap(({ id, star }) =>
      range(1, 20).map(level => {
        const uplift = level % 5 === 0;
        return {
          id: 100 * id + level,
          runeXmlId: id,
          level,
          needExp: uplift ? 0 : neat(80 * level ** 1.5),
          needMaterials: uplift ? items([UPLIFT, level]) : '',
          prop: { ...attack(neat(15 * (star - 5) * level ** 1.4)), hpMax_R: share(0.001 * level) },
        };
      }),
    ),
);
