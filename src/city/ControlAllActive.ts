import config from '~/boot/config';
import activeData, { type ActivityInfo } from '~/data/stores/activeData';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import { Catcher, Component, type Label, type Node } from '~/engine';
import { guard } from '~/engine/guard';
import gameContext from '~/ui/gameContext';
import type ActivityItem from './ActivityItem';
import { type ActivityButton, activityButtons, isShown } from './activityButtons';
import { isActiveShopShow } from './activityShop';

/** Places in the row. With more buttons than that the last place unfolds the rest. */
const ROW = 7;

/** Buttons of the events for draws, and of the supreme gifts. */
const byType: { [type: number]: string } = {
  10: 'equip_btn',
  11: 'heroCall_btn',
  12: 'gemCall_btn',
  13: 'runeCall_btn',
  101: 'supremeGiftBag_btn',
};

/** The city's buttons for events and offers: one row, from which the others unfold. */
export default class ControlAllActive extends Component {
  cells!: Node;
  /** As many as there are activities, in their order. */
  items: ActivityItem[] = [];
  more!: Node;
  moreT!: Label;
  moreRed!: Node;
  /** Behind the unfolded buttons: their ground, and what folds them at a touch beside them. */
  ground!: Node;
  beside!: Node;

  /** The old player's account is bound already. */
  isBind = false;
  /** Those that stand in the city, with the end of their clock. */
  private readonly shown = new Map<ActivityButton, number>();
  /** The state of the event for which a dot was last asked for. */
  private readonly asked = new Map<ActivityButton, ActivityInfo | undefined>();
  private isOpen = false;

  onLoad(): void {
    this.schedule(this.goOn, 1);
    // A tap beside the buttons also does what it was meant for; one between them does nothing
    this.beside.addComponent(Catcher).swallow = false;
    this.beside.on('touchend', this.fold);
    this.ground.addComponent(Catcher);
  }

  /** Clocks may have ended while the city was covered. */
  onEnable(): void {
    this.goOn();
  }

  /** Looks at all again. Whoever changed something may call it at any time: what is as it was stays untouched. */
  init = (): void => {
    for (const button of activityButtons) this.look(button);
    this.lay();
  };

  private item(button: ActivityButton): ActivityItem {
    return this.items[activityButtons.indexOf(button)]!;
  }

  private hasEnded(button: ActivityButton): boolean {
    const end = this.shown.get(button);
    return !!end && end <= timeUtil.getCurTime();
  }

  private look(button: ActivityButton): void {
    // Whoever looks first, things go on once
    if (this.hasEnded(button)) {
      this.shown.set(button, 0);
      guard(button.over, undefined);
    }
    // A feature in trouble counts as off
    if (!guard(isShown, undefined, button)) {
      if (this.shown.delete(button)) guard(button.gone, undefined);
      this.asked.delete(button);
      return;
    }
    const item = this.item(button);
    this.shown.set(button, item.show(button));
    const isLit = button.isLit?.();
    if (isLit !== undefined) item.red.active = !!isLit;
    const event = activeData.dic.get(button.type ?? 0);
    if (button.askDot && (!this.asked.has(button) || this.asked.get(button) !== event)) {
      this.asked.set(button, event);
      button.askDot(item.red);
    }
  }

  /** Where a clock has ended, things go on, and another offer may take its place. */
  private goOn = (): void => {
    if ([...this.shown.keys()].some(button => this.hasEnded(button))) this.init();
  };

  private lay(): void {
    const row = activityButtons.filter(button => this.shown.has(button));
    const fits = row.length <= ROW;
    if (fits) this.isOpen = false;
    activityButtons.forEach((button, i) => {
      const place = row.indexOf(button);
      this.items[i]!.node.active = place >= 0 && (fits || this.isOpen || place < ROW - 1);
    });
    this.more.active = !fits;
    this.moreT.string = this.isOpen ? '收起' : '更多';
    this.ground.active = this.beside.active = this.isOpen;
    this.ground.height = Math.ceil((row.length + 1) / ROW) * (this.more.height + 3) + 18;
    this.node.active = row.length > 0 && !config.isAudit;
  }

  /** What is folded away still tells that something waits. */
  lateUpdate(): void {
    const isWaiting = (button: ActivityButton) =>
      !this.item(button).node.active && this.item(button).red.active;
    this.moreRed.active = [...this.shown.keys()].some(isWaiting);
  }

  unfold(): void {
    this.isOpen = !this.isOpen;
    this.lay();
  }

  fold = (): void => {
    if (this.isOpen) this.unfold();
  };

  // One button alone

  private readonly byName = (name: string) => activityButtons.find(button => button.name === name);

  /** Looks at some buttons again. */
  private again(...names: string[]): void {
    for (const name of names) this.look(this.byName(name)!);
    this.lay();
  }

  /** The red dot of a button; others light it where the button doesn't by itself. */
  dot = (name: string): Node | undefined => {
    const button = this.byName(name);
    return button && this.item(button).red;
  };

  private light(name: string, isLit: boolean): void {
    const dot = this.dot(name);
    if (dot) dot.active = isLit;
  }

  isShown = (name: string): boolean => this.shown.has(this.byName(name)!);

  /** Takes a button away whose offer was just used up, until all are looked at again. */
  refreshPos = (name?: string): void => {
    const button = name && this.byName(name);
    if (button) this.shown.delete(button);
    this.lay();
  };

  /** The city's view has changed. */
  refreshSortNode = (): void => this.fold();

  refreshRed = (type: number): void => {
    const button = this.byName(byType[type] ?? '');
    if (button) this.asked.delete(button);
    if (button) this.again(button.name);
  };
  closeRed = (type: number): void => {
    if (type === 101) this.refreshPos(byType[type]);
    else this.light(byType[type] ?? '', false);
  };
  totalRechargeRed = (isLit?: boolean): void => {
    if (isLit !== undefined) this.light('totalRecharge_btn', isLit);
    else {
      this.asked.delete(this.byName('totalRecharge_btn')!);
      this.again('totalRecharge_btn');
    }
  };
  accessWayCheckRed = (isLit: boolean): void => this.light('accessWay_btn', isLit);
  freshSvip = (isLit: boolean): void => this.light('svip_Btn', isLit);
  superLottoRed = (): void => this.again('superLotto_btn');
  childActiveRed = (): void => this.again('childActive_btn');
  godsRaceRed = (): void => this.again('godRace_btn');
  refreshMergeActivityRed = (): void => this.again('mergeAcivity_btn');
  refreshHolidayActivityRed = (): void => this.again('holidayAcivity_btn');
  refreshGatePassActivityRed = (): void => this.again('gatePassAcivity_btn');
  rollingDrawCheckRed = (): void => this.again('rollingDraw_btn');

  sevenDay = (): void => this.again('carnivalSevenDays_btn', 'halfMonth_btn');
  firstFlushState = (): void =>
    this.again('firstFlush_btn', 'newSuitfirstFlush_btn', 'todayPreferential_btn');
  newSuitfirstFlushState = this.firstFlushState;
  todayPreferential = this.firstFlushState;
  showOneRMBBtn = (): void => this.again('oneRMBBtn');
  freshZeroBuy = (): void => this.again('zeroBuy_btn');
  refreshMoneyWingsBtn = (): void => this.again('moneyWings_btn');
  loopGift = (): void => this.again('loopLevy', 'loopLevel');
  OnlineGiftsTime = (): void => this.again('onlineGifts_btn');
  refreshVipSupply = (): void => this.again('vipSupply_btn');
  updataCrossDayTask = (): void => this.again('crossDayTask_btn', 'mainBoss');
  refreshBoss = (): void => this.again('mainBoss');
  refreshSiege = (): void => this.again('wangNode');
  upDataCrossDayProgress = (): void => this.again('crossDayTask_btn');

  /** Unless it is silent, an offer that has just come opens its panel when the city is free. */
  refreshFlySky = (silent = false): void => {
    this.again('flySky_btn');
    const city = gameContext.mainCity;
    if (city && !silent && this.isShown('flySky_btn')) city.isFlySky = true;
  };

  refreshLimitActivity = (): void => this.again('limitActivities_btn');

  /** Their dot goes out for this run once they were looked at. */
  seeZeroGifts = (): void => {
    activeData.hasSeenZeroGifts = true;
    this.again('zeroGift_btn');
  };

  /** The dot stays until it was seen. */
  refreshJumpCopy = (isSeen = false): void => {
    if (isSeen) this.light('jumpCopy_btn', false);
    else this.again('jumpCopy_btn');
  };

  refreshVipLimit = (drawId?: number, totalMoney?: number): void => {
    if (drawId !== undefined) wildBossData.activityVipLimitBuyDrawId = drawId;
    if (totalMoney !== undefined) wildBossData.activityVipLimitBuyTotalMoney = totalMoney;
    this.again('vipLimitBuy_btn');
  };
  refreshVipLimitMainRed = (drawId?: number, hadDraw?: number, totalMoney?: number): void => {
    if (hadDraw !== undefined) wildBossData.activityVipLimitBuyHadDraw = hadDraw;
    this.refreshVipLimit(drawId, totalMoney);
  };

  refreshForHelpTime = (): void => gameContext.mainCity?.MainTimeManager?.countHelp?.();

  readonly isActiveShopShow = isActiveShopShow;

  // What panels read and write here

  /** Seconds left of the super recharge's step. */
  get superDiff(): number {
    return activeData.superRechargeEndTime - timeUtil.getCurTime();
  }
  set superDiff(seconds: number) {
    activeData.superRechargeEndTime = timeUtil.getCurTime() + seconds;
    this.showOneRMBBtn();
  }
  /** 1 while the supreme gifts stand here. */
  get supermeGift(): number {
    return Number(this.isShown('supremeGiftBag_btn'));
  }
}
