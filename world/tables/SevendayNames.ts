import type { SevendayNameRow } from '~/data/rows';
import { range, table } from './kit';

/** The four pages of each day. */
export default table<SevendayNameRow>(
  range(1, 7).map(id => ({ id, name: '每日福利,英雄成长,神兵利器,战力挑战' })),
);
