import { shops } from '~/data/events/eventShops';
import Lang from '~/words/Lang';
import ShopPage from './ShopPage';

/** Bargains of three days, the best for VIPs. */
export default class FlashSale extends ShopPage {
  readonly shop = shops.flashSale;
  protected override readonly toasts = { [-1000]: Lang[100324] };
}
