import LadderPage from '~/events/ladders/LadderPage';
import { holiday } from './seasons';

/** Rewards for recharging during the holiday. */
export default class HolidayRechargeUI extends LadderPage {
  readonly ladder = holiday.ladder;

  protected override get store() {
    return holiday.store;
  }
}
