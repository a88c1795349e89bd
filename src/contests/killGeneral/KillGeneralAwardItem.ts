/*
 * Fills one line of the drop list with a layer's number and its possible rewards.
 */
import type { KillGeneralRow } from '~/data/rows';
import type { Label } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** What may drop on a layer. */
export default class KillGeneralAwardItem extends viewCell {
  layer!: Label;
  drops!: RewardStrip;

  init(index: number, { array }: ListData<KillGeneralRow>): void {
    const row = array[index];
    // An index past the end of the array hides the cell, and a later init with a row shows it
    // again.
    this.node.active = !!row;
    if (!row) return;
    this.layer.string = format(Lang[100581], row.layer);
    this.drops.show(row.rewardShow);
  }
}
