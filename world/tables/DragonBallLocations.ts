import type { DragonBallLocationRow } from '~/data/rows';
import { table } from './kit';

/** Places for balls on a pet, in order. */
export default table<DragonBallLocationRow>([
  { id: 1, needStar: 4, needEnhanceLv: 1 },
  { id: 2, needStar: 5, needEnhanceLv: 3 },
  { id: 3, needStar: 6, needEnhanceLv: 5 },
  { id: 4, needStar: 7, needEnhanceLv: 7 },
  { id: 5, needStar: 7, needEnhanceLv: 9 },
  { id: 6, needStar: 7, needEnhanceLv: 12 },
]);
