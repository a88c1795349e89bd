/*
 * Binds HolidayActivityUI to the shared hub page under the holiday title.
 */
import HolidayActivityUI from '~/events/holiday/HolidayActivityUI';
import { hubPage } from '~/events/hub/EventHub';

export default hubPage(HolidayActivityUI, '节日活动');
