/*
 * Fills one cell of a shop's list from the good at its index and passes a tap on to the panel that
 * owns the list. Prices are worked out for the player's VIP level each time init runs.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Sale } from '~/data/kit/offer';
import { discountOf, LEGION_SHOP, listedPrice, unitPrice } from '~/data/lookups/shops';
import type GoodsCell from '~/ui/kit/GoodsCell';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import type { ShopGood } from './ShoppingUI';

/** The panel that sells it. */
export interface Shop {
  choose(good: ShopGood): void;
}

/** Something in a shop; a tap asks how many. */
export default class ShoppingItem2 extends viewCell {
  goods!: GoodsCell;
  private good?: ShopGood;
  private fatherUI?: Shop;

  init(index: number, { array, fatherUI }: ListData<ShopGood> & { fatherUI: Shop }): void {
    const good = array[index];
    this.node.active = !!good;
    // Stored even when there is no good at this index, so a cell that is filled again forgets its
    // former good and buy does nothing.
    Object.assign(this, { good, fatherUI });
    if (!good) return;
    const { itemId, num, shopType, hotSale, bought } = good;
    const { vipLv } = gameRoleDataManager.roleVo;
    const price = unitPrice(good, vipLv);
    // The fraction becomes tenths on the tag: 0.85 gives 8.5折, and 0.8 gives 8折, since Number
    // drops the zero of "8.0". A discount hides the 热卖 tag.
    const discount = discountOf(good, vipLv);
    this.goods.show({
      thing: { id: itemId, count: shopType === LEGION_SHOP ? num : undefined },
      price: { id: Number(uiUtils.getItemXmlIdByType(shopType)), num: price },
      asksFirst: true,
      isShort: price > uiUtils.getMoneyNumByType(shopType),
      oldPrice: discount && listedPrice(good),
      tag: discount ? `${Number((10 * discount).toFixed(1))}折` : hotSale ? '热卖' : '',
      sale: bought ? Sale.Out : Sale.Open,
    });
  }

  buy(): void {
    if (this.good) this.fatherUI?.choose(this.good);
  }
}
