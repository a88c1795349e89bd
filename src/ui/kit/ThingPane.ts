/*
 * Lays a thing's picture beside its name, stars, attributes and texts, and fills the same nodes
 * anew for each thing. `thingPane` places a pane for a given width; its prefab makes the stars,
 * rows and texts up front and binds them to the component's lists and labels. `show` then only
 * writes strings and switches nodes on or off, so what it is told is bounded by the nodes that
 * were made.
 */
import type { AttrLine } from '~/data/attr/lines';
import { gradeOf } from '~/data/itemKinds';
import {
  Component,
  type Label,
  type Name,
  type Node,
  type Options,
  prefab,
  type RichText,
  type Tree,
} from '~/engine';
import { showheroHeadAndLabel } from '../badges';
import ColorType from '../uiUtils/ColorType';
import { flow, label, rich, row, sprite, use } from './blocks';
import { itemFace } from './faces';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';
import { perLook } from './perLook';
import { BETWEEN } from './places';

/** What is told of a thing besides its face. */
export interface Told {
  name: string;
  /** As many stars follow the name. */
  stars?: number;
  lines?: readonly AttrLine[];
  text?: string;
  /** Such as who wears it. */
  note?: string;
}

/**
 * Side of the picture and height of the whole pane; the texts get the width that is left.
 */
const FACE = 120;
/** Attributes beside the picture, in two columns. */
const LINES = 6;
/**
 * So many star nodes are made, so a higher `stars` shows no more than these.
 */
const MOST_STARS = 7;
const STAR = 22;

/** A thing with its name, its attributes or what it is for, and who has it. */
export default class ThingPane extends Component {
  face!: ItemFace;
  itemName!: Label;
  stars: Node[] = [];
  lines: RichText[] = [];
  /** Each holds two lines. */
  rows: Node[] = [];
  text!: Label;
  note!: Label;

  /**
   * What is left out of `Told` falls back to zero or empty, which clears what an earlier call
   * wrote.
   */
  show(thing: Thing | undefined, { name, stars = 0, lines = [], text = '', note = '' }: Told): void {
    // Comes before the grade is read below, because that is taken from the thing the face now
    // holds.
    this.face.show(thing);
    this.itemName.string = name;
    showheroHeadAndLabel(0, this.itemName, gradeOf(this.face.thing?.info));
    this.stars.forEach((star, i) => {
      star.active = i < stars;
    });
    // A row stays while its first line exists: with 3 lines, rows 0 and 1 pass (0 < 3, 2 < 3) and
    // row 2 doesn't (4 < 3).
    this.rows.forEach((row, i) => {
      row.active = 2 * i < lines.length;
    });
    // With an odd count the last row's second text is emptied; lines past the sixth have no text
    // to go to.
    this.lines.forEach((written, i) => {
      const line = lines[i];
      written.string = line ? `${line.name}：<color=${ColorType.RICH_TAVRIN_GREEN}>${line.value}</c>` : '';
    });
    for (const [part, told] of [
      [this.text, text],
      [this.note, note],
    ] as const) {
      part.string = told;
      part.node.active = !!told;
    }
  }
}

const panePrefab = perLook(({ w }: { w: number }) => {
  const room = w - FACE - BETWEEN;
  return prefab(
    ThingPane,
    row(
      { w, h: FACE, gap: BETWEEN, align: 'center' },
      itemFace('face', { size: FACE }),
      flow(
        { dir: 'column', w: room, gap: 2 },
        flow(
          { h: 32, w: room, gap: 4, justify: 'start', align: 'center' },
          label('itemName', '', { size: 24 }),
          ...Array.from({ length: MOST_STARS }, () =>
            sprite<ThingPane>('@stars[]', 'ui:star', { w: STAR, h: STAR, hidden: true }),
          ),
        ),
        ...Array.from({ length: LINES / 2 }, () =>
          row<ThingPane>(
            { name: 'rows[]', h: 30 },
            ...[0, 1].map(() => rich<ThingPane>('lines[]', '', { size: 20, w: room / 2, wrap: false })),
          ),
        ),
        label('text', '', { size: 20, w: room, wrap: true }),
        label('note', '', { size: 18, color: ColorType.TAVRIN_GRAY }),
      ),
    ),
  );
});

/** `this.pane.show(ownedThing(vo), { name, lines })`; `this.pane.face.tapped` is what a tap on the picture does. */
export const thingPane = <C>(
  name: Name<C, ThingPane>,
  { w, ...box }: Omit<Options, 'w'> & { w: number },
): Tree<C> => use<C, ThingPane>(name, () => panePrefab({ w }), box);
