import type { Node, Point } from '../node';

/** Milliseconds for which something has to be seen before it takes a press. */
export const NOTICED = 333;
/** Units around a touch that count as its place. */
const REACH = 60;
/** Milliseconds without a touch after which the player no longer just taps on. */
const PAUSE = 600;
/** Not drawn yet, or not for long enough to be seen. */
export const UNSEEN = Number.POSITIVE_INFINITY;

export const isNear = (a: Point, b: Point): boolean => Math.hypot(a.x - b.x, a.y - b.y) <= REACH;

/** What presses take, as it is written near what is pressed. */
interface Price {
  /** As it was told last, and as it stood there when the last frame began. */
  told: number;
  shown: number;
  /** When it was first seen at this height, and when instead of nothing. */
  risen: number;
  come: number;
  /** The last frame that had it. */
  last: number;
}

/** Taps on one place without a pause. */
export interface Taps extends Point {
  since: number;
  /** None while a finger is down. */
  last: number;
  count: number;
}

/** Knows which presses would take more than the player can have read. */
export class Prices {
  private readonly all = new Map<Node, Price>();
  private taps: Taps[] = [];

  /** `isButton`: whether a press on that very node does something. */
  constructor(private readonly isButton: (node: Node) => boolean) {}

  tell(node: Node, amount: number): void {
    const price = this.all.get(node);
    if (price) price.told = amount;
    else this.all.set(node, { told: amount, shown: 0, risen: UNSEEN, come: UNSEEN, last: -UNSEEN });
  }

  /** A new frame begins. */
  look(now: number): void {
    for (const [node, price] of this.all) {
      if (!node.isValid) this.all.delete(node);
      if (node.live) price.last = now;
      // A list that is filled anew lacks it for a moment
      const height = now - price.last <= NOTICED ? price.told : 0;
      // The frame before has drawn it
      if (price.risen === UNSEEN) price.risen = now;
      if (price.come === UNSEEN) price.come = now;
      if (height > price.shown) price.risen = UNSEEN;
      if (height && !price.shown) price.come = UNSEEN;
      price.shown = height;
    }
  }

  /** The taps to which a touch belongs that begins there. */
  tapsAt({ x, y }: Point, now: number): Taps {
    this.taps = this.taps.filter(({ last }) => now - last <= PAUSE);
    const found = this.taps.find(other => isNear(other, { x, y }));
    const taps = found ?? { x, y, since: now, last: now, count: 0 };
    if (!found) this.taps.push(taps);
    return Object.assign(taps, { x, y, last: now, count: taps.count + 1 });
  }

  forget(): void {
    this.taps = [];
  }

  /** Whether a press takes a price that is too new, or one that has come where the player taps on and on. */
  refuse(target: Node, { since }: Taps, now: number): boolean {
    for (const [node, { told, shown, risen, come }] of this.all) {
      if (!node.live || !told) continue;
      const isNew = told > shown || now - risen <= NOTICED || come >= since;
      if (isNew && this.isFor(node, target)) return true;
    }
    return false;
  }

  /** A price is for the button on which it stands, and else for all in the smallest box around it that has any. */
  private isFor(price: Node, target: Node): boolean {
    if (isIn(price, target)) return true;
    for (let inner = price; inner.parent && !this.isButton(inner); inner = inner.parent) {
      const beside = inner.parent.children.filter(child => child !== inner);
      if (beside.some(child => isIn(target, child))) return true;
      if (beside.some(child => this.holdsButton(child))) return false;
    }
    return false;
  }

  private holdsButton(node: Node): boolean {
    return node.live && (this.isButton(node) || node.children.some(child => this.holdsButton(child)));
  }
}

function isIn(node: Node, box: Node): boolean {
  for (let n: Node | undefined = node; n; n = n.parent) if (n === box) return true;
  return false;
}
