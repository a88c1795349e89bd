import { Component } from '../component';
import { setGrey } from '../grey';
import type { Finger } from '../input/finger';
import { frame, picture } from '../pictures';
import type { Picture } from '../sources';
import { Sprite } from '../sprite';
import { type Callback, notify } from './handler';

/** How far a pressed button sinks. */
const SINK = 4;

export type ButtonState = 'normal' | 'pressed' | 'hover' | 'disabled';

/**
 * Calls its handlers when tapped. While pressed it shows its own picture for that, or sinks a little.
 * Buttons that shrink and click carry a `ButtonScaler` beside it.
 */
export class Button extends Component {
  clickEvents: Callback[] = [];
  /** Pictures of the other states than the normal one: a path, or "atlas:frame". */
  looks: { pressed?: string; hover?: string; disabled?: string } = {};
  /** Off: the press changes nothing to see. */
  sinks = true;
  /** Drained of colour while not interactable. */
  greyWhenOff = false;

  private open = true;
  private idle = false;
  private state: ButtonState = 'normal';
  private normal?: Picture;
  private hovered = false;
  /** The touches that began on it. */
  private readonly fingers = new Set<number>();

  attached(): void {
    const { node } = this;
    node.on('touchstart', this.pressed, this);
    node.on('touchmove', this.dragged, this);
    node.on('touchend', this.released, this);
    node.on('touchcancel', this.cancelled, this);
    node.on('mouseenter', () => this.hover(true), this);
    node.on('mouseleave', () => this.hover(false), this);
  }

  get interactable(): boolean {
    return this.open;
  }
  set interactable(value: boolean) {
    if (value === this.open) return;
    this.open = value;
    if (!value) this.fingers.clear();
    this.refresh();
  }

  /** There is nothing to do now: its ground has no colour, but a tap is answered and tells why. */
  get isIdle(): boolean {
    return this.idle;
  }
  set isIdle(value: boolean) {
    this.idle = value;
    const ground = this.node.getComponent(Sprite);
    if (ground) ground.grey = value || (this.greyWhenOff && !this.open);
  }

  /** As if tapped, whether it can be tapped or not. */
  click(finger?: Finger): void {
    notify(this.clickEvents, finger ?? { currentTarget: this.node, target: this.node });
    if (this.node?.isValid) this.node.emit('click', this);
  }

  private pressed(finger: Finger): void {
    if (!this.open || !this.running) return;
    this.fingers.add(finger.id);
    finger.stopPropagation();
    this.refresh();
  }

  private dragged(finger: Finger): void {
    if (!this.fingers.has(finger.id)) return;
    finger.stopPropagation();
    const inside = this.node.contains(finger);
    this.show(inside ? 'pressed' : 'normal');
  }

  private released(finger: Finger): void {
    if (!this.fingers.delete(finger.id)) return;
    finger.stopPropagation();
    this.refresh();
    this.click(finger);
  }

  /** Without a finger every press ends. */
  private cancelled(finger?: Finger): void {
    if (finger) this.fingers.delete(finger.id);
    else this.fingers.clear();
    this.refresh();
  }

  private hover(on: boolean): void {
    this.hovered = on;
    this.refresh();
  }

  onDisable(): void {
    this.fingers.clear();
    this.hovered = false;
    this.refresh();
  }

  private refresh(): void {
    this.show(!this.open ? 'disabled' : this.fingers.size ? 'pressed' : this.hovered ? 'hover' : 'normal');
  }

  private show(state: ButtonState): void {
    if (state === this.state) return;
    const sprite = this.node.getComponent(Sprite);
    if (this.state === 'normal') this.normal = sprite?.shown;
    this.state = state;
    const look = state === 'normal' ? undefined : this.looks[state];
    if (sprite && Object.keys(this.looks).length) sprite.show(look ? find(look) : this.normal);
    if (this.sinks) this.sink(state === 'pressed' ? SINK : 0, !!look);
    if (!this.greyWhenOff) return;
    setGrey(this.node, state === 'disabled');
    if (this.idle) this.isIdle = true;
  }

  /** Shifts only the drawing, never the place. A picture of a pressed button has sunk by itself. */
  private sink(by: number, drawn: boolean): void {
    this.node.view.pivot.y = drawn ? 0 : 0 - by;
    for (const child of this.node.children) child.view.pivot.y = drawn ? 0 - by : 0;
  }
}

function find(look: string): Picture | undefined {
  const [atlas, name] = look.split(':');
  return name ? frame(atlas!, name) : picture(look);
}
