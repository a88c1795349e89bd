import {
  type Component,
  frame,
  type Kids,
  Layout,
  Mask,
  type Name,
  type Node,
  type Options,
  type Prefab,
  Spring,
  Sprite,
  type Tree,
  tree,
} from '~/engine';
import type { SkinName } from '~art/index';
import { type Holder, held, part, plain } from './binding';
import { sizeOf } from './pictures';

/** Children below one another, where they were laid out: when code sets texts or hides parts, only a `flow` closes up. */
export function column<C>({ name, ...options }: Holder<C>, ...kids: Kids<C>): Tree<C> {
  return tree(held(name), options, [], kids);
}

/** Children beside one another, as in a `column`. */
export function row<C>({ name, ...options }: Holder<C>, ...kids: Kids<C>): Tree<C> {
  return tree(held(name), { dir: 'row', ...options }, [], kids);
}

/** The share of a flow's length at which it stays while it grows. */
const STAYS: { [justify: string]: number | undefined } = { start: 0, end: 1 };

/**
 * A row (or column) whose children close up when texts grow or parts are hidden. Its middle stays where it is; with
 * `justify: 'start'` its beginning does, with 'end' its end.
 */
export function flow<C>({ name, ...options }: Holder<C>, ...kids: Kids<C>): Tree<C> {
  const { dir = 'row', justify = '', gap = 0 } = options;
  const isColumn = dir === 'column';
  const layout = part(Layout, made => {
    made.type = isColumn ? 'column' : options.wrap ? 'grid' : 'row';
    made.spacingX = made.spacingY = gap;
    made.resize = options[isColumn ? 'h' : 'w'] === undefined && options.grow === undefined;
  });
  const stays = STAYS[justify] ?? 0.5;
  const anchor = isColumn ? ([0.5, 1 - stays] as const) : ([stays, 0.5] as const);
  return tree(held(name), { dir, anchor, ...options }, [layout], kids);
}

/** A column that cuts off what stands out of it: long messages, texts that run through. */
export function clip<C>({ name, ...options }: Holder<C>, ...kids: Kids<C>): Tree<C> {
  return tree(held(name), options, [part(Mask)], kids);
}

/** A ground of the common skin with children on it. */
export function skin<C>(look: SkinName, { name, ...options }: Holder<C> = {}, ...kids: Kids<C>): Tree<C> {
  const own = () => sizeOf(frame('ui', look));
  return tree(held(name), options, [part(Sprite, made => made.setFrame('ui', look))], kids, own);
}

/** The red dot at the upper right corner of its parent. */
export function dot<C>(name: Name<C, Node>, options: Options = {}): Tree<C> {
  return skin('dot', { name, hidden: true, at: { top: -6, right: -6 }, z: 9, ...options } as Holder<C>);
}

/** Room that pushes its neighbours apart; without a size it gives way in a `flow` or a `card` when they grow. */
export const gap = <C>(size?: number): Tree<C> =>
  size ? tree('', { w: size, h: size }, []) : tree('', { grow: 1 }, [part(Spring)]);

/** Another prefab's nodes, bound by its component. `join` tells that component what its new owner wants. */
export function use<C, T extends Component>(
  name: Name<C, T>,
  inner: () => Prefab<T>,
  options: Options = {},
  join?: (made: T, owner: Component) => void,
): Tree<C> {
  const made = tree<C>(plain(name), options, [], [], () => inner());
  made.inner = inner as unknown as () => Prefab;
  made.join = join as Tree['join'];
  return made;
}
