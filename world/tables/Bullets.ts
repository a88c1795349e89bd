import type { BulletRow } from '~/data/rows';
import { table } from './kit';

/** What flies from one unit to another. */
export default table<BulletRow>([
  { id: 1, resId: 31, initPos: '30,50' },
  { id: 2, resId: 32, initPos: '30,60' },
  { id: 3, resId: 33, initPos: '20,60' },
]);
