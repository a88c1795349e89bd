import { Component, type Name, type Options, prefab, type Tree } from '~/engine';
import type tableView from '../list/tableView';
import { column, list, skin, use } from './blocks';
import type ChoiceGeneralItem from './ChoiceGeneralItem';
import type { Thing } from './ItemFace';
import { perLook } from './perLook';
import { BETWEEN, CELL, CELLS } from './places';
import type ThingPane from './ThingPane';
import { type Told, thingPane } from './ThingPane';
import { ownedThing, stateOf } from './things';

export type { Told };

export type Owned = Parameters<typeof ownedThing>[0];

export interface Choices<Vo extends Owned> {
  /** Piece by piece: equal ones may be the same object. */
  array: readonly Vo[];
  /** Place of the one that is chosen at first. */
  first?: number;
  /** Place of the one with the red dot. */
  dot?: number;
  tell(choice: Vo): Told;
  /** Frame of the common atlas at a thing's upper right, such as for one that suits the hero. */
  mark?(choice: Vo): string | undefined;
  /** Another one is chosen, the first one too; nothing where there is none. */
  chosen?(choice: Vo | undefined): void;
  /** A tap on the picture in the pane. */
  explain?(choice: Vo): void;
}

/** Height of what is told of the chosen thing. */
const PANE = 152;

/** A grid of things of which one is chosen, and above it what that one is. The owner has the buttons. */
export default class Chooser extends Component {
  grid!: tableView<ChoiceGeneralItem>;
  pane!: ThingPane;
  /** Place of the chosen one. */
  index = 0;
  dot = -1;
  private choices: Choices<never> = { array: [], tell: () => ({ name: '' }) };
  private cell?: ChoiceGeneralItem;

  get chosen(): Owned | undefined {
    return this.choices.array[this.index];
  }

  onLoad(): void {
    this.pane.face.tapped = () => {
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

  /** How one of the things looks. */
  faceOf(choice: Owned): Thing {
    const face = choiceFace(choice);
    return { ...face, mark: this.choices.mark?.(choice as never) ?? face.mark };
  }

  private tell(): void {
    const { chosen, choices } = this;
    this.pane.show(chosen && this.faceOf(chosen), chosen ? choices.tell(chosen as never) : { name: '' });
    choices.chosen?.(chosen as never);
  }
}

/** A thing of the bag with what it serves as now. */
export const choiceFace = (vo: Owned): Thing => ({
  ...ownedThing(vo),
  count: undefined,
  state: 'status' in vo ? stateOf(vo) : '',
});

const chooserPrefab = perLook(({ w, h, pane }: { w: number; h: number; pane: number }) =>
  prefab(
    Chooser,
    column(
      { w, h, gap: BETWEEN },
      skin(
        'card',
        { h: pane, dir: 'row', pad: [0, BETWEEN], align: 'center' },
        thingPane('pane', { w: w - 2 * BETWEEN }),
      ),
      list('grid', 'module/general/choiceGeneralItem'),
    ),
  ),
);

/** `this.chooser.show({ array, tell: hero => ({ name: hero.getShowName() }) })`, then `this.chooser.chosen`. */
export function chooser<C>(
  name: Name<C, Chooser>,
  {
    w = 5 * (CELL + CELLS),
    h = 640,
    pane = PANE,
    ...box
  }: Omit<Options, 'w' | 'h'> & { w?: number; h?: number; pane?: number } = {},
): Tree<C> {
  return use<C, Chooser>(name, () => chooserPrefab({ w, h, pane }), box);
}
