/*
 * Offers a one-time investment of diamonds and lists the daily shares that come back from it. Both
 * the investing and the claiming write into the shared role record (diamondInvestDay and
 * diamondInvestlog), and draw derives the page from that record again: day 0 means nothing is
 * invested yet, a higher day shows how far the shares have opened. The two actions also refresh
 * welfareData after changing the record.
 */
import { configured } from '~/data/configured';
import { investedDay, takeDay } from '~/data/events/investment';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { shownOrder } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import welfareData from '~/data/stores/welfareData';
import type { Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import { writePrice } from '~/ui/kit/costs';
import type { DayList } from '~/ui/kit/dayList';
import { showInPlace } from '~/ui/list/inPlace';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';
import { claimReward, unlessBought } from '../ladders/claimReward';

/** `Configs`: the VIP level from which it can be made, and the diamonds for it. */
const FROM_VIP = 10_273;
const PRICE = 10_274;

/** Diamonds that come back twofold, a share each day. */
export default class DiamondInvestUI extends TabPage {
  tip!: Label;
  price!: Label;
  investButton!: Node;
  invested!: Node;
  list!: DayList;
  protected override readonly rules = Lang[105148];

  private get role() {
    return gameRoleDataManager.roleVo;
  }

  protected draw(): void {
    const { role } = this;
    const today = role.diamondInvestDay;
    this.tip.string = today ? format(Lang[105138], today) : Lang[105140];
    const price = configured(PRICE);
    writePrice(this.price, today ? 0 : price, String(price));
    this.investButton.active = !today;
    this.invested.active = today > 0;
    // The state and rewards of a share depend on the role's current day and log, so they are
    // worked out afresh at each draw. A share that is late is tagged 70%.
    const days = modelData.getAllDiamondInvest().map(row => ({ id: row.id, ...investedDay(role, row) }));
    showInPlace(
      this.list,
      shownOrder(days).map(({ id, rewards, state, isLate }) => ({
        id,
        text: format(Lang[105095], id),
        tag: isLate ? '70%' : '',
        rewards,
        state,
        claim: () => this.claim(id),
      })),
    );
  }

  investBtn(): void {
    const { role } = this;
    const price = configured(PRICE);
    // It is no spending for the events that count it
    const keepOut = (diamonds: number) => {
      role.lastGold -= diamonds;
    };
    // lastGold is lowered before the request goes out, so it is already in place when an answer
    // arrives. It has to be raised again on both ways out without a purchase: a failed request,
    // and one that was not sent at all.
    keepOut(price);
    const isSent = act(this, {
      check() {
        const vip = configured(FROM_VIP);
        if (role.vipLv < vip) return `${Lang[104127]}，VIP${vip}可投资`;
        return role.gold < price ? Lang[100324] : undefined;
      },
      send: ['buyDiamondInvest'],
      ok() {
        // Entry 1 of the log belongs to day 1, and 0 there means not taken, so the first share can
        // be claimed right after investing.
        Object.assign(role, { diamondInvestDay: 1, diamondInvestlog: '0|0' });
        welfareData.refresh_77();
      },
      failed: () => keepOut(-price),
      redraw: () => this.draw(),
    });
    if (!isSent) keepOut(-price);
  }

  private claim(day: number): void {
    const { role } = this;
    const taken = () => {
      role.diamondInvestlog = takeDay(role, day);
      welfareData.refresh_77();
    };
    claimReward(this, ['getDiamondInvestReward', { day }], day, taken, () => this.draw(), unlessBought);
  }
}
