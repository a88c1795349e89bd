import type { Step } from '~/data/events/ladders';
import type { Rung } from '~/data/kit/ladder';
import { format } from '~/ui/format';
import type RewardRow from '~/ui/kit/RewardRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import commonUtil from '~/ui/tools/commonUtil';
import type LadderPage from './LadderPage';

/** A reward and what must be reached for it. */
export default class LadderRow extends viewCell {
  row!: RewardRow;
  private step?: Rung<Step>;
  private page?: LadderPage;

  init(
    index: number,
    { array, page, reached }: ListData<Rung<Step>> & { page: LadderPage; reached: number },
  ) {
    const step = array[index];
    Object.assign(this, { step, page });
    this.node.active = !!step;
    if (!step) return;
    const { text, progress, counts } = page.ladder;
    const isMoney = counts === 'paid' || counts === 'paidToday';
    const write = (amount: number) => (isMoney ? commonUtil.moneyTransfer(amount) : amount);
    const needed = write(step.needCharge);
    this.row.show({
      text: format(text, needed),
      progress: format(progress, write(reached), needed),
      rewards: step.rewards,
      state: step.state,
    });
  }

  claim(): void {
    if (this.step) this.page?.claim(this.step);
  }
  go(): void {
    this.page?.go();
  }
}
