import {
  Button,
  EditBox,
  type Kids,
  Label,
  type Method,
  type Name,
  type Node,
  type Options,
  type Part,
  ProgressBar,
  Slider,
  Sprite,
  Toggle,
  ToggleGroup,
  type Tree,
  touch,
  tree,
} from '~/engine';
import ButtonScaler from '~/ui/motion/ButtonScaler';
import { caller, part, plain, type Tap } from './binding';
import { dot, skin } from './holders';
import { find, sizeOf } from './pictures';
import { label } from './texts';

export interface TapOptions extends Options {
  /** Handed to the method after the touch. */
  arg?: string | number;
  /** Factor to which it shrinks while pressed. */
  pressed?: number;
  silent?: boolean;
  /** Only skips or closes something: no tap on it comes too soon, and none waits for answers. */
  harmless?: boolean;
  /** Takes what has to be meant: who taps on where something was free doesn't press it. */
  dear?: boolean;
}

const tap = <C>(
  on: Tap<C>,
  { arg, pressed = 1, silent, harmless, dear }: TapOptions,
  own: Partial<Button> = {},
): Part[] => [
  part(Button, (made, owner) => {
    Object.assign(made, own);
    if (harmless) touch.rule(made.node).harmless = true;
    if (dear) touch.price(made.node, 1);
    for (const call of caller(owner, on)) made.clickEvents.push((event: unknown) => call(event, arg));
  }),
  part(ButtonScaler, made => {
    made.pressedScale = pressed;
    made.transDuration = pressed === 1 ? 0 : 0.05;
    made.needClickSound = !silent;
  }),
];

const without = ({ arg, pressed, silent, harmless, dear, ...options }: TapOptions): Options => options;

export interface ButtonOptions<C> extends TapOptions {
  /** Gold is the one thing to do, blue goes elsewhere, grey means not now. */
  look?: 'Gold' | 'Blue' | 'Green' | 'Red' | 'Grey';
  size?: number;
  /** Binds the caption. */
  caption?: Name<C, Label>;
}

const CAPTION_STYLES = { Gold: 8, Blue: 7, Green: 5, Red: 8, Grey: undefined };

/**
 * A button with a caption. A tap calls the component's method with (touch, arg). Children lie on it, such as a `dot`.
 * One that can't be pressed, or is idle, has no colour.
 */
export function button<C>(
  name: Name<C, Button>,
  text: string,
  on: Tap<C>,
  options: ButtonOptions<C> = {},
  ...kids: Kids<C>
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
    [...tap<C>(on, rest, { looks: { pressed }, greyWhenOff: true }), ground],
    [
      label<C>((caption ?? '') as Name<C, Label>, text, {
        size,
        outline: 4,
        style: CAPTION_STYLES[look],
        align: 'center',
        apart: true,
      }),
      ...kids,
    ],
  );
}

/** A picture that can be tapped; children lie on it. */
export function iconButton<C>(
  name: Name<C, Button>,
  shown: string,
  on: Tap<C>,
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
  on: Tap<C>,
  options: TapOptions = {},
  ...kids: Kids<C>
): Tree<C> {
  return tree(plain(name), without(options), tap<C>(on, options), kids);
}

export interface BarOptions<C> extends Options {
  progress?: number;
  /** Binds the text on its middle: "3/5". */
  text?: Name<C, Label>;
  /** Has no ground: it lies on another bar. */
  bare?: boolean;
}

/** A bar that fills: green for life, gold for progress. */
export function bar<C>(
  name: Name<C, ProgressBar>,
  look: 'Green' | 'Gold' | 'Blue' | 'Red',
  options: BarOptions<C> = {},
): Tree<C> {
  const { progress = 0, text, bare, ...box } = options;
  const ground = part(Sprite, made => made.setFrame('ui', 'barBack'));
  const filling = skin<C>(`bar${look}`, { at: { left: 0, top: 0, bottom: 0, right: 0 } });
  const setup = part(ProgressBar, made => {
    made.bar = made.node.children[0];
    made.progress = progress;
  });
  const words =
    !!text &&
    tree<C>(
      '',
      { at: { left: 0, top: 0, bottom: 0, right: 0 }, justify: 'center', align: 'center' },
      [],
      [label(text, '', { size: Number(box.h) >= 28 ? 20 : 18, outline: 4, align: 'center' })],
    );
  return tree(plain(name), { h: 24, ...box }, bare ? [setup] : [setup, ground], [filling, words]);
}

/** A box to tick, with its caption. */
export function check<C>(name: Name<C, Toggle>, text: string, on: Tap<C>, options: Options = {}): Tree<C> {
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

export interface TabsOptions<C> extends Options {
  /** Binds the red dots of all tabs, in their order: "dots[]". */
  dots?: Name<C, Node>;
  size?: number;
}

/**
 * Tabs beside one another, to stand on the upper edge of a panel; the first is lit. A tap calls the component's method with
 * (toggle, number of the tab, from 1); `commonUtil.resetToggleState(count, group, number)` chooses one from code.
 */
export function tabs<C>(
  name: Name<C, ToggleGroup>,
  captions: readonly string[],
  on: Method<C>,
  { dots, size = 24, ...box }: TabsOptions<C> = {},
): Tree<C> {
  const full = { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center', align: 'center' } as const;
  const tab = (text: string, at: number) => {
    const toggle = part(Toggle, (made, owner) => {
      made.checkMark = made.node.children[1];
      made.isChecked = !at;
      for (const call of caller(owner, on)) made.checkEvents.push((tapped: unknown) => call(tapped, at + 1));
    });
    const look = { size, align: 'center' } as const;
    return tree<C>(
      `#tab${at + 1}`,
      { grow: 1, h: 56 },
      [toggle, part(ButtonScaler)],
      [
        skin('tabOff', full, label('', text, { ...look, quality: 3, style: 4 })),
        skin('tabOn', full, label('', text, { ...look, quality: 1, style: 2 })),
        !!dots && dot(dots),
      ],
    );
  };
  return tree(plain(name), { dir: 'row', gap: 4, ...box }, [part(ToggleGroup)], captions.map(tab));
}

/** Calls the tabs otherwise than their prefab does. */
export function nameTabs({ toggleItems }: ToggleGroup, captions: readonly string[]): void {
  toggleItems.forEach(({ node }, at) => {
    for (const face of node.children) {
      const text = face.getComponentInChildren(Label);
      if (text) text.string = captions[at] ?? '';
    }
  });
}

/** A handle on a bar. The filling is the component's business: its horizontal scale is the share. */
export function slider<C>(
  name: Name<C, Slider>,
  on: Tap<C>,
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
  /** Has several lines. */
  multiline?: boolean;
  /** Called when the player begins to write, (text) with each change, and at the end. */
  began?: Method<C>;
  changed?: Method<C>;
  ended?: Method<C>;
  /** Called by the enter key. */
  returned?: Method<C>;
}

/** A field to write in. */
export function edit<C>(name: Name<C, EditBox>, placeholder: string, options: EditOptions<C> = {}): Tree<C> {
  const {
    maxLength = 20,
    size = 22,
    align = 'left',
    numeric,
    multiline = false,
    began,
    changed,
    ended,
    returned,
    ...box
  } = options;
  const ground = part(Sprite, made => made.setFrame('ui', 'input'));
  const setup = part(EditBox, (made, owner) => {
    const keyboard = numeric ? 'numeric' : 'text';
    Object.assign(made, { placeholder, maxLength, fontSize: size, align, keyboard, multiline });
    made.beganEvents = caller(owner, began);
    made.changedEvents = caller(owner, changed);
    made.endedEvents = caller(owner, ended);
    made.returnEvents = caller(owner, returned);
  });
  return tree(plain(name), { h: 56, w: 300, ...box }, [setup, ground]);
}
