import { Component } from '../component';
import type { Node } from '../node';

/** A distance in design units, or a share of the parent's size ("10%"). */
export type Margin = number | `${number}%`;

/**
 * Keeps its node at the edges or in the middle of its parent's box. Two opposite edges stretch the node.
 * Aligned each time the node wakes and when the parent's size changes; `align` does it at any time.
 */
export class Widget extends Component {
  top?: Margin;
  bottom?: Margin;
  left?: Margin;
  right?: Margin;
  /** Distance of its middle from the parent's, to the right. */
  centerX?: Margin;
  /** The same, upwards. */
  centerY?: Margin;
  private watched?: Node;

  onEnable(): void {
    this.watched = this.node.parent;
    this.watched?.on('size', this.align, this);
    this.align();
  }

  onDisable(): void {
    this.watched?.off('size', this.align, this);
    this.watched = undefined;
  }

  align(): void {
    const { node } = this;
    const parent = node.parent;
    if (!parent) return;
    const wide = span(parent.width, this.left, this.right, this.centerX, node.width * node.scaleX);
    const high = span(parent.height, this.bottom, this.top, this.centerY, node.height * node.scaleY);
    node.setSize(
      wide && wide.size !== undefined ? wide.size / (node.scaleX || 1) : node.width,
      high && high.size !== undefined ? high.size / (node.scaleY || 1) : node.height,
    );
    if (wide) node.x = parent.left + wide.start - node.left * node.scaleX;
    if (high) node.y = parent.bottom + high.start - node.bottom * node.scaleY;
  }
}

/** Where a node begins between its parent's edges, and its size when that changes. */
function span(
  room: number,
  from: Margin | undefined,
  to: Margin | undefined,
  middle: Margin | undefined,
  own: number,
): { start: number; size?: number } | undefined {
  const units = (m: Margin) => (typeof m === 'number' ? m : (Number.parseFloat(m) / 100) * room);
  if (middle !== undefined) return { start: (room - own) / 2 + units(middle) };
  if (from !== undefined && to !== undefined) {
    return { start: units(from), size: Math.max(0, room - units(from) - units(to)) };
  }
  if (from !== undefined) return { start: units(from) };
  if (to !== undefined) return { start: room - units(to) - own };
  return undefined;
}
