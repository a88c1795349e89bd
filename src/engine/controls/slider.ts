import { Component } from '../component';
import type { Finger } from '../input/finger';
import type { Node } from '../node';
import { type Callback, notify } from './handler';

/** A handle that is drawn along its node. Only the player's moves call the handlers. */
export class Slider extends Component {
  vertical = false;
  /** Told the slider. */
  slideEvents: Callback[] = [];
  interactable = true;
  private grip?: Node;
  private share = 0;

  attached(): void {
    this.node.on('touchstart', this.slide, this);
    this.node.on('touchmove', this.slide, this);
    this.node.on('size', this.fit, this);
  }

  get handle(): Node | undefined {
    return this.grip;
  }
  set handle(node: Node | undefined) {
    this.grip = node;
    // What stands out over the bar can be touched too.
    node?.on('touchstart', () => {}, this);
    this.fit();
  }

  /** From 0, at the left or the bottom, to 1. */
  get progress(): number {
    return this.share;
  }
  set progress(value: number) {
    this.share = Math.max(0, Math.min(1, value || 0));
    this.fit();
  }

  private slide(finger: Finger): void {
    if (!this.interactable) return;
    finger.stopPropagation();
    const { node, vertical } = this;
    const { x, y } = node.toLocal(finger);
    const before = this.share;
    this.progress = vertical ? (y - node.bottom) / node.height : (x - node.left) / node.width;
    if (this.share !== before) notify(this.slideEvents, this);
  }

  private fit(): void {
    const { node, grip, share } = this;
    if (!grip) return;
    if (this.vertical) grip.y = node.bottom + share * node.height;
    else grip.x = node.left + share * node.width;
  }
}
