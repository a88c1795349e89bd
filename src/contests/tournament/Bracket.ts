import {
  Component,
  type Method,
  type Name,
  type Node,
  type Options,
  type Prefab,
  prefab,
  setGrey,
  type Tree,
} from '~/engine';
import { button, column, skin, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { type Form, forms } from './forms';
import { hasRisen, isOut, type Standing } from './tree';

const LINE = 6;
const DIM = 0x5d719f;
const LIT = 0xffd566;

/** What can be done about a bout: a stake on one side before it, its replay afterwards. */
export type BoutButton = 'stake' | 'replay';

/**
 * A tree of places with lines and a button for each bout. The way of who has won is lit, and who has lost is grey.
 */
export default class Bracket<Cell extends Component = Component> extends Component {
  /** Its places: all from the champion's on, or the eight who begin, as the form has them. */
  cells: Cell[] = [];
  /** Lit ways, from place 1 on. */
  ways: Node[] = [];
  stakes: Node[] = [];
  replays: Node[] = [];
  /** Set by the block. */
  first = 0;
  stakeCalls: ((bout: number) => void)[] = [];
  replayCalls: ((bout: number) => void)[] = [];

  /** Fill the cells before it: those of losers are drained of their colour. */
  show(standing: Standing, shown: (bout: number) => BoutButton | undefined = () => undefined): void {
    this.cells.forEach((cell, i) => void setGrey(cell.node, isOut(standing, this.first + i)));
    this.ways.forEach((way, i) => {
      way.active = hasRisen(standing, i + 1);
    });
    this.stakes.forEach((node, bout) => {
      node.active = shown(bout) === 'stake';
    });
    this.replays.forEach((node, bout) => {
      node.active = shown(bout) === 'replay';
    });
  }

  stake(_touch: unknown, bout: number): void {
    for (const call of this.stakeCalls) call(bout);
  }
  replay(_touch: unknown, bout: number): void {
    for (const call of this.replayCalls) call(bout);
  }
}

/** Straight pieces between the points of a way. */
const pieces = <C>(points: Form['ways'][0], color: number): Tree<C>[] =>
  points.slice(1).flatMap(([x, y], i) => {
    const [fromX, fromY] = points[i]!;
    const [w, h] = [Math.abs(x - fromX), Math.abs(y - fromY)];
    if (!w && !h) return [];
    const at = { left: Math.min(x, fromX) - LINE / 2, top: Math.min(y, fromY) - LINE / 2 };
    return skin<C>('white', { at, w: w + LINE, h: h + LINE, color });
  });

const BUTTON = { w: 66, minW: 66, h: 50, size: 20, pad: [0, 4, 5, 4] } as const;

export interface BracketOptions<C, Cell extends Component> extends Options {
  form: keyof typeof forms;
  /** A place, as large as the form's `face`. */
  cell: Prefab<Cell>;
  /** Called with (bout) by the button of one that is open to stakes. */
  stake?: Method<C>;
  /** Called with (bout) by the button of one that was fought. */
  replay?: Method<C>;
}

/**
 * A tree of bouts, `this.tree.show(ids, bout => 'replay')`: ids of those who stand at its places, numbered as in
 * `tree.ts`. `this.tree.cells` are the places; their owner fills them.
 */
export function bracket<C, Cell extends Component>(
  name: Name<C, Bracket<Cell>>,
  { form, cell, stake, replay, ...box }: BracketOptions<C, Cell>,
): Tree<C> {
  const { w, h, first, face, faces, joints, ways } = forms[form];
  const whole = { at: { left: 0, top: 0 }, w, h };
  const buttons = (member: '@stakes[]' | '@replays[]', text: string, on: 'stake' | 'replay') =>
    joints.map(([x, y], arg) =>
      button<Bracket>(member, text, on, {
        ...BUTTON,
        look: on === 'stake' ? 'Gold' : 'Blue',
        arg,
        hidden: true,
        z: 3,
        at: { left: x - BUTTON.w / 2, top: y - BUTTON.h / 2 },
      }),
    );
  const made = prefab<Bracket, Component>(
    Bracket,
    column(
      { w, h },
      ways.flatMap(way => pieces<Bracket>(way, DIM)),
      ways.map(way => column<Bracket>({ name: 'ways[]', hidden: true, ...whole }, pieces(way, LIT))),
      faces.map(([left, top]) =>
        use<Bracket, Component>('cells[]', () => cell as unknown as Prefab, { ...face, at: { left, top } }),
      ),
      !!stake && buttons('@stakes[]', '竞猜', 'stake'),
      !!replay && buttons('@replays[]', '回放', 'replay'),
    ),
  );
  return use(
    name as Name<C, Bracket>,
    () => made,
    { w, h, ...box },
    (inner, owner) => {
      inner.first = first;
      inner.stakeCalls = caller(owner, stake);
      inner.replayCalls = caller(owner, replay);
    },
  );
}
