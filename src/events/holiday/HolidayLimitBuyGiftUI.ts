import DayGift from './DayGift';

/** The day's bargain: it can be bought several times. */
export default class HolidayLimitBuyGiftUI extends DayGift {
  protected readonly kind = 19;
}
