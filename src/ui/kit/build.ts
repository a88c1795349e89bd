import {
  Button,
  type Component,
  Digits,
  EditBox,
  Figure,
  frame,
  type Kids,
  Label,
  Layout,
  Mask,
  type Method,
  type Name,
  Node,
  type Options,
  type Part,
  type Picture,
  type Prefab,
  ProgressBar,
  picture,
  RichText,
  ScrollView,
  type Size,
  Slider,
  Sprite,
  Toggle,
  type Tree,
  tree,
} from '~/engine';
import type { SkinName } from '~art/index';
import ButtonScaler from '../ButtonScaler';
import tableView from '../tableView';
import { labelLook } from '../uiUtils/labels';
import { findCell } from './cells';

// The building blocks of prefab files. The first argument binds the part to the component's member of that
// name; '' leaves it alone.

/** Options of a node that holds others, with its own binding. */
export type Holder<C> = Options & { name?: Name<C, Node> };

type Names = string | readonly string[];
const plain = (names: unknown): Names => (names ?? '') as Names;
/** Plain names of a holder bind its node. */
const held = (names: unknown): Names => {
  const list = typeof names === 'string' ? (names ? [names] : []) : ((names as readonly string[]) ?? []);
  return list.map(name => (/^[@#]/.test(name) ? name : `@${name}`));
};

/** What calls the owner's method of that name; nothing without a name. */
function caller(owner: Component, method: string | undefined): ((...args: unknown[]) => void)[] {
  const methods = owner as unknown as Record<string, ((...args: unknown[]) => void) | undefined>;
  return method ? [(...args) => methods[method]?.(...args)] : [];
}

const part = <T extends Component>(type: new () => T, setup?: (made: T, owner: Component) => void): Part =>
  ({ type, setup }) as Part;

// Holders --------------------------------------------------------------------------------------------------

/** Children below one another. */
export function column<C>({ name, ...options }: Holder<C>, ...kids: Kids<C>): Tree<C> {
  return tree(held(name), options, [], kids);
}

/** Children beside one another. */
export function row<C>({ name, ...options }: Holder<C>, ...kids: Kids<C>): Tree<C> {
  return tree(held(name), { dir: 'row', ...options }, [], kids);
}

/** A row whose children close up when texts grow or parts are hidden. */
export function flow<C>({ name, ...options }: Holder<C>, ...kids: Kids<C>): Tree<C> {
  const layout = part(Layout, made => {
    made.type = options.dir === 'column' ? 'column' : options.wrap ? 'grid' : 'row';
    made.spacingX = made.spacingY = options.gap ?? 0;
    made.resize = options.w === undefined && options.grow === undefined;
  });
  return tree(held(name), { dir: 'row', ...options }, [layout], kids);
}

/** A ground of the common skin with children on it. */
export function skin<C>(look: SkinName, { name, ...options }: Holder<C> = {}, ...kids: Kids<C>): Tree<C> {
  const own = () => sizeOf(frame('ui', look));
  return tree(held(name), options, [part(Sprite, made => made.setFrame('ui', look))], kids, own);
}

/** Room that pushes its neighbours apart. */
export const gap = <C>(size?: number): Tree<C> => tree('', size ? { w: size, h: size } : { grow: 1 }, []);

/** Another prefab's nodes, bound by its component. */
export function use<C, T extends Component>(
  name: Name<C, T>,
  inner: () => Prefab<T>,
  options: Options = {},
): Tree<C> {
  const made = tree<C>(plain(name), options, [], [], () => inner());
  made.inner = inner as unknown as () => Prefab;
  return made;
}

// Pictures -------------------------------------------------------------------------------------------------

const find = (name: string): Picture | undefined => {
  const at = name.indexOf(':');
  return at < 0 ? picture(name) : frame(name.slice(0, at), name.slice(at + 1));
};
const sizeOf = (shown?: Picture): Size => shown ?? { width: 0, height: 0 };

/**
 * A picture by path ("icon/gold") or atlas and frame ("ui:star"); '' for one that code sets. Where the layout
 * leaves that one no room, it takes each picture's own size.
 */
export function sprite<C>(name: Name<C, Sprite>, shown: string, options: Options = {}): Tree<C> {
  const setup = part(Sprite, made => {
    if (shown) made.show(find(shown));
    else made.ownSize = !made.node.width && !made.node.height;
  });
  return tree(plain(name), options, [setup], [], () => sizeOf(shown ? find(shown) : undefined));
}

/** A row of digit pictures: "prefix + character" of an atlas. */
export function digits<C>(
  name: Name<C, Digits>,
  atlas: string,
  prefix: string,
  text: string | number = '',
  { spacing = 0, align = 'left', ...options }: DigitOptions = {},
): Tree<C> {
  const setup = (made: Digits) => Object.assign(made, { atlas, prefix, spacing, align, text: String(text) });
  return tree(plain(name), { anchor: anchors[align], ...options }, [part(Digits, setup)], [], () =>
    measured(Digits, setup),
  );
}
type DigitOptions = Omit<Options, 'align'> & { spacing?: number; align?: 'left' | 'center' | 'right' };

/** A hero's or an effect's place: the figure stands on the node's origin. */
export function figure<C>(name: Name<C, Figure>, path = '', options: Options = {}): Tree<C> {
  return tree(plain(name), options, [part(Figure, made => void (path && made.load(path)))]);
}

/** The red dot at the upper right corner of its parent. */
export function dot<C>(name: Name<C, Node>, options: Options = {}): Tree<C> {
  return skin('dot', { name, hidden: true, at: { top: -6, right: -6 }, z: 9, ...options } as Holder<C>);
}

// Texts ----------------------------------------------------------------------------------------------------

const anchors = { left: [0, 0.5], center: [0.5, 0.5], right: [1, 0.5] } as const;

export interface TextOptions extends Omit<Options, 'align'> {
  size?: number;
  /** Quality colour: 2 green, 3 blue, 4 pink, 5 yellow, 6 orange, 7 red. */
  quality?: number;
  /** A fixed style of the game's labels: 7 on blue buttons, 8 on gold ones, 9 and 11 on parchment … */
  style?: number;
  /** Width of the outline; 0 for none. */
  outline?: number;
  align?: 'left' | 'center' | 'right';
  font?: 'text' | 'title';
  lineHeight?: number;
  /** Breaks into lines; the height follows. */
  wrap?: boolean;
  /** Gets smaller until it fits into its box. */
  fit?: boolean;
}

/** A line of text in the game's colours. */
export function label<C>(name: Name<C, Label>, text: string, options: TextOptions = {}): Tree<C> {
  const {
    size = 22,
    quality,
    style,
    outline = 2,
    align = 'left',
    font = 'text',
    lineHeight,
    wrap,
    fit,
    ...rest
  } = options;
  const look = labelLook(quality, style, outline);
  const setup = (made: Label) => {
    made.fontSize = size;
    made.font = font;
    made.align = align;
    if (lineHeight) made.lineHeight = lineHeight;
    if (outline) made.outline = { color: look.outline, width: look.width ?? outline };
    made.overflow = wrap ? 'wrap' : fit ? 'shrink' : 'none';
    made.node.color = rest.color ?? look.text;
    made.string = text;
  };
  const { color: _, ...box } = { anchor: anchors[align], shrink: fit ? 1 : 0, ...rest };
  return tree(plain(name), box, [part(Label, setup)], [], room =>
    measured(Label, setup, wrap ? room : undefined),
  );
}

/** A title in the brush-like face. */
export const title = <C>(name: Name<C, Label>, text: string, options: TextOptions = {}): Tree<C> =>
  label(name as Name<C, Label>, text, {
    size: 36,
    font: 'title',
    quality: 5,
    align: 'center',
    outline: 3,
    ...options,
  });

/** Text with colour tags, in lines. */
export function rich<C>(name: Name<C, RichText>, text: string, options: TextOptions = {}): Tree<C> {
  const { size = 22, align = 'left', lineHeight, wrap = true, color, ...rest } = options;
  const setup = (made: RichText) => {
    made.fontSize = size;
    made.align = align;
    if (lineHeight) made.lineHeight = lineHeight;
    if (wrap) made.maxWidth = made.room;
    made.node.color = color ?? labelLook().text;
    made.string = text;
  };
  const box = { anchor: anchors[align], ...rest };
  return tree(plain(name), box, [part(RichText, setup)], [], room => measured(RichText, setup, room));
}

/** The size that a text takes by itself. */
function measured<T extends Component>(type: new () => T, setup: (made: T) => void, width = 0): Size {
  const scratch = new Node('', Number.isFinite(width) ? width : 0);
  setup(scratch.addComponent(type));
  const size = { width: Math.ceil(scratch.width), height: Math.ceil(scratch.height) };
  scratch.destroy();
  return size;
}

// Controls -------------------------------------------------------------------------------------------------

export interface TapOptions extends Options {
  /** Handed to the method after the touch. */
  arg?: string | number;
  /** Factor to which it shrinks while pressed. */
  pressed?: number;
  silent?: boolean;
}

const tap = <C>(
  on: Method<C> | '',
  { arg, pressed = 1, silent }: TapOptions,
  own: Partial<Button> = {},
): Part[] => [
  part(Button, (made, owner) => {
    Object.assign(made, own);
    for (const call of caller(owner, on)) made.clickEvents.push((event: unknown) => call(event, arg));
  }),
  part(ButtonScaler, made => {
    made.pressedScale = pressed;
    made.transDuration = pressed === 1 ? 0 : 0.05;
    made.needClickSound = !silent;
  }),
];
const without = ({ arg, pressed, silent, ...options }: TapOptions): Options => options;

export interface ButtonOptions<C> extends TapOptions {
  /** Gold is the one thing to do, blue goes elsewhere, grey means not now. */
  look?: 'Gold' | 'Blue' | 'Green' | 'Red' | 'Grey';
  size?: number;
  /** Binds the caption. */
  caption?: Name<C, Label>;
}

const CAPTION_STYLES = { Gold: 8, Blue: 7, Green: 5, Red: 8, Grey: 6 };

/** A button with a caption. A tap calls the component's method with (touch, arg). */
export function button<C>(
  name: Name<C, Button>,
  text: string,
  on: Method<C> | '',
  options: ButtonOptions<C> = {},
): Tree<C> {
  const { look = 'Gold', size = 26, caption, ...rest } = options;
  const pressed = look === 'Grey' ? undefined : `ui:btn${look}Down`;
  const ground = part(Sprite, made => made.setFrame('ui', `btn${look}`));
  const box = {
    minW: 132,
    h: 60,
    pad: [0, 20, 6, 20] as const,
    justify: 'center' as const,
    ...without(rest),
  };
  return tree(
    plain(name),
    { ...box, dir: 'row', align: 'center' },
    [...tap<C>(on, rest, { looks: { pressed } }), ground],
    [
      label<C>((caption ?? '') as Name<C, Label>, text, {
        size,
        style: CAPTION_STYLES[look],
        align: 'center',
      }),
    ],
  );
}

/** A picture that can be tapped; children lie on it. */
export function iconButton<C>(
  name: Name<C, Button>,
  shown: string,
  on: Method<C> | '',
  options: TapOptions = {},
  ...kids: Kids<C>
): Tree<C> {
  const ground = part(Sprite, made => {
    if (shown) made.show(find(shown));
  });
  const own = () => sizeOf(shown ? find(shown) : undefined);
  const { w, h } = options;
  const size = kids.length && w === undefined && h === undefined ? own() : undefined;
  const box = size ? { w: size.width, h: size.height, ...without(options) } : without(options);
  return tree(plain(name), box, [...tap<C>(on, { pressed: 0.94, ...options }), ground], kids, own);
}

/** Any children as one thing to tap. */
export function tapArea<C>(
  name: Name<C, Button>,
  on: Method<C> | '',
  options: TapOptions = {},
  ...kids: Kids<C>
): Tree<C> {
  return tree(plain(name), without(options), tap<C>(on, options), kids);
}

/** A bar that fills: green for life, gold for progress. */
export function bar<C>(
  name: Name<C, ProgressBar>,
  look: 'Green' | 'Gold' | 'Blue' | 'Red',
  options: Options & { progress?: number } = {},
): Tree<C> {
  const { progress = 0, ...box } = options;
  const ground = part(Sprite, made => made.setFrame('ui', 'barBack'));
  const filling = skin<C>(`bar${look}`, { at: { left: 0, top: 0, bottom: 0, right: 0 } });
  const setup = part(ProgressBar, made => {
    made.bar = made.node.children[0];
    made.progress = progress;
  });
  return tree(plain(name), { h: 24, ...box }, [setup, ground], [filling]);
}

/** A box to tick, with its caption. */
export function check<C>(
  name: Name<C, Toggle>,
  text: string,
  on: Method<C> | '',
  options: Options = {},
): Tree<C> {
  const setup = part(Toggle, (made, owner) => {
    made.checkMark = made.node.children[0]?.children[0];
    made.checkEvents = caller(owner, on);
  });
  return tree(
    plain(name),
    { dir: 'row', gap: 10, align: 'center', ...options },
    [setup],
    [
      skin<C>('checkOff', { w: 36, h: 36 }, skin<C>('checkOn', { at: { left: 0, top: 0 } })),
      !!text && label<C>('', text, { size: 20 }),
    ],
  );
}

/** A handle on a bar. The filling is the component's business: its horizontal scale is the share. */
export function slider<C>(
  name: Name<C, Slider>,
  on: Method<C> | '',
  { filling, ...options }: Options & { filling?: Name<C, Node> } = {},
): Tree<C> {
  const setup = part(Slider, (made, owner) => {
    made.handle = made.node.children.at(-1);
    made.slideEvents = caller(owner, on);
  });
  const ground = part(Sprite, made => made.setFrame('ui', 'barBack'));
  const handle = skin<C>('btnRound', { at: { left: '50%', top: -10 }, w: 44, h: 44 });
  const full = { at: { left: 0, right: 0, top: 0, bottom: 0 }, anchor: [0, 0.5] as const };
  const filled = !!filling && skin<C>('barGold', { name: filling, ...full });
  return tree(plain(name), { h: 24, w: 260, ...options }, [setup, ground], [filled, handle]);
}

export interface EditOptions<C> extends Omit<Options, 'align'> {
  maxLength?: number;
  size?: number;
  align?: 'left' | 'center' | 'right';
  /** Phones show a keyboard of digits. */
  numeric?: boolean;
  /** Called when the player begins to write, (text) with each change, and at the end. */
  began?: Method<C>;
  changed?: Method<C>;
  ended?: Method<C>;
}

/** A field to write in. */
export function edit<C>(name: Name<C, EditBox>, placeholder: string, options: EditOptions<C> = {}): Tree<C> {
  const { maxLength = 20, size = 22, align = 'left', numeric, began, changed, ended, ...box } = options;
  const ground = part(Sprite, made => made.setFrame('ui', 'input'));
  const setup = part(EditBox, (made, owner) => {
    const keyboard = numeric ? 'numeric' : 'text';
    Object.assign(made, { placeholder, maxLength, fontSize: size, align, keyboard });
    made.beganEvents = caller(owner, began);
    made.changedEvents = caller(owner, changed);
    made.endedEvents = caller(owner, ended);
  });
  return tree(plain(name), { h: 56, w: 300, ...box }, [setup, ground]);
}

export interface ListOptions extends Options {
  /** Runs from left to right instead of downwards. */
  across?: boolean;
  /** Turns over in pages. */
  pages?: boolean;
  /** Fills the view with empty places. */
  fill?: boolean;
  /** Items run along the list instead of along each line. */
  turned?: boolean;
}

/** A recycled list of cells, each built from the prefab at `cell`. */
export function list<C>(name: Name<C, tableView>, cell: string, options: ListOptions = {}): Tree<C> {
  const { across, pages, fill, turned, ...box } = options;
  const setup = part(tableView, made => {
    const view = new Node('view', made.node.width, made.node.height);
    const content = new Node('content', made.node.width, made.node.height);
    view.addComponent(Mask);
    made.node.addChild(view);
    view.addChild(content);
    made.view = view;
    made.content = content;
    made.cell = findCell(cell);
    made.ScrollModel = across ? 0 : 1;
    made.ViewType = pages ? 1 : 0;
    made.isFill = !!fill;
    made.Direction = !!turned !== !!across ? 1 : 0;
  });
  return tree(plain(name), { grow: 1, ...box }, [setup]);
}

/** An area that scrolls over its children, which close up when texts grow or parts are hidden. */
export function scroll<C>(
  name: Name<C, ScrollView>,
  options: Options & { across?: boolean },
  ...kids: Kids<C>
): Tree<C> {
  const { across, gap: between = 0, ...box } = options;
  const setup = part(ScrollView, made => {
    made.view = made.node.children[0]!;
    made.content = made.view.children[0]!;
    made.horizontal = !!across;
    made.vertical = !across;
  });
  const follow = part(Layout, made => {
    Object.assign(made, {
      type: across ? 'row' : 'column',
      resize: true,
      spacingX: between,
      spacingY: between,
    });
  });
  const edge = across ? { bottom: 0 } : { right: 0 };
  const content = tree<C>(
    '#content',
    { at: { left: 0, top: 0, ...edge }, dir: across ? 'row' : 'column', anchor: [0, 1] },
    [follow],
    kids,
  );
  const view = tree<C>('#view', { at: { left: 0, right: 0, top: 0, bottom: 0 } }, [part(Mask)], [content]);
  return tree(plain(name), { grow: 1, ...box }, [setup], [view]);
}
