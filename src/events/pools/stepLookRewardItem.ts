/*
 * Shows one entry of the list that lookStepRewardUI fills.
 */
import type { Label } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** A floor of the tower and its great prize. */
export default class stepLookRewardItem extends viewCell {
  floor!: Label;
  prize!: RewardStrip;

  init(index: number, { array }: ListData<{ tier: number; reward: string }>): void {
    const row = array[index];
    // An index past the end hides the cell. Setting both cases here lets a hidden cell appear
    // again when it gets a row.
    this.node.active = !!row;
    if (!row) return;
    this.floor.string = format(Lang[100581], row.tier);
    this.prize.show(row.reward);
  }
}
