/*
 * Shows one step of the rewards for sharing. The row's id is also the number of shares it needs:
 * with shareNum 2, steps 1 and 2 show alBuy, and step 3 shows its text instead.
 */
import type { NationaldayShareRow } from '~/data/rows';
import type { Label, Node } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import type { ListData } from '~/ui/list/viewCell';
import viewCell from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** What is given for telling friends so often. */
export default class HolidayShareItem extends viewCell {
  desc!: Label;
  content!: RewardStrip;
  alBuy!: Node;

  init(index: number, { array, shareNum }: ListData<NationaldayShareRow> & { shareNum: number }): void {
    const row = array[index];
    // A cell beyond the end of the array hides, and comes back when it is given a row.
    this.node.active = !!row;
    if (!row) return;
    const isEarned = shareNum >= row.id;
    this.alBuy.active = isEarned;
    this.desc.node.active = !isEarned;
    this.desc.string = format(Lang[105324], row.id);
    this.content.show(row.reward);
    for (const face of this.content.faces) face.shine(row.show);
  }
}
