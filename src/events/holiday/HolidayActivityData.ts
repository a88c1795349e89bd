import { ladders } from '~/data/events/ladders';
import modelData from '~/data/modelData';
import Lottery from '~/draws/Lottery';
import gameContext from '~/ui/gameContext';
import SeasonData from './SeasonData';

/** Tabs of the hub that tell of something waiting. */
export const Tab = { LOGIN: 0, PAID: 3, BOSS: 7, TASKS: 8 } as const;

const HOLIDAY = 78;
/** Their stages count from a thousand on. */
const STAGES = 1000;

/** What the server tells of the holiday. */
class HolidayActivityData extends SeasonData {
  /** It has no tab, and no dot. */
  readonly lottery = new Lottery(HOLIDAY);

  protected override waiting() {
    return {
      ...super.waiting(),
      // A boss wakes each day, and waits until it is beaten
      [Tab.BOSS]: () => (this.told.bossStage ?? 0) % STAGES < (this.told.days ?? 0),
    };
  }

  protected lightCity(): void {
    gameContext.mainCity?.controlAllActive?.refreshHolidayActivityRed?.();
  }
}

export default new HolidayActivityData({
  question: 'getNationalDayInfo',
  event: HOLIDAY,
  rows: kind => modelData.getHolidayActivityByType(kind),
  ladder: ladders.holidayPaid,
  tabs: Tab,
});
