import { Component, type Name, type Node, prefab, type Tree } from '~/engine';
import { column, sprite, tapArea, use } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import type ItemFace from '~/ui/kit/ItemFace';
import { perLook } from '~/ui/kit/perLook';
import { thingsOf } from '~/ui/kit/things';

const SIDE = 132;

/** One of the places of a pool: a closed box, or what lay in it. */
export default class PoolPlace extends Component {
  closed!: Node;
  face!: ItemFace;
  private opens = () => {};

  show(reward: string | undefined, opens: () => void): void {
    const [thing] = thingsOf(reward ?? '');
    this.opens = opens;
    this.closed.active = !thing;
    this.face.node.active = !!thing;
    if (thing) this.face.show(thing);
  }

  open(): void {
    this.opens();
  }
}

const placePrefab = perLook(({ picture }: { picture: string }) =>
  prefab(
    PoolPlace,
    column(
      { w: SIDE, h: SIDE + 10, align: 'center' },
      itemFace('face', { size: 108, named: SIDE }),
      tapArea(
        '@closed',
        'open',
        { w: SIDE, h: SIDE, pressed: 0.94, at: { left: 0, top: 0 } },
        sprite('', picture, { w: SIDE, h: SIDE }),
      ),
    ),
  ),
);

/** A place of a pool: `poolPlace('places[]')`, closed it shows that picture. */
export const poolPlace = <C>(name: Name<C, PoolPlace>, picture = 'bg/box/box_red_0'): Tree<C> =>
  use<C, PoolPlace>(name, () => placePrefab({ picture }));
