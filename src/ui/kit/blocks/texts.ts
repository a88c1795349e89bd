import {
  type Component,
  Label,
  type Name,
  Node,
  type Options,
  RichText,
  type Size,
  type Tree,
  tree,
} from '~/engine';
import { labelLook } from '../../uiUtils/labels';
import Caption from '../Caption';
import { part, plain } from './binding';

export const anchors = { left: [0, 0.5], center: [0.5, 0.5], right: [1, 0.5] } as const;

export interface TextOptions extends Omit<Options, 'align'> {
  size?: number;
  /** Quality colour: 2 green, 3 blue, 4 pink, 5 yellow, 6 orange, 7 red. */
  quality?: number;
  /** A fixed style of the game's labels: 7 on blue buttons, 8 on gold ones, 9 and 11 on parchment … */
  style?: number;
  /** Width of the outline; 0 for none. */
  outline?: number;
  /** The end that stays when code sets another text; what stands beside it moves along in a `flow` only. */
  align?: 'left' | 'center' | 'right';
  font?: 'text' | 'title';
  lineHeight?: number;
  /** Breaks into lines; the height follows, up and down from the middle. With `anchor: [0, 1]` it grows downwards. */
  wrap?: boolean;
  /** Gets smaller until it fits into its box. */
  fit?: boolean;
  /** Two signs stand apart, as on buttons. */
  apart?: boolean;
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
    apart,
    ...rest
  } = options;
  const type = apart ? Caption : Label;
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
  return tree(plain(name), box, [part(type, setup)], [], room =>
    measured(type, setup, wrap ? room : undefined),
  );
}

/** A title in the brush-like face. */
export const title = <C>(name: Name<C, Label>, text: string, options: TextOptions = {}): Tree<C> =>
  label(name as Name<C, Label>, text, {
    size: 36,
    font: 'title',
    align: 'center',
    outline: 3,
    ...options,
  });

/** Text with colour tags, in lines. One that code fills later has the room of a line where it stands among others. */
export function rich<C>(name: Name<C, RichText>, text: string, options: TextOptions = {}): Tree<C> {
  const { size = 22, align = 'left', lineHeight, wrap = true, color, ...rest } = options;
  const write = (made: RichText, written: string) => {
    made.fontSize = size;
    made.align = align;
    if (lineHeight) made.lineHeight = lineHeight;
    if (wrap) made.maxWidth = made.room;
    made.node.color = color ?? labelLook().text;
    made.string = written;
  };
  const box = { anchor: anchors[align], ...rest };
  return tree(plain(name), box, [part(RichText, made => write(made, text))], [], room =>
    roomOf(RichText, write, text, rest, room),
  );
}

/** The size of a text; one that code fills later has the room of a line where it stands among others. */
export function roomOf<T extends Component>(
  type: new () => T,
  write: (made: T, written: string) => void,
  text: string,
  { at }: Pick<Options, 'at'>,
  width?: number,
): Size {
  if (text || at) return measured(type, made => write(made, text), width);
  return { width: 0, height: measured(type, made => write(made, '0')).height };
}

/** The size that a text takes by itself. */
export function measured<T extends Component>(type: new () => T, setup: (made: T) => void, width = 0): Size {
  const scratch = new Node('', Number.isFinite(width) ? width : 0);
  setup(scratch.addComponent(type));
  const size = { width: Math.ceil(scratch.width), height: Math.ceil(scratch.height) };
  scratch.destroy();
  return size;
}
