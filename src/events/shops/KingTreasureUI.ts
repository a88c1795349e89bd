import { shops } from '~/data/events/eventShops';
import type EventHub from '~/events/hub/EventHub';
import ShopPage from './ShopPage';

/** Other goods each day, for diamonds and things. */
export default class KingTreasureUI extends ShopPage {
  readonly shop = shops.kingTreasure;

  override init(_type?: number | EventHub, hub?: EventHub): void {
    super.init(hub);
  }
}
