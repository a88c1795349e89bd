import { Container } from 'pixi.js';
import type { Action } from './actions/action';
import { type Component, type ComponentClass, isNamed } from './component';
import { Events, type Listener } from './events';
import { guard } from './guard';
import { actions, timers } from './running';
import { updates } from './updates';

export interface Point {
  x: number;
  y: number;
}

const WHITE = 0xffffff;

/**
 * One place in the scene tree. Its origin is its anchor point; y grows upwards, rotation is in degrees and
 * clockwise, opacity goes from 0 to 255. What it shows hangs in `view`, below its children.
 */
export class Node {
  readonly view = new Container();
  readonly events = new Events();
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  parent?: Node;
  /** False from the moment in which it is destroyed. */
  isValid = true;
  /** In the running scene, with itself and all above it switched on. */
  live = false;
  /** Path of the prefab that it came from. */
  resName?: string;
  /** Builds another one as its prefab describes it. */
  make?: () => Node;
  /** Lays it out as its prefab does for the screen as it is now; answers whether that is another one. */
  refit?: () => boolean;
  /** What its prefab describes it by. */
  spec?: object;
  /** Kept for the next opening: closing detaches it instead of destroying it. */
  isRetain?: boolean;
  /** Was seen before a battle hid it. */
  offset?: boolean;
  /** Stands at its parent's edges: rows and columns leave it there. */
  apart?: boolean;
  /** Has been moved clear of the notch. */
  notchDone?: boolean;
  /** A component that paints by itself takes the colour here (labels colour their letters only). */
  paint?: (color: number) => void;
  /** Runs after each change of size or anchor (sprites stretch, labels wrap). */
  resized?: () => void;

  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private z = 0;
  private switchedOn = true;
  private tint = WHITE;
  private alpha = 255;
  private drawn = 0;

  constructor(
    public name = '',
    width = 0,
    height = 0,
  ) {
    this.w = width;
    this.h = height;
  }

  // Place ------------------------------------------------------------------------------------------------

  get x(): number {
    return this.view.x;
  }
  set x(value: number) {
    this.view.x = value;
  }
  get y(): number {
    return 0 - this.view.y;
  }
  set y(value: number) {
    this.view.y = -value;
  }
  get scaleX(): number {
    return this.view.scale.x;
  }
  set scaleX(value: number) {
    this.view.scale.x = value;
  }
  get scaleY(): number {
    return this.view.scale.y;
  }
  set scaleY(value: number) {
    this.view.scale.y = value;
  }
  get scale(): number {
    return this.view.scale.x;
  }
  set scale(value: number) {
    this.view.scale.set(value, value);
  }
  get rotation(): number {
    return this.view.angle;
  }
  set rotation(value: number) {
    this.view.angle = value;
  }
  get width(): number {
    return this.w;
  }
  set width(value: number) {
    this.setSize(value, this.h);
  }
  get height(): number {
    return this.h;
  }
  set height(value: number) {
    this.setSize(this.w, value);
  }
  get anchorX(): number {
    return this.ax;
  }
  set anchorX(value: number) {
    this.setAnchor(value, this.ay);
  }
  get anchorY(): number {
    return this.ay;
  }
  set anchorY(value: number) {
    this.setAnchor(this.ax, value);
  }

  setPosition(x: number, y: number): this {
    this.view.position.set(x, -y);
    return this;
  }
  setScale(x: number, y = x): this {
    this.view.scale.set(x, y);
    return this;
  }
  setSize(width: number, height: number): this {
    if (width !== this.w || height !== this.h) {
      this.w = width;
      this.h = height;
      this.resized?.();
      if (this.events.has('size')) this.events.emit('size', this);
    }
    return this;
  }
  setAnchor(x: number, y: number): this {
    if (x !== this.ax || y !== this.ay) {
      this.ax = x;
      this.ay = y;
      this.resized?.();
      if (this.events.has('anchor')) this.events.emit('anchor', this);
    }
    return this;
  }

  /** Failed tests and logs write its name and number: all that hangs on it would fill thousands of lines. */
  toJSON(): string {
    return `node ${this.name} ${this.view.uid}`;
  }

  /** Edges in its own space, seen from its anchor. */
  get left(): number {
    return -this.ax * this.w;
  }
  get bottom(): number {
    return -this.ay * this.h;
  }

  /** From its own space to that of the canvas (design units, origin in the middle, y up). */
  toWorld(x = 0, y = 0): Point {
    let px = x;
    let py = -y;
    for (let n: Node | undefined = this; n?.parent; n = n.parent) {
      const v = n.view;
      const angle = v.rotation;
      const sx = px * v.scale.x;
      const sy = py * v.scale.y;
      if (angle) {
        const cos = Math.cos(angle);
        const sin = Math.sin(angle);
        px = sx * cos - sy * sin + v.x;
        py = sx * sin + sy * cos + v.y;
      } else {
        px = sx + v.x;
        py = sy + v.y;
      }
    }
    return { x: px, y: -py };
  }

  /** From the canvas's space to its own. */
  toLocal(point: Point): Point {
    const up = this.parent ? this.parent.toLocal(point) : point;
    if (!this.parent) return { x: up.x, y: up.y };
    const v = this.view;
    const dx = up.x - v.x;
    const dy = -up.y - v.y;
    const cos = Math.cos(v.rotation);
    const sin = Math.sin(v.rotation);
    return {
      x: (dx * cos + dy * sin) / (v.scale.x || 1e-9),
      y: -((dy * cos - dx * sin) / (v.scale.y || 1e-9)),
    };
  }

  /** True when the point of the canvas lies within its box. */
  contains(point: Point): boolean {
    const p = this.toLocal(point);
    const x = p.x - this.left;
    const y = p.y - this.bottom;
    return x >= 0 && y >= 0 && x <= this.w && y <= this.h;
  }

  // Looks ------------------------------------------------------------------------------------------------

  get opacity(): number {
    return this.alpha;
  }
  set opacity(value: number) {
    this.alpha = Math.min(Math.max(value, 0), 255);
    this.view.alpha = this.alpha / 255;
  }
  /** 0xRRGGBB; multiplies the colours of the node and of all below it. */
  get color(): number {
    return this.tint;
  }
  set color(value: number) {
    this.tint = value;
    if (this.paint) this.paint(value);
    else this.view.tint = value;
  }

  /** Puts something to draw into the node, above what it draws already and below its children. */
  draw(drawing: Container): void {
    this.view.addChildAt(drawing, this.drawn++);
  }
  undraw(drawing: Container): void {
    if (drawing.parent !== this.view) return;
    this.view.removeChild(drawing);
    this.drawn--;
  }

  // Tree -------------------------------------------------------------------------------------------------

  get zIndex(): number {
    return this.z;
  }
  set zIndex(value: number) {
    if (value === this.z) return;
    this.z = value;
    const siblings = this.parent?.children;
    if (!siblings) return;
    const at = siblings.indexOf(this);
    // Units sort themselves again and again; most keep their place
    if (!((siblings[at - 1]?.z ?? value) > value || (siblings[at + 1]?.z ?? value + 1) <= value)) return;
    siblings.splice(at, 1);
    this.parent!.place(this);
  }

  /** Adds a child above its siblings of the same drawing order; a child of another parent moves over. */
  addChild(child: Node, zIndex = child.z): Node {
    if (!child.isValid || !this.isValid) return child;
    for (let n: Node | undefined = this; n; n = n.parent) {
      if (n === child) throw new Error(`"${child.name}" cannot stand below itself`);
    }
    child.removeFromParent();
    child.z = zIndex;
    child.parent = this;
    this.place(child);
    if (this.live) child.wake();
    return child;
  }

  private place(child: Node): void {
    let at = this.children.length;
    while (at > 0 && this.children[at - 1]!.z > child.z) at--;
    this.children.splice(at, 0, child);
    this.view.addChildAt(child.view, Math.min(this.drawn + at, this.view.children.length));
  }

  /** Place among its siblings, from 0; another place keeps the drawing order of the node now there. */
  get siblingIndex(): number {
    return this.parent ? this.parent.children.indexOf(this) : -1;
  }
  set siblingIndex(index: number) {
    const parent = this.parent;
    if (!parent) return;
    const list = parent.children;
    list.splice(list.indexOf(this), 1);
    const at = Math.max(0, Math.min(index, list.length));
    this.z = list[at]?.z ?? list[at - 1]?.z ?? this.z;
    list.splice(at, 0, this);
    parent.view.addChildAt(this.view, Math.min(parent.drawn + at, parent.view.children.length - 1));
  }

  /**
   * Another place among its siblings of the same drawing order for all who count them, while it is drawn where it was:
   * nothing is laid out anew.
   */
  countAs(index: number): void {
    const list = this.parent?.children;
    if (!list) return;
    list.splice(list.indexOf(this), 1);
    let at = index;
    while (at > 0 && list[at - 1]!.z > this.z) at--;
    while (at < list.length && list[at]!.z < this.z) at++;
    list.splice(at, 0, this);
  }

  /** Takes the node out of the tree. It keeps all it has and can be added again. */
  removeFromParent(): void {
    const parent = this.parent;
    if (!parent) return;
    if (this.live) this.sleep();
    const at = parent.children.indexOf(this);
    if (at >= 0) parent.children.splice(at, 1);
    parent.view.removeChild(this.view);
    this.parent = undefined;
  }

  /** Destroys every child. */
  clear(): void {
    for (const child of this.children.slice()) child.destroy();
  }

  /** A child by name, or one further below by path ("playerLeft/num"). */
  find(path: string): Node | undefined {
    let node: Node | undefined = this;
    for (const name of path.split('/')) node = node?.children.find(c => c.name === name);
    return node;
  }

  getChildByName(name: string): Node | undefined {
    return this.children.find(c => c.name === name);
  }

  /** A fresh copy of a node of a prefab: as that describes it, without what has happened to this one since. */
  instantiate(): Node {
    if (!this.make) throw new Error(`"${this.name}" is no part of a prefab`);
    const copy = this.make();
    copy.name = this.name;
    return copy;
  }

  // Life -------------------------------------------------------------------------------------------------

  get active(): boolean {
    return this.switchedOn;
  }
  set active(value: boolean) {
    if (this.switchedOn === value) return;
    this.switchedOn = value;
    this.view.visible = value;
    if (!this.parent?.live) return;
    if (value) this.wake();
    else this.sleep();
  }

  /** Called by the scene and by parents: the node is seen from now on. */
  wake(): void {
    if (this.live || !this.switchedOn || !this.isValid) return;
    this.live = true;
    actions.wake(this);
    for (const c of this.components.slice()) {
      if (this.live) this.refreshComponent(c);
    }
    for (const child of this.children.slice()) {
      if (this.live && child.parent === this) child.wake();
    }
  }

  /** Called by the scene and by parents: the node is not seen any more. Everything on it pauses. */
  sleep(): void {
    if (!this.live) return;
    this.live = false;
    actions.suspend(this);
    for (const c of this.components.slice()) this.refreshComponent(c);
    for (const child of this.children.slice()) child.sleep();
  }

  /** Brings a component into the state that the node and its own switch ask for. */
  refreshComponent(c: Component): void {
    const run = this.live && c.enabled && this.isValid;
    if (this.live && !c.loaded) {
      c.loaded = true;
      c.onLoad?.();
      if (!this.live || !this.components.includes(c)) return;
    }
    if (run === c.running) return;
    c.running = run;
    if (run) {
      timers.wake(c);
      updates.add(c);
      c.onEnable?.();
    } else {
      timers.suspend(c);
      updates.remove(c);
      c.onDisable?.();
    }
  }

  /** Ends the node and all below it. It is out of its parent and invalid before the call returns. */
  destroy(): void {
    if (!this.isValid) return;
    this.removeFromParent();
    this.end();
    this.view.destroy({ children: true, context: true });
  }

  private end(): void {
    this.isValid = false;
    for (const child of this.children.slice()) child.end();
    for (const c of this.components.slice()) this.drop(c);
    actions.stopAll(this);
    this.events.emit('destroyed', this);
    this.events.clear();
    this.children.length = 0;
    this.parent = undefined;
  }

  private drop(c: Component): void {
    if (c.running) {
      c.running = false;
      updates.remove(c);
      guard(c.onDisable, c);
    }
    guard(c.onDestroy, c);
    timers.unscheduleAll(c);
  }

  // Components -------------------------------------------------------------------------------------------

  addComponent<T extends Component>(type: new () => T): T {
    const c = new type();
    c.node = this;
    this.components.push(c);
    timers.suspend(c);
    c.attached?.();
    if (this.live) this.refreshComponent(c);
    return c;
  }

  /** The first component of a class, or of the class (or base class) of that name. */
  getComponent<T extends Component>(type: ComponentClass<T>): T | undefined;
  getComponent(name: string): Component | undefined;
  getComponent<T extends Component>(type: ComponentClass<T> | string): T | Component | undefined;
  getComponent(type: ComponentClass | string): Component | undefined {
    for (const c of this.components) {
      if (typeof type === 'string' ? isNamed(c, type) : c instanceof type) return c;
    }
    return undefined;
  }

  /** The first component of a class on the node or below it. */
  getComponentInChildren<T extends Component>(type: ComponentClass<T>): T | undefined {
    const own = this.getComponent(type);
    if (own) return own;
    for (const child of this.children) {
      const found = child.getComponentInChildren(type);
      if (found) return found;
    }
    return undefined;
  }

  removeComponent(c: Component): void {
    const at = this.components.indexOf(c);
    if (at < 0) return;
    this.components.splice(at, 1);
    this.drop(c);
  }

  // Events and actions -----------------------------------------------------------------------------------

  on(name: string, fn: Listener, target?: unknown): void {
    this.events.on(name, fn, target);
  }
  once(name: string, fn: Listener, target?: unknown): void {
    this.events.on(name, fn, target, true);
  }
  off(name: string, fn?: Listener, target?: unknown): void {
    this.events.off(name, fn, target);
  }
  emit(name: string, ...args: unknown[]): void {
    this.events.emit(name, ...args);
  }

  runAction(action: Action): void {
    actions.run(this, action);
    if (!this.live) actions.suspend(this);
  }
  stopAllActions(): void {
    actions.stopAll(this);
  }
}

/** Whether a node, or a component's node, still exists. To be asked after every asynchronous step. */
export function isValid<T extends { isValid: boolean }>(thing: T | null | undefined): thing is T {
  return !!thing?.isValid;
}
