/*
 * Shows today's recharge rewards as a strip of tiers with one card for the chosen tier. `draw`
 * renews the sum and the strip, `choose` fills the card, and `take` claims the tier on it. The
 * strip's `chosen` holds a reward's id, by which the tier is looked up afresh each time, so its
 * state is current.
 */
import { ladders, type Step } from '~/data/events/ladders';
import { Claim, type Rung } from '~/data/kit/ladder';
import activeData from '~/data/stores/activeData';
import type { Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import type TabStrip from '~/ui/kit/TabStrip';
import { yuan } from '~/ui/kit/yuan';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type ChargeCard from './ChargeCard';
import LadderPage from './LadderPage';

/** Rewards for what was recharged today, in two tiers. */
export default class EverydayChargeUI extends LadderPage {
  readonly ladder = ladders.today;
  tiers!: TabStrip;
  card!: ChargeCard;
  paid!: Label;

  /**
   * Left empty so that nothing of the inherited `init` runs.
   */
  override init(): void {}

  override start(): void {
    activeData.seeEveryDayCharge();
    super.start();
  }

  /** The button in the city goes with the last one that was taken. */
  afterClose(): void {
    // `every` is also true of an empty list, so having no tiers counts as done.
    const isDone = this.steps().every(({ state }) => state === Claim.Taken);
    if (isDone) gameContext.mainCity?.controlAllActive?.refreshPos?.('everydayCharge_btn');
    activeData.refreshEveryDayChargeRed();
  }

  protected override steps(): Rung<Step>[] {
    // Sorts a copy, smallest sum first, which sets the order of the tabs.
    return super.steps().toSorted((a, b) => a.needCharge - b.needCharge);
  }

  protected override draw(): void {
    const steps = this.steps();
    const { chosen } = this.tiers;
    this.paid.string = yuan(this.reached);
    this.tiers.show(
      steps.map(({ id, needCharge, state }) => ({
        type: id,
        caption: format(Lang[100399], commonUtil.moneyTransfer(needCharge)),
        dot: () => state === Claim.Ready,
      })),
      steps.some(({ id }) => id === chosen) ? chosen : undefined,
    );
  }

  private get reached(): number {
    return activeData.serverData.dailyTotal2 ?? 0;
  }
  private get tier(): Rung<Step> | undefined {
    return this.steps().find(({ id }) => id === this.tiers.chosen);
  }

  choose(): void {
    const { tier } = this;
    if (tier) this.card.show({ ...tier, needed: tier.needCharge, paid: this.reached });
  }

  take(): void {
    const { tier } = this;
    if (tier) this.claim(tier);
  }
}
