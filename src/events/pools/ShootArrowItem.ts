/*
 * Shows one target with its reward on it, or nothing. show() decides from the reward and the won
 * flag whether the standing part can be seen.
 */
import { Component, type Name, type Node, prefab, type Tree } from '~/engine';
import { column, sprite, use } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import type ItemFace from '~/ui/kit/ItemFace';
import { thingsOf } from '~/ui/kit/things';

/** A target with a reward on it; once hit it is gone. */
export default class ShootArrowItem extends Component {
  stand!: Node;
  face!: ItemFace;

  show(reward: string | undefined, isWon: boolean): void {
    const [thing] = thingsOf(reward ?? '');
    // `stand` holds both the picture and the face, so one switch hides the whole target. The outer
    // column stays active and keeps its 128 by 128 room.
    this.stand.active = !!thing && !isWon;
    this.face.show(thing);
  }
}

const targetPrefab = prefab(
  ShootArrowItem,
  column(
    { w: 128, h: 128 },
    column(
      { name: 'stand', w: 128, h: 148, align: 'center', pad: [30, 0, 0, 0] },
      sprite('', 'pool/target', { at: { left: 0, top: 0 } }),
      itemFace('face', { size: 68 }),
    ),
  ),
);

/** A target: `shootTarget('targets[]')`. */
export const shootTarget = <C>(name: Name<C, ShootArrowItem>, scale = 1): Tree<C> =>
  use<C, ShootArrowItem>(name, () => targetPrefab, { scale });
