/*
 * Sells the fair's goods through the shared exchange page on the festival's store, and answers a
 * lack of coins with a toast.
 */
import { shops } from '~/data/events/eventShops';
import ExchangeShop from '~/events/shops/ExchangeShop';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import festivalData from './CrossActivityData';

/** What the fair has for its coins. */
export default class exchangeUI extends ExchangeShop {
  readonly shop = shops.fair;
  protected override readonly toasts = { [-1]: Lang[100369], [-2]: Lang[103124] };

  protected override get store() {
    return festivalData;
  }

  protected override lacks(): void {
    uicreator.showToast(Lang[103124]);
  }
}
