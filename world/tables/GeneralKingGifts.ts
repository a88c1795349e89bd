import { DAY } from '~/data/kit/days';
import type { GeneralKingGiftRow } from '~/data/rows';
import { range, table } from './kit';

/** Offers for who rises in the tournament of kings: one for each time that half of a group go. */
export default table<GeneralKingGiftRow>(range(1, 6).map(id => ({ id, time: DAY })));
