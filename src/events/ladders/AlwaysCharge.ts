import { type ClaimLadder, ladderOf, type Step } from '~/data/events/ladders';
import { noteSingle, singlesOf } from '~/data/events/singles';
import type { Rung } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import type EventHub from '~/events/hub/EventHub';
import { pay } from '~/ui/kit/buyPack';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import LadderPage, { type StepText } from './LadderPage';

/** Rewards for single recharges, each for one amount and several times: not a ladder, but claimed like one. */
const singles: ClaimLadder = {
  event: 5,
  counts: 'paid',
  record: 'getActivityData',
  reached: '',
  log: 'singleRewardLog',
  claim: 'getActivityRechargeSingleReward',
  text: Lang[100354],
  progress: Lang[100355],
};
const DIAMONDS = 1;

/** Rewards for recharging: in all, on so many days, or at once. */
export default class AlwaysCharge extends LadderPage {
  ladder = singles;

  override init(type?: number | EventHub, hub?: EventHub): void {
    super.init(hub);
    this.ladder = ladderOf(Number(type)) ?? singles;
    this.heading.string = hub?.tabs.find(tab => tab.type === type)?.caption ?? '';
  }

  override start(): void {
    super.start();
    // The offer of the first half hour leads to the largest amount
    if (activeData.isEveryDayPre) this.list.scrollToIndex(this.steps().length - 1, true);
    activeData.isEveryDayPre = false;
  }

  protected override steps(): Rung<Step>[] {
    return this.ladder === singles ? singlesOf(activeData.serverData) : super.steps();
  }

  override textOf(step: Step & { left?: number }): StepText {
    const { text, progress } = this.ladder;
    if (this.ladder !== singles) return super.textOf(step);
    return {
      text: format(text, commonUtil.moneyTransfer(step.needCharge)),
      progress: format(progress, step.left ?? 0),
    };
  }

  protected override note(step: Step): void {
    if (this.ladder === singles) noteSingle(activeData.serverData, step);
    else super.note(step);
  }

  /** A single recharge is made where it is rewarded, once the first one is done. */
  override go(step?: Step): void {
    const charge = modelData.getChargesByType(DIAMONDS).findLast(({ price }) => price === step?.needCharge);
    if (this.ladder !== singles) super.go();
    else if (!activeData.haveFirst) uicreator.showFirstRechargeUI();
    else if (charge) pay(this, charge);
  }
}
