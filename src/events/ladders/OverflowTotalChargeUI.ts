/*
 * Shows the overflow event: reward slots along a bar, the next sum to reach, and a box for days
 * with a recharge. Both kinds of reward read and write the one record in `activeData.activeData2`,
 * reached through `store`. A claim is entered there first and `draw` then works out every state
 * anew from it.
 */
import { ladders, reachedOf, rowsOf, type Step } from '~/data/events/ladders';
import { infoOf } from '~/data/itemKinds';
import { Claim, claimOf, type Rung } from '~/data/kit/ladder';
import { moneyOf } from '~/data/kit/money';
import { addId, hasId, readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import type { Label, Node, ProgressBar } from '~/engine';
import { type RewardBox, shareAt } from '~/ui/kit/BoxBar';
import { yuan } from '~/ui/kit/yuan';
import { fillTo } from '~/ui/motion/feel';
import Lang from '~/words/Lang';
import { claimReward } from './claimReward';
import LadderPage from './LadderPage';
import type OverflowTotalChargeItem from './OverflowTotalChargeItem';

/** Where the bar stands at a sum: it reaches the middle of each slot with its amount. */
const CURVE = [
  [198, 0.15],
  [398, 0.5],
  [998, 0.86],
  [1100, 1],
] as const;
const DAYS = 3;

/** Rewards for large sums, in their places along a bar, and a box for each day with a recharge. */
export default class OverflowTotalChargeUI extends LadderPage {
  readonly ladder = ladders.overflow;
  bar!: ProgressBar;
  slots: OverflowTotalChargeItem[] = [];
  missingLine!: Node;
  missing!: Label;
  next!: Label;
  claimButton!: Node;
  goButton!: Node;
  days!: Label;
  box!: RewardBox;
  protected override readonly rules = Lang[105055];

  protected override get store() {
    // The record is created when missing, so that `told` is the stored object itself and what
    // `open` writes into it lasts beyond this getter's result.
    activeData.activeData2 ??= {};
    const { follow, activeData2: told } = activeData;
    return { follow, told, changed: () => activeData.refresh_73() };
  }

  /** In the order of the tables. */
  protected override steps(): Rung<Step>[] {
    const { told } = this.store;
    const reached = reachedOf(this.ladder, told);
    return rowsOf(this.ladder, told).map(step => ({
      ...step,
      state: claimOf(reached, step.needCharge, hasId(told.superTotalLog, step.id)),
    }));
  }

  protected override draw(): void {
    const { told } = this.store;
    const steps = this.steps();
    const paid = reachedOf(this.ladder, told);
    this.showTime(this.ladder.event);
    // The curve is laid out in the unit that `moneyOf` gives, while `paid` stays unconverted for
    // comparing with `needCharge`.
    fillTo(this.bar, shareAt(moneyOf(paid), CURVE));
    // Slots and steps are matched by position; a slot without a step is left as it stands, and
    // steps beyond the slots aren't drawn.
    this.slots.forEach((slot, i) => {
      if (steps[i]) slot.show(steps[i], this.ladder.text);
    });
    // The first match is the nearest sum only if the table rises. A sum that is met exactly is
    // passed over.
    const next = steps.find(({ needCharge }) => needCharge > paid);
    this.missingLine.active = !!next;
    if (next) {
      this.missing.string = yuan(next.needCharge - paid);
      // Names just the first item of the reward; without one the label is emptied.
      this.next.string = infoOf(readItems(next.rewards)[0]?.id ?? 0)?.name ?? '';
    }
    this.claimButton.active = steps.some(({ state }) => state === Claim.Ready);
    // Exactly one of the two buttons shows, and paying is offered also when everything is taken.
    this.goButton.active = !this.claimButton.active;
    this.drawBox();
  }

  /** The first box that can be taken; without one, what the present day brings, or the next. */
  private drawBox(): void {
    const { superTotalDays = 0, superTotalDaysLog, superTotalIndex = 0 } = this.store.told;
    const boxes = modelData.getSuperRewardByGroupId(superTotalIndex).map(row => ({
      ...row,
      state: claimOf(superTotalDays, row.days, hasId(superTotalDaysLog, row.id)),
    }));
    const open = boxes.find(({ state }) => state === Claim.Ready);
    // Before any recharge, 0 days count as 1, so the first day's box is on view. With 2 days and
    // both boxes taken, it is the box of day 2, marked as taken. `findLast` needs the rows in
    // rising order of days.
    const shown = open ?? boxes.findLast(({ days }) => days <= Math.max(1, superTotalDays));
    this.days.string = `${superTotalDays}/${DAYS}`;
    if (!shown) return;
    const { id, days, rewards, state } = shown;
    this.box.offer({ at: days, caption: `${days}天`, state, rewards, kind: 'red' }, () =>
      this.open(id, days),
    );
  }

  take(): void {
    // Takes one reward for each press, the first that is ready in table order.
    const step = this.steps().find(({ state }) => state === Claim.Ready);
    if (step) this.claim(step);
  }

  /** A box goes by its days. */
  private open(id: number, days: number): void {
    const taken = () => {
      const { told, changed } = this.store;
      // The request carries the number of days, but the log holds row ids, as `drawBox` looks them
      // up by `row.id`.
      told.superTotalDaysLog = addId(told.superTotalDaysLog, id);
      changed();
    };
    claimReward(this, ['getSuperTotalDaysReward', { id: days }], id, taken, () => this.draw());
  }
}
