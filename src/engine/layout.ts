import { Align, Edge, Justify, loadYoga, type Yoga, type Node as YogaNode } from 'yoga-layout/load';

type Fixed = number | `${number}%`;
/** A length: design units, a share of the parent ("50%"), or what holds for the screen when it is laid out. */
export type Length = Fixed | (() => number);

/** How a node takes its place among its siblings. Everything is optional. */
export interface Box {
  w?: Length;
  h?: Length;
  minW?: Length;
  minH?: Length;
  maxW?: Length;
  maxH?: Length;
  /** Share of the free room that it takes along its parent's direction. */
  grow?: number;
  /** How much it gives way when room is short; 0 keeps its size. */
  shrink?: number;
  /** Direction in which its children stand. */
  dir?: 'row' | 'column';
  wrap?: boolean;
  /** Space inside: all sides, or [top and bottom, sides], or [top, right, bottom, left]. */
  pad?: number | readonly [number, number] | readonly [number, number, number, number];
  /** Space around, in the same forms. */
  margin?: number | readonly [number, number] | readonly [number, number, number, number];
  /** Space between children. */
  gap?: number;
  /** Children along the direction. */
  justify?: 'start' | 'center' | 'end' | 'between' | 'around' | 'evenly';
  /** Children across the direction. */
  align?: 'start' | 'center' | 'end' | 'stretch';
  /** Itself across its parent's direction. */
  self?: 'start' | 'center' | 'end' | 'stretch';
  /** Out of the row: distances from the parent's edges. */
  at?: { left?: Length; right?: Length; top?: Length; bottom?: Length };
}

export interface Size {
  width: number;
  height: number;
}

/** What the layout needs to know of a node. */
export interface Laid {
  box: Box;
  kids: readonly Laid[];
  /** Own size of a node without children, at most so wide. */
  measure?: (maxWidth: number) => Size;
}

/** A laid-out node: its box seen from its parent's upper left corner. */
export interface Place extends Size {
  left: number;
  top: number;
  kids: Place[];
}

let yoga: Yoga | undefined;

/** To be awaited once, before the first prefab is built. */
export async function loadLayout(): Promise<void> {
  yoga ??= await loadYoga();
}

const JUSTIFY = {
  start: Justify.FlexStart,
  center: Justify.Center,
  end: Justify.FlexEnd,
  between: Justify.SpaceBetween,
  around: Justify.SpaceAround,
  evenly: Justify.SpaceEvenly,
};
const ALIGN = { start: Align.FlexStart, center: Align.Center, end: Align.FlexEnd, stretch: Align.Stretch };
const fixed = (length: Length): Fixed => (typeof length === 'function' ? length() : length);
const EDGE = { left: Edge.Left, top: Edge.Top, right: Edge.Right, bottom: Edge.Bottom };

/** Works out the boxes of a tree within a given size. */
export function layout(root: Laid, width?: number, height?: number): Place {
  if (!yoga) throw new Error('loadLayout() has to be awaited first');
  const top = build(yoga, root);
  top.calculateLayout(width, height, yoga.DIRECTION_LTR);
  const places = read(top);
  top.freeRecursive();
  return places;
}

function build(y: Yoga, { box, kids, measure }: Laid): YogaNode {
  const n = y.Node.create();
  n.setFlexDirection(box.dir === 'row' ? y.FLEX_DIRECTION_ROW : y.FLEX_DIRECTION_COLUMN);
  if (box.w !== undefined) n.setWidth(fixed(box.w));
  if (box.h !== undefined) n.setHeight(fixed(box.h));
  if (box.minW !== undefined) n.setMinWidth(fixed(box.minW));
  if (box.minH !== undefined) n.setMinHeight(fixed(box.minH));
  if (box.maxW !== undefined) n.setMaxWidth(fixed(box.maxW));
  if (box.maxH !== undefined) n.setMaxHeight(fixed(box.maxH));
  if (box.grow !== undefined) n.setFlexGrow(box.grow);
  if (box.grow && box.w === undefined && box.h === undefined) n.setFlexBasis(0);
  n.setFlexShrink(box.shrink ?? 0);
  if (box.wrap) n.setFlexWrap(y.WRAP_WRAP);
  if (box.gap) n.setGap(y.GUTTER_ALL, box.gap);
  if (box.justify) n.setJustifyContent(JUSTIFY[box.justify]);
  n.setAlignItems(ALIGN[box.align ?? (box.dir === 'row' ? 'center' : 'stretch')]);
  if (box.self) n.setAlignSelf(ALIGN[box.self]);
  sides(box.pad, (edge, value) => n.setPadding(edge, value));
  sides(box.margin, (edge, value) => n.setMargin(edge, value));
  if (box.at) {
    n.setPositionType(y.POSITION_TYPE_ABSOLUTE);
    for (const side of ['left', 'right', 'top', 'bottom'] as const) {
      const value = box.at[side];
      if (value !== undefined) n.setPosition(EDGE[side], fixed(value));
    }
  }
  if (measure && !kids.length) {
    n.setMeasureFunc((room, mode) =>
      measure(mode === y.MEASURE_MODE_UNDEFINED ? Number.POSITIVE_INFINITY : room),
    );
  }
  kids.forEach((kid, i) => {
    n.insertChild(build(y, kid), i);
  });
  return n;
}

function sides(value: Box['pad'], set: (edge: Edge, value: number) => void): void {
  if (value === undefined) return;
  const [top, right, bottom, left] =
    typeof value === 'number'
      ? [value, value, value, value]
      : value.length === 2
        ? [value[0], value[1], value[0], value[1]]
        : value;
  set(EDGE.top, top);
  set(EDGE.right, right);
  set(EDGE.bottom, bottom);
  set(EDGE.left, left);
}

function read(n: YogaNode): Place {
  const { left, top, width, height } = n.getComputedLayout();
  const kids: Place[] = [];
  for (let i = 0; i < n.getChildCount(); i++) kids.push(read(n.getChild(i)));
  return { left, top, width, height, kids };
}
