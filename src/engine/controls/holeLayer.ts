import { Graphics } from 'pixi.js';
import { Component } from '../component';
import type { Finger } from '../input/finger';
import { touch } from '../input/touch';
import { Node } from '../node';

/**
 * A dark layer over its node's box with a rounded hole in it. The hole is as large as the node `hole` and
 * stands where that does, so actions can move it. Touches pass through the hole only.
 */
export class HoleLayer extends Component {
  readonly hole = new Node('hole', 120, 120);
  darkness = 0.7;
  private readonly shade = new Graphics();
  private drawn = '';

  attached(): void {
    this.node.draw(this.shade);
    this.node.addChild(this.hole);
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel']) {
      this.node.on(type, (finger: Finger) => finger.stopPropagation(), this);
    }
    touch.rule(this.node).shape = (x, y) => !this.isOpen(x, y);
  }

  onEnable(): void {
    this.lateUpdate();
  }

  lateUpdate(): void {
    const { node, hole, shade } = this;
    const width = hole.width * hole.scaleX;
    const height = hole.height * hole.scaleY;
    const state = `${hole.x} ${hole.y} ${width} ${height} ${node.width} ${node.height} ${this.darkness}`;
    if (state === this.drawn) return;
    this.drawn = state;
    // The ground always reaches round the whole hole: a hole across an edge can't be cut out
    const left = Math.min(node.left, hole.x - width / 2 - 1);
    const right = Math.max(node.left + node.width, hole.x + width / 2 + 1);
    const bottom = Math.min(node.bottom, hole.y - height / 2 - 1);
    const top = Math.max(node.bottom + node.height, hole.y + height / 2 + 1);
    shade.clear().rect(left, -top, right - left, top - bottom);
    shade.fill({ color: 0x000000, alpha: this.darkness });
    if (width <= 0 || height <= 0) return;
    shade
      .roundRect(hole.x - width / 2, -hole.y - height / 2, width, height, Math.min(width, height) / 2)
      .cut();
  }

  private isOpen(x: number, y: number): boolean {
    const { hole } = this;
    return (
      Math.abs(x - hole.x) <= (hole.width * hole.scaleX) / 2 &&
      Math.abs(y - hole.y) <= (hole.height * hole.scaleY) / 2
    );
  }
}
