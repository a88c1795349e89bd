import type { ActivityNationalDayRow } from '~/data/rows';
import { table } from './kit';
import { HOLIDAY_TOKEN, holidayGifts, seasonRows } from './seasons';

/** All that the holiday gives. */
export default table<ActivityNationalDayRow>(seasonRows(78_000, holidayGifts, HOLIDAY_TOKEN));
