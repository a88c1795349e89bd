import type { RuneLevelRow } from '~/data/rows';
import { neat, range, stars, table } from './kit';

const TOP = 40;

/** Experience to the next level; none on the last. */
export default table<RuneLevelRow>(
  stars.flatMap(star =>
    range(1, TOP).map(level => ({
      id: 100 * star + level,
      star,
      level,
      cost: level < TOP ? neat(15 * star * level ** 1.6) : 0,
    })),
  ),
);
