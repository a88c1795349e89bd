/*
 * Lists the exchange offers that belong to the event number of its shop, with holidayData as the
 * store behind them; showShop leads on to the exchange shop, a panel of its own.
 */
import { shops } from '~/data/events/eventShops';
import modelData from '~/data/modelData';
import ExchangePage from '~/events/shops/ExchangePage';
import uicreator from '~/ui/uicreator';
import holidayData from './HolidayActivityData';

/** What the holiday exchanges for its lanterns. */
export default class HolidayExchangeUI extends ExchangePage {
  readonly shop = shops.holidayExchange;
  readonly offers = () => modelData.getHolidayExchangeByType(this.shop.event);

  protected override get store() {
    return holidayData;
  }

  showShop(): void {
    uicreator.showHolidayExchangeShopUI();
  }
}
