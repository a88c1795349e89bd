import type { AdvertisingRow } from '~/data/rows';
import { range, table } from './kit';

/** Rewarded adverts a day, by kind. */
export default table<AdvertisingRow>(range(1, 13).map(id => ({ id, num: 3 })));
