import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  type Prop,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import { endPanel } from '../gameContext';
import type tableView from '../list/tableView';
import viewCell, { type ListData } from '../list/viewCell';
import uicreator from '../uicreator';
import ColorType from '../uiUtils/ColorType';
import { column, dot, iconButton, label, list, skin, sprite, use } from './blocks';
import { caller } from './blocks/binding';
import { find } from './blocks/pictures';
import { perLook } from './perLook';

/** One tab: a picture, a word or both. */
export interface TabFace {
  type: number;
  /** A path, or "atlas:frame". */
  icon?: string;
  caption?: string;
  dot?: () => boolean;
  /** What a tap on it says while it can't be chosen. */
  locked?: string;
}

interface StripData extends ListData {
  array: readonly TabFace[];
  strip: TabStrip;
}

const WIDTH = 112;
const HEIGHT = 104;
/** A picture keeps its shape in this room. */
const ICON = { w: 71, h: 56 };
/** An arrow's width, and how far it stands out of the strip. */
const ARROW = 40;
const OUT = 16;
/** Seconds from one end to the other. */
const RUN = 0.5;

/** A tab of a strip. */
export class TabCell extends viewCell {
  ground!: Sprite;
  icon!: Sprite;
  caption!: Label;
  lock!: Node;
  dot!: Node;
  face?: TabFace;
  private strip?: TabStrip;

  init(index: number, { array, strip }: StripData): void {
    const face = array[index];
    this.node.active = !!face;
    Object.assign(this, { face, strip });
    if (!face) return;
    const { icon = '', caption = '', locked } = face;
    const isChosen = strip.chosen === face.type;
    this.ground.setFrame('ui', isChosen ? 'sideTabOn' : 'sideTabOff');
    this.icon.show(icon ? find(icon) : undefined);
    const { width, height } = this.icon.shown ?? { width: 1, height: 1 };
    const scale = Math.min(ICON.w / width, ICON.h / height);
    this.icon.node.setSize(scale * width, scale * height);
    this.icon.node.scale = caption ? 1 : 1.35;
    this.icon.node.y = caption ? 14 : 0;
    this.icon.node.opacity = locked ? 110 : 255;
    this.caption.string = caption;
    this.caption.node.y = icon ? -30 : 0;
    this.caption.node.color = isChosen ? ColorType.SPECIAL_TOGGLE_LIGHT : ColorType.TAVRIN_GRAY;
    this.lock.active = !!locked;
    this.dot.active = !locked && !!face.dot?.();
  }

  clicked(): void {
    if (this.face) this.strip?.choose(this.face.type);
  }
}

/**
 * Tabs that scroll sideways. Where a strip has an area, only the chosen tab's page stays there: the one before ends
 * (`afterClose`), and one that is still on its way is dropped with its tab.
 */
export default class TabStrip extends Component {
  list!: tableView;
  left!: Node;
  right!: Node;
  /** On the arrows: a tab that is out of sight there has something new. */
  leftDot!: Node;
  rightDot!: Node;
  /** Whether each tab has something new. */
  private lit: boolean[] = [];
  /** Type of the chosen tab. */
  chosen?: number;
  tabs: readonly TabFace[] = [];
  opens: ((type: number) => void)[] = [];
  area?: () => Node;

  /** Shows the tabs and chooses one: the first, unless another is named. The last tab takes its page along. */
  show(tabs: readonly TabFace[], type = tabs[0]?.type): void {
    const data: StripData = { array: tabs, strip: this };
    this.tabs = tabs;
    this.chosen = undefined;
    // Arrows stand beside the tabs
    const { width } = this.node;
    this.list.node.width = width - (tabs.length * WIDTH > width ? 2 * (ARROW - OUT) : 0);
    this.list.initTableView(tabs.length, data, true, false);
    if (type === undefined) this.endPages();
    else this.choose(type);
    const index = tabs.findIndex(tab => tab.type === type);
    this.list.scrollToOffset({ x: Math.max(0, Math.min((index - 2) * WIDTH, this.farthest)) });
  }

  choose(type: number): void {
    const locked = this.tabs.find(tab => tab.type === type)?.locked;
    if (locked) uicreator.showToast(locked);
    if (locked || type === this.chosen) return;
    this.chosen = type;
    this.refresh();
    this.endPages();
    for (const open of this.opens) open(type);
  }

  private endPages(): void {
    for (const page of this.area?.().children.slice() ?? []) endPanel(page, () => page.destroy());
  }

  /** Reads all dots anew. */
  refresh(): void {
    this.lit = this.tabs.map(({ dot, locked }) => !locked && !!dot?.());
    this.list.reload();
  }

  toLeft(): void {
    this.list.scrollToOffset({ x: 0 }, RUN);
  }
  toRight(): void {
    this.list.scrollToOffset({ x: this.farthest }, RUN);
  }

  private get farthest(): number {
    return Math.max(0, this.tabs.length * WIDTH - this.list.node.width);
  }

  /** Arrows tell on which side there is more. */
  lateUpdate(): void {
    const x = -this.list.getScrollOffset().x;
    this.left.active = x > WIDTH / 4;
    this.right.active = x < this.farthest - WIDTH / 4;
    const middle = (i: number) => (i + 0.5) * WIDTH;
    this.leftDot.active = this.lit.some((isLit, i) => isLit && middle(i) < x);
    this.rightDot.active = this.lit.some((isLit, i) => isLit && middle(i) > x + this.list.node.width);
  }
}

/** The tree of a tab, also for cells of their own that derive from `TabCell`. */
export const tabCell = <C extends TabCell>(): Tree<C> => {
  const cell = column<TabCell>(
    { w: WIDTH, h: HEIGHT, justify: 'center', align: 'center' },
    sprite('ground', 'ui:sideTabOff', { w: WIDTH - 8, h: HEIGHT - 8 }),
    sprite('icon', '', { ...ICON, at: { left: (WIDTH - ICON.w) / 2, top: 10 } }),
    label('caption', '', {
      size: 20,
      w: WIDTH - 16,
      h: 28,
      fit: true,
      align: 'center',
      at: { left: 8, top: 68 },
    }),
    skin('lock', { name: 'lock', hidden: true, scale: 0.8, at: { right: 6, top: 6 } }),
    dot('dot', { at: { right: 0, top: 0 } }),
  );
  return cell as Tree<C>;
};

const stripPrefab = perLook(({ w, cell }: { w: number; cell: string }) => {
  const arrow = { at: { top: (HEIGHT - 48) / 2 }, hidden: true, z: 9 };
  // Neither on the tab beside it nor over the screen's edge
  const news = { at: { top: -6, right: 0 } };
  return prefab(
    TabStrip,
    column(
      { w, h: HEIGHT },
      list('list', cell, { across: true }),
      iconButton(
        '@left',
        'ui:arrowLeft',
        'toLeft',
        { ...arrow, at: { ...arrow.at, left: -OUT } },
        dot('leftDot', news),
      ),
      iconButton(
        '@right',
        'ui:arrowRight',
        'toRight',
        { ...arrow, at: { ...arrow.at, right: -OUT } },
        dot('rightDot', news),
      ),
    ),
  );
});

export interface StripOptions<C> extends Omit<Options, 'w'> {
  w?: number;
  /** Path of a cell of its own, whose component derives from `TabCell`. */
  cell?: string;
  /** The member that holds the chosen tab's page. */
  area?: NoInfer<Prop<C, Node>>;
}

/**
 * A strip of tabs: `this.tabs.show([{ type: 7, caption: '登录', icon, dot: () => … }, …], chosen)`. Choosing one
 * empties the area and calls the component's method with its type.
 */
export function tabStrip<C>(name: Name<C, TabStrip>, on: Method<C>, options: StripOptions<C> = {}): Tree<C> {
  const { w = 608, cell = 'cell/tabCell', area, ...box } = options;
  return use<C, TabStrip>(
    name,
    () => stripPrefab({ w, cell }),
    box,
    (strip, owner) => {
      strip.opens = caller(owner, on);
      if (area) strip.area = () => (owner as unknown as Record<string, Node>)[area]!;
    },
  );
}
