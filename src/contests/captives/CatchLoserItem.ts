/*
 * Draws one line of a list that may begin with the player's lord and goes on with captives or
 * empty places, and sends what its buttons ask for. `init` notes the player in `lord` or in
 * `captive`, and the same two buttons then mean rebelling and asking for help, or ordering and
 * squeezing. An order writes its answer into the info shared with `fatherUI`, which draws its
 * counts and log from there. Squeezing, a won rebellion and the end of the countdown load the page
 * again through `reload`.
 */
import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import timeUtil from '~/data/timeUtil';
import { escapeMarkup, type Label, type Node, type Sprite } from '~/engine';
import type { CrossSlaveFightVo, SimplePlayerVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import { act } from '~/ui/kit/act';
import { askPrecious } from '~/ui/kit/askPrecious';
import { playBattle } from '~/ui/kit/playBattle';
import type TimeLine from '~/ui/kit/TimeLine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { lookAtTeam } from '~/ui/otherTeam';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import type CatchLoserUI from './CatchLoserUI';
import catchLoserData, { Filled } from './catchLoserData';

/** The player's lord with the begin of the player's own work. */
type Lord = SimplePlayerVo & { beginWorkTime: number; masterIsLucky: number };
/**
 * Both kinds of line come in one array, and only `haveZhuRen` tells them apart: `init` casts by
 * it, so a lord has to stand at index 0 whenever it is true.
 */
type WorkData = ListData<Lord | CrossSlaveFightVo | undefined> & {
  /** The first line is the lord. */
  haveZhuRen: boolean;
  fatherUI: CatchLoserUI;
};

/** Seconds of work that so many diamonds pay for. */
const PRESSED = 10_294;
const PRICE = 10_295;
const LORD_STYLE = 7;

/** What orders to captives raise, and what is said of them, by the line that the log gets. */
const orders = {
  15001: ['slaveLevyBuff', 105_457],
  15002: ['slaveGoldenRoadBuff', 105_458],
  15003: ['slaveLevelBuff', 105_459],
  15004: ['slaveNotOnlineBuff', 105_460],
  15005: [undefined, 105_461],
} as const;

/** A line of the page of work: the player's lord, one of his captives, or a place for one. */
export default class CatchLoserItem extends viewCell {
  filled!: Node;
  free!: Node;
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  luck!: Node;
  halved!: Node;
  title!: Label;
  detail!: Label;
  power!: Label;
  left!: TimeLine;
  upper!: Label;
  lower!: Label;
  fatherUI!: CatchLoserUI;
  private lord?: Lord;
  private captive?: CrossSlaveFightVo;

  init(index: number, { array, haveZhuRen, fatherUI }: WorkData): void {
    this.fatherUI = fatherUI;
    const isLord = haveZhuRen && index === 0;
    // At most one of the two fields is set, and both are written at each call. A cell that showed
    // the lord before therefore doesn't keep him when it becomes the line of a captive.
    this.lord = isLord ? (array[index] as Lord) : undefined;
    this.captive = isLord ? undefined : (array[index] as CrossSlaveFightVo | undefined);
    const player = this.lord ?? this.captive?.player;
    this.filled.active = !!player;
    this.free.active = !player;
    // The time of the former line is cleared before anything can return, because neither an empty
    // place nor a line whose work is over sets a new one.
    this.left.until(undefined);
    if (!player) return;
    this.power.node.active = isLord;
    uiUtils.loadPlayerIcon(player.head, this.head);
    addVipFrame(player.vipLv, this.vipFrame, this.vipNumber);
    this.title.string = `${player.name} ( ${Lang[isLord ? 105381 : 105380]} ) `;
    uiUtils.getLabelColor(this.title, undefined, isLord ? LORD_STYLE : undefined);
    this.upper.string = Lang[isLord ? 105403 : 105406];
    this.lower.string = Lang[isLord ? 105404 : 105407];
    if (this.lord) this.drawLord(this.lord);
    else if (this.captive) this.drawCaptive(this.captive);
  }

  private drawLord({ capacity, masterIsLucky, beginWorkTime }: Lord): void {
    this.power.string = format(Lang[105446], convertMainTopNum2Str(capacity, 9));
    this.detail.string = format(Lang[105402], this.fatherUI.info.sosTimes ?? 0);
    this.luck.active = !!masterIsLucky;
    this.halved.active = false;
    this.countDown(beginWorkTime);
  }

  private drawCaptive({ getScore, isLucky, startTime }: CrossSlaveFightVo): void {
    const { info } = this.fatherUI;
    this.detail.string = format(Lang[105405], getScore);
    this.luck.active = isLucky === 1;
    // This `isLucky` is the one of the panel's info, not the captive's: the mark needs a player
    // who has a lord himself and isn't lucky.
    this.halved.active = !!info.master && !info.isLucky;
    this.countDown(startTime);
  }

  private countDown(begun: number): void {
    const seconds = catchLoserData.getShengYuGongZuoTimes(begun);
    // With no seconds left the time line stays cleared, so finished work brings neither the toast
    // nor another reload.
    if (seconds <= 0) return;
    // `until` takes a point in time, not a length: with 600 seconds left at 1000 it gets 1600.
    this.left.until(timeUtil.getCurTime() + seconds, () => {
      uicreator.showToast(Lang[105409]);
      this.reload();
    });
  }

  private reload(): void {
    // Battles, answers and countdowns may end after the panel was closed, and then there is no
    // page to turn.
    if (this.fatherUI.isValid) this.fatherUI.changeToContent(Filled.WORK);
  }

  look(): void {
    if (this.lord) lookAtTeam(this.lord);
  }
  pressUpper(): void {
    if (this.lord) this.rebel();
    else this.order();
  }
  pressLower(): void {
    if (this.lord) this.askForHelp();
    else this.squeeze();
  }
  catchOne(): void {
    uicreator.showCatchLoserCatchUI(undefined, this.fatherUI);
  }

  private rebel(): void {
    const panel = this.fatherUI;
    playBattle(panel, {
      send: ['slaveFight'],
      toasts: { [-1]: Lang[105452], [-2]: Lang[100392], [-12]: Lang[105452], [-20]: Lang[105396] },
      // Results -1 and -12 also send the panel to its home page, which asks for the data again;
      // after -2 and -20 it stays where it is.
      failed: result => {
        if ([-1, -12].includes(result) && panel.isValid) panel.initList();
      },
      ended: (_, isWon) => {
        uicreator.showToast(Lang[isWon ? 105416 : 105452]);
        if (isWon) this.reload();
      },
    });
  }

  private askForHelp(): void {
    if ((this.fatherUI.info.sosTimes ?? 0) > 0) uicreator.showCatchLoserQiuZhuUI(undefined, this.fatherUI);
    else uicreator.showToast(Lang[105410]);
  }

  /** Some order, as the server likes: it may raise one of the player's incomes. */
  private order(): void {
    // Taken now, since `init` may give this cell another line before the answer arrives.
    const { captive, fatherUI: panel } = this;
    if (!captive?.player) return;
    const { userId, name } = captive.player;
    act(
      panel,
      {
        // Refused without a request if no orders are left, or else while the captive is still
        // protected. With an end at 1000 and the time at 970.4, the wait of 29.6 seconds is
        // rounded up and told as 30.
        check: () => {
          if ((panel.info.interatTimes ?? 0) <= 0) return Lang[105453];
          const wait = captive.protectEndTime - timeUtil.getCurTime();
          return wait > 0 ? format(Lang[105454], timeUtil.second2Str(Math.ceil(wait))) : undefined;
        },
        send: ['interactSlave', { slaveUserId: userId }],
        // The answer doesn't bring the whole info, so the counts are carried on here: one order
        // less, and the score added to that of today.
        ok: ({ log, score, protectEndTime }) => {
          const { info } = panel;
          info.interatTimes = (info.interatTimes ?? 0) - 1;
          // A log with an id that `orders` doesn't know gives neither income nor text, and 15005
          // has a text only. For 15001 `slaveLevyBuff` becomes 1, and the panel shows a bonus for
          // each income above 0.
          const [income, text] = orders[log?.cid as keyof typeof orders] ?? [];
          if (income) gameRoleDataManager.roleVo[income] = 1;
          if (text) uicreator.showToast(format(Lang[text], name));
          if (score > 0) uicreator.showToast(format(Lang[105496], score));
          info.newestLog = log;
          info.todayScore = (info.todayScore ?? 0) + score;
          // Looked up by id in the present info, because a load in the meantime may have replaced
          // the captives; `captive` could then be an object that the panel no longer draws from.
          const held = info.slaves?.find(({ player }) => player?.userId === userId);
          if (held) held.protectEndTime = protectEndTime;
          panel.haveNewLog = true;
        },
        // Draws the counts and the newest line, not the rows, and takes `haveNewLog` down again.
        redraw: () => panel.setTopInfo2(),
        toasts: { [-1]: Lang[105453], [-2]: Lang[105455], [-11]: Lang[105456] },
      },
      userId,
    );
  }

  /** Pays to have the rest of a captive's work at once. */
  private squeeze(): void {
    const { captive, fatherUI: panel } = this;
    if (!captive?.player) return;
    const { todayScore = 0, scoreLimit = 0 } = panel.info;
    // If both values were missing, 0 >= 0 would refuse as well; the panel's `drawCounts` prevents
    // that by filling in a missing limit.
    if (todayScore >= scoreLimit) {
      uicreator.showToast('今日领主积分已满');
      return;
    }
    const { userId, name } = captive.player;
    const seconds = Math.floor(catchLoserData.getShengYuGongZuoTimes(captive.startTime));
    // The price follows the work that is left and is rounded up to whole diamonds. If 3600 seconds
    // cost 10, then 5400 seconds cost 15, and 5401 already cost 16.
    const cost = Math.ceil((seconds * configured(PRICE)) / configured(PRESSED));
    const send = () =>
      act(panel, {
        send: ['pressSlave', { slaveUserId: userId }],
        ok: ({ itemVoList }) => {
          uicreator.showToast(Lang[105411]);
          globalManager.receiveAndShow(itemVoList);
          this.reload();
        },
        toasts: { [-1]: Lang[105412], [-2]: Lang[105413], [-3]: Lang[105414], [-11]: Lang[105415] },
      });
    // The name goes into a text with markup and has to be escaped, or signs in it could be read as
    // tags. `send` is handed over as a function, so nothing is sent before the question.
    askPrecious(send, Lang[105463], ['是否消耗', `${cost}钻石`, `，对苦工${escapeMarkup(name)}进行压榨`]);
  }
}
