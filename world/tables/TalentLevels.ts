import type { TalentLevelRow } from '~/data/rows';
import { items, range, table } from './kit';

const PAGE = 20160;

/** Pages that a level takes, by tier. */
export default table<TalentLevelRow>(
  [1, 2, 3, 4].flatMap(star =>
    range(0, 20).map(level => ({
      id: 100 * star + level,
      star,
      level,
      costNum: level ? items([PAGE, star * (2 + level)]) : '',
    })),
  ),
);
