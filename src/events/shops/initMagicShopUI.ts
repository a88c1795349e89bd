import { shops } from '~/data/events/eventShops';
import type EventHub from '~/events/hub/EventHub';
import Lang from '~/words/Lang';
import ShopPage from './ShopPage';

/** Things of the bag for better ones, so often a day. */
export default class initMagicShopUI extends ShopPage {
  readonly shop = shops.magic;
  protected override readonly toasts = {
    [-1000]: Lang[100133],
    [-1]: Lang[104128],
    [-2]: Lang[100414],
  };

  override init(_type?: number | EventHub, hub?: EventHub): void {
    super.init(hub);
  }
}
