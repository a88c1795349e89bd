import type { Price } from '~/data/growth/step';
import ItemXmlId from '~/data/ItemXmlId';
import { infoOf } from '~/data/itemKinds';
import type { Amount } from '~/data/kit/costs';
import { readItems } from '~/data/kit/textLists';
import { Component, type Label, Layout, type Node, type Prefab } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import uicreator from '../uicreator';
import ColorType from '../uiUtils/ColorType';
import { type Cost, costsOf, tellPrice } from './costs';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';

/** Room for the texts beside the face; long numbers get smaller. */
export const COST_TEXT = 132;
/** Digits from which money is shortened. */
const SHORT = 5;

/** Things like the one that grows, of which some are used up. */
export interface Spares {
  held: number;
  /** The one that is chosen, and what stands there while none is. */
  thing?: Thing;
  empty?: string;
  /** Lets the player choose. */
  change?(): void;
  /** What is said when there are too few. */
  short: string;
}

/** How a price is written: panels differ in it on purpose. */
export interface CostLook {
  /** Numbers are shortened from so many digits on, coins always. */
  digits?: number;
  /** Tells only what is needed, of everything or of coins. */
  alone?: boolean | 'coins';
  /** Colour of the count when there is enough. */
  enough?: number;
  /** A tap tells what the thing is, not where to get more of it. */
  explains?: boolean;
  /** Of several shortages that of coins is told last. */
  coinsLast?: boolean;
}

interface Shown {
  thing?: Thing;
  name: string;
  held: string;
  needed: string;
  color: number;
  tap(): void;
}

/** One thing of a price: face, name, held and needed. */
export class CostCell extends Component {
  face!: ItemFace;
  itemName!: Label;
  held!: Label;
  needed!: Label;
  /** Holds both numbers. */
  numbers!: Node;
  private tapped = () => {};

  show({ thing, name, held, needed, color, tap }: Shown): void {
    this.tapped = tap;
    this.face.show(thing);
    this.itemName.string = name;
    this.held.string = held;
    this.held.node.color = color;
    this.needed.string = needed;
    this.numbers.scale = Math.min(1, COST_TEXT / (this.held.node.width + this.needed.node.width));
  }

  onTap(): void {
    this.tapped();
  }
}

/** What something costs. A tap on a part of it, or a press without enough of it, tells where to get more. */
export default class CostLine extends Component {
  cell!: Prefab<CostCell>;
  amounts: readonly Amount[] = [];
  look: CostLook = {};
  /** Width of its place; where the layout gives it none, its parent's counts. */
  room = 0;
  /** Closes the panel when the player leaves for where something can be had. */
  left?: () => void;
  /** Number of the offer that the panel of missing things shows, or of the one for each thing by its id. */
  quick?: number | { readonly [id: number]: number | undefined };
  private price: Price = { items: [] };
  /** What the player had of each thing when it was drawn. */
  private had = '';
  private spares?: Spares;

  /**
   * Takes a price text of the tables ("10002_50,20016_3"), amounts, or a step's whole price with what can be used up
   * for it. It follows what the player has of things; of spares the panel tells anew.
   */
  show(price: string | readonly Amount[] | Price, spares?: Spares): void {
    this.price =
      typeof price === 'string' ? { items: readItems(price) } : 'items' in price ? price : { items: price };
    this.spares = spares;
    this.amounts = this.price.items;
    tellPrice(this, this.amounts);
    this.node.clear();
    this.draw();
  }

  /** Victories and payments bring things while the panel is open. */
  update(): void {
    if (this.has !== this.had) this.draw();
  }

  private get has(): string {
    const { items, experience } = this.price;
    return costsOf([...items, ...(experience?.from ?? [])])
      .map(({ held }) => held)
      .join();
  }

  /** The same price has the same cells. */
  private draw(): void {
    const { node } = this;
    this.had = this.has;
    [...this.amounts.map(this.ofItem), ...this.ofSpares(), ...this.ofExperience()].forEach((shown, i) => {
      const cell = node.children[i] ?? node.addChild(this.cell.instantiate());
      cell.getComponent(CostCell)!.show(shown);
    });
    this.fit();
  }

  private ofItem = ({ id, num }: Amount): Shown => {
    const { alone: one, explains } = this.look;
    const alone = one === 'coins' ? id === ItemXmlId.MONEY : one;
    const [{ held, short }] = costsOf([{ id, num }]) as [Cost];
    const write = (count: number) =>
      convertMainTopNum2Str(count, (id !== ItemXmlId.MONEY && this.look.digits) || SHORT);
    return {
      thing: { id },
      name: infoOf(id)?.name ?? '',
      held: write(alone ? num : held),
      needed: alone ? '' : `/${write(num)}`,
      color: this.colorOf(short),
      tap: () => (explains ? this.explain(id) : this.tellWays(id)),
    };
  };

  private colorOf = (short: boolean): number =>
    short ? ColorType.TAVRIN_RED : (this.look.enough ?? ColorType.TAVRIN_GREEN);

  private explain(id: number): void {
    uicreator.showItemDetial(this.node, id, true);
  }

  private ofSpares(): Shown[] {
    const { spares } = this;
    const needed = this.price.spares ?? 0;
    if (!needed || !spares) return [];
    const { thing, held, empty = '' } = spares;
    const info = thing?.info ?? (thing?.id ? infoOf(thing.id) : undefined);
    return [
      {
        thing,
        name: thing?.name ?? info?.name ?? empty,
        held: String(held),
        needed: `/${needed}`,
        color: this.colorOf(held < needed),
        tap: () => (spares.change ? spares.change() : uicreator.showToast(spares.short)),
      },
    ];
  }

  /** Each item that gives experience, grey where there is none, and while all together are not enough. */
  private ofExperience(): Shown[] {
    const { experience } = this.price;
    if (!experience) return [];
    const grey = this.experienceHeld() < experience.missing;
    return costsOf(experience.from).map(({ id, num, held }) => ({
      thing: { id, count: held, grey: grey || !held },
      name: infoOf(id)?.name ?? '',
      held: format(Lang[103046], num),
      needed: '',
      color: ColorType.TAVRIN_WHITE,
      tap: () => (this.look.explains ? this.explain(id) : this.tellWays(id)),
    }));
  }

  private experienceHeld(): number {
    const from = this.price.experience?.from ?? [];
    return costsOf(from).reduce((sum, { num, held }) => sum + num * held, 0);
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

  /** Where an item can be had; the shop offers just as many as are missing. */
  private tellWays(id: number): void {
    const cost = costsOf(this.amounts.filter(amount => amount.id === id))[0];
    const missing = cost?.short ? cost.num - cost.held : 0;
    const offer = typeof this.quick === 'object' ? this.quick[id] : this.quick;
    // The offer holds things, no coins
    const quick = id === ItemXmlId.MONEY ? undefined : offer;
    uicreator.showInsufficientPanel(id, this.left, quick, ...(missing ? [id, missing] : []));
  }

  /** For the check of `act`: nothing when the price can be paid, else '' once the way to more is shown, or what to say. */
  missing(): string | undefined {
    const { spares, experience } = this.price;
    const short = costsOf(this.amounts).filter(cost => cost.short);
    const first = (this.look.coinsLast && short.find(({ id }) => id !== ItemXmlId.MONEY)) || short[0];
    // Of items that give experience the largest is the way to more
    const from =
      experience && this.experienceHeld() < experience.missing ? experience.from.at(-1) : undefined;
    const id = first?.id ?? from?.id;
    if (id) {
      this.tellWays(id);
      return '';
    }
    return spares && this.spares && this.spares.held < spares ? this.spares.short : undefined;
  }
}
