import type { TalentLevelRow } from '~/data/rows';
import { items, range, table } from './kit';

const PAGE = 20134;

/** The highest level of each tier. */
const tops = [0, 100, 20, 10, 1];

/** Pages that a level takes, by tier. */
export default table<TalentLevelRow>(
  [1, 2, 3, 4].flatMap(star =>
    range(0, tops[star]).map(level => ({
      id: 1000 * star + level,
      star,
      level,
      costNum: level ? items([PAGE, star * (2 + level)]) : '',
    })),
  ),
);
