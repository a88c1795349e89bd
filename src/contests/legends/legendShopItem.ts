/*
 * Fills one shop cell from its row. The shop panel, which comes in as fatherUI, works out the sale
 * state and the opening text and also receives the tap, so the rules of buying stay there.
 */
import { listedPrice } from '~/data/lookups/shops';
import type { ShopRow } from '~/data/rows';
import type GoodsCell from '~/ui/kit/GoodsCell';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type legendShopUI from './legendShopUI';

/** Something in the legends' shop. */
export default class legendShopItem extends viewCell {
  goods!: GoodsCell;
  private row?: ShopRow;
  private shop?: legendShopUI;

  init(index: number, { array, fatherUI }: ListData<ShopRow> & { fatherUI: legendShopUI }): void {
    const row = array[index];
    // An index without a row hides the cell, and the assignment below clears the stored row, so
    // onBuy then does nothing.
    this.node.active = !!row;
    Object.assign(this, { row, shop: fatherUI });
    if (!row) return;
    this.goods.show({
      thing: { id: row.itemId, kind: row.itemType, count: row.num },
      price: { id: Number.parseInt(row.price, 10), num: listedPrice(row) },
      oldPrice: listedPrice({ price: row.oldCost }),
      sale: fatherUI.saleOf(row),
      opens: fatherUI.opensBy(row),
    });
  }

  onBuy(): void {
    if (this.row) this.shop?.buy(this.row);
  }
}
