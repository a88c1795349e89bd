/*
 * Shows the offer at its index as a reward row and passes a claim on to the offer's own callback;
 * an index without an offer hides the cell.
 */
import type RewardRow from '~/ui/kit/RewardRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type { Offer } from './RevoltAwardUI';

/** A reward for damage, or of a task. */
export default class RevoltAwardItem extends viewCell {
  row!: RewardRow;
  private offer?: Offer;

  init(index: number, { array }: ListData<Offer>): void {
    this.offer = array[index];
    this.node.active = !!this.offer;
    if (this.offer) this.row.show(this.offer);
  }

  claim(): void {
    this.offer?.claim();
  }
}
