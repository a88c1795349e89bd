/*
 * Sets up the exchange page for the race's tokens, with a way to the separate shop window.
 */
import { shops } from '~/data/events/eventShops';
import modelData from '~/data/modelData';
import raceData from '~/data/stores/TheGodsRaceData';
import ExchangePage from '~/events/shops/ExchangePage';
import uicreator from '~/ui/uicreator';
import { raceRecord } from './raceRecord';

/** What the race exchanges for its tokens; each phase has its own. */
export default class HangUpActiveUI extends ExchangePage {
  readonly shop = shops.raceExchange;
  /**
   * A function, so that raceData.data is read at each call and a new phase brings its own offers.
   */
  readonly offers = () => modelData.getActiveExchangeByType(66, raceData.data);

  protected override get store() {
    return raceRecord;
  }

  showShop(): void {
    uicreator.showHangUpExchangeShopUI();
  }
}
