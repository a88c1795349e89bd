import SeasonTasks from './SeasonTasks';
import { holiday } from './seasons';

/** Tasks of the holiday. */
export default class HolidayBattleTaskUI extends SeasonTasks {
  protected readonly season = holiday;
}
