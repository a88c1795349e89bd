/*
 * Lists rewards that ask for two sums at once, recharged and spent, and lets them be claimed
 * through the ladder page. `steps` builds the rows from `activeData`, `textOf` turns a row into
 * its two figures, and `note` records a claim. The spent sum is asked for again on start, and the
 * list is drawn anew when it comes.
 */
import { type FeedbackStep, feedbackSteps } from '~/data/events/feedback';
import type { ClaimLadder, Step } from '~/data/events/ladders';
import { Claim, type Rung } from '~/data/kit/ladder';
import { addId } from '~/data/kit/textLists';
import consumeData from '~/data/player/ConsumeData';
import activeData from '~/data/stores/activeData';
import type EventHub from '~/events/hub/EventHub';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import LadderPage, { type StepText } from './LadderPage';

/** One that is reached says so, also while the other isn't. */
const figure = (text: string, isReached: boolean): string =>
  isReached ? `<color=${ColorType.RICH_TAVRIN_GREEN}>${text}</c>` : text;

type FeedbackRow = Rung<Step> & FeedbackStep;

/** Rewards for recharging and spending: not a ladder, but claimed like one. */
export default class consumeFeedBackUI extends LadderPage {
  readonly ladder: ClaimLadder = {
    event: 9,
    counts: 'paid',
    record: 'getConsumeActivityInfo',
    reached: 'consumeRechargeSum',
    log: 'consumeLog',
    claim: 'getConsumeActivityReward',
    text: Lang[100366],
    progress: '',
  };

  protected override get store() {
    return { follow: activeData.follow, told: activeData };
  }

  override init(hub?: EventHub): void {
    super.init(hub);
    if (!activeData.judgeActiveOnByType(this.ladder.event)) uicreator.showToast(Lang[100370]);
  }

  override start(): void {
    super.start();
    // Diamonds may have been spent since
    consumeData.init({ initList: () => this.isValid && this.draw() });
  }

  protected override steps(): FeedbackRow[] {
    // Once the event is over the list is empty; `init` has told the player why.
    return activeData.judgeActiveOnByType(this.ladder.event) ? feedbackSteps(activeData) : [];
  }

  /**
   * Only a missing recharge offers a way to pay. With 6 paid of 6 and nothing spent, the row is
   * still unclaimable but `go` is undefined.
   */
  override textOf({ state, needCharge, needConsume = 0 }: FeedbackRow): StepText {
    const isTaken = state === Claim.Taken;
    // A taken row shows its own targets as its sums, so it reads 6/6 even if 100 was paid since.
    const paid = isTaken ? needCharge : activeData.consumeRechargeSum;
    const needed = commonUtil.moneyTransfer(needCharge);
    const spent = isTaken ? needConsume : activeData.consumeSum;
    return {
      text: format(this.ladder.text, needed, needConsume),
      progress: [
        figure(`${Lang[100368]}${commonUtil.moneyTransfer(paid)}/${needed}`, !isTaken && paid >= needCharge),
        figure(`${Lang[100367]}${spent}/${needConsume}`, !isTaken && spent >= needConsume),
      ].join('    '),
      go: paid < needCharge ? () => this.go() : undefined,
    };
  }

  protected override note({ id }: Step): void {
    // Two stores keep a log of claims, and both need the id. The rows come from `activeData`, so
    // its log must have it before the next draw.
    consumeData.addTotalLog(id);
    activeData.consumeLog = addId(activeData.consumeLog, id);
  }
}
