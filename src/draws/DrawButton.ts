import { imageOf, infoOf } from '~/data/itemKinds';
import type { Amount } from '~/data/kit/costs';
import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import { button, column, dot, flow, label, sprite, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { colorPrice, tellPrice } from '~/ui/kit/costs';
import { perLook } from '~/ui/kit/perLook';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';

/** Draws so many, with the price above: what is short is red, and a free one says so. */
export default class DrawButton extends Component {
  caption!: Label;
  icon!: Sprite;
  price!: Label;
  dot!: Node;
  press!: Node;
  calls: (() => void)[] = [];

  /** With `held` it also tells how much of the price the player has. */
  show(caption: string, cost: Amount, hasDot = false, held?: number): void {
    this.caption.string = caption;
    this.dot.active = hasDot;
    this.icon.node.active = cost.num > 0;
    this.price.string = cost.num ? (held === undefined ? '' : `${held}/`) + cost.num : '免费一次';
    tellPrice(this.price, [cost]);
    colorPrice(this.price, [cost], cost.num ? undefined : ColorType.TAVRIN_GREEN);
    const info = infoOf(cost.id);
    if (info && cost.num) uiUtils.loadItemIcon(imageOf(info), this.icon);
  }

  tap(): void {
    for (const call of this.calls) call();
  }
}

interface Look {
  w?: number;
  /** Gold is the one thing to do. */
  look?: 'Gold' | 'Blue';
}

const buttonPrefab = perLook(({ w = 172, look = 'Gold' }: Look) =>
  prefab(
    DrawButton,
    column(
      { w, h: 98, gap: 4, align: 'center' },
      flow(
        { h: 34, gap: 6, align: 'center', justify: 'center' },
        sprite('icon', '', { w: 32, h: 32 }),
        label('price', '', { size: 22 }),
      ),
      button('@press', '', 'tap', { look, w, caption: 'caption' }, dot('dot')),
    ),
  ),
);

/** A button that draws: `this.one.show('召唤1次', terms.cost, isFree)`. */
export const drawButton = <C>(
  name: Name<C, DrawButton>,
  on: Method<C>,
  { w, look, ...box }: Omit<Options, 'w'> & Look = {},
): Tree<C> =>
  use<C, DrawButton>(
    name,
    () => buttonPrefab({ w, look }),
    box,
    (made, owner) => {
      made.calls = caller(owner, on);
    },
  );
