/*
 * Shows one of two desks, heroes or equipment, and carries a draw from the tap to the panel with
 * its results. The selected tab picks an entry of `desks`, and captions, prices, picture and draw
 * types all follow from it. A tap goes through the question, which may wait for the player, then
 * to the request, and the answer both opens the result panel and redraws the desk. Counts of free
 * and past draws live in the shared `summonVo`, so they can change while the desk is open, and it
 * watches for that. A guide hand is pointed anew whenever the tab, the question or the result
 * panel changes what should be tapped next.
 */
import { DrawType, drawTerms, drawWays, gearDraws, heroDraws, SURE_DRAW } from '~/data/draws';
import globalManager from '~/data/globalManager';
import { imageOf, infoOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import summonVo from '~/data/player/SummonVo';
import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import taskData, { LAST_GUIDED, OFFICER_TASK } from '~/data/stores/TaskData';
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Node, type Sprite, type ToggleGroup } from '~/engine';
import type { recruitSendBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import type AdvertButton from '~/ui/kit/AdvertButton';
import { act } from '~/ui/kit/act';
import type TimeLine from '~/ui/kit/TimeLine';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import { orbDraws } from './CongratulationsPanel';
import type DrawButton from './DrawButton';
import type DrawQuestion from './DrawQuestion';
import { tellNextFree } from './nextFree';

const ADVERT_SLOT = 3;
/** Task of the first title that asks for one more draw. */
const SECOND_DRAW = 42_002;

/** The two tabs: what is drawn for orbs and for diamonds, and what stands there. */
const desks = {
  1: {
    orbs: DrawType.Hero,
    diamonds: DrawType.HeroDiamonds,
    ...heroDraws,
    event: 37,
    picture: 'bg/summon/summon_hero_bg',
  },
  2: {
    orbs: DrawType.Gear,
    diamonds: DrawType.GearDiamonds,
    ...gearDraws,
    event: 38,
    picture: 'bg/summon/summon_equip_bg',
  },
} as const;

/**
 * Only the number of the sure draw comes from the data. The percentages are plain text and have to
 * be edited here.
 */
const rules = (verb: string, sort: string) =>
  `普通${verb}：\nC级${sort} 46%，B级${sort} 36%\nA级${sort} 12%，S级${sort} 6%\n` +
  `钻石${verb}：\nA级${sort} 40%，S级${sort} 50%\nSR级${sort} 8%，SSR级${sort} 2%\n` +
  `每第${SURE_DRAW}次钻石${verb}必得SR级以上${sort}`;

/** The desk at which heroes and equipment are drawn: for orbs, for diamonds, and once a day for nothing. */
export default class SummonUI extends Component {
  readonly topBar = 'common_summon';
  readonly litButton = 4;
  tabs!: ToggleGroup;
  dots: Node[] = [];
  picture!: Sprite;
  /** Holds the time of the event. */
  event!: Node;
  eventTime!: TimeLine;
  sureVerb!: Label;
  sureCount!: Label;
  sureKind!: Label;
  buysOrbs!: Label;
  buysDiamonds!: Label;
  orb!: Sprite;
  held!: Label;
  orbs!: DrawButton;
  one!: DrawButton;
  ten!: DrawButton;
  freeTime!: Label;
  advert!: AdvertButton;
  question!: DrawQuestion;
  close!: Node;

  isSelect: 1 | 2 = 1;
  /**
   * Set only while the countdown to the next free draw runs.
   */
  private stopClock?: () => void;
  /** The free draws by which the prices were told. */
  private told = 0;

  /** 2 opens the desk for equipment. */
  init(tab?: number): void {
    // Anything but 2, a missing tab included, opens the desk for heroes.
    this.isSelect = tab === 2 ? 2 : 1;
    summonVo.listUI = this;
  }

  private get desk() {
    return desks[this.isSelect];
  }
  private get free(): number {
    // The assertions rely on both diamond types naming a `free` field in `drawWays`; the type
    // checker won't tell if one stops doing so.
    return summonVo[drawWays[this.desk.diamonds]!.free!];
  }

  onLoad(): void {
    // It brings a free draw
    onNewDay(this, () => this.refresh());
  }
  onEnable(): void {
    // The hand points at a different button while the question is open, so it has to move when
    // that opens or closes.
    this.question.changed = () => this.refreshGuide();
    this.refresh();
    this.guideSoon();
  }

  onDisable(): void {
    taskData.newTask?.removeHand(this);
  }

  /** The cards of a desk that has closed can use up a free draw, too. */
  update(): void {
    // Runs each frame but redraws once per change: if the count falls from 1 to 0, `refresh` notes
    // 0 and the next frames find nothing to do.
    if (this.free !== this.told) this.refresh();
  }

  selectHander(_toggle: unknown, tab: number): void {
    if (tab === this.isSelect) return;
    this.isSelect = tab === 2 ? 2 : 1;
    this.refresh();
    this.guideSoon();
  }

  // What the desk shows

  refresh(): void {
    const { desk, free } = this;
    // Has to be noted on every refresh, or `update` would redraw the desk each frame.
    this.told = free;
    const drawn = summonVo[drawWays[desk.diamonds]!.drawn!];
    const orbs = orbDraws(desk.orbs);
    const costOf = (type: number, count: number) => drawTerms(type, count, summonVo).cost;
    commonUtil.resetToggleState(2, this.tabs, this.isSelect);
    this.loadBigImg();
    this.sureVerb.string = `再${desk.verb}`;
    this.sureCount.string = String(SURE_DRAW - drawn);
    this.sureKind.string = desk.sort;
    const buys = this.isSelect === 1 ? '购买1000金币' : '购买1000英雄经验';
    this.buysOrbs.string = this.buysDiamonds.string = buys;
    uiUtils.loadItemIcon(imageOf(infoOf(costOf(desk.orbs, 1).id)), this.orb);
    this.held.string = `x${this.orbsOf(this.isSelect)}`;
    this.orbs.show(`${desk.verb}${orbs}次`, costOf(desk.orbs, orbs), this.orbsOf(this.isSelect) > 0);
    this.one.show(`${desk.verb}1次`, costOf(desk.diamonds, 1), free > 0);
    this.ten.show(`${desk.verb}10次`, costOf(desk.diamonds, 10));
    this.advert.show({
      type: this.isSelect,
      slot: ADVERT_SLOT,
      isIdle: free > 0,
      // What an advert brings takes the same path as a paid draw, under the diamond type of the
      // desk this refresh was for.
      given: body => this.showDrawn(desk.diamonds, body),
    });
    this.tellFree();
    this.refreshRed();
  }

  private orbsOf(tab: 1 | 2): number {
    // Only the id of the price is used, so an empty state will do in place of `summonVo`.
    return packageData.getItemNumByXmlId(drawTerms(desks[tab].orbs, 1, {}).cost.id);
  }

  refreshRed(): void {
    // Both tabs are told, not just the open one; tab 1 has its dot at index 0. Orbs held or a free
    // diamond draw light it.
    for (const tab of [1, 2] as const)
      this.dots[tab - 1]!.active = this.orbsOf(tab) > 0 || summonVo[drawWays[desks[tab].diamonds]!.free!] > 0;
    gameContext.mainCity?.refreshSummonRed?.();
  }

  /** Free draws, or the time until the next. */
  private tellFree(): void {
    // The old countdown stops first, otherwise each refresh would leave one more writing to the
    // same label.
    this.stopClock?.();
    this.stopClock = undefined;
    if (this.free > 0) this.freeTime.string = `免费次数：${this.free}`;
    else this.stopClock = tellNextFree(this, this.freeTime);
  }

  /** While more is drawn here for an event, its own picture and its time. */
  private loadBigImg(): void {
    const { event, picture } = this.desk;
    // `downTime` is used as time left, counted from now. Missing or 0 means no event: the plain
    // picture, and no clock. Otherwise heroes get `bg/summon/summon_hero_bg_2`, and this runs
    // again when the time is up.
    const end = activeData.getInfoByType(event)?.downTime;
    uiUtils.loadItemIcon(end ? `${picture}_2` : picture, this.picture);
    this.event.active = !!end;
    if (end) this.eventTime.until(timeUtil.getCurTime() + end, () => this.loadBigImg());
  }

  // Draws

  drawOrbs(): void {
    // The count is worked out again at the tap, not taken from the caption.
    this.ask(this.desk.orbs, orbDraws(this.desk.orbs));
  }
  drawOne(): void {
    this.ask(this.desk.diamonds, 1);
  }
  drawTen(): void {
    this.ask(this.desk.diamonds, 10);
  }

  private ask(type: number, count: number): void {
    const draw = () => this.requestServerMethod(type, count);
    // `draw` also stands in for `lacks`: when the price can't be paid, the check in
    // `requestServerMethod` finds that out and shows the ways to get more.
    this.question.ask(drawTerms(type, count, summonVo), draw, draw);
  }

  /** Draws without asking; what is missing is told here. */
  requestServerMethod(type: number, num: number): void {
    const { cost } = drawTerms(type, num, summonVo);
    const tellWays = () => uicreator.showInsufficientPanel(cost.id, () => gameContext.closePanel(this.node));
    Object.assign(summonVo, { nowType: type, nowNum: num });
    act(this, {
      check: () => {
        // Holding exactly the price is enough, and a price of 0 passes with nothing held.
        if (packageData.getItemNumByXmlId(cost.id) >= cost.num) return undefined;
        tellWays();
        return '';
      },
      send: ['recruitSend', { type, num }],
      ok: body => this.showDrawn(type, body),
      failed: result => {
        // The server can still find too little after the check here has passed; the player then
        // sees the same panel.
        if (result === -1000) tellWays();
      },
    });
  }

  private showDrawn(
    type: number,
    {
      rewardList,
      extraRewardItemVoList: bought,
    }: Pick<recruitSendBack, 'rewardList' | 'extraRewardItemVoList'>,
  ): void {
    // Ways without a `drawn` field hand the panel no count.
    const { drawn } = drawWays[type]!;
    globalManager.receiveNoShow(bought);
    uicreator.showCongratulationsPanel(
      bought[0],
      rewardList,
      drawn && summonVo[drawn],
      type,
      count => this.requestServerMethod(type, count),
      () => {
        // Asked again when this callback runs, since the desk may have been closed in the
        // meantime.
        if (this.isValid) this.guideSoon();
      },
    );
    // The answer can come after the desk is gone; then only the main city's mark is brought up to
    // date.
    if (this.isValid) this.refresh();
    else gameContext.mainCity?.refreshSummonRed?.();
  }

  // What leads elsewhere

  /** Who or what the pool for orbs, or for diamonds, can bring. */
  showOrbsPool(): void {
    uicreator.showBrowse(this.desk.orbs);
  }
  showDiamondsPool(): void {
    uicreator.showBrowse(this.desk.diamonds);
  }
  show_zrtj(): void {
    uicreator.showBrowse_zrtj();
  }
  detilBtn(): void {
    uicreator.showHowToPlay(rules(this.desk.verb, this.desk.sort));
  }

  // The first guide

  private guideSoon(): void {
    // Several calls within the delay leave one timer, which starts over from the last of them.
    this.unschedule(this.refreshGuide);
    this.scheduleOnce(this.refreshGuide, 0.2);
  }

  /**
   * An arrow kept in a field, so that scheduling and unscheduling name the same function and
   * `this` stays bound.
   */
  readonly refreshGuide = (): void => {
    const [task] = taskData.ordinaryTask;
    const point = (target: Node, text: string, side = 0) =>
      taskData.newTask?.refreshHand(this, undefined, target, side, text);
    if (!task || task.taskId > LAST_GUIDED) return;
    if (![1001, 1004, OFFICER_TASK].includes(task.taskId)) return;
    const second = taskData.officeTask.find(({ taskId }) => taskId === SECOND_DRAW);
    // Task 1001 with status 0 still needs a draw; with status 1 the hand goes to the close button.
    // `OFFICER_TASK` also needs the second-draw task to be present with status 0.
    const isToDraw = !task.status && (task.taskId !== OFFICER_TASK || second?.status === 0);
    if (!isToDraw) {
      point(this.close, Lang[101144]);
      return;
    }
    const tab = task.taskId === 1004 ? 2 : 1;
    const texts: Record<number, string> = { 1001: '钻石召唤一次', 1004: '钻石寻宝一次' };
    // The order matters: an open question comes first, then the right tab, then the button. For
    // task 1004 with heroes open, the hand points at the second tab, and once that is chosen at
    // the single diamond draw.
    if (this.question.node.active) point(this.question.sure, '点击召唤', 1);
    else if (tab !== this.isSelect)
      point(this.tabs.node.children[tab - 1]!, tab === 2 ? '点击装备寻宝' : '点击召唤');
    else point(this.one.press, texts[task.taskId] ?? '点击召唤');
  };
}
