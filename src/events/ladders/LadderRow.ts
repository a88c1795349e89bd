/*
 * Binds one entry of a list to a reward row and passes its presses on to the page, which writes
 * the texts and does the claiming.
 */
import type { Step } from '~/data/events/ladders';
import type { Rung } from '~/data/kit/ladder';
import type RewardRow from '~/ui/kit/RewardRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type LadderPage from './LadderPage';

/** A reward and what must be reached for it. */
export default class LadderRow extends viewCell {
  row!: RewardRow;
  private step?: Rung<Step>;
  private page?: LadderPage;

  init(index: number, { array, page }: ListData<Rung<Step>> & { page: LadderPage }): void {
    const step = array[index];
    // Set even when `step` is undefined, so a reused row can't claim the reward it showed before.
    Object.assign(this, { step, page });
    this.node.active = !!step;
    if (step) this.row.show({ ...page.textOf(step), rewards: step.rewards, state: step.state });
  }

  claim(): void {
    if (this.step) this.page?.claim(this.step);
  }
  go(): void {
    this.page?.go(this.step);
  }
}
