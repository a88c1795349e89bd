/*
 * Fills a cell of the list with the name mark and the boss rewards of the stage at its index.
 */
import type { InstanceCityRow } from '~/data/rows';
import { stageMark } from '~/data/stageMark';
import type { Label } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';

/** One stage that was jumped over, with its rewards. */
export default class JumpShowAwardItem extends viewCell {
  T_instance!: Label;
  content!: RewardStrip;

  init(index: number, { array }: ListData<InstanceCityRow>): void {
    const stage = array[index];
    // A cell past the end is hidden; setting it both ways brings it back when it gets a stage
    // again.
    this.node.active = !!stage;
    if (!stage) return;
    this.T_instance.string = stageMark(stage.id);
    this.content.show(stage.bossReward);
  }
}
