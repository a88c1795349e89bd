import type { SpecialTurnTaskRow } from '~/data/rows';
import { table } from './kit';

/** What must be paid for each coupon: the first one for any payment. */
const sums = [
  [1, 30, 98, 198, 328, 648, 1000, 2000],
  [1, 50, 128, 258, 488, 888, 1288, 2588],
];

export default table<SpecialTurnTaskRow>(
  sums.flatMap((list, i) =>
    list.map((parm, j) => ({ id: 100 * (i + 1) + j + 1, type: i + 1, order: j + 1, parm })),
  ),
);
