import { Catcher, type Kids, Layout, type Part, Sprite, type Tree, tree } from '~/engine';
import { column } from './blocks';
import type Tip from './Tip';

/** So wide that it can stand anywhere on the screen. */
const WIDTH = 398;
const PAD = 20;
const GAP = 8;
const BEYOND = -2000;

const ground: Part = { type: Sprite, setup: made => (made as Sprite).setFrame('ui', 'tip') };
const grows: Part = {
  type: Layout,
  setup: made => {
    const padding = { left: PAD, right: PAD, top: PAD, bottom: PAD };
    Object.assign(made, { type: 'column', resize: true, spacingY: GAP, padding });
  },
};
const hears: Part = {
  type: Catcher,
  setup: made => {
    (made as Catcher).swallow = false;
  },
};

/** The tree of a `Tip`: lines of text on a ground that follows their height. */
export function tip<C extends Tip>(...lines: Kids<C>): Tree<C> {
  return column<C>(
    { w: WIDTH, h: 100 },
    tree<C>('@mask', { at: { left: BEYOND, right: BEYOND, top: BEYOND, bottom: BEYOND } }, [hears]),
    tree<C>('@box', { w: WIDTH, pad: PAD, gap: GAP }, [ground, grows], lines),
  );
}

/** Width of the lines. */
export const LINE = WIDTH - 2 * PAD;
