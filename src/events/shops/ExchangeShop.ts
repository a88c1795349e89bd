import { offersOf } from '~/data/events/eventShops';
import { readItems } from '~/data/kit/textLists';
import packageData from '~/data/packageData';
import activeData from '~/data/stores/activeData';
import type { Label } from '~/engine';
import ShopPage from './ShopPage';

/** The shop of an `ExchangePage`, in a dialog above it. */
export default abstract class ExchangeShop extends ShopPage {
  /** How many of the event's token the player has. */
  held!: Label;

  protected override draw(): void {
    super.draw();
    const param = activeData.getInfoByType(this.shop.event)?.param;
    const [offer] = offersOf(this.shop, this.store.told, {}, { day: 0, param });
    const [cost] = readItems(offer?.price);
    this.held.string = String(cost ? packageData.getItemNumByXmlId(cost.id) : 0);
  }
}
