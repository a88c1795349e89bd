/*
 * Lists the steps of one chosen amount and marks with dots the amounts where something can be
 * claimed. Both come from stepsOf, which joins the table rows with the days and claims told by the
 * server. A claim adds its id to the log, and the next draw works out the states again.
 */
import { DAILY_AMOUNTS, dailySteps } from '~/data/events/dailyRecharge';
import { eventDay } from '~/data/events/spans';
import { canClaim } from '~/data/kit/ladder';
import { addId } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import type { RechargeActivityRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import type { Node, ToggleGroup } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import { claimReward } from '~/events/ladders/claimReward';
import type { RewardText } from '~/ui/kit/RewardRow';
import type { RewardList } from '~/ui/kit/rewardList';
import { showInPlace } from '~/ui/list/inPlace';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const DAILY = 75;
/**
 * The rewards have a type of their own, but the remaining time and the day are those of the race.
 */
const RACE = 66;

/** Rewards for recharging an amount on one day, on two and on all three of the race. */
export default class DailyRechargeUI extends TabPage {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  list!: RewardList;
  protected override readonly rules = Lang[105057];
  /** The chosen amount, from 1. */
  private tier = 1;

  /** Tabs count from 1. */
  toggleHandler(_tab: unknown, tier: number): void {
    commonUtil.resetToggleState(DAILY_AMOUNTS.length, this.tabs, tier);
    this.tier = tier;
    this.draw();
  }

  /**
   * Only rows of the player's current dailyRechargeIndex count. If the race is not known, today
   * stays undefined; if nothing has been told yet, days and claims do too.
   */
  private stepsOf(amount: number) {
    const { dailyRechargeSum, dailyRechargeLog, dailyRechargeIndex } = activeData.activeData2 ?? {};
    const race = activeData.getInfoByType(RACE);
    return dailySteps(
      modelData.getRechargeActivitysByType(DAILY).filter(({ index }) => index === dailyRechargeIndex),
      amount,
      {
        days: dailyRechargeSum,
        taken: dailyRechargeLog,
        today: race && eventDay(race, timeUtil.getCurTime()),
      },
    );
  }

  protected draw(): void {
    this.showTime(RACE);
    // Goes through all amounts, not just the chosen one, so that a dot can lead to a tab that is
    // not open.
    DAILY_AMOUNTS.forEach((amount, i) => {
      this.dots[i]!.active = canClaim(this.stepsOf(amount));
    });
    // The tier counts from 1 and the amounts from 0, so tier 1 takes the first amount.
    const rows = this.stepsOf(DAILY_AMOUNTS[this.tier - 1]!).map(step => ({
      id: step.id,
      text: format(Lang[105034], step.times, commonUtil.moneyTransfer(step.needCharge)),
      progress: format(
        Lang[100352],
        commonUtil.moneyTransfer(step.progress),
        commonUtil.moneyTransfer(step.needCharge),
      ),
      rewards: step.rewards,
      state: step.state,
      claim: () => this.claim(step),
      go: () => rechargeInfo.choseRecharge(),
    })) satisfies (RewardText & { id: number })[];
    showInPlace(this.list, rows);
  }

  private claim({ id }: RechargeActivityRow): void {
    claimReward(
      this,
      ['getTotalRecharge2Reward', { type: DAILY, id }],
      id,
      () => {
        // Creates the record if none has been told, so that the claim has somewhere to be kept.
        activeData.activeData2 ??= {};
        const told = activeData.activeData2;
        told.dailyRechargeLog = addId(told.dailyRechargeLog, id);
        // Looks again at the state behind the red dot, now that the log has grown.
        activeData.look('refresh_75');
      },
      () => this.draw(),
    );
  }
}
