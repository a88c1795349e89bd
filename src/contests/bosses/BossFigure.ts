import { Component, Figure, type Name, Node, type Options, type Tree, tree } from '~/engine';
import { showHero } from '~/ui/kit/showHero';

interface Look {
  size?: number;
  /** Stands in the dark fire of those whom the dark has taken. */
  burns?: boolean;
}

const FIRE = 'vfx/boss_effect';

/** A boss as it stands there, its feet on the node's origin. */
export default class BossFigure extends Component {
  look: Look = {};
  private hero = '';

  /** The figure stays while it is the same. A reborn one glows. */
  show(hero: number, reborn = 0): void {
    const one = `${hero} ${reborn}`;
    if (one === this.hero) return;
    this.hero = one;
    const { size = 1.4, burns } = this.look;
    if (showHero(this.node, hero, { size, reborn }) && burns) this.burn();
  }

  private burn(): void {
    for (const [side, order] of [
      ['down', 0],
      ['up', 2],
    ] as const) {
      const fire = new Node(side);
      const figure = fire.addComponent(Figure);
      figure.load(`${FIRE}_${side}`);
      figure.play('idle', true);
      this.node.addChild(fire, order);
    }
  }
}

/** A boss's place: `this.boss.show(row.showHero)`. */
export function bossFigure<C>(
  name: Name<C, BossFigure>,
  { size, burns, ...box }: Options & Look = {},
): Tree<C> {
  const setup = (made: Component) => void Object.assign(made, { look: { size, burns } });
  return tree<C>(name as string, { w: 0, h: 0, ...box }, [{ type: BossFigure, setup }]);
}
