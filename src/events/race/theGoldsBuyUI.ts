import { shops } from '~/data/events/eventShops';
import ShopPage from '~/events/shops/ShopPage';
import Lang from '~/words/Lang';
import { raceRecord } from './raceRecord';

/** Gifts of a day for money. All players share them, so they can run out. */
export default class theGoldsBuyUI extends ShopPage {
  readonly shop = shops.raceDays;
  override readonly glows = true;
  protected override readonly toasts = { [-4]: Lang[105097] };

  protected override get store() {
    return raceRecord;
  }

  protected override showTime(): void {
    this.time?.untilMidnight();
  }
}
