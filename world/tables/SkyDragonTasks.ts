import type { SkyDragonTaskRow } from '~/data/rows';
import { table } from './kit';

/** What gives coupons for the treasure tree. */
export default table<SkyDragonTaskRow>([
  { id: 1, type: 1, parm: 1, rewards: 1 },
  { id: 2, type: 2, parm: 5, rewards: 1 },
  { id: 3, type: 3, parm: 1, rewards: 1 },
  { id: 4, type: 4, parm: 10, rewards: 2 },
  { id: 5, type: 5, parm: 500, rewards: 2 },
  { id: 6, type: 6, parm: 30, rewards: 5 },
]);
