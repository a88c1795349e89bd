/*
 * Runs a panel with a home page, a page of work and a third view for the time between seasons.
 * What the server told is kept in `catchLoserData.data`; `info` returns that object, and the panel
 * and its lines change it in place. Pages are turned by `changeToContent`, which draws what is
 * known at once and then asks for fresh data. Smaller requests write their result into `info` and
 * draw only the part they touch. A timer asks again every 30 seconds while the panel lives.
 */
import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { restore } from '~/data/kit/restore';
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import { type Button, type Label, moveTo, type Node, type RichText } from '~/engine';
import type { getMySlaveInfoBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { askPrecious } from '~/ui/kit/askPrecious';
import type ItemFace from '~/ui/kit/ItemFace';
import type TimeLine from '~/ui/kit/TimeLine';
import type tableView from '~/ui/list/tableView';
import { returnMsg } from '~/ui/tools/commonUtil/logs';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { ContestHub } from '../contests';
import ModePanel, { state } from '../ModePanel';
import type CaptiveSlot from './CaptiveSlot';
import type CatchLoserContentItem from './CatchLoserContentItem';
import type CatchLoserItem from './CatchLoserItem';
import catchLoserData, { Filled } from './catchLoserData';

/**
 * Partial, since nothing is known before the first answer: fields are read with a fallback.
 */
type Info = Partial<getMySlaveInfoBack>;

const LUCKY = 29_994;
const CAPTIVES = 2;
const PLACES = 10;
const RULES = 105_417;
const SLIDE = 0.6;
/** Seconds after which the open page asks again: nothing is sent when somebody else sets a captive free. */
const LOOK_AGAIN = 30;

/**
 * Missing and negative counts are both written as 0.
 */
const atLeast0 = (count = 0): string => String(Math.max(0, count));

/** Counts that come back: their fields, the row with the most, and the kind that is bought. */
const turns = {
  fight: { count: 'fightTimes', since: 'freshFightTime', bought: 'buyFightCount', most: 10_316, kind: 18 },
  revolt: {
    count: 'revoltTimes',
    since: 'freshRevoltTime',
    bought: 'buyRevoltCount',
    most: 10_317,
    kind: 19,
  },
} as const;
/**
 * Both counts come back at the same pace, while each has its own limit in `most`.
 */
const EVERY = 10_314;
/**
 * The order matters: the index of an income also picks its label in `bonuses` and its row of
 * `getSlaveFight`.
 */
const incomes = ['slaveLevyBuff', 'slaveGoldenRoadBuff', 'slaveLevelBuff', 'slaveNotOnlineBuff'] as const;

/** Lords and captives of all servers: at home the best lords, at work those whom the player has caught. */
export default class CatchLoserUI extends ModePanel {
  // Above both pages
  standing!: Label;
  luck!: Node;
  fightTimes!: Label;
  fightLeft!: TimeLine;
  revoltTimes!: Label;
  revoltLeft!: TimeLine;
  orders!: Label;
  rescues!: Label;
  score!: Label;
  bonuses: Label[] = [];
  // At home
  home!: Node;
  spirit!: ItemFace;
  spiritName!: Label;
  switchText!: Label;
  switchButton!: Button;
  ladder!: tableView<CatchLoserContentItem>;
  master!: CaptiveSlot;
  captives: CaptiveSlot[] = [];
  letter!: Node;
  asking!: Node;
  // At work
  work!: Node;
  log!: RichText;
  rows!: tableView<CatchLoserItem>;
  sosDot!: Node;
  /** Between two seasons, in place of both. */
  over!: Node;

  /**
   * The wanted page. It is kept between seasons too, when `draw` shows neither of the two.
   */
  flag: number = Filled.HOME;
  /** An order has brought a line that isn't drawn yet. */
  haveNewLog = false;

  get mode() {
    return {
      title: 'KuaFuLingZhu',
      shop: 63,
      state: state(['getMySlaveInfo'], body => {
        // An answer that comes after closing is still stored, but without a page and a panel that
        // could be drawn.
        if (this.isValid) catchLoserData.init(body, this.flag, this);
        else catchLoserData.init(body);
      }),
    } as const;
  }
  /**
   * With data this is the shared object, and what is written to it stays. Without data each read
   * gives a new empty object, so a change to it is lost.
   */
  get info(): Info {
    return catchLoserData.data ?? {};
  }

  init(_data?: undefined, hub?: ContestHub, atWork = false): void {
    super.init(hub);
    // Only noted here; `start` turns to the page.
    this.flag = atWork ? Filled.WORK : Filled.HOME;
  }

  onLoad(): void {
    super.onLoad();
    this.schedule(() => this.ask(), LOOK_AGAIN);
  }
  start(): void {
    this.changeToContent(this.flag);
  }

  // Pages ------------------------------------------------------------------------------------------------

  /** Shows a page and loads it afresh. */
  changeToContent(page: number): void {
    this.flag = page;
    this.asking.active = false;
    // Known data is drawn before the request, so the player needn't wait for the answer to see the
    // page. Without data only the page itself is switched.
    if (catchLoserData.data) this.draw();
    else this.turnTo(page);
    this.ask();
  }
  initList(): void {
    this.changeToContent(Filled.HOME);
  }
  toWork(): void {
    this.changeToContent(Filled.WORK);
  }
  back(): void {
    if (this.flag === Filled.WORK) this.initList();
    else gameContext.closePanel(this.node);
  }

  private turnTo(page?: number): void {
    this.home.active = page === Filled.HOME;
    this.work.active = page === Filled.WORK;
    // Called without a page it turns both pages off and the view between seasons on.
    this.over.active = !page;
  }

  draw(): void {
    const isOn = catchLoserData.isOpen();
    this.turnTo(isOn ? this.flag : undefined);
    this.drawCounts();
    if (!isOn) {
      // `turnTo` doesn't touch these two, so they are taken away here.
      this.letter.active = this.asking.active = false;
      return;
    }
    if (this.flag === Filled.WORK) {
      this.letter.active = false;
      this.drawLog();
      this.drawRows();
      this.setBeiQiuZhuRed();
      return;
    }
    this.drawSpirit();
    const { rankInfo = [] } = this.info;
    // Always ten lines: with three lords known, the entries from the fourth to the tenth are
    // undefined, and their cells show free places.
    this.ladder.renew({ array: Array.from({ length: PLACES }, (_, i) => rankInfo[i]) });
    this.drawSlots();
    // Either is enough: a request that has just come in, or a number left from before.
    if (catchLoserData.havePlayerSos || catchLoserData.havePlayerSosNum > 0) this.setBeiQiuZhu();
    else this.letter.active = false;
  }

  // Counts -----------------------------------------------------------------------------------------------

  private drawCounts(): void {
    const { info } = this;
    this.grow('fight');
    this.grow('revolt');
    this.orders.string = atLeast0(info.interatTimes);
    this.rescues.string = atLeast0(info.saveTimes);
    // A missing or zero limit is filled in within the shared info itself, because `squeeze` in the
    // lines of work compares with it too.
    info.scoreLimit ||= configured(10_291);
    this.score.string = `${info.todayScore ?? 0}/${info.scoreLimit}`;
    const rows = modelData.getSlaveFight();
    incomes.forEach((income, i) => {
      const isRaised = gameRoleDataManager.roleVo[income] > 0;
      this.bonuses[i]!.string = isRaised ? format(Lang[105379], rows[i]?.param ?? 0) : Lang[100304];
    });
    this.luck.active = info.isLucky === 1;
    // A lord counts first: whether there are captives matters only for a player who has none above
    // him.
    this.standing.string = Lang[info.master ? 105382 : info.slaves?.length ? 105384 : 105383];
  }

  /** Brings a count up to date, and does so again when the next one has come back. */
  private grow(which: keyof typeof turns): void {
    const { count, since, most } = turns[which];
    const now = timeUtil.getCurTime();
    const { info } = this;
    // A count below 0 starts from 0, and a missing start time means that growing begins now.
    const grown = restore(
      Math.max(0, info[count] ?? 0),
      info[since] ?? now,
      configured(most),
      configured(EVERY),
      now,
    );
    // Count and start have to be written back together: with the old start the next call would add
    // the same turns again.
    info[count] = grown.count;
    info[since] = grown.since;
    const [shown, left] =
      which === 'fight' ? [this.fightTimes, this.fightLeft] : [this.revoltTimes, this.revoltLeft];
    shown.string = String(grown.count);
    left.node.active = grown.left > 0;
    // With 300 seconds left at 1000 the line runs to 1300 and then draws both counts again, which
    // begins the next wait. With 0 left there is nothing to wait for, and the line is hidden.
    left.until(grown.left ? now + grown.left : undefined, () => this.drawCounts());
  }

  buy(_touch: unknown, which: keyof typeof turns): void {
    const { count, bought, kind } = turns[which];
    uicreator.showBuyCountUI(kind, this.info[bought] ?? 0, num => {
      // Read afresh, as an answer may have replaced the data while the window was open. The bought
      // turns are noted even if this panel is closed by then; only the drawing is left out.
      const { info } = this;
      info[count] = (info[count] ?? 0) + num;
      info[bought] = (info[bought] ?? 0) + num;
      if (this.isValid) this.drawCounts();
    });
  }

  /** The counts and the newest line, after an order to a captive. */
  setTopInfo2(): void {
    this.drawCounts();
    this.drawLog();
  }

  private drawLog(): void {
    const { newestLog } = this.info;
    this.haveNewLog = false;
    uiUtils.isLinkBoldRichText(
      this.log,
      newestLog ? `${timeUtil.activeUseTime(newestLog.time)}${returnMsg(newestLog)}` : '还没有新的动态',
    );
  }

  // At home ----------------------------------------------------------------------------------------------

  private drawSpirit(): void {
    const { fightBuff = 0, userFightBuff = 0 } = this.info;
    this.spirit.show(fightBuff > 0 ? { id: fightBuff } : undefined);
    this.spiritName.string =
      fightBuff > 0 ? (uiUtils.getItemInfoByXmlId(fightBuff)?.name ?? '') : '还没有战意';
    // Three cases: a spirit in use, a spirit that is switched off, and none at all.
    this.switchText.string = Lang[fightBuff > 0 ? (userFightBuff > 0 ? 105498 : 105497) : 105508];
    this.switchButton.isIdle = fightBuff <= 0;
  }

  refreshSpirit(): void {
    const { refreshFightBuffTimes = 0, hadFreeFightBuff } = this.info;
    // The order of the checks matters. Once the limit is reached nothing is sent, not even a free
    // refresh; below it the free one goes first, and only when that is used up do diamonds come
    // into question.
    if (refreshFightBuffTimes >= configured(10_319)) uicreator.showToast(Lang[105504]);
    else if (hadFreeFightBuff !== 1) this.sendRefresh(Lang[105504]);
    else
      askPrecious(() => this.sendRefresh(Lang[105507]), Lang[105495], [
        '免费次数不足，是否消耗',
        `${configured(10_318)}钻石`,
        '进行刷新？',
      ]);
  }

  /**
   * Result -2 gets another text after a free try than after a paid one, so the caller brings it
   * along.
   */
  private sendRefresh(tooOften: string): void {
    act(this, {
      send: ['refreshFightBuff'],
      ok: ({ id }) => {
        const { info } = this;
        info.hadFreeFightBuff = 1;
        // The free refresh counts towards the limit as well.
        info.refreshFightBuffTimes = (info.refreshFightBuffTimes ?? 0) + 1;
        // An id of 0 is stored too: a refresh that brings nothing leaves the player without the
        // spirit he had.
        info.fightBuff = id;
        uicreator.showToast(Lang[id > 0 ? 105505 : 105506]);
      },
      redraw: () => this.drawSpirit(),
      toasts: { [-1]: Lang[100324], [-2]: tooOften },
    });
  }

  switchSpirit(): void {
    const { fightBuff = 0, userFightBuff } = this.info;
    // Fixed before sending, so the answer notes and tells what was really asked for. A missing
    // value counts as switched off, so the first press switches on.
    const use = userFightBuff === 1 ? 0 : 1;
    act(this, {
      check: () => (fightBuff > 0 ? undefined : Lang[105503]),
      send: ['switchFightBuff', { use }],
      ok: () => {
        this.info.userFightBuff = use;
        uicreator.showToast(Lang[use ? 105500 : 105499]);
      },
      redraw: () => this.drawSpirit(),
      toasts: { other: Lang[use ? 105502 : 105501] },
    });
  }

  private drawSlots(): void {
    const { master, masterIsLucky, slaves = [] } = this.info;
    // Without a lord his whole card is hidden, whereas a missing captive still shows his card as
    // an empty place.
    this.master.node.active = !!master;
    if (master) this.master.show(master, Lang[105381], masterIsLucky === 1);
    this.captives.forEach((slot, i) => {
      const { player, isLucky } = slaves[i] ?? {};
      slot.show(player, Lang[105380], isLucky === 1);
    });
  }

  /** To the page of work, where others are caught; who has no room is told so. */
  goCatching(): void {
    if ((this.info.slaves?.length ?? 0) >= CAPTIVES) uicreator.showToast(Lang[105385]);
    else this.toWork();
  }

  // Captives who ask for help ----------------------------------------------------------------------------

  /** The letter slides in. */
  setBeiQiuZhu(): void {
    // Taken down even if the letter is there already, so the same news doesn't bring it back
    // later; a number in `havePlayerSosNum` still can.
    catchLoserData.havePlayerSos = false;
    // A letter that is there stays where it is; otherwise it would slide in anew each time the
    // home page is drawn.
    if (this.letter.active) return;
    this.letter.active = true;
    this.letter.stopAllActions();
    // Starts to the right by twice its width and moves to 0, 0: a letter 300 wide begins at 600
    // and needs 0.6 seconds.
    this.letter.x = this.letter.width * 2;
    this.letter.runAction(moveTo(SLIDE, 0, 0));
  }
  setBeiQiuZhuRed(): void {
    // Drawn from the stored number alone, so it has to be called again after that number has
    // changed.
    this.sosDot.active = catchLoserData.havePlayerSosNum > 0;
  }
  readLetter(): void {
    this.asking.active = true;
  }
  refuse(): void {
    this.asking.active = false;
  }
  rescue(): void {
    // Turning the page also takes the question away, as `changeToContent` hides `asking`.
    this.toWork();
    this.showRescues();
  }

  // At work ----------------------------------------------------------------------------------------------

  private drawRows(): void {
    const { master, masterIsLucky = 0, myStartTime: beginWorkTime = 0, slaves = [] } = this.info;
    // Always two places: with one captive the second is undefined, and its line offers to catch
    // somebody.
    const captives = Array.from({ length: CAPTIVES }, (_, i) => slaves[i]);
    // The line of the lord counts down the player's own work, so its begin is added to a copy and
    // `master` stays as it came.
    const lord = master && { ...master, beginWorkTime, masterIsLucky };
    this.rows.renew({ array: lord ? [lord, ...captives] : captives, haveZhuRen: !!lord, fatherUI: this });
  }

  showTargets(): void {
    uicreator.showCatchLoserCatchUI(undefined, this);
  }
  showRescues(): void {
    uicreator.showCatchLoserSaveNuLiUI(undefined, this);
  }
  showBeaten(): void {
    uicreator.showCatchLoserBaiJiangUI(undefined, this);
  }
  showRobbers(): void {
    uicreator.showCatchLoserDuoDiUI(undefined, this);
  }

  // Elsewhere --------------------------------------------------------------------------------------------

  showLog(): void {
    uicreator.showCatchLoserCatchLogUI();
  }
  showAwards(): void {
    uicreator.showCatchLoserAwardUI();
  }
  showRanking(): void {
    uicreator.showCatchLoserRankUI();
  }
  showRules(): void {
    uicreator.showHowToPlay2(Lang[RULES]);
  }
  showLuck(): void {
    uicreator.showItemDetial(this.luck, LUCKY, true);
  }

  onDestroy(): void {
    // The store outlives the panel. Without these two lines it would still name a page and a panel
    // that are gone.
    catchLoserData.flag = Filled.CLOSED;
    catchLoserData.fatherUI = undefined;
  }
}
