import type { EventShop } from '~/data/events/eventShops';
import { infoOf } from '~/data/itemKinds';
import { readItems } from '~/data/kit/textLists';
import packageData from '~/data/packageData';
import type { NationnaldayShopRow } from '~/data/rows';
import type { Label } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import type ItemFace from '~/ui/kit/ItemFace';
import type RewardStrip from '~/ui/kit/RewardStrip';

/**
 * What an event exchanges for its own token: the token, how many of it the player has, and what there is to be had. Its shop
 * is a `ShopPage` in a dialog, made with `exchangeShop`.
 *
 *     export default class HolidayExchangeUI extends ExchangePage {
 *       readonly shop = shops.holidayExchange;
 *       readonly offers = () => modelData.getHolidayExchangeByType(78);
 *       showShop(): void { uicreator.showHolidayExchangeShopUI(); }
 *     }
 */
export default abstract class ExchangePage extends TabPage {
  token!: ItemFace;
  held!: Label;
  preview!: RewardStrip;
  abstract readonly shop: EventShop;
  abstract readonly offers: () => readonly NationnaldayShopRow[];
  abstract showShop(): void;

  protected draw(): void {
    const [first] = this.offers();
    const [cost] = readItems(first?.cost);
    this.showTime(this.shop.event);
    this.preview.show(first?.itemshow);
    this.token.show(cost && { id: cost.id });
    this.held.string = cost ? `${infoOf(cost.id)?.name ?? ''} ${packageData.getItemNumByXmlId(cost.id)}` : '';
  }
}
