import { Component, type EditBox, type Label } from '~/engine';

/** What limits a choice of "how many". */
export interface Quantities {
  /** Price of one more after `chosen` others: a flat one, or one that rises. */
  price(chosen: number): number;
  /** How much the player has to spend. */
  held: number;
  /** Most that may be chosen. */
  limit: number;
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

/** A typed number as the field shows it: at least something, at most the limit. */
export function typed(text: string, limit: number): string {
  if (text === '') return '1';
  return Number(text) > limit ? String(limit) : text;
}

/**
 * A dialog that asks how many: least, one less, one more, most, or a typed number; the price follows. What it
 * sells says `quantities`.
 */
export abstract class QuantityPanel extends Component {
  /** The chosen number. */
  editBox!: EditBox;
  /** The whole price. */
  picNum!: Label;
  showCount = 0;

  abstract quantities(): Quantities;

  /** Chooses so many, or as many as can be paid. */
  refreshCountAndMoney(wanted: number | string): void {
    const quantities = this.quantities();
    const { count, total } = affordable(quantities, Math.min(Number(wanted) || 0, quantities.limit));
    this.showCount = count;
    this.editBox.string = count;
    this.picNum.string = String(total);
  }

  btn_min(): void {
    this.refreshCountAndMoney(1);
  }
  btn_sub(): void {
    if (this.showCount > 1) this.refreshCountAndMoney(this.showCount - 1);
  }
  btn_add(): void {
    this.refreshCountAndMoney(this.showCount + 1);
  }
  btn_max(): void {
    this.refreshCountAndMoney(this.quantities().limit);
  }

  editBoxChange(): void {
    this.editBox.string = typed(this.editBox.string, this.quantities().limit);
  }
  editBoxEnd(): void {
    this.refreshCountAndMoney(this.editBox.string);
  }
}
