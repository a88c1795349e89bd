import { infoOf } from '~/data/itemKinds';
import type { Amount } from '~/data/kit/costs';
import { readItems } from '~/data/kit/textLists';
import { Component, type Label, Layout, type Node, type Prefab } from '~/engine';
import uicreator from '../uicreator';
import ColorType from '../uiUtils/ColorType';
import { costsOf, costTexts, firstShort } from './costs';
import type ItemFace from './ItemFace';

/** Room for the texts beside the face; long numbers get smaller. */
export const COST_TEXT = 132;

/** One thing of a price: face, name, held and needed. */
export class CostCell extends Component {
  face!: ItemFace;
  itemName!: Label;
  held!: Label;
  needed!: Label;
  /** Holds both numbers. */
  numbers!: Node;
  private id = 0;
  /** Told when the player leaves for where it can be had. */
  left?: () => void;

  show(amount: Amount): void {
    const [cost] = costsOf([amount]);
    const [held, needed] = costTexts(cost!);
    this.id = amount.id;
    this.face.show({ id: amount.id });
    this.itemName.string = infoOf(amount.id)?.name ?? '';
    this.held.string = held;
    this.held.node.color = cost!.short ? ColorType.TAVRIN_RED : ColorType.TAVRIN_GREEN;
    this.needed.string = needed;
    this.numbers.scale = Math.min(1, COST_TEXT / (this.held.node.width + this.needed.node.width));
  }

  onTap(): void {
    uicreator.showInsufficientPanel(this.id, this.left);
  }
}

/** What something costs. A tap on a part of it, or a press without enough of it, tells where to get more. */
export default class CostLine extends Component {
  cell!: Prefab<CostCell>;
  amounts: readonly Amount[] = [];
  /** Width of its place; where the layout gives it none, its parent's counts. */
  room = 0;
  /** Closes the panel when the player leaves for where something can be had. */
  left?: () => void;

  /** Takes a price text of the tables ("10002_50,20016_3") or amounts. To be called again when counts change. */
  show(price: string | readonly Amount[]): void {
    this.amounts = typeof price === 'string' ? readItems(price) : price;
    this.node.clear();
    for (const amount of this.amounts) {
      const cell = this.node.addChild(this.cell.instantiate()).getComponent(CostCell)!;
      cell.left = this.left;
      cell.show(amount);
    }
    this.fit();
  }

  /** A row that is too long gets smaller. */
  private fit(): void {
    const { node } = this;
    const layout = node.getComponent(Layout)!;
    layout.resize ||= layout.type === 'row';
    layout.updateNow();
    const room = this.room || node.parent?.width;
    node.scale = room ? Math.min(1, room / node.width) : 1;
  }

  /** For the check of `act`: nothing when the price can be paid, else '' once the way to more is shown. */
  missing(): '' | undefined {
    const short = firstShort(this.amounts);
    if (!short) return undefined;
    uicreator.showInsufficientPanel(short.id, this.left);
    return '';
  }
}
