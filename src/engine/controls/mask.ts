import { Graphics } from 'pixi.js';
import { Component } from '../component';
import { touch } from '../input/touch';

/** Cuts off, for the eye and for touches, what its node's children show outside the node's box. */
export class Mask extends Component {
  private readonly area = new Graphics().rect(0, 0, 1, 1).fill(0xffffff);

  attached(): void {
    this.node.draw(this.area);
    for (const change of ['size', 'anchor']) this.node.on(change, this.fit, this);
  }

  onEnable(): void {
    this.fit();
    this.node.view.mask = this.area;
    touch.rule(this.node).clips = true;
  }

  onDisable(): void {
    this.node.view.mask = null;
    touch.rule(this.node).clips = false;
  }

  /** Covers the node's box as it is now. */
  fit(): void {
    const { width, height, left, bottom } = this.node;
    this.area.position.set(left, -bottom - height);
    this.area.scale.set(width, height);
  }
}
