import {
  Component,
  type Digits,
  linear,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import { clip, column, digits, row, skin, use } from '~/ui/kit';
import { perLook } from '~/ui/kit/perLook';
import { glide, play } from '~/ui/motion/feel';

const W = 84;
const H = 124;
const GAP = 6;
/** Seconds that a digit takes to pass, from reel to reel, until they slow down, and until they stand. */
const DIGIT = 0.12;
const LATER = 0.36;
const RUN = 6;
const SETTLE = 1;
/** Then the number is looked at. */
const REST = 0.6;

/** The share of its way that a reel has passed after so many seconds; the first one begins, all of them stand at once. */
export function passed(reel: number, seconds: number): number {
  const steady = RUN - LATER * reel;
  const running = Math.min(steady, Math.max(0, seconds - LATER * reel));
  const slowing = Math.min(1, Math.max(0, (seconds - RUN) / SETTLE));
  return (running + SETTLE * (slowing - slowing ** 2 / 2)) / (steady + SETTLE / 2);
}

/** Reels of digits that roll until they show a number. */
export default class Reels extends Component {
  /** Of each reel, from the left: the digit that leaves and the one that comes, and what moves them. */
  now: Digits[] = [];
  next: Digits[] = [];
  strips: Node[] = [];
  private end?: () => void;

  private place(reel: number, at: number): void {
    const digit = Math.floor(at + 1e-6);
    this.now[reel]!.text = digit % 10;
    this.next[reel]!.text = (digit + 1) % 10;
    this.strips[reel]!.y = Math.max(0, at - digit) * H;
  }

  /** Rolls to a number; the next touch ends it. Then `done` runs, once. */
  roll(number: number, done?: () => void): void {
    this.end?.();
    const count = this.strips.length;
    const wanted = String(number).padStart(count, '0').slice(-count);
    const ways = this.now.map(({ text }, i) => {
      const from = Number(text);
      const about = Math.round((RUN - LATER * (count - 1 - i)) / DIGIT);
      return { from, length: about + ((Number(wanted[i]) - from - about) % 10) };
    });
    const all = RUN + SETTLE + REST;
    const set = (share: number) => {
      ways.forEach(({ from, length }, i) => {
        this.place(i, from + length * passed(count - 1 - i, share * all));
      });
      if (share * all < RUN) play('tick');
    };
    this.end = glide(this.node, all, set, { easing: linear, reveals: true, done });
  }
}

const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } } as const;
const middle = { w: 0, h: 0, at: { left: W / 2, top: H / 2 } } as const;
const digit = (name: 'now[]' | 'next[]', top: number) =>
  digits<Reels>(name, 'font', 'LuckyDrawing_roll-', '0', {
    align: 'center',
    w: W,
    h: H,
    at: { left: -W / 2, top: top - H / 2 },
  });

const reelsPrefab = perLook(({ count }: { count: number }) =>
  prefab(
    Reels,
    row(
      { w: count * (W + GAP) - GAP, h: H, gap: GAP },
      Array.from({ length: count }, () =>
        skin<Reels>(
          'panelInset',
          { w: W, h: H },
          clip(
            full,
            column(middle, column({ name: 'strips[]', w: 0, h: 0 }, digit('now[]', 0), digit('next[]', H))),
          ),
        ),
      ),
    ),
  ),
);

/** So many reels: `this.reels.roll(1234, done)`. */
export const reels = <C>(
  name: Name<C, Reels>,
  { count = 6, ...box }: Options & { count?: number } = {},
): Tree<C> => use<C, Reels>(name, () => reelsPrefab({ count }), box);
