import {
  Catcher,
  Component,
  DESIGN,
  type Kids,
  type Label,
  Layout,
  type Name,
  type Node,
  type Options,
  type Part,
  Spring,
  screen,
  type Tree,
  tree,
} from '~/engine';
import Lang from '~/words/Lang';
import type { OnStack } from '../gameContext';
import PanelInAndOut from '../motion/PanelInAndOut';
import {
  button,
  closePanel,
  column,
  flow,
  iconButton,
  label,
  row,
  skin,
  sprite,
  type Tap,
  tapArea,
  title as titleText,
} from './blocks';
import { part } from './blocks/binding';
import { Hug, hugged, Roomy } from './Hug';
import { purse } from './Purse';
import { BETWEEN, BOTTOM_BAR, EDGE, TOP_BAR } from './places';
import Ribbon from './Ribbon';
import Shade from './Shade';

/** A dark layer behind a dialog: takes every touch, closes the panel where a method is named. */
export function backdrop<C>(close: Tap<C> = '', opacity = 170, harmless = false): Tree<C> {
  const everywhere = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
  const dark = skin<C>('dark', { ...everywhere, opacity });
  dark.parts.push({ type: Shade });
  if (close) return tapArea<C>('', close, { ...everywhere, silent: true, harmless }, dark);
  return tree('', everywhere, [{ type: Catcher }], [dark]);
}

/** Room inside a dialog: below its ribbon, and at the other sides. */
const PAD_TOP = 56;
const PAD = 28;

export interface ModalOptions<C> {
  /** At most the width of the screen. */
  w?: number;
  /** At most `HIGHEST`; without it the dialog is as high as its body. */
  h?: number;
  /** Binds the title. */
  title?: Name<C, Label>;
  /** Binds the node that holds everything but the backdrop. */
  content?: Name<C, Node>;
  /** What the cross and a tap beside the dialog do instead of `closePanel`; '' leaves both out. */
  close?: Tap<C>;
  /** A tap beside the dialog does nothing. */
  stays?: boolean;
  pad?: Options['pad'];
  gap?: number;
}

/** A dialog in the middle of the screen: frame, ribbon with the title, cross, body. Most panels are one. */
export function modal<C>(text: string, options: ModalOptions<C>, ...body: Kids<C>): Tree<C> {
  const { w = 560, h, title, content, close = closePanel, stays, gap = BETWEEN } = options;
  const pad = options.pad ?? [PAD_TOP, PAD, PAD, PAD];
  const ribbon = row<C>(
    { at: { left: 0, right: 0, top: -38 }, justify: 'center' },
    tree<C>(
      '',
      { h: 76, pad: [0, 0, 8, 0], justify: 'center', align: 'center' },
      // A tap on the title is none beside the dialog
      [...skinParts('ribbon'), { type: Ribbon }, { type: Catcher }],
      [titleText<C>((title ?? '') as Name<C, Label>, text, { apart: true })],
    ),
  );
  // It stands out of the dialog, but not out of the screen
  const right = Math.max(-20, (w - DESIGN.width) / 2);
  const cross =
    !!close && iconButton<C>('#close', 'ui:btnClose', close, { at: { right, top: -20 }, harmless: true });
  const ground = tree<C>('', { at: { left: 0, right: 0, top: 0, bottom: 0 }, z: -1 }, [{ type: Catcher }]);
  const parts = [{ type: PanelInAndOut }, ...skinParts('dialog')];
  const kids =
    h === undefined ? hugged({ gap }, [ground, ...body, ribbon, cross]) : [ground, ...body, ribbon, cross];
  if (h === undefined) parts.push({ type: Hug });
  return column<C>(
    { justify: 'center', align: 'center' },
    backdrop<C>(stays ? '' : close),
    tree<C>(['#content', ...names(content)], { w, h, pad, gap }, parts, kids),
  );
}

const names = (name: unknown): string[] =>
  (typeof name === 'string' ? [name] : ((name as readonly string[]) ?? []))
    .filter(Boolean)
    .map(n => (/^[@#]/.test(n) ? n : `@${n}`));
const skinParts = (look: Parameters<typeof skin>[0]) => skin(look).parts;

/** Gold, as the titles of the common bar. */
const TITLE = 0xffdf94;

/** What the city shows around a page. */
class Page extends Component implements OnStack {
  readonly isFull = true;
  topBar?: string;
}

export interface PageOptions<C> {
  /** Binds the title. */
  title?: Name<C, Label>;
  /** What the way back does instead of `closePanel`; '' leaves it out. */
  close?: Tap<C>;
  /** Binds the way back. */
  closeButton?: Name<C, Node>;
  /** A picture behind everything. */
  ground?: string;
  /** The common bar with coins lies above, with the title that the component's `topBar` names: only the way back is drawn. */
  underBar?: boolean;
  /** The player's diamonds stand beside the title: the page takes some. */
  purse?: boolean;
  /** What lies on the ground, behind the content. */
  behind?: Kids<C>;
  /** What lies above everything, the title bar too: questions. */
  above?: Kids<C>;
  pad?: Options['pad'];
  gap?: number;
}

/** A full-screen panel: ground, title bar with the way back, content above the city's row of buttons. */
export function page<C>(text: string, options: PageOptions<C>, ...body: Kids<C>): Tree<C> {
  const {
    title,
    close = closePanel,
    ground = 'bg/page',
    underBar,
    behind = [],
    above = [],
    gap = BETWEEN,
  } = options;
  const bar = skin<C>(
    'titleBar',
    { h: () => TOP_BAR + screen.safeTop },
    column(
      { at: { left: 0, right: 0, bottom: 0 }, h: TOP_BAR, justify: 'center', align: 'center' },
      !underBar &&
        titleText<C>((title ?? '') as Name<C, Label>, text, { size: 42, apart: true, color: TITLE }),
      !!options.purse && purse<C>({ at: { right: 12, top: (TOP_BAR - 40) / 2 - 2 } }),
      !!close &&
        iconButton<C>(['#close', ...names(options.closeButton)] as never, 'ui:btnBack', close, {
          at: { left: EDGE, top: 18 },
          harmless: true,
        }),
    ),
  );
  const made = column<C>(
    {},
    tree(
      '',
      { at: { left: 0, right: 0, top: 0, bottom: 0 } },
      [{ type: Catcher }],
      // A little larger, so that no line of what lies behind is seen where the screen ends within a pixel
      [sprite<C>('', ground, { cover: true, at: { left: -2, right: -2, top: -2, bottom: -2 } })],
    ),
    ...behind,
    bar,
    column<C>({ grow: 1, pad: options.pad ?? EDGE, gap, margin: [0, 0, BOTTOM_BAR, 0] }, ...body),
    ...above,
  );
  const parts = [
    part(Page, around => {
      around.topBar = underBar ? undefined : '';
    }),
    ...made.parts,
  ];
  return { ...made, parts };
}

export interface ConfirmOptions<C> {
  sure: Tap<C>;
  /** What its other button does instead of `closePanel`. */
  close?: Tap<C>;
  sureText?: Name<C, Label>;
  closeText?: Name<C, Label>;
  /** Bind the two buttons' nodes. */
  sureButton?: Name<C, Node>;
  closeButton?: Name<C, Node>;
  /** At least. */
  h?: number;
  title?: Name<C, Label>;
}

/** Height of the two answers. */
const ANSWERS = 60;

/** A question with its two answers. A long one makes the dialog higher. */
export function confirm<C>(text: string, options: ConfirmOptions<C>, ...body: Kids<C>): Tree<C> {
  const { sure, close = closePanel, sureText, closeText, sureButton, closeButton, h = 340, title } = options;
  const answer = (name: unknown, caption: unknown, on: Tap<C>, look: 'Gold' | 'Blue', at: number) =>
    button<C>(names(name) as never, look === 'Gold' ? Lang[100140] : Lang[100223], on, {
      look,
      caption: (caption ?? '') as Name<C, Label>,
      w: 180,
      at: { left: at, top: 0 },
      dear: look === 'Gold',
    });
  const room = h - PAD_TOP - PAD - ANSWERS - BETWEEN;
  return modal<C>(
    text,
    { title, close, stays: true },
    tree<C>(
      '',
      { h: room, justify: 'center', align: 'center' },
      [{ type: Roomy }],
      [flow<C>({ dir: 'column', align: 'center' }, ...body)],
    ),
    // Both stand apart from each other, so that code can put one in the middle.
    row<C>(
      { h: ANSWERS, w: 440, self: 'center' },
      answer(closeButton, closeText, close, 'Blue', 20),
      answer(sureButton, sureText, sure, 'Gold', 240),
    ),
  );
}

/**
 * A card of a list: children beside one another, which close up when texts grow or parts are hidden. With a part
 * that grows, other than a `gap`, they stand as they were laid out.
 */
export function card<C>(
  options: Options & { name?: Name<C, Node>; light?: boolean },
  ...kids: Kids<C>
): Tree<C> {
  const { light, pad = [12, 16], gap = BETWEEN, ...rest } = options;
  const box = { dir: 'row', pad, gap, align: 'center', ...rest } as const;
  const made = skin<C>(light ? 'cardLight' : 'card', box, ...kids);
  const isFixed = made.kids.some(kid => kid.box.grow && !kid.parts.some(({ type }) => type === Spring));
  if (box.dir === 'row' && !box.justify && !isFixed) made.parts.push(closesUp(pad, gap));
  return made;
}

/** Room inside at the left and right, in each way that it can be told. */
function closesUp(pad: NonNullable<Options['pad']>, gap: number): Part {
  const sides = typeof pad === 'number' ? [pad, pad, pad, pad] : pad.length === 2 ? [...pad, ...pad] : pad;
  const padding = { left: sides[3]!, right: sides[1]!, top: 0, bottom: 0 };
  return { type: Layout, setup: made => void Object.assign(made, { type: 'row', spacingX: gap, padding }) };
}

/** A caption and its value beside it. With `justify: 'end'` the value stays at the right while it grows. */
export function pair<C>(
  caption: string,
  name: Name<C, Label>,
  value = '',
  options: Pick<Options, 'justify'> = {},
): Tree<C> {
  return flow<C>(
    { gap: 8, justify: 'start', ...options },
    label<C>('', caption, { size: 20 }),
    label<C>(name as Name<C, Label>, value, { size: 20, quality: 2 }),
  );
}
