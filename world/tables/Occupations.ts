import type { OccupationRow } from '~/data/rows';
import { table } from './kit';

/** How the roles move on the idle road. */
export default table<OccupationRow>([
  { id: 1, name: '近卫', icon: 'occupation_1', accessibleBlock: '1', movingForce: 3, attackDistances: '1' },
  { id: 2, name: '射手', icon: 'occupation_2', accessibleBlock: '1', movingForce: 2, attackDistances: '1,2' },
  { id: 3, name: '法师', icon: 'occupation_3', accessibleBlock: '1', movingForce: 2, attackDistances: '1,2' },
  { id: 4, name: '医者', icon: 'occupation_4', accessibleBlock: '1', movingForce: 2, attackDistances: '1,2' },
]);
