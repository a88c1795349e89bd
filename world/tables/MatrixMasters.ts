import type { MatrixMasterRow } from '~/data/rows';
import { range, share, table } from './kit';
import { STONE_LEVELS } from './MatrixStones';

/** When all places hold stones of a level or more. */
export default table<MatrixMasterRow>(
  range(1, STONE_LEVELS).map(level => ({
    id: level,
    name: `${level}级阵法大师`,
    description: `五枚阵石都达到${level}级`,
    prop: { allAttr: share(0.01 * level) },
  })),
);
