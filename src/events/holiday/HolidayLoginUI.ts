import SeasonDays from './SeasonDays';
import { holiday } from './seasons';

/** The days of the holiday beside one another. */
export default class HolidayLoginUI extends SeasonDays {
  protected readonly season = holiday;
}
