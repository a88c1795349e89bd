import SeasonLadder from './SeasonLadder';
import { holiday } from './seasons';

/** Rewards for recharging during the holiday. */
export default class HolidayRechargeUI extends SeasonLadder {
  protected readonly season = holiday;
}
