/*
 * Asks the server for the gifts of a title, lists them and counts down to their end. The answer
 * must be in playerTitleData before initList reads it. The page closes when the request fails,
 * nothing is left to list, the time runs out or the player goes to recharge. changeLog remembers
 * that the city's buttons may have changed, and onDisable acts on it.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { endTitleGifts, titleGifts } from '~/data/offers';
import playerTitleData from '~/data/player/PlayerTitleData';
import rechargeInfo from '~/data/player/RechargeInfo';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type TimeLine from '~/ui/kit/TimeLine';
import type tableView from '~/ui/list/tableView';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type ZeroBuyItem from './ZeroBuyItem';

const refreshButtons = () => gameContext.mainCity?.controlAllActive?.init?.();

/** The gifts for a new rank on the road of kings, for two hours. */
export default class ZeroBuyUI extends Component {
  vip!: Label;
  time!: TimeLine;
  gifts!: tableView<ZeroBuyItem>;
  nowVip = 0;
  /** The city's buttons are looked at again when this closes. */
  changeLog = false;

  init(_data?: unknown, changeLog = false): void {
    this.changeLog = changeLog;
  }

  start(): void {
    act(this, {
      send: ['getTitleGiftInfo'],
      ok: body => playerTitleData.initKingWelfareData(body),
      redraw: () => this.initList(),
      failed: () => gameContext.closePanel(this.node),
      toasts: { other: '获取信息失败' },
    });
  }

  onDisable(): void {
    if (this.changeLog) refreshButtons();
  }

  initList(): void {
    const { KingWelfareId, KingWelfareDate, KingWelfareEndTime } = playerTitleData;
    const array = modelData.getTitleGiftsByTitleIdAndDate(KingWelfareId, KingWelfareDate);
    if (!array.length) {
      gameContext.closePanel(this.node);
      return;
    }
    // Must be set before show(), because the cells pass nowVip to offerState while they draw
    // themselves.
    this.nowVip = gameRoleDataManager.roleVo.vipLv;
    this.vip.string = format(Lang[104368], this.nowVip);
    this.time.until(KingWelfareEndTime, () => this.over());
    this.gifts.show({ array, fatherUI: this });
  }

  private over(): void {
    endTitleGifts();
    // Set before the panel closes, since onDisable looks at it.
    this.changeLog = true;
    gameContext.closePanel(this.node);
  }

  /** One more was taken; with the last one there is nothing left to see. */
  taken(): void {
    this.changeLog = true;
    // The answer may come after the page was closed. onDisable has then run already, so setting
    // changeLog alone would do nothing and the buttons are refreshed directly.
    if (!this.isValid) refreshButtons();
    else if (titleGifts().length) this.gifts.reload();
    else gameContext.closePanel(this.node);
  }

  btn_charge(): void {
    rechargeInfo.choseRecharge(() => gameContext.closePanel(this.node), refreshButtons);
  }
}
