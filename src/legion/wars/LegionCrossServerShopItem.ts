/*
 * Fills one cell of the exploit shop and passes a purchase on. What is left, which conditions are
 * met and the state of the sale are asked of the panel, handed in as `fatherUI`, so that cell and
 * purchase go by the same rules.
 */
import { infoOf } from '~/data/itemKinds';
import { listedPrice } from '~/data/lookups/shops';
import type { ShopRow } from '~/data/rows';
import type GoodsCell from '~/ui/kit/GoodsCell';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type LegionCrossServerShopUI from './LegionCrossServerShopUI';

/**
 * Item id under which the price is shown; the amount comes from `listedPrice`.
 */
const EXPLOIT = 10_017;

/**
 * Wraps the text in a colour tag: white once the condition is met, pink while it is not.
 */
const condition = (text: string, isMet: boolean): string =>
  `<color=${isMet ? ColorType.RICH_TAVRIN_WHITE : ColorType.RICH_SPECIAL_PINK}>${text}</c>`;

/** Something that exploits buy, and what it asks for besides. */
export default class LegionCrossServerShopItem extends viewCell {
  goods!: GoodsCell;
  private row?: ShopRow;
  private shop!: LegionCrossServerShopUI;

  init(index: number, { array, fatherUI }: ListData<ShopRow> & { fatherUI: LegionCrossServerShopUI }): void {
    const row = array[index];
    this.node.active = !!row;
    // Stored before the early return on purpose: an emptied cell also drops its old row, so
    // `shopBuyRequest` cannot buy what it showed before.
    Object.assign(this, { row, shop: fatherUI });
    if (!row) return;
    const left = fatherUI.leftOf(row);
    // A good may ask for a score, for power, for both or for neither. A value of 0 or none gives
    // no text, and the filter keeps it out of the joined note.
    const { siegePoints, power } = row;
    this.goods.show({
      sale: fatherUI.saleOf(row),
      opens: '未达成',
      left,
      name: infoOf(row.itemId)?.name,
      price: { id: EXPLOIT, num: listedPrice(row) },
      limit: format(Lang[100385], left),
      note: [
        siegePoints && condition(format(Lang[101690], siegePoints), fatherUI.hasScore(row)),
        power && condition(format(Lang[101691], convertMoneyNum2Str(power)), fatherUI.hasPower(row)),
      ]
        .filter(Boolean)
        .join('  '),
      rewards: [{ id: row.itemId, count: row.num }],
    });
  }

  shopBuyRequest(): void {
    if (this.row) this.shop.buy(this.row);
  }
}
