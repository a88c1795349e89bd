import ShopPage from '~/events/shops/ShopPage';
import Lang from '~/words/Lang';
import type DayFace from './DayFace';
import holidayData, { HERO_GIFT, Tab } from './HolidayActivityData';
import { holiday } from './seasons';

/** Gifts of a day for money. All players share them, so they can run out. */
export default class HolidayBuyUI extends ShopPage {
  readonly shop = holiday.shop;
  face!: DayFace;
  protected override readonly toasts = { [-4]: Lang[105097] };

  protected override get store() {
    return holiday.store;
  }

  protected override draw(): void {
    super.draw();
    this.face.show(holidayData.giftOf(HERO_GIFT)?.monthCardRewards);
  }

  /** To the gift of the day's hero. */
  meet(): void {
    this.fatherUI?.strip.choose(Tab.HERO);
  }

  protected override showTime(): void {
    this.time?.untilMidnight();
  }
}
