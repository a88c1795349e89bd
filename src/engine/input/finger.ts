import type { Node, Point } from '../node';

export type TouchType = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';

/** Something that follows every touch at or below its node and may take it over (scroll views). */
export interface TouchFollower {
  node: Node;
  /** Answers whether the touch has stopped it on its way, and presses nothing. */
  began(finger: Finger): boolean;
  /** How far the touch has gone in a way that the follower wants for itself; 0 for not at all. */
  wants(finger: Finger): number;
  /** The touch is its own now: it moves with it. */
  moved(finger: Finger): void;
  /** Also told when the touch was taken away from it. */
  ended(finger: Finger, cancelled: boolean): void;
  /** The mouse wheel was turned over it. Answers whether it moved. */
  wheel(dx: number, dy: number): boolean;
}

/** One touch from its start to its end; also the event that listeners get. Places are the canvas's. */
export class Finger implements Point {
  type: TouchType = 'touchstart';
  readonly startX: number;
  readonly startY: number;
  /** How far it went with the last move. */
  dx = 0;
  dy = 0;
  /** The node that was touched; none if that takes no press. */
  target?: Node;
  /** The node whose listeners run now. */
  currentTarget?: Node;
  stopped = false;
  /** Nodes that hear the touch although it goes on to those below. */
  readonly guests: Node[] = [];
  followers: TouchFollower[] = [];
  /** What the press takes. */
  price = 0;
  /** Milliseconds since the last press at its place. */
  after = Number.POSITIVE_INFINITY;
  /** The follower that took the touch over. */
  owner?: TouchFollower;

  constructor(
    readonly id: number,
    public x: number,
    public y: number,
    /** When it came down. */
    readonly began: number,
  ) {
    this.startX = x;
    this.startY = y;
  }

  /** The listeners of the nodes further up hear nothing of this event. */
  stopPropagation(): void {
    this.stopped = true;
  }
}
