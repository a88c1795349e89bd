import type { MagicWeaponClearRow } from '~/data/rows';
import { range, table } from './kit';

/** The same for all: a wash can change the attribute and keep the value. */
const MOST = 10;
const names = [
  'phyAtk_R',
  'phyDef_R',
  'magDef_R',
  'hpMax_R',
  'hitRat',
  'evdRat',
  'crtRat',
  'atcRat',
  'addDmg',
  'subDmg',
];

/** Largest values of washed attributes, in percent, by quality. */
export default table<MagicWeaponClearRow>(
  names.flatMap((name, i) =>
    range(1, 5).map(star => ({ id: 10 * (i + 1) + star, name, star, max: (MOST * star) / 5 })),
  ),
);
