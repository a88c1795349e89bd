import SeasonLogin from './SeasonLogin';
import { holiday } from './seasons';

/** A present for each day of the holiday on which the player comes. */
export default class HolidayLoginUI2 extends SeasonLogin {
  protected readonly season = holiday;
}
