/*
 * Shows the finds of one sweep under its number. Indexes start at 0 and the numbers at 1, so the
 * first entry is called sweep 1; a cell without an entry is hidden.
 */
import type { Label } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { asThings } from '~/ui/kit/rewards';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';

/** What one sweep has brought. */
export default class SweepingItem extends viewCell {
  number!: Label;
  rewards!: RewardStrip;

  init(index: number, { array }: ListData<AbstractItemVo[]>): void {
    const found = array[index];
    this.node.active = !!found;
    if (!found) return;
    this.number.string = format('第%s次扫荡', index + 1);
    this.rewards.show(asThings(found));
  }
}
