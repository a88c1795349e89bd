/*
 * Binds the common exchange window to the race's offers and to the record shared with its page.
 */
import { shops } from '~/data/events/eventShops';
import ExchangeShop from '~/events/shops/ExchangeShop';
import { raceRecord } from './raceRecord';

/** The race's offers for its tokens. */
export default class HangUpExchangeShopUI extends ExchangeShop {
  readonly shop = shops.raceExchange;

  protected override get store() {
    return raceRecord;
  }
}
