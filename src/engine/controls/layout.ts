import { Component } from '../component';
import type { Node } from '../node';

/** Takes the room that the others leave in a row of fixed length. */
export class Spring extends Component {}

/**
 * Puts the switched-on children of its node in a row, a column or a grid (row by row). It follows what
 * changes in their number, order and size with the next step; `updateNow` does not wait for that.
 */
export class Layout extends Component {
  type: 'row' | 'column' | 'grid' = 'row';
  spacingX = 0;
  spacingY = 0;
  padding = { left: 0, right: 0, top: 0, bottom: 0 };
  /** The node takes the size that its children need. */
  resize = false;
  private readonly seen: (Node | number)[] = [];

  onEnable(): void {
    this.updateNow();
  }

  lateUpdate(): void {
    if (this.note()) this.updateNow();
  }

  updateNow(): void {
    const { node, padding, spacingX, spacingY, type } = this;
    const room = node.width - padding.left - padding.right;
    if (type === 'row' && !this.resize) this.stretch(room);
    const places: number[] = [];
    let x = 0;
    let y = 0;
    let line = 0;
    let widest = 0;
    for (const child of node.children) {
      if (!child.active || child.apart) continue;
      const wraps =
        type === 'column' ? places.length > 0 : type === 'grid' && x > 0 && x + child.width > room + 0.01;
      if (wraps) {
        x = 0;
        y += line + spacingY;
        line = 0;
      }
      places.push(x, y);
      widest = Math.max(widest, x + child.width);
      line = Math.max(line, child.height);
      x += child.width + spacingX;
    }
    if (this.resize) {
      node.setSize(
        type === 'row' ? widest + padding.left + padding.right : node.width,
        type === 'row' ? node.height : y + line + padding.top + padding.bottom,
      );
    }
    const left = node.left + padding.left;
    const top = node.bottom + node.height - padding.top;
    let i = 0;
    for (const child of node.children) {
      if (!child.active || child.apart) continue;
      if (type !== 'column') child.x = left + places[i]! - child.left;
      if (type !== 'row') child.y = top - places[i + 1]! - child.height - child.bottom;
      i += 2;
    }
    this.note();
  }

  /** The first spring gives way to what stands beside it. */
  private stretch(room: number): void {
    const standing = this.node.children.filter(({ active, apart }) => active && !apart);
    const spring = standing.find(child => child.getComponent(Spring));
    if (!spring) return;
    const others = standing.reduce(
      (sum, { width }) => sum + width + this.spacingX,
      -this.spacingX - spring.width,
    );
    spring.width = Math.max(0, room - others);
  }

  /** Notes what the places hang on. Answers whether anything is not as it was. */
  private note(): boolean {
    const { node, seen } = this;
    let at = 0;
    let same = true;
    const children = node.children;
    for (let i = -1; i < children.length; i++) {
      const n = i < 0 ? node : children[i]!;
      if (!n.active || (i >= 0 && n.apart)) continue;
      same &&= seen[at] === n && seen[at + 1] === n.width && seen[at + 2] === n.height;
      seen[at++] = n;
      seen[at++] = n.width;
      seen[at++] = n.height;
    }
    same &&= seen.length === at;
    seen.length = at;
    return !same;
  }
}
