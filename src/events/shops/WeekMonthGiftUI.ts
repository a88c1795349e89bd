import { type EventShop, shopOf } from '~/data/events/eventShops';
import { DAY } from '~/data/kit/days';
import activeData from '~/data/stores/activeData';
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

  /** On its last day a clock runs, and at its end the shops close. */
  protected override showTime(type: number): void {
    const event = activeData.getInfoByType(type);
    const isLastDay = !!event?.downTime && event.downTime <= DAY;
    if (isLastDay) this.time?.of(event, 'left', () => this.fatherUI?.onclose());
    else super.showTime(type);
  }
}
