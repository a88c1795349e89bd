import type { SecretAreaBuffRow } from '~/data/rows';
import { range, table } from './kit';

const attributes = ['phyAtk', 'hpMax', 'phyDef', 'magDef', 'crtRat', 'hitRat', 'atcRat', 'evdRat'];
/** Each offer has one of each: a small one that three stars pay for, a middle one and a large one. */
const sizes = [
  { needStar: 3, share: 0.05 },
  { needStar: 5, share: 0.1 },
  { needStar: 8, share: 0.18 },
];
export const SIZES = sizes.length;

export default table<SecretAreaBuffRow>(
  range(1, attributes.length * SIZES).map(id => {
    const { needStar, share } = sizes[(id - 1) % SIZES]!;
    return { id, prop: { [attributes[Math.floor((id - 1) / SIZES)]!]: share }, needStar };
  }),
);
