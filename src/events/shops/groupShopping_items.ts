/*
 * Adds the buyer count and the box bar to a goods row. init lets the base row fill itself, then
 * asks the page for the offer's total and boxes, and keeps one opener for each box. look finds the
 * opener by the box's place in the bar.
 */
import type { Good } from '~/data/events/eventShops';
import type { Offer } from '~/data/kit/offer';
import type { Label } from '~/engine';
import type BoxBar from '~/ui/kit/BoxBar';
import type { ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import GoodsRow from './GoodsRow';
import type groupShopping from './groupShopping';

/** An offer with its boxes, above the line of those who have bought it. */
export default class groupShopping_items extends GoodsRow {
  buyers!: Label;
  boxes!: BoxBar;
  private looks: readonly (() => void)[] = [];

  override init(index: number, data: ListData<Offer<Good>> & { page: groupShopping }): void {
    super.init(index, data);
    const { array, page } = data;
    const good = array[index];
    if (!good) return;
    const { AllBuyTimes } = page.standOf(good.id);
    const boxes = page.boxesOf(good.id);
    // Built from the same array as the bar below, so the indexes of both agree.
    this.looks = boxes.map(box => () => page.lookInto(box));
    this.buyers.string = format(Lang[100471], AllBuyTimes);
    this.boxes.show(
      AllBuyTimes,
      boxes.map(({ needTimes, state }) => ({
        at: needTimes,
        caption: format(Lang[100472], needTimes),
        state,
      })),
    );
  }

  look(index: number): void {
    // An index without a box does nothing.
    this.looks[index]?.();
  }
}
