import { Component } from '../component';
import type { Node } from '../node';
import { Sprite } from '../sprite';

/** Shows a share from 0 to 1 by how much of its bar is seen. */
export class ProgressBar extends Component {
  /** The bar itself; without one it is the component's own node. */
  bar?: Node;
  /** The bar's node shrinks to its share, keeping its left edge; otherwise its picture is cut. */
  byWidth = false;
  /** Width of the full bar; the width that it had at first when not given. */
  totalLength?: number;
  private share = 1;

  get progress(): number {
    return this.share;
  }
  set progress(value: number) {
    this.share = Math.max(0, Math.min(1, value || 0));
    const bar = this.bar ?? this.node;
    if (!this.byWidth) {
      const sprite = bar.getComponent(Sprite);
      if (sprite) sprite.fill = this.share;
      return;
    }
    this.totalLength ??= bar.width;
    const edge = bar.x + bar.left * bar.scaleX;
    bar.width = this.totalLength * this.share;
    bar.x = edge - bar.left * bar.scaleX;
  }
}
