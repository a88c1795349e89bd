import { ladders } from '~/data/events/ladders';
import { holidayDay, LAST_DAY } from '~/data/events/seasons';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import Lottery from '~/draws/Lottery';
import gameContext from '~/ui/gameContext';
import SeasonData from './SeasonData';

/** Tabs of the hub that tell of something waiting. */
export const Tab = { LOGIN: 0, HERO: 2, PAID: 3, BOSS: 7, TASKS: 8 } as const;

const HOLIDAY = 78;
/** Kind of the charges of which each day has one with a hero: he is the day's face. */
export const HERO_GIFT = 18;
/** Their stages count from a thousand on. */
const STAGES = 1000;

/** What the server tells of the holiday. */
class HolidayActivityData extends SeasonData {
  /** It has no tab, and no dot. */
  readonly lottery = new Lottery(HOLIDAY);

  /** The day of the holiday now, from 1: it turns at midnight, also before the server has told so. 0 while there is none. */
  get today(): number {
    const event = activeData.getInfoByType(HOLIDAY);
    if (!event) return 0;
    return Math.min(LAST_DAY, Math.max(this.told.days ?? 0, holidayDay(event, timeUtil.getCurTime())));
  }

  /** The day's gift for money among the charges of a kind. */
  giftOf(kind: number): ChargeRow | undefined {
    return modelData.getChargesByType(kind).findLast(({ order }) => order === this.today);
  }

  /** Stages of its boss that were beaten. */
  get beaten(): number {
    return (this.told.bossStage ?? 0) % STAGES;
  }

  protected override waiting() {
    return {
      ...super.waiting(),
      // A boss wakes each day, and waits until it is beaten
      [Tab.BOSS]: () => this.beaten < this.today,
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
