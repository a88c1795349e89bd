/*
 * Moves one prize of a running strip and hands itself back to the strip once it has left on the
 * left side. The strip fills it through init.
 */
import { kindOf } from '~/data/itemKinds';
import { Component } from '~/engine';
import type awardShow from '~/ui/items/awardShow';
import type { StripReward } from '~/ui/items/awardShow';
import type ItemFace from '~/ui/kit/ItemFace';
import { drawnOf } from './drawn';

/** Units a second. */
const PACE = 60;

/** A prize that runs by to the left, then comes in again as another. */
export default class gemSummonItem extends Component {
  face!: ItemFace;
  private strip?: awardShow;

  init(reward: StripReward | undefined, strip: awardShow): void {
    this.strip = strip;
    this.node.active = !!reward;
    if (!reward) return;
    // A reward without a type gets it from its id, or 0 if the id has no known kind.
    const { itemId, type = kindOf(itemId) ?? 0, num } = reward;
    const { thing, isRare, tapped } = drawnOf({ itemId, type, num });
    this.face.show({ ...thing, count: num > 1 ? num : undefined });
    this.face.tapped = tapped;
    this.face.shine(isRare);
  }

  update(seconds: number): void {
    this.node.x -= PACE * seconds;
    // With a width of 100, the cell is handed over as soon as x falls below -50.
    if (this.node.x < -this.node.width / 2) this.strip?.toNext(this);
  }
}
