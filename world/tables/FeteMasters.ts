import type { FeteMasterRow } from '~/data/rows';
import { range, share, table } from './kit';

/** By the lower level of the two sacrifices. */
export default table<FeteMasterRow>(
  range(1, 30).map(lv => ({ id: lv, lv, prop: { allAttr: share(0.01 * lv) } })),
);
