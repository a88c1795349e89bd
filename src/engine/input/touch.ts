import { director, STEP } from '../director';
import { guard } from '../guard';
import type { Node, Point } from '../node';
import { Finger, type TouchFollower, type TouchType } from './finger';
import { isNear, NOTICED, Prices, UNSEEN } from './prices';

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
}

/** What can make a press wait. */
export interface Gate {
  isShut(): boolean;
  /** A press waits from now on, or does so no longer. */
  waits(isOn: boolean): void;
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
  private lastStep = Number.NEGATIVE_INFINITY;
  /** The last touch, what lies there now, and when that was first seen. */
  private last?: { place: Point; node?: Node; panel: Node; seen: number };
  private lastFrame = 0;
  /** Lifted already, but what was pressed is still to hear it. */
  private late?: Finger;
  gate?: Gate;
  private readonly prices = new Prices(
    node => node.events.has('touchend') && !this.rules.get(node)?.harmless,
  );
  /** The tap that is answered now came right after another one at its place. */
  isHasty = false;
  /** Told of every touch that begins, wherever that is. Who answers true keeps it for itself. */
  readonly watchers = new Set<() => boolean>();

  constructor() {
    director.events.on('step', this.step, this);
  }

  /** Milliseconds at which the present frame began. Without a display each step of the game is one. */
  frame = (): number => director.steps * STEP * 1000;

  /** Seconds of the game since the last finger was lifted; none while one is down. */
  get rest(): number {
    return this.fingers.size ? 0 : (director.steps - this.lastStep) * STEP;
  }

  /** The rule of a node, to be changed by the components that lie on it. */
  rule(node: Node): TouchRule {
    const rule = this.rules.get(node) ?? {};
    this.rules.set(node, rule);
    return rule;
  }

  /**
   * A touch that stops a rolling list presses nothing, nor does one on what has just come up or been uncovered under the
   * finger. Both can scroll on.
   */
  begin(id: number, x: number, y: number): void {
    this.cancel(id);
    this.forgo();
    const taps = this.prices.tapsAt({ x, y }, this.frame());
    if ([...this.watchers].map(watcher => guard(watcher, undefined)).includes(true)) return;
    taps.last = UNSEEN;
    const finger = new Finger(id, x, y, taps);
    const target = this.seek(director.scene, x, -y, finger.guests);
    const isMeant =
      (this.isNoticed(finger, target) && this.isRead(finger, target)) || this.isHarmless(target);
    this.fingers.set(id, finger);
    for (let n = target; n; n = n.parent) {
      const follower = this.rules.get(n)?.follower;
      if (follower) finger.followers.push(follower);
    }
    this.tellGuests(finger, 'touchstart');
    finger.stops = finger.followers.map(follower => guard(follower.began, follower, finger)).includes(true);
    if (finger.stops || !isMeant) return;
    finger.target = target;
    this.send(finger, 'touchstart');
  }

  /** Whether the player has seen for long enough what he touches. Only the place of the last touch is watched. */
  private isNoticed(finger: Finger, target: Node | undefined): boolean {
    this.look();
    const seen = this.isNear(finger) ? this.last!.seen : Number.NEGATIVE_INFINITY;
    this.watch(finger, target, seen);
    return this.frame() - seen > NOTICED;
  }

  /** Whether he can have read what a press there takes. */
  private isRead({ taps }: Finger, target: Node | undefined): boolean {
    return !target || !this.prices.refuse(target, taps, this.frame());
  }

  private isNear(finger: Finger): boolean {
    return !!this.last && isNear(finger, this.last.place);
  }

  private watch({ x, y }: Point, node: Node | undefined, seen = Number.NEGATIVE_INFINITY): void {
    this.last = { place: { x, y }, node, panel: panelOf(node), seen };
  }

  /** Another panel lies at the place of the last touch, or something has taken the place of what is gone. */
  private look(): void {
    const { last } = this;
    if (!last) return;
    const { place, node, panel, seen } = last;
    const now = this.at(place.x, place.y);
    if (now === node) return;
    const isNew = panelOf(now) !== panel || node?.live === false;
    this.watch(place, now, isNew ? UNSEEN : seen);
  }

  /** Tells what the buttons at a node take, as it is written there; 0 is nothing. No press takes what is too new to be read. */
  price(node: Node, amount: number): void {
    this.prices.tell(node, amount);
  }

  /** The next touch is the first one. */
  forget(): void {
    this.last = undefined;
    this.prices.forget();
  }

  private step(): void {
    const { late, last } = this;
    if (late && !this.gate?.isShut()) this.lift(late);
    const frame = this.frame();
    if (frame === this.lastFrame) return;
    this.lastFrame = frame;
    // The frame before has drawn it
    if (last?.seen === UNSEEN) last.seen = frame;
    this.look();
    this.prices.look(frame);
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
    const { gate } = this;
    if (!gate || finger.owner || this.isHarmless(finger.target) || !gate.isShut()) {
      this.lift(finger);
      return;
    }
    this.forgo();
    this.late = finger;
    gate.waits(true);
  }

  /** The player wants something else by now than what waits. */
  private forgo(): void {
    if (this.late) this.cancel(this.late.id);
  }

  private lift(finger: Finger): void {
    const { target, owner } = finger;
    // It may have become dearer under the finger, or while the press waited
    const isMeant = owner || this.isRead(finger, target) || this.isHarmless(target);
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
    this.fingers.delete(finger.id);
    this.lastStep = director.steps;
    if (this.late === finger) {
      this.late = undefined;
      this.gate?.waits(false);
    }
    if (!this.isNear(finger)) this.watch(finger, this.at(finger.x, finger.y));
    const { taps, owner, stops } = finger;
    // Who begins by scrolling hasn't tapped yet
    taps.last = taps.count === 1 && (owner || stops) ? -UNSEEN : this.frame();
    this.busy = !outside;
    this.isHasty = taps.count > 1;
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

/** The panel on which a node lies; the scene where it lies on none. */
function panelOf(node: Node | undefined): Node {
  for (let n = node; n; n = n.parent) if (n.resName) return n;
  return director.canvas;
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
