import { Component, type Prefab } from '~/engine';
import ItemFace, { type Thing } from './ItemFace';
import { CELLS } from './places';
import { thingsOf } from './things';

/** Lays out the faces of some rewards, in up to so many lines. What is too long for them gets smaller. */
export default class RewardStrip extends Component {
  cell!: Prefab<ItemFace>;
  side: 'left' | 'center' = 'left';
  lines = 1;
  /** Between two faces, and what their names need below them. */
  gap = CELLS;
  below = 0;
  faces: ItemFace[] = [];

  /** Shows a reward text of the tables, or a list of things. */
  show(rewards: string | readonly Thing[] = ''): void {
    const things = typeof rewards === 'string' ? thingsOf(rewards) : rewards;
    for (const { node } of this.faces.splice(things.length)) node.destroy();
    while (this.faces.length < things.length) {
      this.faces.push(this.node.addChild(this.cell.instantiate()).getComponent(ItemFace)!);
    }
    things.forEach((thing, i) => void this.faces[i]!.show(thing));
    this.layout();
  }

  private layout(): void {
    const { node, faces, cell, gap, lines } = this;
    const step = cell.width + gap;
    const fits = Math.floor((node.width + gap) / step);
    const across = Math.min(faces.length, Math.max(fits, Math.ceil(faces.length / lines)));
    const wide = across * step - gap;
    const scale = Math.min(1, node.width / Math.max(1, wide));
    const left = node.left + (this.side === 'center' ? (node.width - wide * scale) / 2 : 0);
    const middle = node.bottom + (node.height + this.below * scale) / 2;
    const down = (cell.height + gap) * scale;
    const top = middle + (down * (Math.ceil(faces.length / across) - 1)) / 2;
    faces.forEach((face, i) => {
      const line = Math.floor(i / across);
      face.node.scale = scale;
      face.node.setPosition(left + ((i % across) * step + cell.width / 2) * scale, top - line * down);
    });
  }
}
