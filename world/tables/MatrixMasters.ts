import type { MatrixMasterRow } from '~/data/rows';
import { range, share, table } from './kit';
import { STONE_LEVELS } from './MatrixStones';

/** When all nine places hold stones of a level or more. */
export default table<MatrixMasterRow>(
  range(1, STONE_LEVELS).map(level => ({
    id: level,
    name: `阵法大师${level}级`,
    description: `全属性${level}%`,
    prop: { allAttr: share(0.01 * level) },
  })),
);
