import type { Method, Name, Node, Tree } from '~/engine';
import { button, column, label, sprite } from './blocks';

export interface NothingOptions<C> {
  /** Picture of what would stand there. */
  icon?: string;
  /** How to get it: the caption of a button and the method that it calls. */
  way?: readonly [caption: string, on: Method<C>];
  /** A toast that comes with it leaves it free. */
  low?: boolean;
}

/** In place of an empty list, in its middle: `this.nothing.active = !array.length`. */
export function nothing<C>(
  name: Name<C, Node>,
  text: string,
  { icon = 'icon/box', way, low }: NothingOptions<C> = {},
): Tree<C> {
  return column<C>(
    {
      name,
      hidden: true,
      at: { left: 0, right: 0, top: 0, bottom: 0 },
      justify: 'center',
      align: 'center',
      gap: 16,
      pad: [low ? 220 : 0, 0, 0, 0],
    },
    sprite('', icon, { w: 112, h: 112, opacity: 130 }),
    label('', text, { size: 22, align: 'center', color: 0xb9c4e4 }),
    !!way && button<C>('', way[0], way[1], { look: 'Blue' }),
  );
}
