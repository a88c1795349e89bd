/*
 * Fills the view of one box's contents: how many victories it takes and which item it holds, both
 * worked out from the shared contention data.
 */
import { Component, type Label } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import resourceContentionData, { PER_BOX } from './ResourceContentionData';

/** What is in one of the boxes. */
export default class ResourceContentionDetail extends Component {
  infoT!: Label;
  countT!: Label;
  icon!: ItemFace;

  /** The box by its place, from 0. */
  init(box: number): void {
    // Places count from 0: box 0 takes 2 victories, box 2 takes 6.
    this.infoT.string = format(Lang[101017], PER_BOX * (box + 1));
    const reward = resourceContentionData.getRewardList()[box];
    if (!reward) return;
    this.icon.show({ kind: reward.type, id: reward.itemid });
    this.countT.string = reward.num;
  }
}
