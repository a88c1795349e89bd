import { type EventShop, shopOf } from '~/data/events/eventShops';
import type EventHub from '~/events/hub/EventHub';
import ShopPage from './ShopPage';

/** Packs for money, of the week or of the month. */
export default class WeekMonthGiftUI extends ShopPage {
  shop!: EventShop;

  override init(type?: number | EventHub, hub?: EventHub): void {
    super.init(hub);
    this.shop = shopOf(Number(type))!;
    this.heading.string = hub?.tabs.find(tab => tab.type === type)?.caption ?? '';
  }
}
