import type { MagicWeaponClearRow } from '~/data/rows';
import { range, table } from './kit';

/** Largest values of washed attributes, in percent, by quality. */
const most: Record<string, number> = {
  phyAtk_R: 10,
  phyDef_R: 10,
  magDef_R: 10,
  hpMax_R: 10,
  hitRat: 5,
  evdRat: 5,
  crtRat: 5,
  atcRat: 5,
  addDmg: 5,
  subDmg: 5,
};

export default table<MagicWeaponClearRow>(
  Object.entries(most).flatMap(([name, max], i) =>
    range(1, 5).map(star => ({ id: 10 * (i + 1) + star, name, star, max: (max * star) / 5 })),
  ),
);
