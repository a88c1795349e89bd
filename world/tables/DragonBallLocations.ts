import type { DragonBallLocationRow } from '~/data/rows';
import { table } from './kit';

/** Places for balls on a pet, in order. */
export default table<DragonBallLocationRow>(
  [0, 1, 2, 3, 5].map((needEnhanceLv, i) => ({ id: i + 1, needStar: 6, needEnhanceLv })),
);
