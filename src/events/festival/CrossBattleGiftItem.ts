import { priceAt } from '~/data/events/festival';
import { Sale } from '~/data/kit/offer';
import type { CrossActivityPriceGiftRow } from '~/data/rows';
import type GoodsCell from '~/ui/kit/GoodsCell';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import type CrossBattleGiftUI from './CrossBattleGiftUI';

/** A gift of the festival, and whether it was bought. */
export type Gift = CrossActivityPriceGiftRow & { isBought: boolean };

interface Shown extends ListData<Gift> {
  page: CrossBattleGiftUI;
  /** Hundredths of its price that a gift costs now, and at best. */
  now: number;
  best: number;
}

const GRADES = [3, 4, 5, 6, 7];

/** A gift whose price falls with the festival's points. */
export default class CrossBattleGiftItem extends viewCell {
  goods!: GoodsCell;
  private buys = () => {};

  init(index: number, { array, page, now, best }: Shown): void {
    const gift = array[index];
    this.node.active = !!gift;
    if (!gift) return;
    const { id, name, price, award, isBought } = gift;
    const icon = 'icon/item/gift';
    this.buys = () => page.buy(gift);
    this.goods.show({
      name,
      thing: { info: { id, name, icon, borderColor: GRADES[index % GRADES.length]! } },
      price: { id: 10_002, num: priceAt(price, now) },
      asksFirst: now !== best,
      oldPrice: now < 100 ? price : undefined,
      limit: `抄底${priceAt(price, best)}`,
      tag: now < 100 ? `${now / 10}折` : '',
      sale: isBought ? Sale.Bought : Sale.Open,
    });
    this.goods.face!.tapped = () => uicreator.showSummonBox(award);
  }

  buy(): void {
    this.buys();
  }
}
