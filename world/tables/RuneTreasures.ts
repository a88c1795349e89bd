import type { RuneTreasureRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

const FRAGMENTS = 20_179;
/** The plainest item with experience for runes. */
const EXPERIENCE = 20_032;
/** The first chest with a card of a contract. */
const CARD = 20_851;

/** What successful robs earn in the end. */
export default table<RuneTreasureRow>(
  [5, 20, 60, 150, 300].map((robNum, i) => ({
    id: i + 1,
    robNum,
    reward: items(
      [DIAMONDS, 50 * (i + 1)],
      [FRAGMENTS, 20 * (i + 1) ** 2],
      [CARD + i, 2],
      [EXPERIENCE + Math.min(i, 3), 5],
    ),
  })),
);
