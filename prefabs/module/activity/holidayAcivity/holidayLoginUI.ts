/*
 * Binds HolidayLoginUI to the shared seasonDays layout, with no settings of its own.
 */
import HolidayLoginUI from '~/events/holiday/HolidayLoginUI';
import { seasonDays } from '~/events/holiday/SeasonDays';

export default seasonDays(HolidayLoginUI);
