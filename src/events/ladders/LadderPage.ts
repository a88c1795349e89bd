import { type ClaimLadder, noteClaim, reachedOf, type Step, stepsOf } from '~/data/events/ladders';
import { canClaim, type Rung } from '~/data/kit/ladder';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import { recordsOf } from '~/events/hub/records';
import TabPage, { type Followed } from '~/events/hub/TabPage';
import type { Sent } from '~/ui/kit/act';
import type { RewardText } from '~/ui/kit/RewardRow';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';
import { claimReward } from './claimReward';
import type LadderRow from './LadderRow';

/** What the row of a reward says; `go` leads to where it is reached, when the row's button isn't always there. */
export type StepText = Pick<RewardText, 'text' | 'progress' | 'go'>;

/**
 * The rewards of an event that pays for an amount: all of it follows from its row in `src/data/events/ladders.ts`.
 *
 *     export default class MoneyCat extends LadderPage {
 *       readonly ladder = ladders.moneyCat;
 *     }
 *     export default tabPage(MoneyCat, { title: '招财猫' }, list('list', 'cell/ladderRow'));
 */
export default abstract class LadderPage extends TabPage {
  list!: tableView<LadderRow>;
  abstract readonly ladder: ClaimLadder;

  /** How far the player is comes from there; an event with a store of its own names that. */
  protected override get store(): Followed & { readonly told: object; changed?(): void } {
    return recordsOf[this.ladder.record]!;
  }

  protected draw(): void {
    this.showTime(this.ladder.event);
    showInPlace(this.list, this.steps(), { page: this });
  }

  /** The rewards and how each stands. */
  protected steps(): Rung<Step>[] {
    return stepsOf(this.ladder, this.store.told);
  }

  /** What a reward asks for, and how far the player is. */
  textOf({ needCharge, des }: Step): StepText {
    const { text, progress, counts } = this.ladder;
    // The edition that pays in cents writes diamonds spent in the same way
    const isMoney = counts === 'paid' || counts === 'paidToday' || counts === 'spent';
    const write = (amount: number) => (isMoney ? commonUtil.moneyTransfer(amount) : amount);
    const reached = write(reachedOf(this.ladder, this.store.told));
    return {
      // Some only name it: the progress tells how much
      text: des ?? (text.includes('%s') ? format(text, write(needCharge)) : text),
      progress: format(progress, reached, write(needCharge)),
    };
  }

  /** Enters a claim into the record. */
  protected note({ id }: Step): void {
    noteClaim(this.ladder, this.store.told, id);
  }

  claim(step: Rung<Step>): void {
    const { ladder } = this;
    const { id } = step;
    claimReward(
      this,
      [ladder.claim, { ...ladder.with, id }] as unknown as Sent,
      id,
      () => {
        this.note(step);
        activeData.changeStatus(ladder.event, canClaim(this.steps()));
        this.store.changed?.();
      },
      () => this.draw(),
    );
  }

  /** Leads to where more is reached. */
  go(_step?: Step): void {
    rechargeInfo.choseRecharge();
  }
}
