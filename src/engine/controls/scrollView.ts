import { Component } from '../component';
import type { Finger } from '../input/finger';
import { touch } from '../input/touch';
import { Node, type Point } from '../node';
import { type Callback, notify } from './handler';
import { Mask } from './mask';

export type ScrollEvent = 'began' | 'scrolling' | 'ended' | 'start' | 'end';

/** A touch scrolls once it has gone further than this. */
const SLOP = 7;
/** Beyond the edges the content follows the finger by this share. */
const PULL = 0.5;
/** Steps whose movement makes the speed with which the content is let go. */
const SPEED_STEPS = 5;
/** Units a second: slower content stands still. */
const SLOWEST = 12;
/** Up to this speed players aim at what moves. */
const AIMED = 100;

/** A scroll that runs by itself towards a place. */
interface Run {
  from: Point;
  to: Point;
  time: number;
  passed: number;
  /** The content only comes back over its edge. */
  returns?: boolean;
}

/**
 * Lets a content node slide behind a view. Places are told as distances from the start: from the left edge
 * to the right, from the top edge down.
 */
export class ScrollView extends Component {
  horizontal = false;
  vertical = true;
  inertia = true;
  /** How fast free movement ends: 0 never, 1 at once. */
  brake = 0.3;
  /** The content can be pulled over its edges and comes back. */
  elastic = true;
  /** Seconds for coming back. */
  bounceDuration = 0.5;
  /** Told (scroll view, `ScrollEvent`); "start" and "end" are the content's two ends. */
  scrollEvents: Callback[] = [];
  /** Show the place; anything that takes a share from 0 to 1 and the share that is in view. */
  verticalScrollBar?: ScrollBar;
  horizontalScrollBar?: ScrollBar;

  private inner?: Node;
  private port?: Node;
  private readonly at: Point = { x: 0, y: 0 };
  private readonly speed: Point = { x: 0, y: 0 };
  private run?: Run;
  private finger?: Finger;
  private dragging = false;
  private gliding = false;
  /** Units a second by which it moved by itself in the last step. */
  private pace = 0;
  /** The finger has stopped the content on its way. */
  private caught = false;
  /** How far the finger went in each of the last steps. */
  private readonly trail: Point[] = [];
  private readonly pulled: Point = { x: 0, y: 0 };
  /** The end at which it stood last: 1 the start, 2 the end. */
  private edge = 0;

  /** What slides; made when nobody has set one. */
  get content(): Node {
    if (!this.inner) {
      const { node } = this;
      const view = this.port ?? node.addChild(new Node('view'));
      if (!this.port) {
        const follow = () => view.setSize(node.width, node.height).setPosition(...middle(node));
        node.on('size', follow, this);
        follow();
      }
      this.view = view;
      if (!view.getComponent(Mask)) view.addComponent(Mask);
      this.content = view.addChild(new Node('content', view.width, view.height));
      this.content.setAnchor(0.5, 1).setPosition(view.left + view.width / 2, view.bottom + view.height);
    }
    return this.inner!;
  }
  set content(node: Node) {
    this.inner?.off('size', this.keepPlace, this);
    this.inner = node;
    node.on('size', this.keepPlace, this);
  }

  /** What cuts the content off: the content's parent unless set. */
  get view(): Node {
    return this.port ?? this.content.parent ?? this.node;
  }
  set view(node: Node) {
    this.port?.off('size', this.keepPlace, this);
    this.port = node;
    node.on('size', this.keepPlace, this);
  }

  /** View or content is larger or smaller now: what is seen first stays. */
  private keepPlace(): void {
    if (!this.inner) return;
    const most = this.getMaxScrollOffset();
    const moves = this.isScrolling();
    this.put(moves ? this.at.x : clamp(this.at.x, most.x), moves ? this.at.y : clamp(this.at.y, most.y));
  }

  // Places -----------------------------------------------------------------------------------------------

  /** The content's upper left corner, seen from the view's: x falls and y rises while the list advances. */
  getScrollOffset(): Point {
    const { view, content } = this;
    return {
      x: content.x + content.left * content.scaleX - view.left,
      y: content.y + (content.bottom + content.height) * content.scaleY - view.bottom - view.height,
    };
  }

  /** How far the content can go each way. */
  getMaxScrollOffset(): Point {
    const { view, content } = this;
    return {
      x: Math.max(0, content.width * content.scaleX - view.width),
      y: Math.max(0, content.height * content.scaleY - view.height),
    };
  }

  isScrolling(): boolean {
    return this.dragging || this.gliding || !!this.run;
  }

  isAutoScrolling(): boolean {
    return this.gliding || !!this.run;
  }

  /** Goes to a distance from the start, at once or within some seconds. */
  scrollToOffset(offset: Partial<Point>, time = 0): void {
    this.read();
    const most = this.getMaxScrollOffset();
    const to = {
      x: this.horizontal ? clamp(offset.x ?? this.at.x, most.x) : this.at.x,
      y: this.vertical ? clamp(offset.y ?? this.at.y, most.y) : this.at.y,
    };
    this.stopAutoScroll();
    // A finger that still moves takes it over anew, from where it stands by then
    this.dragging = false;
    if (time > 0) this.run = { from: { ...this.at }, to, time, passed: 0 };
    else this.put(to.x, to.y);
  }
  scrollToTop(time = 0): void {
    this.scrollToOffset({ y: 0 }, time);
  }
  scrollToBottom(time = 0): void {
    this.scrollToOffset({ y: Number.POSITIVE_INFINITY }, time);
  }
  scrollToLeft(time = 0): void {
    this.scrollToOffset({ x: 0 }, time);
  }
  scrollToRight(time = 0): void {
    this.scrollToOffset({ x: Number.POSITIVE_INFINITY }, time);
  }

  /** Ends every movement that goes on by itself, where it is. */
  stopAutoScroll(): void {
    this.run = undefined;
    this.gliding = false;
    this.speed.x = 0;
    this.speed.y = 0;
  }

  private read(): void {
    const offset = this.getScrollOffset();
    this.at.x = -offset.x;
    this.at.y = offset.y;
  }

  /** Puts the content so far from its start, without ending a movement. */
  protected put(x: number, y: number): void {
    const { view, content } = this;
    this.at.x = x;
    this.at.y = y;
    if (this.horizontal) content.x = view.left - x - content.left * content.scaleX;
    if (this.vertical)
      content.y = view.bottom + view.height + y - (content.bottom + content.height) * content.scaleY;
    this.showBars();
  }

  // Touches ----------------------------------------------------------------------------------------------

  onEnable(): void {
    touch.rule(this.node).follower = this;
    this.showBars();
  }

  onDisable(): void {
    touch.rule(this.node).follower = undefined;
    this.finger = undefined;
    this.dragging = false;
    // A panel that closes may destroy the content first
    if (this.inner && !this.inner.isValid) return;
    if (this.run) this.put(this.run.to.x, this.run.to.y);
    this.stopAutoScroll();
    this.comeBack(0);
  }

  began(finger: Finger): boolean {
    // A thumb that only rests there leaves the list to the other hand
    if (this.dragging) return false;
    this.finger = finger;
    const { run, at } = this;
    let stops = this.isAutoScrolling() && this.pace > AIMED;
    // Where the game leads it, it stands at once: what was touched has gone from there
    if (run && !run.returns) {
      stops ||= Math.hypot(run.to.x - at.x, run.to.y - at.y) > SLOP;
      this.follow(run, run.time);
    }
    this.caught = this.isAutoScrolling();
    this.stopAutoScroll();
    return stops;
  }

  wants(finger: Finger): number {
    if (this.dragging) return 0;
    const most = this.getMaxScrollOffset();
    const x = this.horizontal && most.x > 0 ? Math.abs(finger.x - finger.startX) : 0;
    const y = this.vertical && most.y > 0 ? Math.abs(finger.y - finger.startY) : 0;
    return Math.max(x, y) > SLOP ? Math.max(x, y) : 0;
  }

  moved(finger: Finger): void {
    if (!this.dragging) {
      this.finger = finger;
      this.dragging = true;
      this.stopAutoScroll();
      this.trail.length = 0;
      this.pulled.x = 0;
      this.pulled.y = 0;
      this.read();
      this.tell('began');
    }
    this.pulled.x -= finger.dx;
    this.pulled.y += finger.dy;
    this.drag(-finger.dx, finger.dy);
    this.tell('scrolling');
  }

  ended(finger: Finger, _cancelled: boolean): void {
    if (finger !== this.finger) return;
    this.finger = undefined;
    const dragged = this.dragging;
    this.dragging = false;
    this.released(finger, dragged);
  }

  /** What follows when the finger has let go, whether it scrolled or not. */
  protected released(_finger: Finger, dragged: boolean): void {
    if (dragged && this.inertia && this.brake < 1) this.glideOn();
    if (!this.gliding && !this.comeBack(this.bounceDuration) && (dragged || this.caught)) this.tell('ended');
  }

  wheel(dx: number, dy: number): boolean {
    const most = this.getMaxScrollOffset();
    this.read();
    const x = this.horizontal ? clamp(this.at.x + (this.vertical ? dx : dx + dy), most.x) : this.at.x;
    const y = this.vertical ? clamp(this.at.y + dy, most.y) : this.at.y;
    if (x === this.at.x && y === this.at.y) return false;
    this.stopAutoScroll();
    this.tell('began');
    this.put(x, y);
    this.tell('scrolling');
    this.tell('ended');
    return true;
  }

  /** Moves with the finger, less beyond the edges. */
  private drag(dx: number, dy: number): void {
    const most = this.getMaxScrollOffset();
    const along = (at: number, by: number, end: number): number => {
      if (!this.elastic) return clamp(at + by, end);
      const outside = (at <= 0 && by < 0) || (at >= end && by > 0);
      return at + (outside ? by * PULL : by);
    };
    this.put(
      this.horizontal ? along(this.at.x, dx, most.x) : this.at.x,
      this.vertical ? along(this.at.y, dy, most.y) : this.at.y,
    );
  }

  /** Goes on with the speed that the finger had. */
  private glideOn(): void {
    if (this.pulled.x || this.pulled.y || !this.trail.length) this.trail.push({ ...this.pulled });
    const steps = Math.min(this.trail.length, SPEED_STEPS);
    const mean = (of: keyof Point) => this.trail.slice(-steps).reduce((sum, p) => sum + p[of], 0) / steps;
    this.speed.x = this.horizontal ? mean('x') * 60 : 0;
    this.speed.y = this.vertical ? mean('y') * 60 : 0;
    this.gliding = Math.hypot(this.speed.x, this.speed.y) > SLOWEST;
  }

  /** Back to the nearest edge when the content stands beyond it. */
  protected comeBack(time: number): boolean {
    if (!this.inner) return false;
    this.read();
    const most = this.getMaxScrollOffset();
    const { x, y } = this.at;
    const inside = (!this.horizontal || x === clamp(x, most.x)) && (!this.vertical || y === clamp(y, most.y));
    if (inside) return false;
    this.scrollToOffset({ x, y }, time);
    if (this.run) this.run.returns = true;
    return true;
  }

  // Steps ------------------------------------------------------------------------------------------------

  update(seconds: number): void {
    const { x, y } = this.at;
    this.advance(seconds);
    if (seconds) this.pace = this.dragging ? 0 : Math.hypot(this.at.x - x, this.at.y - y) / seconds;
  }

  private advance(seconds: number): void {
    if (this.dragging) {
      this.trail.push({ ...this.pulled });
      if (this.trail.length > SPEED_STEPS) this.trail.shift();
      this.pulled.x = 0;
      this.pulled.y = 0;
    } else if (this.run) this.follow(this.run, seconds);
    else if (this.gliding) this.glide(seconds);
  }

  private follow(run: Run, seconds: number): void {
    run.passed += seconds;
    const part = Math.min(1, run.passed / run.time + 1e-9);
    const eased = 1 - (1 - part) ** 3;
    this.put(
      part < 1 ? run.from.x + (run.to.x - run.from.x) * eased : run.to.x,
      part < 1 ? run.from.y + (run.to.y - run.from.y) * eased : run.to.y,
    );
    this.tell('scrolling');
    if (part < 1 || this.run !== run) return;
    this.run = undefined;
    if (!this.comeBack(this.bounceDuration)) this.tell('ended');
  }

  private glide(seconds: number): void {
    const { speed } = this;
    const most = this.getMaxScrollOffset();
    const friction = (8 * this.brake) / Math.max(0.01, 1 - this.brake);
    const along = (key: keyof Point): number => {
      let at = this.at[key] + speed[key] * seconds;
      const outside = at !== clamp(at, most[key]);
      if (outside && !this.elastic) {
        at = clamp(at, most[key]);
        speed[key] = 0;
      }
      speed[key] *= Math.exp(-(outside ? friction + 25 : friction) * seconds);
      return at;
    };
    this.put(along('x'), along('y'));
    this.tell('scrolling');
    if (!this.gliding || Math.hypot(speed.x, speed.y) > SLOWEST) return;
    this.gliding = false;
    if (!this.comeBack(this.bounceDuration)) this.tell('ended');
  }

  protected tell(event: ScrollEvent): void {
    if (!this.scrollEvents.length) return;
    notify(this.scrollEvents, this, event);
    if (event !== 'scrolling') return;
    // Each end is told once for each time that the content comes there.
    const most = this.getMaxScrollOffset();
    const key = this.vertical ? 'y' : 'x';
    const edge = this.at[key] <= 0 ? 1 : this.at[key] >= most[key] ? 2 : 0;
    if (edge === this.edge) return;
    this.edge = edge;
    if (edge) notify(this.scrollEvents, this, edge === 1 ? 'start' : 'end');
  }

  protected showBars(): void {
    const { horizontalScrollBar: h, verticalScrollBar: v } = this;
    if (!h && !v) return;
    const most = this.getMaxScrollOffset();
    if (v) v.show(most.y ? this.at.y / most.y : 0, this.view.height / (most.y + this.view.height));
    if (h) h.show(most.x ? this.at.x / most.x : 0, this.view.width / (most.x + this.view.width));
  }
}

/** The middle of a node's box, seen from its anchor. */
const middle = (node: Node): [number, number] => [node.left + node.width / 2, node.bottom + node.height / 2];

const clamp = (value: number, most: number): number => Math.max(0, Math.min(value, most));

/** A thin handle at the edge that tells where the content stands. */
export class ScrollBar extends Component {
  /** The moving part: a child of the bar's node. */
  handle?: Node;
  horizontal = false;

  /** `place` from 0 to 1, `part` of the content that is in view; hidden when all of it is. */
  show(place: number, part: number): void {
    const { handle, node, horizontal } = this;
    if (!handle) return;
    handle.active = part < 1;
    const room = horizontal ? node.width : node.height;
    const size = Math.max(20, room * part);
    const from = clamp(place, 1) * (room - size);
    if (horizontal) {
      handle.width = size;
      handle.x = node.left + from - handle.left;
    } else {
      handle.height = size;
      handle.y = node.bottom + room - from - size - handle.bottom;
    }
  }
}
