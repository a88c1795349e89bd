import SeasonRanks from './SeasonRanks';
import { holiday } from './seasons';

/** Who spends most in the holiday. */
export default class HolidayConsumeUI extends SeasonRanks {
  protected readonly season = holiday;
}
