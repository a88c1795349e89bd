import activeData from '~/data/stores/activeData';
import CarnivalDays from './CarnivalDays';

const EVENT = 102;

/** The first seven days of a role: four pages of tasks a day. */
export default class sevenCamivalUI extends CarnivalDays {
  protected readonly first = 1;
  protected readonly goesFrom = { 21: 15, 23: 25, 37: 10, 42: 45, 12: 25 };

  protected showTime(): void {
    this.time.of(activeData.getInfoByType(EVENT));
  }
}
