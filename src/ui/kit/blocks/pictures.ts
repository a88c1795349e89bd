import {
  Digits,
  Figure,
  frame,
  type Name,
  type Options,
  type Picture,
  picture,
  type Size,
  Sprite,
  type Tree,
  tree,
} from '~/engine';
import { part, plain } from './binding';
import { anchors, roomOf } from './texts';

export const find = (name: string): Picture | undefined => {
  const at = name.indexOf(':');
  return at < 0 ? picture(name) : frame(name.slice(0, at), name.slice(at + 1));
};

export const sizeOf = (shown?: Picture): Size => shown ?? { width: 0, height: 0 };

/**
 * A picture by path ("icon/gold") or atlas and frame ("ui:star"); '' for one that code sets. Where the layout
 * leaves that one no width or no height, it takes each picture's own size. With `cover` it fills its box in its own
 * shape: for grounds, where a `clip` or the screen cuts off what stands out.
 */
export function sprite<C>(
  name: Name<C, Sprite>,
  shown: string,
  { cover = false, ...options }: Options & { cover?: boolean } = {},
): Tree<C> {
  const setup = part(Sprite, made => {
    made.cover = cover;
    if (shown) made.show(find(shown));
    else made.ownSize = !made.node.width || !made.node.height;
  });
  return tree(plain(name), options, [setup], [], () => sizeOf(shown ? find(shown) : undefined));
}

/**
 * A row of digit pictures: "prefix + character" of an atlas. One that code fills later has its height from the start
 * where it stands among others.
 */
export function digits<C>(
  name: Name<C, Digits>,
  atlas: string,
  prefix: string,
  text: string | number = '',
  { spacing = 0, align = 'left', ...options }: DigitOptions = {},
): Tree<C> {
  const write = (made: Digits, written: string) =>
    Object.assign(made, { atlas, prefix, spacing, align, text: written });
  const shown = String(text);
  return tree(
    plain(name),
    { anchor: anchors[align], ...options },
    [part(Digits, made => write(made, shown))],
    [],
    () => roomOf(Digits, write, shown, options),
  );
}

type DigitOptions = Omit<Options, 'align'> & { spacing?: number; align?: 'left' | 'center' | 'right' };

/** A hero's or an effect's place: the figure stands on the node's origin. */
export function figure<C>(name: Name<C, Figure>, path = '', options: Options = {}): Tree<C> {
  return tree(plain(name), options, [part(Figure, made => void (path && made.load(path)))]);
}
