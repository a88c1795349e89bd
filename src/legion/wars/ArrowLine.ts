import { Component, Node, Sprite } from '~/engine';
import { find } from '~/ui/kit/blocks/pictures';

/** Room that an arrow takes, and how fast they run. */
const STEP = 42;
const SPEED = 90;
/** Nearer than this, or beside the flag, there is no line. */
const NEAREST = 130;
const LOWEST = (5 * Math.PI) / 180;

/** Arrows that run from a flag to a city, also while the map is dragged. */
export default class ArrowLine extends Component {
  from!: Node;
  to!: Node;
  private passed = 0;
  private readonly arrows: Node[] = [];
  private color = '';

  show(from: Node, to: Node, color: string, isOwn: boolean): void {
    Object.assign(this, { from, to });
    this.node.opacity = isOwn ? 255 : 150;
    if (color === this.color) return;
    this.color = color;
    for (const arrow of this.arrows.splice(0)) arrow.destroy();
  }

  update(seconds: number): void {
    const { from, to, node } = this;
    if (!from?.isValid || !to?.isValid || !node.parent) return;
    const [start, end] = [from, to].map(one => node.parent!.toLocal(one.toWorld()));
    const [dx, dy] = [end!.x - start!.x, end!.y - start!.y];
    const [length, angle] = [Math.hypot(dx, dy), Math.atan2(dy, dx)];
    const count = length < NEAREST || angle <= LOWEST ? 0 : Math.floor(length / STEP);
    node.setPosition(start!.x, start!.y);
    node.rotation = (-angle * 180) / Math.PI;
    this.passed = (this.passed + SPEED * seconds) % STEP;
    while (this.arrows.length < count) this.arrows.push(this.arrow());
    this.arrows.forEach((arrow, i) => {
      arrow.active = i < count;
      arrow.x = i * STEP + this.passed;
      // The last one fades as it arrives
      arrow.opacity = i === count - 1 ? 255 * (1 - this.passed / STEP) : 255;
    });
  }

  private arrow(): Node {
    const arrow = new Node('arrow');
    const sprite = arrow.addComponent(Sprite);
    sprite.ownSize = true;
    sprite.show(find(`tavrin_Legion:${this.color}`));
    return this.node.addChild(arrow);
  }
}
