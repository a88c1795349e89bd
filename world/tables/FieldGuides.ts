import type { FieldGuideRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

/** Boxes of the collection: first id, kind, and the numbers to collect. */
const chains: [from: number, type: number, needed: number[]][] = [
  [100, 1, [3, 6, 9, 12, 16, 20, 24]],
  [111, 2, [6, 12, 18, 24, 30, 36, 42, 48, 54]],
  [120, 3, [2, 4, 7, 10, 15]],
  [131, 4, [2, 5, 10]],
];

export default table<FieldGuideRow>(
  chains.flatMap(([from, type, needed]) =>
    needed.map((needNum, i) => ({
      id: from + i,
      type,
      needNum,
      reward: items([DIAMONDS, 50 * (i + 1)], [20_016, 1]),
    })),
  ),
);
