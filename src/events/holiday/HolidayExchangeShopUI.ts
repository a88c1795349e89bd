import { shops } from '~/data/events/eventShops';
import ExchangeShop from '~/events/shops/ExchangeShop';
import holidayData from './HolidayActivityData';

/** The holiday's offers for its lanterns. */
export default class HolidayExchangeShopUI extends ExchangeShop {
  readonly shop = shops.holidayExchange;

  protected override get store() {
    return holidayData;
  }
}
