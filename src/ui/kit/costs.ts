import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import type { Amount } from '~/data/kit/costs';
import type { Buyer } from '~/data/kit/offer';
import packageData from '~/data/packageData';
import { Component, type Label, touch } from '~/engine';
import Lang from '~/words/Lang';
import ColorType from '../uiUtils/ColorType';

/** One thing that must be paid, beside what the player holds of it now. */
export interface Cost extends Amount {
  held: number;
  short: boolean;
}

export function costsOf(amounts: readonly Amount[]): Cost[] {
  return amounts.map(({ id, num }) => {
    const held = packageData.getItemNumByXmlId(id);
    return { id, num, held, short: held < num };
  });
}

/** The first thing of which there is too little. */
export const firstShort = (amounts: readonly Amount[]): Cost | undefined =>
  costsOf(amounts).find(({ short }) => short);

class PriceColor extends Component {
  amounts: readonly Amount[] = [];
  own = 0;
  enough = 0;

  attached(): void {
    this.own = this.node.color;
  }

  update(): void {
    const color = firstShort(this.amounts) ? ColorType.TAVRIN_RED : this.enough;
    if (this.node.color !== color) this.node.color = color;
  }
}

/** A price is red for as long as it can't be paid: payments and prizes come while it stands there. */
export function colorPrice({ node }: Component, amounts: readonly Amount[], enough?: number): void {
  const part = node.getComponent(PriceColor) ?? node.addComponent(PriceColor);
  Object.assign(part, { amounts, enough: enough ?? part.own });
  part.update();
}

/** Tells the touches how many diamonds are asked for, once that is written: who taps on where it was free pays nothing. */
export function tellPrice({ node }: Component, amounts: readonly Amount[]): void {
  const diamonds = amounts.filter(({ id }) => id === ItemXmlId.GOLD);
  touch.price(
    node,
    diamonds.reduce((sum, { num }) => sum + num, 0),
  );
}

/** Writes how many diamonds a button takes the next time, if it can be pressed again; `free` stands there for none. */
export function writePrice(label: Label, price: number | undefined, free: string = Lang[100390]): void {
  const amounts = [{ id: ItemXmlId.GOLD, num: price ?? 0 }];
  label.string = price === 0 ? free : String(price ?? '');
  tellPrice(label, amounts);
  colorPrice(label, amounts);
}

/** The player before an offer; `offerState` then also tells what is too dear for him. */
export function buyer(): Buyer {
  const { vipLv, level } = gameRoleDataManager.roleVo;
  return { vipLv, level, has: price => !firstShort(price) };
}
