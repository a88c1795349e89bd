/*
 * Sells two funds and pays out their daily rewards. The state of a fund is worked out from
 * rechargeInfo and the present time whenever it is needed, and draw turns it into either the offer
 * or the list of days. Buying first asks for the month card, while claiming asks the server,
 * changes rechargeInfo to match and draws again. The toggle changes only which fund is shown, so
 * the dots and the claims name their fund themselves.
 */
import { cardEnd } from '~/data/events/cards';
import { FUND_CHARGES, FUND_DAYS, type Fund, fundDay, fundPrice, fundState } from '~/data/events/superFunds';
import globalManager from '~/data/globalManager';
import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import type { Label, Node, ToggleGroup } from '~/engine';
import type ActiveUI from '~/events/hub/ActiveUI';
import { act } from '~/ui/kit/act';
import { buyPack } from '~/ui/kit/buyPack';
import { DAY_LINE, type DayList } from '~/ui/kit/dayList';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { thingsOf } from '~/ui/kit/things';
import { yuan } from '~/ui/kit/yuan';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';
import chargeBaseGoldData from './chargeBaseGoldData';

/** `Configs`: what each fund is worth in diamonds. */
const WORTH = { 1: 10_310, 2: 10_311 } as const;
const MONTH_CARDS = 41;
/**
 * Days in one line of the list, needed to turn a day into a scroll offset.
 */
const IN_A_LINE = 4;
const Refused = { NOT_BOUGHT: -1, TAKEN: -2 } as const;

/** Things under the day that brings them. */
export const daysOf = (rows: readonly { days: number; rewards: string }[] = []) =>
  rows.flatMap(({ days, rewards }) =>
    thingsOf(rewards).map(thing => ({ ...thing, name: format(Lang[105469], days) })),
  );

/** Two funds for money that pay something every day for a month. They are for who has the month card. */
export default class ChargeBaseGoldUI extends TabPage {
  declare fatherUI?: ActiveUI;
  funds!: ToggleGroup;
  dots: Node[] = [];
  worth!: Label;
  offer!: Node;
  preview!: RewardStrip;
  price!: Label;
  held!: Node;
  list!: DayList;
  /** The fund that is shown. */
  type: Fund = 1;
  /** The one whose days are listed. */
  private listed?: Fund;
  protected override readonly rules =
    '1.购买基金后30天内，每天可领取一份奖励，按顺序发放。\n2.当天未领取的奖励不会累积，到期后未领完的奖励不再发放。\n3.两种基金各可购买一次，需要月卡在有效期内。';

  override init(_data?: unknown, hub?: unknown): void {
    super.init(hub as ActiveUI);
  }

  override start(): void {
    chargeBaseGoldData.init();
    // The page opens on the second fund only if that one runs and the first does not; otherwise it
    // stays on the first. This is settled before the base class starts.
    if (!this.stateOf(1).isRunning && this.stateOf(2).isRunning) {
      this.type = 2;
      commonUtil.resetToggleState(2, this.funds, 2);
    }
    super.start();
  }

  toggleHandler(_toggle: unknown, fund: number): void {
    this.type = fund as Fund;
    this.draw();
  }

  private stateOf(fund: Fund) {
    // Not kept in a field, as both the time and rechargeInfo change while the page is open.
    return fundState(rechargeInfo, fund, timeUtil.getCurTime());
  }

  protected draw(): void {
    const { type } = this;
    const state = this.stateOf(type);
    // Both dots are set on each drawing, so the fund that isn't shown can still call for
    // attention.
    for (const fund of [1, 2] as const) this.dots[fund - 1]!.active = this.stateOf(fund).pays;
    this.worth.string = `${Lang[105477]}${modelData.getConfigById(WORTH[type])?.value ?? ''}钻石`;
    this.offer.active = !state.isBought;
    this.held.active = state.isBought;
    this.preview.show(daysOf(chargeBaseGoldData.getPreAwardByType(type)));
    this.price.string = yuan(fundPrice(type));
    this.showEnd(state);
    // Everything below is for an owner. As listed is not set before that, a fund bought while the
    // page is open still gets its first scroll.
    if (!state.isBought) return;
    // Rows beyond the length of the fund are cut off, and the position in what remains gives the
    // day, starting with 1.
    const days = (chargeBaseGoldData.getAwardByType(type) ?? []).slice(0, FUND_DAYS);
    this.list.renew({
      array: days.map(({ rewards }, i) => ({
        text: format(Lang[105469], i + 1),
        rewards,
        state: fundDay(state, i + 1),
        mark: state.isRunning ? undefined : Lang[105487],
        // The fund is fixed when the row is drawn, so switching the toggle later does not change
        // what this row claims.
        claim: () => this.claim(type),
      })),
    });
    // Scrolling happens only when another fund comes into view; a redraw after a claim leaves the
    // list where the player put it. With 9 as the state's days and four in a line, the offset is
    // two lines.
    if (this.listed === type) return;
    this.listed = type;
    // The day to claim is in sight
    this.list.scrollToOffset({ y: DAY_LINE * Math.floor(state.days / IN_A_LINE) });
  }

  /** A clock runs on the last day alone. */
  private showEnd({ end, isBought, isRunning }: ReturnType<typeof fundState>): void {
    // The base class may hold no clock by type, but this page relies on one being there.
    this.time!.node.active = isBought;
    // True as well once the end has passed, which is why the next line also asks whether the fund
    // still runs.
    const isLastDay = end - timeUtil.getCurTime() <= DAY;
    // At the end the clock draws the page again, which turns the running fund into an ended one.
    // Before the last day a text names the end instead, taken from one less than end so that it
    // falls within the run.
    if (isRunning && isLastDay) this.time!.until(end, () => this.draw());
    else this.time!.say(isRunning ? timeUtil.activeUseTime(end - 1) : Lang[105487]);
  }

  buy(): void {
    // Without a running month card no purchase begins; the player is offered the way to the card's
    // tab in the same hub.
    if (!cardEnd(activeData.serverData.rechargeInfo, 1, timeUtil.getCurTime())) {
      uicreator.showConfirmLayer(
        '您未购买30元月卡，无法购买\n是否前往购买？',
        () => this.fatherUI?.strip.choose(MONTH_CARDS),
        undefined,
        undefined,
        this.node,
      );
      return;
    }
    const price = fundPrice(this.type);
    // The pack is found by its price among the fund charges, so the two funds must not cost the
    // same.
    buyPack(this, { buyType: FUND_CHARGES, match: row => row.price === price }, { done: Lang[100405] });
  }

  showAll(): void {
    uicreator.showChargeBasePreAwardUI(undefined, this);
  }

  private claim(fund: Fund): void {
    // Repeats on the client what a successful claim did on the server. It must run once for each
    // claim, because the count of days goes up every time.
    const taken = () => {
      rechargeInfo[`superFund${fund}DailyFlag`] = 1;
      rechargeInfo[`superFund${fund}Days`]++;
      activeData.look('refresh_20');
    };
    act(
      this,
      {
        // Looked at when the button is pressed, since the fund may have ended after the row was
        // drawn.
        check: () => (this.stateOf(fund).isRunning ? undefined : Lang[105488]),
        send: ['getSuperFundReward', { type: fund }],
        // The state is changed before the things are shown, so the dots are already right at that
        // moment.
        ok: ({ itemVoList }) => {
          taken();
          globalManager.receiveAndShow(itemVoList);
        },
        // The answer to the first press was lost
        failed: result => {
          // The local count can't be trusted to match here, so the server's data is asked for
          // again instead of adding a day.
          if (result === Refused.TAKEN) activeData.askServerData();
        },
        redraw: () => this.draw(),
        toasts: { [Refused.NOT_BOUGHT]: Lang[105485], [Refused.TAKEN]: Lang[105486] },
      },
      fund,
    );
  }
}
