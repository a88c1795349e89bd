import { Component, type EditBox, type Label } from '~/engine';
import ColorType from '../uiUtils/ColorType';

/** What limits a choice of "how many". */
export interface Quantities {
  /** Price of one more after `chosen` others: a flat one, or one that rises. */
  price(chosen: number): number;
  /** How much the player has to spend. */
  held: number;
  /** Most that may be chosen. */
  limit: number;
  /** Fewest that may be chosen. They are shown when they can't be paid, too, with their price in red. */
  least?: number;
}

/** The largest number up to `wanted` that can be paid, and what it costs. */
export function affordable({ price, held }: Quantities, wanted: number): { count: number; total: number } {
  let total = 0;
  let count = 0;
  while (count < wanted) {
    const next = total + price(count);
    if (!(next <= held)) break;
    total = next;
    count++;
  }
  return { count, total };
}

/**
 * A dialog that asks how many: steps up and down, least and most, or a typed number; the price follows. What it
 * sells says `quantities`.
 */
export abstract class QuantityPanel extends Component {
  /** The chosen number. */
  editBox!: EditBox;
  /** The whole price. */
  picNum!: Label;
  showCount = 0;

  abstract quantities(): Quantities;

  /** Told what kept the choice from the number that was wanted, and where it ends; `showCount` is still the old one. */
  protected stopped?(by: 'least' | 'held' | 'limit', count: number): void;

  /** Chooses so many, or as many as can be paid. */
  refreshCountAndMoney(wanted: number | string): void {
    const quantities = this.quantities();
    const { price, held, limit, least = 0 } = quantities;
    const asked = Math.floor(Number(wanted)) || 0;
    const most = Math.min(asked, limit);
    let { count, total } = affordable(quantities, most);
    const by = count < most ? 'held' : most < asked ? 'limit' : undefined;
    while (count < least) total += price(count++);
    if (by) this.stopped?.(by, count);
    this.showCount = count;
    this.editBox.string = count;
    this.picNum.string = String(total);
    if (least) this.picNum.node.color = total > held ? ColorType.TAVRIN_RED : ColorType.TAVRIN_WHITE;
  }

  /** Chooses so many more, or fewer, but not less than one. */
  btn_step(_touch: unknown, by: number): void {
    const { showCount } = this;
    const next = showCount + by;
    if (next < 1) this.stopped?.('least', 1);
    if (showCount > 1 || by > 0) this.refreshCountAndMoney(Math.max(1, next));
  }

  btn_min(): void {
    this.refreshCountAndMoney(1);
  }
  btn_sub(): void {
    this.btn_step(undefined, -1);
  }
  btn_add(): void {
    this.btn_step(undefined, 1);
  }
  btn_max(): void {
    this.refreshCountAndMoney(this.quantities().limit);
  }

  /** The price follows each key: the tap on the button that pays it is what ends the typing. */
  editBoxChange(): void {
    this.refreshCountAndMoney(this.editBox.string || 1);
  }
  editBoxEnd(): void {
    this.editBoxChange();
  }
}
