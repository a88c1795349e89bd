import DayGift from './DayGift';
import { HERO_GIFT } from './HolidayActivityData';

/** The day's hero, or what else is rare, for money: once. */
export default class HolidayLimitGiftUI extends DayGift {
  protected readonly kind = HERO_GIFT;
}
