/*
 * Gives talent growth of 0.02 per id, with rage equal to the id.
 */
import type { GeneralTalentRow } from '~/data/rows';
import { range, share, table } from './kit';

export default table<GeneralTalentRow>(
  range(0, 10).map(id => ({ id, talentGrow: share(0.02 * id), rage: id })),
);
