import {
  type Component,
  type Name,
  type Node,
  type Options,
  type Part,
  type Prefab,
  prefab,
  type Sprite,
  type Tree,
  tree,
} from '~/engine';
import { column, digits, dot, label, skin, sprite, tapArea, use } from './blocks';
import ItemFace from './ItemFace';
import { BETWEEN, CELL, CELLS } from './places';
import RewardStrip from './RewardStrip';

export interface FaceOptions extends Options {
  /** Side of the square. */
  size?: number;
  /** Has the thing's name below: as wide as the square, or as told. */
  named?: boolean | number;
  /** A tap is the owner's business. */
  untouched?: boolean;
}

/** Height of the name below a face. */
export const CAPTION = 28;
/** What cells of a list, and rows of rewards, leave below it for names of two lines. */
export const SECOND_LINE = 12;
const made = new Map<string, Prefab<ItemFace>>();

/** The prefab of an item's face; faces of one size share it. */
export function facePrefab({ size = CELL, named, untouched }: FaceOptions = {}): Prefab<ItemFace> {
  const key = `${size} ${named} ${!!untouched}`;
  const wide = typeof named === 'number' ? named : size + 8;
  let face = made.get(key);
  if (face) return face;
  const edge = Math.round(size * 0.05);
  const parts = [
    sprite<ItemFace>('ground', 'ui:slotEmpty', { w: size, h: size }),
    sprite<ItemFace>('icon', '', { w: size, h: size, at: { left: 0, top: 0 } }),
    sprite<ItemFace>('stars', '', { scale: 0.7, at: { left: size / 2, top: size - 3 } }),
    digits<ItemFace>('grade', 'tavrin_common', 'common_quality-', '', {
      spacing: -5,
      at: { left: edge, top: edge + 10 },
    }),
    sprite<ItemFace>('mark', '', { anchor: [1, 1], at: { right: -4, top: -4 } }),
    digits<ItemFace>('count', 'font', 'font_num_18px_fx1-', '', {
      spacing: -9,
      align: 'right',
      at: { right: edge - 1, top: size - edge - 11 },
    }),
    !!named &&
      // A long name takes a second line, into the space below
      label<ItemFace>('caption', '', {
        w: wide,
        size: 18,
        lineHeight: 20,
        align: 'center',
        wrap: true,
        anchor: [0.5, 1],
        at: { left: (size - wide) / 2, top: size + 4 },
      }),
  ];
  const box = { w: size, h: size + (named ? CAPTION : 0) };
  face = prefab(
    ItemFace,
    untouched ? column(box, ...parts) : tapArea('', 'tap', { ...box, pressed: 0.94 }, ...parts),
  );
  made.set(key, face);
  return face;
}

/** An item's place: `this.name.show({ id, count })` fills it. */
export function itemFace<C>(name: Name<C, ItemFace>, options: FaceOptions = {}): Tree<C> {
  const { size, named, untouched, ...box } = options;
  return use<C, ItemFace>(name, () => facePrefab(options), box);
}

/** The cell of a grid of things of which one is chosen. */
export function thingCell<C extends Component & { face: ItemFace; selected: Node; dot: Node }>(
  type: new () => C,
): Prefab<C> {
  type Cell = Component & { face: ItemFace; selected: Node; dot: Node };
  const side = CELL + CELLS;
  const edge = { left: -2, top: -2 };
  const cell = column<Cell>(
    { w: side, h: side, justify: 'center', align: 'center' },
    skin('selected', { name: 'selected', hidden: true, at: edge, w: side + 4, h: side + 4 }),
    itemFace('face', { untouched: true }),
    dot('dot', { at: { top: 0, right: 0 } }),
  );
  return prefab(type, cell as Tree<C>);
}

export interface StripOptions extends FaceOptions {
  /** Where a row that doesn't fill the strip stands. */
  side?: 'left' | 'center';
  /** What is too long for one line takes up to so many. */
  lines?: number;
}

/** Rewards beside one another: `this.name.show('10002_50,20016_3')` fills it. */
export function rewardStrip<C>(name: Name<C, RewardStrip>, options: StripOptions = {}): Tree<C> {
  const { size = 72, named, untouched, side, lines = 1, ...box } = options;
  const setup = (strip: RewardStrip) => {
    strip.cell = facePrefab({ size, named, untouched });
    strip.side = side ?? 'left';
    strip.lines = lines;
    if (named) Object.assign(strip, { gap: BETWEEN, below: SECOND_LINE });
  };
  const part = { type: RewardStrip, setup } as unknown as Part;
  const line = size + (named ? CAPTION + SECOND_LINE : 0);
  return tree((name ?? '') as string, { h: lines * (line + CELLS) - CELLS, ...box }, [part]);
}

export interface PortraitOptions<C> extends Options {
  /** Side of the square. */
  size?: number;
  /** Binds the ground, for the grade of the hero whose picture it is. */
  ground?: Name<C, Sprite>;
  /** Bind the VIP badge on the lower edge and the place of its number, as `addVipFrame` fills them. */
  vip?: readonly [badge: Name<C, Sprite>, number: Name<C, Node>];
}

/** The VIP badge, as wide as this share of the picture; how wide it is drawn. */
const PLATE = 0.84;
const PLATE_WIDTH = 92;

/** A player's picture. */
export function portrait<C>(name: Name<C, Sprite>, options: PortraitOptions<C> = {}): Tree<C> {
  const { size = 80, ground, vip, ...box } = options;
  // Below the chin
  const low = { left: size / 2, top: size };
  const scale = (size * PLATE) / PLATE_WIDTH;
  return column<C>(
    { w: size, h: size, ...box },
    sprite<C>((ground ?? '') as Name<C, Sprite>, 'ui:slotEmpty', { w: size, h: size }),
    sprite<C>(name, '', { w: size, h: size, at: { left: 0, top: 0 } }),
    !!vip && sprite<C>(vip[0], '', { scale, at: low }),
    !!vip && column<C>({ name: vip[1], w: 0, h: 0, scale, at: low }),
  );
}
