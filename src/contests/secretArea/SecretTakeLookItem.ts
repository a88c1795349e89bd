/*
 * Fills a cell of the reward list with the stars needed and the reward. An index without a row
 * hides the node; a later row shows it again.
 */
import type { SecretAreaRewardRow } from '~/data/rows';
import type { Label } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';

/** A reward for the stars of a group. */
export default class SecretTakeLookItem extends viewCell {
  startNum!: Label;
  content!: RewardStrip;

  init(index: number, { array }: ListData<SecretAreaRewardRow>): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    this.startNum.string = String(row.needStar);
    this.content.show(row.reward);
  }
}
