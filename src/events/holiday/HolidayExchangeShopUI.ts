import { shops } from '~/data/events/eventShops';
import ExchangeShop from '~/events/shops/ExchangeShop';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import holidayData from './HolidayActivityData';

/** The holiday's offers for its lanterns. */
export default class HolidayExchangeShopUI extends ExchangeShop {
  readonly shop = shops.holidayExchange;

  protected override get store() {
    return holidayData;
  }

  /** No one place gives lanterns. */
  protected override lacks(): void {
    uicreator.showToast(Lang[100506]);
  }
}
