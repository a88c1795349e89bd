/*
 * Shows one offer of an event's shop. Price, stock and limit come from the shop panel that holds
 * the list, and a purchase goes back to it.
 */
import type { Offer } from '~/data/kit/offer';
import type { RecruitActivityShopRow } from '~/data/rows';
import type GoodsCell from '~/ui/kit/GoodsCell';
import { thingsOf } from '~/ui/kit/things';
import type { ListData } from '~/ui/list/viewCell';
import viewCell from '~/ui/list/viewCell';
import type LotteryShop from './LotteryShop';

export default class gemSummonShopItem extends viewCell {
  goods!: GoodsCell;
  /**
   * Does nothing until a row has been shown.
   */
  private buy = () => {};

  init(
    index: number,
    { array, fatherUI }: ListData<Offer<RecruitActivityShopRow>> & { fatherUI: LotteryShop },
  ): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    // Bound anew at each filling, so that a reused cell buys the row it shows now.
    this.buy = () => fatherUI.exchange(row);
    const price = fatherUI.priceOf(row);
    // The price is marked short when the player holds less than it asks, say 200 tokens for a
    // price of 300.
    this.goods.show({
      thing: thingsOf(row.itemInfo)[0],
      price,
      isShort: fatherUI.heldOf(price) < price.num,
      limit: fatherUI.limitOf(row),
      sale: row.sale,
    });
  }

  exchange(): void {
    this.buy();
  }
}
