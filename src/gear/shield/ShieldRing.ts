import gameLoader from '~/data/loading/gameLoader';
import type { GeneralShieldRow } from '~/data/rows';
import {
  backOut,
  Component,
  linear,
  type Name,
  type Node,
  type Options,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import { clip, column, sprite, use } from '~/ui/kit';
import { glide } from '~/ui/motion/feel';

/** Height of the energy in the ball, by grade. */
const HEIGHTS = [0, 20, 60, 110, 134];
const FULL = 134;
const BEADS = 10;

/** Seconds: the energy rises by so much, the ball bursts, its spark flies, the ring waits and closes. */
const RISE = 0.01;
const BURST = 0.6;
const FLIGHT = 0.4;
const WAIT = 0.3;
const CLOSE = 0.3;

/** How a step of a shield ends: the ball fills a little more, its energy lights a bead, or the ring closes. */
export function endingOf(now: GeneralShieldRow, next: GeneralShieldRow): 'grade' | 'bead' | 'ring' {
  if (next.consume % BEADS === 0 && next.grade === 0) return 'ring';
  return next.consume === now.consume ? 'grade' : 'bead';
}

/** The share of a stretch of time that has gone by. */
const gone = (time: number, from: number, seconds: number): number =>
  Math.max(0, Math.min(1, (time - from) / seconds));

/** A ball of energy in its ring of beads. */
export default class ShieldRing extends Component {
  /** Everything that shrinks when the ring closes. */
  whole!: Node;
  beads: Sprite[] = [];
  energy!: Node;
  /** Flies from the ball to the next bead. */
  spark!: Node;
  light!: Node;

  show(now: GeneralShieldRow, next: GeneralShieldRow): void {
    const closes = now.consume > 0 && endingOf(now, next) === 'ring';
    this.whole.scale = 1;
    this.spark.active = false;
    this.fill(HEIGHTS[now.grade]);
    this.kindle(closes ? BEADS : now.consume % BEADS);
  }

  private fill(height = 0): void {
    this.energy.height = height;
  }
  private kindle(count: number): void {
    this.beads.forEach((bead, i) => {
      bead.setPicture(`shield/bead_${i < count ? 1 : 0}`);
    });
  }

  /** Shows how one level becomes the next. A touch brings it to its end. */
  run(now: GeneralShieldRow, next: GeneralShieldRow, done: () => void): void {
    const from = HEIGHTS[now.grade] ?? 0;
    const to = HEIGHTS[next.grade] ?? 0;
    const ending = endingOf(now, next);
    if (ending === 'bead') this.play(BURST + FLIGHT, this.lightBead(from, next.consume), done);
    else if (ending === 'ring') this.play(WAIT + CLOSE + BURST, this.closeRing(), done);
    else if (to > from) this.play(RISE * (to - from), share => this.fill(from + (to - from) * share), done);
    else done();
  }

  private play(seconds: number, set: (share: number) => void, done: () => void): void {
    glide(this.node, seconds, set, { easing: linear, sound: 'rise', reveals: true, done });
  }

  /** The ball fills, bursts, and its energy flies to the bead. */
  private lightBead(from: number, count: number): (share: number) => void {
    const bead = this.beads[(count + BEADS - 1) % BEADS]!.node;
    this.burst();
    return share => {
      const time = share * (BURST + FLIGHT);
      const flown = gone(time, BURST, FLIGHT);
      this.fill(flown ? 0 : from + (FULL - from) * gone(time, 0, BURST / 2));
      this.spark.active = flown > 0;
      this.spark.setPosition(bead.x * flown, bead.y * flown);
      this.spark.scale = 1.6 - 0.6 * flown;
    };
  }

  /** Ring and ball fall into one, and come back with all their light, which goes into the next stage. */
  private closeRing(): (share: number) => void {
    let isClosed = false;
    return share => {
      const time = share * (WAIT + CLOSE + BURST);
      const opened = gone(time, WAIT + CLOSE, BURST / 2);
      this.whole.scale = opened ? backOut(opened) : 1 - gone(time, WAIT, CLOSE);
      if (time < WAIT + CLOSE) return;
      if (!isClosed) this.burst();
      isClosed = true;
      this.kindle(BEADS);
      this.fill(FULL * (1 - gone(time, WAIT + CLOSE + BURST / 2, BURST / 2)));
    };
  }

  private burst(): void {
    gameLoader.loadSpine('vfx/shieldBurst', this.light, true);
  }
}

const SIDE = 380;
const MIDDLE = SIDE / 2;
const BEAD = 56;
const REACH = 150;

/** The first bead is at the top, the others follow the clock. */
const beads = Array.from({ length: BEADS }, (_, i) => {
  const angle = (2 * Math.PI * i) / BEADS;
  return sprite<ShieldRing>('beads[]', 'shield/bead_0', {
    at: {
      left: MIDDLE + REACH * Math.sin(angle) - BEAD / 2,
      top: MIDDLE - REACH * Math.cos(angle) - BEAD / 2,
    },
  });
});

const middle = (side: number) => ({ left: MIDDLE - side / 2, top: MIDDLE - side / 2 });
const ring = prefab(
  ShieldRing,
  column<ShieldRing>(
    { w: SIDE, h: SIDE },
    column<ShieldRing>(
      { name: 'whole', w: SIDE, h: SIDE, at: { left: 0, top: 0 } },
      sprite('', 'shield/ring', { at: { left: 0, top: 0 } }),
      sprite('', 'shield/glass', { at: middle(150) }),
      clip<ShieldRing>(
        { name: 'energy', w: FULL, h: FULL, anchor: [0.5, 0], at: middle(FULL) },
        sprite('', 'shield/energy', { at: { left: 0, bottom: 0 } }),
      ),
      sprite('', 'shield/gleam', { at: middle(FULL) }),
      ...beads,
      sprite('@spark', 'shield/bead_1', { hidden: true, at: middle(BEAD) }),
    ),
    column<ShieldRing>({ name: 'light', w: 0, h: 0, at: middle(0) }),
  ),
);

/** `this.ring.show(now, next)`, with the rows of two levels. */
export const shieldRing = <C>(name: Name<C, ShieldRing>, options: Options = {}): Tree<C> =>
  use<C, ShieldRing>(name, () => ring, options);
