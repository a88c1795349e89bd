import type { CompoundRow } from '~/data/rows';
import { range, table } from './kit';
import MatrixStones, { STONE_LEVELS } from './MatrixStones';

const fees = [10_000, 30_000, 100_000, 300_000, 1_000_000];

/** Ids 1 to 5 join heroes of stars 2 to 6, 6 to 10 equipment, 11 to 14 runes; the rest is found by type. */
export default table<CompoundRow>([
  ...fees.map((compoundExpend, i) => ({ id: 1 + i, type: 1, star: 2 + i, compoundExpend, needNum: 5 })),
  ...fees.map((compoundExpend, i) => ({ id: 6 + i, type: 2, star: 2 + i, compoundExpend, needNum: 5 })),
  ...fees
    .slice(0, 4)
    .map((compoundExpend, i) => ({ id: 11 + i, type: 3, star: 2 + i, compoundExpend, needNum: 5 })),
  ...range(1, 3).map(star => ({
    id: 40 + star,
    type: 9,
    star,
    compoundExpend: 2_000_000 * star,
    needNum: 3,
  })),
  // Formation stones: "star" is the id of the stone of which four make the next
  ...Object.values(MatrixStones)
    .filter(({ level }) => level < STONE_LEVELS)
    .map(({ id, level }) => ({
      id,
      type: 10,
      star: id,
      compoundExpend: 5000 * level,
      needNum: 4,
      xmlId: id + 1,
    })),
]);
