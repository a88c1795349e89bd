import { Component } from '../component';
import type { Finger } from '../input/finger';
import { touch } from '../input/touch';

const TYPES = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];

/**
 * Catches the touches on its node's box. Backdrops keep them from everything behind; with `swallow` off the
 * node's listeners hear them, and they go on to what lies below.
 */
export class Catcher extends Component {
  private keeps = true;

  attached(): void {
    for (const type of TYPES) this.node.on(type, this.stop, this);
    touch.rule(this.node).harmless = true;
  }

  get swallow(): boolean {
    return this.keeps;
  }
  set swallow(value: boolean) {
    this.keeps = value;
    touch.rule(this.node).lets = !value;
  }

  private stop(finger?: Finger): void {
    if (this.keeps) finger?.stopPropagation();
  }
}
