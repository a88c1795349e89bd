import { director, STEP } from '../director';
import { guard } from '../guard';
import type { Node, Point } from '../node';
import { Finger, type TouchFollower, type TouchType } from './finger';

/** Milliseconds for which something has to be seen before it takes a press. */
const NOTICED = 333;
/** Milliseconds without a touch after which the player no longer just taps on. */
const PAUSE = 600;
/** Milliseconds without a touch after which what comes or goes does so by itself. */
const REST = 800;
/** Units around a touch that count as its place. */
const REACH = 60;
const NEVER = Number.NEGATIVE_INFINITY;
/** Not drawn yet. */
const UNSEEN = Number.POSITIVE_INFINITY;

/** What touches have to know of a node beyond its box and its listeners. */
export interface TouchRule {
  /** Touches outside its box reach nothing below it. */
  clips?: boolean;
  /** It hears touches, which go on to what lies behind it. */
  lets?: boolean;
  /** A shape within its box, told in its own space. */
  shape?: (x: number, y: number) => boolean;
  follower?: TouchFollower;
  /** A press there only skips, closes or begins to write: none comes too soon, and none waits. */
  harmless?: boolean;
  /** What the buttons at the node take, as it is written there. */
  price?: number;
}

/** The place of the last touch. */
interface Spot extends Point {
  /** What lies there, what a press on it takes, and when it was first seen. */
  node?: Node;
  panel?: Node;
  price: number;
  seen: number;
  /** What the last press took, when it began, and for how long after that the player just taps on. */
  paid: number;
  since: number;
  pause: number;
}

/**
 * Brings touches to nodes. A touch belongs to the topmost node that listens at its place, until it ends;
 * its events rise to the nodes above: "touchstart", "touchmove", "touchend" (let go inside the node) and
 * "touchcancel" (let go outside, or taken away).
 */
class Touches {
  private readonly fingers = new Map<number, Finger>();
  private readonly rules = new WeakMap<Node, TouchRule>();
  private hovered?: Node;
  /** A finger has just been lifted: what happens now answers a tap. */
  busy = false;
  /** When the last touch ended. */
  private lifted = NEVER;
  private spot?: Spot;
  /** The panel in the middle of the screen, and when it was first seen there, if it came by itself. */
  private front?: Node;
  private came = NEVER;
  private lastFrame = 0;
  /** Lifted already, but what was pressed is still to hear it. */
  private late?: Finger;
  /** Whether a press has to wait now. */
  isShut?: () => boolean;
  /** The tap that is answered now came right after another one at its place. */
  isHasty = false;
  /** Told of every touch that begins, wherever that is. Who answers true keeps it for itself. */
  readonly watchers = new Set<() => boolean>();

  constructor() {
    director.events.on('step', this.step, this);
  }

  /** Milliseconds at which the present frame began. Without a display each step of the game is one. */
  frame = (): number => director.steps * STEP * 1000;

  /** The player touches nothing: what comes or goes now does so by itself. */
  get isAtRest(): boolean {
    return !this.fingers.size && this.frame() - this.lifted >= REST;
  }

  /** The rule of a node, to be changed by the components that lie on it. */
  rule(node: Node): TouchRule {
    const rule = this.rules.get(node) ?? {};
    this.rules.set(node, rule);
    return rule;
  }

  /**
   * A touch that stops a rolling list presses nothing, nor does one on what has just come up or been uncovered, or one that
   * takes more than the player means. All can scroll on.
   */
  begin(id: number, x: number, y: number): void {
    this.cancel(id);
    this.forgo();
    const isKept = [...this.watchers].map(watcher => guard(watcher, undefined)).includes(true);
    const finger = new Finger(id, x, y, this.frame());
    const target = this.seek(director.scene, x, -y, finger.guests);
    const spot = this.goTo(finger, target);
    finger.price = spot.price;
    finger.after = finger.began - spot.since;
    if (isKept) {
      this.remember(finger, 0, NOTICED);
      return;
    }
    const isSeen = finger.began - Math.max(spot.seen, this.came) > NOTICED;
    const isMeant = this.isHarmless(target) || (isSeen && !this.isTooDear(finger, spot.price));
    this.fingers.set(id, finger);
    for (let n = target; n; n = n.parent) {
      const follower = this.rules.get(n)?.follower;
      if (follower) finger.followers.push(follower);
    }
    this.tellGuests(finger, 'touchstart');
    const stops = finger.followers.map(follower => guard(follower.began, follower, finger)).includes(true);
    if (stops || !isMeant) return;
    finger.target = target;
    this.send(finger, 'touchstart');
  }

  /** That place is watched from now on. What is known of the last one holds for all around it. */
  private goTo({ x, y }: Point, node = this.at(x, y)): Spot {
    this.look();
    const { spot } = this;
    const isNear = spot && Math.hypot(x - spot.x, y - spot.y) <= REACH;
    const known = isNear ? spot : { seen: NEVER, paid: 0, since: NEVER, pause: 0 };
    this.spot = { ...known, x, y, ...this.whatIs(node) };
    return this.spot;
  }

  private whatIs(node: Node | undefined): Pick<Spot, 'node' | 'panel' | 'price'> {
    return { node, panel: panelOf(node), price: this.priceOf(node) };
  }

  /** Sees what has come up, or come to light, since the last look. */
  private look(): void {
    const { spot } = this;
    if (!spot) return;
    const front = panelOf(this.at(0, 0));
    if (front && front !== this.front) {
      if (this.isAtRest) this.came = UNSEEN;
      this.front = front;
    }
    const now = this.whatIs(this.at(spot.x, spot.y));
    const isPriced = now.node === spot.node && now.price > 0 && !spot.price;
    if (isPriced || now.panel !== spot.panel || spot.node?.live === false) spot.seen = UNSEEN;
    Object.assign(spot, now);
  }

  /**
   * Who taps on where something was free takes no price; who pays may pay on, but a doubled tap takes none that has risen.
   * Nor does a finger that rests, or came down where nothing was asked for.
   */
  private isTooDear({ after, price, began }: Finger, asked: number): boolean {
    const { paid, pause } = this.spot!;
    const rests = !price || this.frame() - began > NOTICED;
    return (asked > paid && after < (paid ? NOTICED : pause)) || (asked > price && rests);
  }

  /** What a press took, and for how long after it began the player just taps on. */
  private remember({ began, after }: Finger, paid = 0, pause = 0): void {
    const spot = this.spot!;
    this.lifted = this.frame();
    const waits = after < spot.pause;
    // A doubled tap doesn't keep the next one waiting
    if (waits && spot.paid && !pause) return;
    const left = waits && !spot.paid ? spot.pause : 0;
    Object.assign(spot, { paid, since: began, pause: Math.max(pause, left) });
  }

  /** Tells what the buttons at a node take, as it is written there; 0 is nothing. */
  price(node: Node, amount: number): void {
    this.rule(node).price = amount;
  }

  /** What a press takes: what stands on its button, or around it where no other button is nearer. */
  private priceOf(target: Node | undefined): number {
    let price = (target && this.rules.get(target)?.price) ?? 0;
    for (let inner: Node | undefined, n = target; n; inner = n, n = n.parent)
      for (const child of n.children) if (child !== inner) price += this.priceIn(child) || 0;
    return price;
  }

  /** What is asked for there; not a number where that is for buttons of its own. */
  private priceIn(node: Node): number {
    if (!node.live) return 0;
    const { price, harmless } = this.rules.get(node) ?? {};
    if (node.events.has('touchend') && !harmless) return Number.NaN;
    return price ?? node.children.reduce((all, child) => all + this.priceIn(child), 0);
  }

  /** The next touch is the first one. */
  forget(): void {
    this.spot = this.front = undefined;
    this.came = this.lifted = NEVER;
  }

  private step(): void {
    const { late, spot } = this;
    if (late && !this.isShut?.()) this.lift(late);
    const frame = this.frame();
    if (frame === this.lastFrame) return;
    this.lastFrame = frame;
    // The frame before has drawn it
    if (spot?.seen === UNSEEN) spot.seen = frame;
    if (this.came === UNSEEN) this.came = frame;
    this.look();
  }

  move(id: number, x: number, y: number): void {
    const finger = this.fingers.get(id);
    if (!finger || (x === finger.x && y === finger.y)) return;
    finger.dx = x - finger.x;
    finger.dy = y - finger.y;
    finger.x = x;
    finger.y = y;
    this.tellGuests(finger, 'touchmove');
    if (!finger.owner) this.handOver(finger);
    if (finger.owner?.node.live) guard(finger.owner.moved, finger.owner, finger);
    this.send(finger, 'touchmove');
  }

  /** Let go, at another place where one is given. */
  end(id: number, x?: number, y?: number): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    if (x !== undefined && y !== undefined) this.move(id, x, y);
    if (finger.owner || this.isHarmless(finger.target) || !this.isShut?.()) {
      this.lift(finger);
      return;
    }
    this.forgo();
    this.late = finger;
  }

  /** The player wants something else by now than what waits. */
  private forgo(): void {
    if (this.late) this.cancel(this.late.id);
  }

  private lift(finger: Finger): void {
    const { target, owner } = finger;
    // It may have become dearer under the finger, or while the press waited
    const isMeant = owner || this.isHarmless(target) || !this.isTooDear(finger, this.priceOf(target));
    this.finish(finger, !isMeant || !target?.isValid || !target.contains(finger), false);
  }

  /** What hears the press decides; where nothing does, there is none. */
  private isHarmless(target: Node | undefined): boolean {
    for (let n = target; n; n = n.parent)
      if (n.events.has('touchend') || n.events.has('touchstart')) return !!this.rules.get(n)?.harmless;
    return true;
  }

  /** Taken away by the system; without an id all touches. */
  cancel(id?: number): void {
    for (const finger of [...this.fingers.values()]) {
      if (id === undefined || finger.id === id) this.finish(finger, true, true);
    }
  }

  /**
   * The mouse moves with no button down: nodes hear "mouseenter" and "mouseleave". Answers whether one there listens,
   * as buttons do.
   */
  hover(x: number, y: number): boolean {
    const next = this.at(x, y);
    if (next !== this.hovered) {
      const last = this.hovered;
      this.hovered = next;
      if (last?.isValid) last.emit('mouseleave');
      next?.emit('mouseenter');
    }
    return !!next?.events.has('mouseenter');
  }

  /** The mouse wheel: moves the innermost scroll view there that can go that way. */
  wheel(x: number, y: number, dx: number, dy: number): void {
    for (let n = this.at(x, y); n; n = n.parent) {
      if (this.rules.get(n)?.follower?.wheel(dx, dy)) return;
    }
  }

  /** What is done later, once something has been asked for, still answers the present tap. */
  answering<Args extends unknown[]>(later: (...args: Args) => void): (...args: Args) => void {
    if (!this.busy) return later;
    return (...args) => {
      this.busy = true;
      try {
        later(...args);
      } finally {
        this.busy = false;
      }
    };
  }

  /** The node that a touch there would go to. */
  at(x: number, y: number): Node | undefined {
    return this.seek(director.scene, x, -y);
  }

  private finish(finger: Finger, outside: boolean, cancelled: boolean): void {
    const { price, pause } = this.goTo(finger);
    const isHasty = finger.after < pause;
    if (outside || finger.owner) this.remember(finger);
    else if (this.isHarmless(finger.target)) this.remember(finger, 0, NOTICED);
    else this.remember(finger, price, PAUSE + this.frame() - finger.began);
    this.fingers.delete(finger.id);
    if (this.late === finger) this.late = undefined;
    this.busy = !outside;
    this.isHasty = isHasty;
    this.tellGuests(finger, cancelled ? 'touchcancel' : 'touchend');
    for (const follower of finger.followers) guard(follower.ended, follower, finger, cancelled);
    this.send(finger, outside ? 'touchcancel' : 'touchend');
    this.busy = false;
    this.isHasty = false;
  }

  /** Gives the touch to the follower that wants it most; what was touched below hears "touchcancel". */
  private handOver(finger: Finger): void {
    let most = 0;
    for (const follower of finger.followers) {
      const wants = follower.node.live ? follower.wants(finger) : 0;
      if (wants <= most) continue;
      most = wants;
      finger.owner = follower;
    }
    const owner = finger.owner;
    if (!owner) return;
    for (const other of finger.followers) if (other !== owner) guard(other.ended, other, finger, true);
    finger.followers = [owner];
    this.send(finger, 'touchcancel', owner.node);
    finger.target = owner.node;
    // What another finger rests on moves away below it
    for (const resting of this.fingers.values()) {
      if (resting === finger || !resting.followers.includes(owner)) continue;
      this.send(resting, 'touchcancel', owner.node);
      resting.target = undefined;
    }
  }

  private tellGuests(finger: Finger, type: TouchType): void {
    for (const node of finger.guests) {
      finger.type = type;
      finger.currentTarget = node;
      if (node.live) guard(node.emit, node, type, finger);
    }
  }

  /** Runs the listeners of the touched node and of those above it, up to but without `end`. */
  private send(finger: Finger, type: TouchType, end?: Node): void {
    const { type: outerType, stopped: outerStopped, currentTarget: outerTarget } = finger;
    finger.type = type;
    finger.stopped = false;
    for (let n = finger.target; n && n !== end && !finger.stopped; ) {
      const up: Node | undefined = n.parent;
      finger.currentTarget = n;
      if (n.live && n.events.has(type)) guard(n.emit, n, type, finger);
      n = up;
    }
    finger.type = outerType;
    finger.stopped = outerStopped;
    finger.currentTarget = outerTarget;
  }

  /** Looks from the top of the drawing down. The place is told in the node's own space, y downwards. */
  private seek(node: Node, x: number, y: number, guests?: Node[]): Node | undefined {
    const left = x - node.left;
    const up = -y - node.bottom;
    const inside = left >= 0 && up >= 0 && left <= node.width && up <= node.height;
    const rule = this.rules.get(node);
    if (rule?.clips && !inside) return undefined;
    const { children } = node;
    for (let i = children.length - 1; i >= 0; i--) {
      const child = children[i]!;
      if (!child.live) continue;
      const { position, scale, rotation } = child.view;
      let dx = x - position.x;
      let dy = y - position.y;
      if (rotation) {
        const cos = Math.cos(rotation);
        const sin = Math.sin(rotation);
        const turned = dx * cos + dy * sin;
        dy = dy * cos - dx * sin;
        dx = turned;
      }
      const found = scale.x && scale.y ? this.seek(child, dx / scale.x, dy / scale.y, guests) : undefined;
      if (found) return found;
    }
    if (!inside || (rule?.shape && !rule.shape(x, -y)) || !listens(node, rule)) return undefined;
    if (!rule?.lets) return node;
    guests?.push(node);
    return undefined;
  }
}

/** The panel on which a node lies; none where that is the scene's own. */
function panelOf(node: Node | undefined): Node | undefined {
  return !node || node.resName ? node : panelOf(node.parent);
}

function listens({ events }: Node, rule?: TouchRule): boolean {
  return (
    !!rule?.follower ||
    events.has('touchend') ||
    events.has('touchstart') ||
    events.has('touchmove') ||
    events.has('touchcancel')
  );
}

export const touch = new Touches();
