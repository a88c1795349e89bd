import type { MagicWeaponEnhanceRow } from '~/data/rows';
import { neat, range, table, worth } from './kit';

/** Highest level of each star. */
const tops = { 4: 10, 5: 10, 6: 15, 7: 20 };
/** Each so many levels may open a place to wash. */
const OPENS = 3;

/** Levels of magic weapons, from 0; costs are those of the next level. */
export default table<MagicWeaponEnhanceRow>(
  ([4, 5, 6, 7] as const).flatMap(star =>
    range(0, tops[star]).map(level => {
      const value = neat(250 * (level + 1) ** 1.3 * worth(star));
      const places = Math.floor(level / OPENS);
      const opens = level > 0 && level % OPENS === 0;
      return {
        id: 100 * star + level,
        star,
        level,
        phyAtk: value,
        phyMagDef: neat(value / 3),
        hpMax: 10 * value,
        propAttrNum: places,
        clear: opens ? 77 : 0,
        clearCostLow: opens ? 2 + 3 * places : 0,
        clearCostHigh: opens ? places : 0,
        levelCostDem: level < tops[star] ? 20 * (level + 1) : 0,
        levelCostChip: level < tops[star] ? 5 + 5 * level : 0,
        skillLevel: star === 7 ? 1 + Math.floor(level / 2) : 0,
      };
    }),
  ),
);
