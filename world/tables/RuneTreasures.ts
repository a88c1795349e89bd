import type { RuneTreasureRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

const FRAGMENTS = 20_179;

/** What successful robs earn in the end. */
export default table<RuneTreasureRow>(
  [5, 20, 60, 150, 300].map((robNum, i) => ({
    id: i + 1,
    robNum,
    reward: items([DIAMONDS, 50 * (i + 1)], [FRAGMENTS, 20 * (i + 1) ** 2]),
  })),
);
