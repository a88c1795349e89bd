import type { Component } from './component';
import { type Box, type Laid, layout, type Place, type Size } from './layout';
import { Node, type Point } from './node';
import { screen } from './screen';

/** Names of the members of C that take a T. */
export type Prop<C, T> = { [K in keyof C & string]: [T] extends [C[K]] ? K : never }[keyof C & string];

/**
 * Where a part of the tree is bound: the member of that name; "name[]" adds to a list; "@name" binds the
 * node itself; "#name" only names the node.
 */
export type Bind<C, T> =
  Prop<C, T> | `${Prop<C, T[]>}[]` | `@${Prop<C, Node>}` | `@${Prop<C, Node[]>}[]` | `#${string}`;

/** No name, one or several. */
export type Name<C, T> = NoInfer<'' | Bind<C, T> | readonly Bind<C, T>[]>;

/** Members of C that a tap can call. */
// biome-ignore lint/suspicious/noExplicitAny: handlers take what they need
export type Method<C> = NoInfer<Prop<C, (...args: any[]) => any>>;

/** How a node looks before any code touches it. */
export interface Look {
  /** Starts switched off. It keeps its room, except in a parent that closes up. */
  hidden?: boolean;
  opacity?: number;
  color?: number;
  scale?: number;
  rotation?: number;
  z?: number;
  /** Which point of its box stays when its size changes; [0, 0.5] for texts that grow to the right. */
  anchor?: readonly [number, number];
}

export type Options = Box & Look;

/** A component that a node gets, and how it is set up. */
export interface Part<T extends Component = Component> {
  type: new () => T;
  /** `owner` is the component that the prefab belongs to. */
  setup?: (part: T, owner: Component) => void;
}

/** One node of a prefab. `of` carries the type of the component that its names are checked against. */
export interface Tree<C = unknown> extends Laid {
  of?(c: C): void;
  names: readonly string[];
  look: Look;
  parts: Part[];
  kids: Tree[];
  /** The node is made by another prefab. */
  inner?: () => Prefab;
  /** What the outer component sets on the inner one. */
  join?: (inner: Component, owner: Component) => void;
}

/** Children: trees or lists of them; what is falsy is left out. */
export type Kids<C> = readonly (Tree<C> | readonly Tree<C>[] | false | undefined)[];

/** The first part is what a plain name binds; without parts it is the node. */
export function tree<C>(
  names: string | readonly string[],
  options: Options,
  parts: Part[],
  kids: Kids<C> = [],
  measure?: (maxWidth: number) => Size,
): Tree<C> {
  const { hidden, opacity, color, scale, rotation, z, anchor, ...box } = options;
  return {
    names: typeof names === 'string' ? (names ? [names] : []) : names,
    look: { hidden, opacity, color, scale, rotation, z, anchor },
    box,
    parts,
    kids: (kids as Kids<unknown>).flat().filter(kid => !!kid) as Tree[],
    measure,
  };
}

/** A tree of nodes with its component, ready to be built any number of times. */
export class Prefab<C extends Component = Component> {
  /** Told of each prefab that has been laid out: for checks while developing. */
  static laidOut?: (prefab: Prefab, place: Place) => void;
  /** The path by which the game asks for it. */
  path = '';
  private place?: Place;
  private placedFor = '';

  constructor(
    readonly type: (new () => C) | undefined,
    readonly tree: Tree<C>,
    private readonly room: () => Size = () => screen,
  ) {}

  /** The boxes of its nodes; a side that the root leaves open takes the room's. */
  get places(): Place {
    const { width, height } = this.room();
    const key = `${width} ${height} ${screen.safeTop}`;
    if (!this.place || this.placedFor !== key) {
      const { w, h } = this.tree.box;
      this.place = layout(
        this.tree,
        w === undefined ? width : undefined,
        h === undefined ? height : undefined,
      );
      this.placedFor = key;
      Prefab.laidOut?.(this as Prefab, this.place);
    }
    return this.place;
  }
  get width(): number {
    return this.places.width;
  }
  get height(): number {
    return this.places.height;
  }

  /** The size of the node that is bound to a member. */
  sizeOf(member: string): Size {
    const search = (spec: Tree, place: Place): Size | undefined => {
      if (spec.names.some(name => plainName(name) === member)) return place;
      for (const [i, kid] of spec.kids.entries()) {
        const found = search(kid, place.kids[i]!);
        if (found) return found;
      }
      return undefined;
    };
    const found = search(this.tree as Tree, this.places);
    if (!found) throw new Error(`${this.path} has no node ${member}`);
    return found;
  }

  /** Builds the nodes and binds the component's members. No callback of the component runs. */
  instantiate(): Node {
    let places = this.places;
    const root = new Node(this.path.slice(this.path.lastIndexOf('/') + 1), places.width, places.height);
    const owner = this.type ? root.addComponent(this.type) : undefined;
    build(this.tree as Tree, places, root, owner as Component, true);
    root.make = () => this.instantiate();
    root.refit = () => {
      const before = places;
      places = this.places;
      if (places !== before) shift(this.tree as Tree, root, before, places);
      return places !== before;
    };
    return root;
  }
}

/**
 * A prefab file's content: the component on the root and the tree that its members are bound to. A page that opens
 * within another panel fills its place there, the member of that name: `prefab(Page, column(…), hub, 'content')`.
 */
export function prefab<C extends Component, Hub extends Component>(
  type: new () => C,
  root: Tree<C>,
  hub?: Prefab<Hub>,
  place?: NoInfer<Prop<Hub, Node>>,
): Prefab<C> {
  return new Prefab(type, root, hub && place && (() => hub.sizeOf(place)));
}

/** A node below the root. A copy belongs to the same component, but takes no member's place. */
function make(spec: Tree, place: Place, owner: Component, binds: boolean): Node {
  const name = plainName(spec.names[0]);
  const node = spec.inner ? spec.inner().instantiate() : new Node(name, place.width, place.height);
  if (name) node.name = name;
  build(spec, place, node, owner, binds);
  node.make = () => make(spec, place, owner, false);
  return node;
}

function build(spec: Tree, place: Place, node: Node, owner: Component, binds: boolean): void {
  const { look } = spec;
  if (look.anchor) node.setAnchor(look.anchor[0], look.anchor[1]);
  if (look.hidden) node.active = false;
  if (look.opacity !== undefined) node.opacity = look.opacity;
  if (look.color !== undefined) node.color = look.color;
  if (look.scale !== undefined) node.scale = look.scale;
  if (look.rotation !== undefined) node.rotation = look.rotation;
  spec.kids.forEach((kid, i) => {
    const box = place.kids[i]!;
    const child = make(kid, box, owner, binds);
    const { x, y } = stand(child, box, node, place);
    child.setPosition(x, y);
    child.spec = kid;
    if (kid.box.at) child.apart = true;
    node.addChild(child, kid.look.z ?? 0);
  });
  let first: Component | undefined = spec.inner && node.components[0];
  if (first) spec.join?.(first, owner);
  for (const part of spec.parts) {
    const component = node.addComponent(part.type);
    part.setup?.(component, owner);
    first ??= component;
  }
  if (owner && binds)
    for (const name of spec.names) bind(owner as unknown as Members, name, first ?? node, node);
}

/** Where a node's anchor comes to lie, seen from that of its parent. */
function stand(node: Node, box: Place, parent: Node, place: Place): Point {
  return {
    x: box.left + node.anchorX * box.width - parent.anchorX * place.width,
    y: (1 - parent.anchorY) * place.height - box.top - (1 - node.anchorY) * box.height,
  };
}

/** What was laid out for another screen follows the present one, also panels that are kept. */
export function refit(node: Node): void {
  if (node.refit?.() === false) return;
  for (const child of node.children.slice()) refit(child);
}

/** From one layout to another: what code has moved or resized since keeps its difference. */
function shift(spec: Tree, node: Node, before: Place, now: Place): void {
  for (const child of node.children.slice()) {
    const i = spec.kids.indexOf(child.spec as Tree);
    const [kid, from, to] = [spec.kids[i], before.kids[i], now.kids[i]];
    if (!kid || !from || !to) continue;
    const [was, is] = [stand(child, from, node, before), stand(child, to, node, now)];
    child.setPosition(child.x + is.x - was.x, child.y + is.y - was.y);
    if (!kid.inner) shift(kid, child, from, to);
  }
  // Last, for what follows its parent's edges by itself
  node.setSize(node.width + now.width - before.width, node.height + now.height - before.height);
}

type Members = Record<string, unknown>;

function bind(owner: Members, name: string, part: Component | Node, node: Node): void {
  if (name.startsWith('#')) return;
  const key = plainName(name);
  const value = name.startsWith('@') ? node : part;
  if (!name.endsWith('[]')) owner[key] = value;
  else if (Array.isArray(owner[key])) owner[key].push(value);
  else owner[key] = [value];
}

function plainName(name = ''): string {
  return name.replace(/^[@#]|\[\]$/g, '');
}
