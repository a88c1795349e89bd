import { Claim } from '~/data/kit/ladder';
import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  type Prefab,
  type ProgressBar,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import { fillTo, shake } from '../motion/feel';
import uicreator from '../uicreator';
import { bar, column, dot, label, sprite, tapArea, use } from './blocks';
import { caller } from './blocks/binding';
import { perLook } from './perLook';

/** How a box looks: 1 wood to 4 ruby, or the festive one. */
export type BoxKind = 1 | 2 | 3 | 4 | 'red';

const SIDE = 84;
const LOOKS = { [Claim.Below]: 0, [Claim.Ready]: 'ready', [Claim.Taken]: 1 };

/** A box with a reward in it: closed, ready (it shakes), or empty. */
export class RewardBox extends Component {
  picture!: Sprite;
  caption!: Label;
  dot!: Node;
  tapped?: () => void;

  show(state: Claim, kind: BoxKind = 1, caption: string | number = ''): void {
    this.picture.setPicture(`bg/box/box_${kind}_${LOOKS[state]}`);
    this.caption.string = String(caption);
    this.dot.active = state === Claim.Ready;
    shake(this.picture.node, state === Claim.Ready);
  }

  /** The same with what a tap does: it claims what is ready, and else shows what is in it, below that title. */
  offer(
    { at, caption = String(at), state, rewards, kind }: BoxShown,
    claim: () => void,
    title?: string,
  ): void {
    this.show(state, kind, caption);
    this.tapped = () => {
      if (state === Claim.Ready || !rewards) claim();
      else uicreator.showFutureAward(rewards.split(','), title, state, undefined, true);
    };
  }

  tap(): void {
    this.tapped?.();
  }
}

/** The tree of a box, also for boxes of their own that derive from `RewardBox`. */
export const boxTree = <C extends RewardBox>(): Tree<C> => {
  const box = tapArea<RewardBox>(
    '',
    'tap',
    { w: SIDE, h: SIDE + 24, pressed: 0.94 },
    sprite('picture', '', { w: SIDE, h: SIDE }),
    label('caption', '', { size: 20, align: 'center', at: { left: 0, right: 0, top: SIDE - 4 } }),
    dot('dot', { at: { top: 2, right: 2 } }),
  );
  return box as Tree<C>;
};

const boxPrefab = perLook(() => prefab(RewardBox, boxTree()));

/** One box: `this.box.show(state, 2, '90')`; `this.box.tapped` is called by a tap. */
export const rewardBox = <C>(name: Name<C, RewardBox>, options: Options = {}): Tree<C> =>
  use<C, RewardBox>(name, () => boxPrefab({}), options);

/** A box of a bar and the value that opens it. */
export interface BoxShown {
  at: number;
  /** Stands below it in place of that value. */
  caption?: string;
  state: Claim;
  /** Shown by a tap while the box can't be claimed: a reward text of the tables. */
  rewards?: string;
  /** Title of that preview; the bar's own when not given. */
  title?: string;
  kind?: BoxKind;
  /** Where it stands along the bar, from 0 to 1; without it the boxes are evenly spread. */
  share?: number;
}

/** Share of a bar at a value: straight from one point to the next, `points` being (value, share). */
export function shareAt(value: number, points: readonly (readonly [value: number, share: number])[]): number {
  let [from, low] = [0, 0];
  for (const [to, high] of points) {
    if (value < to) return low + ((high - low) * Math.max(0, value - from)) / (to - from);
    [from, low] = [to, high];
  }
  return low;
}

/** Boxes over a bar, evenly spread: the bar reaches a box when its value does. */
export default class BoxBar extends Component {
  bar!: ProgressBar;
  cell!: Prefab<RewardBox>;
  boxes: RewardBox[] = [];
  /** Claims the box of that number, from 0. */
  claims: ((index: number) => void)[] = [];
  /** Title of the preview. */
  title?: string;
  private isShown = false;

  show(value: number, boxes: readonly BoxShown[]): void {
    const { node } = this;
    for (const { node: old } of this.boxes.splice(boxes.length)) old.destroy();
    while (this.boxes.length < boxes.length) {
      this.boxes.push(node.addChild(this.cell.instantiate()).getComponent(RewardBox)!);
    }
    const step = (node.width - SIDE / 2) / Math.max(1, boxes.length);
    const places = boxes.map(({ share }, i) => (share === undefined ? (i + 1) * step : share * node.width));
    boxes.forEach((box, i) => {
      const made = this.boxes[i]!;
      made.node.setPosition(node.left + places[i]!, node.bottom + node.height - made.node.height / 2);
      const kind = Math.min(4, i + 1) as BoxKind;
      const claim = () => {
        for (const call of this.claims) call(i);
      };
      made.offer({ kind, ...box }, claim, box.title ?? this.title);
    });
    const points = boxes.map(({ at }, i) => [at, places[i]! / node.width] as const);
    const last = boxes.at(-1)?.at ?? 0;
    const share = value > last ? 1 : shareAt(value, points);
    if (this.isShown) fillTo(this.bar, share);
    else this.bar.progress = share;
    this.isShown = true;
  }
}

const barPrefab = perLook(({ w }: { w: number }) =>
  prefab(BoxBar, column({ w, h: SIDE + 24 }, bar('bar', 'Gold', { at: { left: 0, right: 0, top: 42 } }))),
);

/**
 * Boxes on a bar: `this.boxes.show(points, [{ at: 90, state, rewards: row.award }, …])`. A tap on a ready box calls
 * the component's method with its number from 0; on another it shows what is in it.
 */
export function boxBar<C>(
  name: Name<C, BoxBar>,
  on: Method<C>,
  { w = 576, title, ...box }: Omit<Options, 'w'> & { w?: number; title?: string } = {},
): Tree<C> {
  return use<C, BoxBar>(
    name,
    () => barPrefab({ w }),
    box,
    (made, owner) => {
      Object.assign(made, { title, cell: boxPrefab({}), claims: caller(owner, on) });
    },
  );
}
