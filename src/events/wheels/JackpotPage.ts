/*
 * Runs a ticket draw from a shared stock, while subclasses supply the jackpot and the show. Asking
 * the server gives the row and the stock, from which note() works out the prizes that the stage is
 * drawn from. A draw picks the prize to be played from that same list, and only after the show
 * gives the rewards and notes the new stock.
 */
import { type Jackpot, type LeftPrize, leftOf, oddsOf, PER_TICKET } from '~/data/events/jackpots';
import globalManager from '~/data/globalManager';
import { infoOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import { keepUpToDate } from '~/data/payments';
import rechargeInfo from '~/data/player/RechargeInfo';
import type { GambleRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import type DrawButton from '~/draws/DrawButton';
import { Component } from '~/engine';
import type { GodsItemVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type { Thing } from '~/ui/kit/ItemFace';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import { asThings } from '~/ui/kit/rewards';
import type TimeLine from '~/ui/kit/TimeLine';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type SuperLottoItem from './SuperLottoItem';

const TEN = 10;

/** Draws, for tickets, from prizes that are there only so often for all players. How they are drawn is the panel's show. */
export default abstract class JackpotPage extends Component {
  time!: TimeLine;
  list!: tableView<SuperLottoItem>;
  one!: DrawButton;
  ten!: DrawButton;
  protected abstract readonly jackpot: Jackpot;
  protected row?: GambleRow | null;
  protected prizes: readonly LeftPrize[] = [];

  start(): void {
    keepUpToDate(this, () => this.ask());
    // Another run may have begun
    onNewDay(this, () => this.ask());
  }

  private ask(): void {
    const { type, event } = this.jackpot;
    this.time.of(activeData.getInfoByType(event), 'left');
    this.tellTickets();
    act(this, {
      send: ['getGambleActivityInfo', { type }],
      ok: ({ date, jackpot }) => {
        // The row has to be set before note(), which works out the prizes from it; draws later
        // reuse it with a newer stock.
        this.row = this.jackpot.row(date);
        this.note(jackpot);
      },
      toasts: { [-3]: Lang[100077] },
    });
  }

  private note(jackpot: readonly GodsItemVo[]): void {
    this.prizes = leftOf(this.row, jackpot);
    // The prizes are kept even when the page is gone or a draw is playing, but the screen is left
    // alone then. The end of a draw comes back here and shows them.
    if (!this.isValid || isPlaying(this)) return;
    this.list.renew({ array: this.prizes });
    this.showStage();
    this.tellTickets();
  }

  protected tellTickets(): void {
    const { ticket } = this.jackpot;
    const held = packageData.getItemNumByXmlId(ticket);
    // One draw costs one ticket. With 7 held, the test for one draw passes (7 >= 1) and that for
    // ten fails (7 < 10).
    this.one.show(Lang[100391], { id: ticket, num: 1 }, held >= 1, held);
    this.ten.show(Lang[100388], { id: ticket, num: TEN }, held >= TEN, held);
  }

  /** The city's button is lit while there are tickets. */
  afterClose(): void {
    const buttons = gameContext.mainCity?.controlAllActive;
    // Both buttons are told, whichever jackpot was open; without a main city nothing happens.
    buttons?.superLottoRed?.();
    buttons?.childActiveRed?.();
  }

  /** Shows the prizes that are left. */
  protected abstract showStage(): void;
  /** Plays how one of them is drawn; without one nothing was hit, and something else has come. */
  protected abstract play(won: LeftPrize | undefined, came: Thing, done: () => void): void;

  drawOne(): void {
    this.draw(1);
  }
  drawTen(): void {
    this.draw(TEN);
  }

  private draw(times: number): void {
    const { type } = this.jackpot;
    act(this, {
      check: () => (isPlaying(this) ? '' : undefined),
      send: ['gambleActivity', { type, times }],
      ok: ({ itemVoList, jackpot }) => {
        const brought = asThings(itemVoList);
        // However many draws were made, one prize is played: the first in the page's order that
        // has some left and is among the things brought. If prize 9 has 2 left and prize 5 has
        // none, bringing 5 and 9 plays 9. When nothing matches, won is undefined and the show gets
        // the first thing brought.
        const won = this.prizes.find(({ id, left }) => left && brought.some(thing => thing.id === id));
        playThen(
          this,
          done => this.play(won, brought.find(({ id }) => id === won?.id) ?? brought[0] ?? {}, done),
          () => {
            globalManager.receiveAndShow(itemVoList);
            this.note(jackpot);
          },
        );
      },
      failed: result => {
        // Besides its toast, this result opens the recharge choice.
        if (result === -2) this.charge();
      },
      toasts: { [-1]: Lang[104036], [-2]: Lang[100506], [-3]: Lang[100077] },
    });
  }

  charge(): void {
    rechargeInfo.choseRecharge(undefined, () => {
      // The page may have been closed in the meantime, and its buttons must not be touched then.
      if (this.isValid) this.tellTickets();
    });
  }

  showLuckyRank(): void {
    uicreator.showGameLogUI(this.jackpot.log);
  }

  showRules(): void {
    uicreator.showHowToPlay2(this.rules);
  }

  private get rules(): string {
    const ticket = infoOf(this.jackpot.ticket)?.name;
    // An entry without an id is the consolation prize and shows its chance alone. Until the row
    // has come, the rules end without odds.
    const odds = (this.row ? oddsOf(this.row) : []).map(({ id, num, chance }) =>
      id ? `${infoOf(id)?.name}×${num}　${chance}%` : `安慰奖　${chance}%`,
    );
    return [
      `1. 活动期间每累计充值${PER_TICKET}元，获得1张${ticket}，每张可抽一次。`,
      '2. 奖池由所有服务器共享，奖品数量有限，抽完为止，活动期间不会补充。',
      '3. 已抽完的奖品会换成安慰奖。',
      '4. 各奖品概率：',
      ...odds,
    ].join('\n');
  }
}
