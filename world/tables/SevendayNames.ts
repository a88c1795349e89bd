import type { SevendayNameRow } from '~/data/rows';
import { range, table } from './kit';

/** The four pages of each day. */
export default table<SevendayNameRow>(
  range(1, 14).map(id => ({
    id,
    name: id < 8 ? '每日福利,英雄成长,神兵利器,战力挑战' : '每日福利,英雄天命,锻造之路,半价抢购',
  })),
);
