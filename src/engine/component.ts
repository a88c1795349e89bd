import type { Node } from './node';
import { timers } from './running';

/** A class of components, also an abstract one when it is only looked for. */
export type ComponentClass<T extends Component = Component> = abstract new () => T;

/** One behaviour on a node. Every hook is optional; each runs at the time that its line tells. */
export class Component {
  /** The node that carries this component. */
  node!: Node;
  /** `onLoad` has run. */
  loaded = false;
  /** `start` has run. */
  started = false;
  /** Between `onEnable` and `onDisable`. */
  running = false;
  private on = true;

  /** When it is put on its node, also while that stands outside the scene. */
  attached?(): void;
  /** Once, when the node first stands in the running scene with all above it switched on. */
  onLoad?(): void;
  /** Each time the node becomes active in the scene. */
  onEnable?(): void;
  /** Once, before the first `update`. */
  start?(): void;
  /** Every step of the game. */
  update?(seconds: number): void;
  /** Every step, when all updates and actions are done. */
  lateUpdate?(seconds: number): void;
  /** Each time the node leaves the scene or is switched off. */
  onDisable?(): void;
  /** Once, when the node is destroyed. */
  onDestroy?(): void;

  get enabled(): boolean {
    return this.on;
  }
  set enabled(value: boolean) {
    if (this.on === value) return;
    this.on = value;
    this.node?.refreshComponent(this);
  }

  get isValid(): boolean {
    return !!this.node?.isValid;
  }

  /** As short as a node is written. */
  toJSON(): string {
    return `${this.constructor.name} on ${this.node?.toJSON()}`;
  }

  getComponent<T extends Component>(type: ComponentClass<T>): T | undefined;
  getComponent(name: string): Component | undefined;
  getComponent(type: ComponentClass | string): Component | undefined {
    return this.node.getComponent(type as string);
  }

  /** Calls `fn` every `interval` seconds (0: every step), first after `delay`, `repeat` times more. */
  schedule(fn: () => void, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval): void {
    timers.schedule(this, fn, interval, repeat, delay);
  }

  scheduleOnce(fn: () => void, delay = 0): void {
    this.schedule(fn, 0, 0, delay);
  }

  unschedule(fn: () => void): void {
    timers.unschedule(this, fn);
  }

  unscheduleAll(): void {
    timers.unscheduleAll(this);
  }
}

/** True when the component is of the class of that name or of one derived from it. */
export function isNamed(component: Component, name: string): boolean {
  for (
    let p = Object.getPrototypeOf(component);
    p && p !== Component.prototype;
    p = Object.getPrototypeOf(p)
  ) {
    if (p.constructor.name === name) return true;
  }
  return false;
}
