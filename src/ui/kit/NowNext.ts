import { Component, type Name, type Node, type Options, prefab, type Sprite, type Tree } from '~/engine';
import uiUtils from '../uiUtils';
import { column, row, sprite, use } from './blocks';
import { CAPTION, itemFace } from './faces';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';

const SIDE = 112;
const NAME = 230;

/** Height of both with their names. */
export const PAIR = SIDE + CAPTION;

/** A thing as it is, and beside it as it will be; alone in the middle where nothing more comes. */
export default class NowNext extends Component {
  now!: ItemFace;
  next!: ItemFace;
  arrow!: Sprite;
  /** Holds the light of a step that succeeded. */
  light!: Node;

  show(now: Thing, next?: Thing): void {
    this.now.show(now);
    this.next.show(next);
    this.next.node.active = this.arrow.node.active = !!next;
    this.now.node.x = next ? -this.next.node.x : 0;
  }

  shine(): void {
    this.light.x = this.now.node.x;
    uiUtils.intensifyEffect(this.light);
  }
}

const pair = prefab(
  NowNext,
  row(
    { w: 2 * NAME + 44, h: PAIR, justify: 'between' },
    itemFace('now', { size: SIDE, named: NAME, margin: [0, 0, 0, (NAME - SIDE) / 2] }),
    sprite('arrow', 'ui:arrowRight', { at: { left: NAME + 2, top: (SIDE - 48) / 2 } }),
    itemFace('next', { size: SIDE, named: NAME, margin: [0, (NAME - SIDE) / 2, 0, 0] }),
    column({ name: 'light', w: 0, h: 0, at: { left: NAME / 2, top: SIDE / 2 } }),
  ),
);

/** `this.faces.show(ownedThing(piece), ownedThing(grown))`. */
export const nowNext = <C>(name: Name<C, NowNext>, options: Options = {}): Tree<C> =>
  use<C, NowNext>(name, () => pair, options);
