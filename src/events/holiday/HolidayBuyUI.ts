import ShopPage from '~/events/shops/ShopPage';
import Lang from '~/ui/Lang';
import { holiday } from './seasons';

/** Gifts of a day for money. All players share them, so they can run out. */
export default class HolidayBuyUI extends ShopPage {
  readonly shop = holiday.shop;
  protected override readonly toasts = { [-4]: Lang[105097] };

  protected override get store() {
    return holiday.store;
  }

  protected override showTime(): void {
    this.time?.untilMidnight();
  }
}
