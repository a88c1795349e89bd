import { FOUR, type FourToOne as JoinedType, joined, joinRequest } from '~/data/compounds';
import globalManager from '~/data/globalManager';
import { infoOf } from '~/data/itemKinds';
import { apart } from '~/data/server/rewards';
import { Component, type Label, type Node, type ToggleGroup, type Tree } from '~/engine';
import { button, column, dot, flow, label, list, row, skin, sprite, tabs } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import { itemFace } from '~/ui/kit/faces';
import type ItemFace from '~/ui/kit/ItemFace';
import { modal } from '~/ui/kit/templates';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type GeneralGemCompoundItem from './GeneralGemCompoundItem';

/** Things of which four equal ones make one of the next level: all that their panel and its dots need to know. */
export interface Joining {
  type: JoinedType;
  title: string;
  /** A caption for each kind. */
  kinds: readonly string[];
  /** What can be made of a kind, which counts from 0: each of four of the id before it. */
  products(kind: number): readonly number[];
  /** How many free ones the player has. */
  held(id: number): number;
  /** What one gives, a line for each attribute. */
  tell(id: number): readonly string[];
  /** Said when there are fewer than four. */
  short: string;
}

/** Can anything be made, of one kind or of any? The red dot. */
export function canJoin(joining: Joining, kind?: number): boolean {
  const { kinds, products, held } = joining;
  if (kind === undefined) return kinds.some((_, each) => canJoin(joining, each));
  return products(kind).some(id => held(id - 1) >= FOUR);
}

/** Makes one better thing of four equal ones, or as many as there can be. */
export default abstract class FourToOne extends Component {
  abstract joining: Joining;
  tabs!: ToggleGroup;
  dots: Node[] = [];
  recipes!: tableView<GeneralGemCompoundItem>;
  materialName!: Label;
  held!: Label;
  materials: ItemFace[] = [];
  product!: ItemFace;

  private kind = 0;
  /** What is to be made. */
  chosen = 0;
  private closed?: () => void;

  init(_opener?: unknown, closed?: () => void): void {
    this.closed = closed;
  }

  start(): void {
    this.chooseKind(undefined, 1);
  }

  /** Tabs count from 1. */
  chooseKind(_tab: unknown, tab: number): void {
    const { joining } = this;
    this.kind = tab - 1;
    commonUtil.resetToggleState(joining.kinds.length, this.tabs, tab);
    const products = joining.products(this.kind);
    this.chosen = products[0] ?? 0;
    this.recipes.show({ array: products, fatherUI: this });
    this.draw();
  }

  choose(product: number): void {
    this.chosen = product;
    this.draw();
  }

  private draw(): void {
    const { joining, chosen } = this;
    this.dots.forEach((dot, kind) => {
      dot.active = canJoin(joining, kind);
    });
    this.recipes.reload();
    const material = chosen - 1;
    const held = joining.held(material);
    const can = Math.floor(held / FOUR);
    this.materialName.string = infoOf(material)?.name ?? '';
    this.held.string = `${held}/${FOUR}`;
    this.held.node.color = can ? ColorType.TAVRIN_WHITE : ColorType.TAVRIN_RED;
    for (const [place, face] of this.materials.entries())
      face.show(held > place ? { id: material } : undefined);
    this.product.show({ info: joined(material), count: can || '', grey: !can });
  }

  joinOnce(): void {
    this.join(false);
  }
  joinAll(): void {
    this.join(true);
  }

  private join(all: boolean): void {
    const { joining, chosen } = this;
    act(this, {
      check: () => (joining.held(chosen - 1) < FOUR ? joining.short : undefined),
      send: joinRequest(joining.type, chosen - 1, all),
      ok: ({ itemVoList }) => globalManager.receiveAndShow(apart(itemVoList)),
      redraw: () => this.draw(),
    });
  }

  afterClose(): void {
    this.closed?.();
  }
}

const WIDTH = 548;
const FACE = 72;

/** The panel's tree: `prefab(MagicCompound, fourToOne(magicJoining))`. */
export const fourToOne = ({ title, kinds }: Joining): Tree<FourToOne> =>
  modal<FourToOne>(
    title,
    { w: 604, gap: 12 },
    tabs('tabs', kinds, 'chooseKind', { w: WIDTH, dots: 'dots[]', size: kinds.length > 5 ? 18 : 20 }),
    list('recipes', 'module/general/generalGemCompoundItem', { w: WIDTH, h: 480, grow: 0 }),
    skin<FourToOne>(
      'panelInset',
      { w: WIDTH, pad: [10, 16, 14, 16], gap: 8 },
      flow<FourToOne>(
        { h: 30, gap: 10 },
        label('materialName', '', { size: 22, quality: 5 }),
        label('', `${Lang[101344]}：`, { size: 20 }),
        label('held', '', { size: 20 }),
      ),
      row<FourToOne>(
        { gap: 10, justify: 'center', align: 'center' },
        ...Array.from({ length: FOUR }, () => itemFace<FourToOne>('materials[]', { size: FACE })),
        sprite('', 'ui:arrowRight'),
        itemFace('product', { size: 88 }),
      ),
    ),
    row<FourToOne>(
      { w: WIDTH, justify: 'center', gap: 28 },
      button('', Lang[101280], 'joinOnce', { look: 'Blue', w: 200 }),
      button('', Lang[101345], 'joinAll', { w: 200 }),
    ),
  );

/** A recipe's cell; two stand beside one another. */
export const recipe = (): Tree<GeneralGemCompoundItem> =>
  column<GeneralGemCompoundItem>(
    { w: WIDTH / 2, h: 96, pad: 3 },
    skin<GeneralGemCompoundItem>(
      'card',
      { grow: 1, dir: 'row', gap: 10, pad: [6, 10], align: 'center' },
      itemFace('face', { size: FACE, untouched: true }),
      column<GeneralGemCompoundItem>(
        { grow: 1 },
        label('productName', '', { size: 20, fit: true, h: 28 }),
        label('lines[]', '', { size: 18, fit: true, h: 24 }),
        label('lines[]', '', { size: 18, fit: true, h: 24, quality: 2 }),
      ),
    ),
    skin<GeneralGemCompoundItem>('selected', {
      name: 'selected',
      hidden: true,
      at: { left: 0, right: 0, top: 0, bottom: 0 },
    }),
    dot('dot', { at: { right: 4, top: 2 } }),
  );
