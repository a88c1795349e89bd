/*
 * Shows the week's donations with their boxes and sends gifts and claims. Opening draws what
 * legionData holds and then asks for the present state, which draws again. A gift or a claim first
 * updates legionData in its ok callback and then asks anew, so the local figures bridge the time
 * until the answer. Rows call corpsDonateRequest with their own data, and openBox works by
 * position, with boxes numbered from 1 in requests and in the log.
 */
import ModePanel from '~/contests/ModePanel';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { CorpsDonateRow } from '~/data/rows';
import legionData from '~/data/stores/legionData';
import type { Label } from '~/engine';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import { firstShort } from '~/ui/kit/costs';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type LegionDonateItem from './LegionDonateItem';

/** Something that is to be paid is short. */
const SHORT = -1000;

/** What members give to their legion, and the boxes that this opens for all in a week. */
export default class LegionDonate extends ModePanel {
  readonly mode = {
    title: 'legion_donate',
    state: () => legionData.ask(this, () => this.draw()),
    // Others give as well
    again: 15,
  };
  progressT!: Label;
  donorsT!: Label;
  boxs!: BoxBar;
  list!: tableView<LegionDonateItem>;

  /** What is known already is there at once. */
  override ask(): void {
    this.draw();
    super.ask();
  }

  draw(): void {
    const { corpsVo, corpsAll, getCorpsMemberInfo: members } = legionData;
    // A member counts as a donor with any contribution today other than 0.
    const donors = members.filter(({ contributionToday }) => contributionToday).length;
    this.progressT.string = format(Lang[101713], corpsVo.donate);
    this.donorsT.string = format(Lang[101714], donors, corpsVo.memberNum);
    // A box's number is its position plus 1, as in the log. With 120 donated, a box at 100 is
    // Ready and one at 150 is Below; once its number is in the log it is Taken, whatever the
    // total.
    const boxes = legionData.getDonateAward(corpsVo.level).map(({ grade }, i) => {
      const isTaken = corpsAll.donateRewardLog.includes(i + 1);
      const isReady = corpsVo.donate >= grade;
      return { at: grade, state: isTaken ? Claim.Taken : isReady ? Claim.Ready : Claim.Below };
    });
    this.boxs.show(corpsVo.donate, boxes);
    this.list.renew({ array: modelData.getAllCorpsDonates(), fatherUI: this });
  }

  showTips(): void {
    uicreator.showHowToPlay(Lang[101715]);
  }

  corpsDonateRequest({ id, grade, cost }: CorpsDonateRow): void {
    const price = readItems(cost);
    act(this, {
      check: () => {
        // The price is checked before sending, and the first item that is short opens its own
        // panel. Just undefined lets the request go on, so the other branch must return a string.
        const short = firstShort(price);
        if (short) this.tellShort(short.id);
        return short ? '' : undefined;
      },
      send: ['corpsDonate', { type: id }],
      ok: ({ itemVoList }) => {
        const { corpsVo, corpsAll } = legionData;
        // The total grows by the grade of this gift: 90 and a grade of 20 give 110. Setting
        // corpsAll.donate marks today's gift as made, which switches the rows from giving to
        // given.
        corpsVo.donate += grade;
        corpsAll.donate = 1;
        // The first item of the reward supplies the number for the player's own entry; an empty
        // reward counts as 0.
        legionData.upDataUserInfo({ type: 1, num: itemVoList[0]?.num ?? 0 });
        globalManager.receiveAndShow(itemVoList);
      },
      // With the legion's next level, its boxes hold more
      redraw: () => this.ask(),
      failed: result => {
        // The result doesn't say which item was short, so the first one of the price is named.
        if (result === SHORT) this.tellShort(price[0]?.id ?? 0);
      },
      toasts: { [-1]: Lang[100100], [-2]: Lang[101720], [-3]: Lang[101721], [-4]: Lang[101638] },
    });
  }

  private tellShort(id: number): void {
    uicreator.showInsufficientPanel(id, () => this.isValid && this.draw());
  }

  /** Asks also for a box that seems out of reach: others may have given meanwhile. Then it shows what is in it. */
  openBox(index: number): void {
    const type = index + 1;
    const show = () => {
      // The level and the total are read when the box is shown, not when it was tapped, so changes
      // made during the request count. A position without a box opens nothing.
      const { corpsVo } = legionData;
      const award = legionData.getDonateAward(corpsVo.level)[index];
      if (award) uicreator.showlegionDonateDetailsUI(award, corpsVo.donate, index);
    };
    // A box that has been taken needs no request; its contents are shown right away.
    if (legionData.corpsAll.donateRewardLog.includes(type)) {
      show();
      return;
    }
    act(
      this,
      {
        send: ['getCorpsDonateReward', { type }],
        ok: ({ itemVoList }) => {
          // The number goes into the log before show, because the details read the log to tell
          // whether the box was taken.
          legionData.corpsAll.donateRewardLog.push(type);
          if (this.isValid) show();
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.ask(),
        failed: result => {
          // With the result -2 the player still gets to see the contents, besides the toast.
          if (result === -2 && this.isValid) show();
        },
        toasts: { [-3]: Lang[101591], [-2]: Lang[101592], other: Lang[100100] },
      },
      index,
    );
  }
}
