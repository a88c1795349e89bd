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
import type tableView from '../list/tableView';
import ColorType from '../uiUtils/ColorType';
import { column, flow, label, list, rich, row, skin, use } from './blocks';
import type ChoiceGeneralItem from './ChoiceGeneralItem';
import { itemFace } from './faces';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';
import { perLook } from './perLook';
import { BETWEEN, CELL, CELLS } from './places';
import { ownedThing, stateOf } from './things';

/** What the pane tells of the thing that is chosen, besides its face. */
export interface Told {
  name: string;
  lines?: readonly AttrLine[];
  /** Such as who wears it. */
  note?: string;
}

export type Owned = Parameters<typeof ownedThing>[0];

export interface Choices<Vo extends Owned> {
  /** Piece by piece: equal ones may be the same object. */
  array: readonly Vo[];
  /** Place of the one that is chosen at first. */
  first?: number;
  /** Place of the one with the red dot. */
  dot?: number;
  tell(choice: Vo): Told;
  /** Another one is chosen, the first one too; nothing where there is none. */
  chosen?(choice: Vo | undefined): void;
  /** A tap on the picture in the pane. */
  explain?(choice: Vo): void;
}

const FACE = 120;
const PANE = 152;
/** Attributes beside the picture, in two columns. */
const LINES = 6;

/** A grid of things of which one is chosen, and above it what that one is. The owner has the buttons. */
export default class Chooser extends Component {
  grid!: tableView<ChoiceGeneralItem>;
  face!: ItemFace;
  itemName!: Label;
  lines: RichText[] = [];
  /** Each holds two lines. */
  rows: Node[] = [];
  note!: Label;
  /** Place of the chosen one. */
  index = 0;
  dot = -1;
  private choices: Choices<never> = { array: [], tell: () => ({ name: '' }) };
  private cell?: ChoiceGeneralItem;

  get chosen(): Owned | undefined {
    return this.choices.array[this.index];
  }

  onLoad(): void {
    this.face.tapped = () => {
      const { chosen, choices } = this;
      if (chosen) choices.explain?.(chosen as never);
    };
  }

  show<Vo extends Owned>(choices: Choices<Vo>): void {
    const { array, first = 0, dot = -1 } = choices;
    this.choices = choices as unknown as Choices<never>;
    this.index = first;
    this.dot = dot;
    this.cell = undefined;
    this.grid.show({ array, chooser: this });
    this.tell();
  }

  /** By its cell. */
  choose(cell: ChoiceGeneralItem): void {
    if (cell.index === this.index) return;
    this.index = cell.index;
    this.marked(cell);
    this.tell();
  }

  /** The cell that shows the chosen one now. */
  marked(cell: ChoiceGeneralItem): void {
    const before = this.cell;
    this.cell = cell;
    if (before?.isValid) before.mark();
    cell.mark();
  }

  private tell(): void {
    const { chosen, choices } = this;
    const { name = '', lines = [], note = '' } = chosen ? choices.tell(chosen as never) : {};
    this.face.show(chosen && choiceFace(chosen));
    this.itemName.string = name;
    showheroHeadAndLabel(0, this.itemName, gradeOf(this.face.thing?.info));
    this.note.string = note;
    this.note.node.active = !!note;
    this.rows.forEach((row, i) => {
      row.active = 2 * i < lines.length;
    });
    this.lines.forEach((text, i) => {
      const line = lines[i];
      text.string = line ? `${line.name}：<color=${ColorType.RICH_TAVRIN_GREEN}>${line.value}</c>` : '';
    });
    choices.chosen?.(chosen as never);
  }
}

/** A thing of the bag with what it serves as now. */
export const choiceFace = (vo: Owned): Thing => ({
  ...ownedThing(vo),
  count: undefined,
  state: 'status' in vo ? stateOf(vo) : '',
});

const chooserPrefab = perLook(({ w, h }: { w: number; h: number }) => {
  const half = (w - FACE - 4 * BETWEEN) / 2;
  return prefab(
    Chooser,
    column(
      { w, h, gap: BETWEEN },
      skin(
        'card',
        { h: PANE, dir: 'row', pad: [0, BETWEEN], gap: BETWEEN, align: 'center' },
        itemFace('face', { size: FACE }),
        flow(
          { dir: 'column', w: 2 * half, gap: 2 },
          label('itemName', '', { size: 24 }),
          ...Array.from({ length: LINES / 2 }, () =>
            row<Chooser>(
              { name: 'rows[]', h: 30 },
              ...[0, 1].map(() => rich<Chooser>('lines[]', '', { size: 20, w: half, wrap: false })),
            ),
          ),
          label('note', '', { size: 18, color: ColorType.TAVRIN_GRAY }),
        ),
      ),
      list('grid', 'module/general/choiceGeneralItem'),
    ),
  );
});

/** `this.chooser.show({ array, tell: hero => ({ name: hero.getShowName() }) })`, then `this.chooser.chosen`. */
export function chooser<C>(
  name: Name<C, Chooser>,
  { w = 5 * (CELL + CELLS), h = 640, ...box }: Omit<Options, 'w' | 'h'> & { w?: number; h?: number } = {},
): Tree<C> {
  return use<C, Chooser>(name, () => chooserPrefab({ w, h }), box);
}
