import { good } from '~/net/good';
import type {
  ActivityConfigVo,
  getActivityData2Back,
  getActivityDataBack,
  getRechargeActivityInfoBack,
  updateRechargeActivity,
} from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import { gradedName, inLog, starColour, writeValue } from '~/ui/tools/commonUtil/logs';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { canClaim } from '../events/claims';
import { isDue, ladderOf, ladders, rowsOf } from '../events/ladders';
import { infoOf } from '../itemKinds';
import { DailyCall } from '../kit/dailyCall';
import { Followers } from '../kit/followers';
import { join } from '../kit/join';
import { addId, readIds } from '../kit/textLists';
import modelData from '../modelData';
import { stores, write } from '../stores';
import timeUtil from '../timeUtil';
import { addEffect, heroEffect, imgEffect } from './prizeGlow';
import { firstRules, laterRules, namesOf, type RuleName, rules, tabs } from './tabDots';

/** An open activity; `downTime` holds the seconds left since the last look-up. */
export type ActivityInfo = ActivityConfigVo & { downTime?: number };

/** The dot of an event's tab: lit while `state` is true or a count. */
interface TabDot {
  state: boolean | number;
  type: number;
}

/** The server's record, as far as it was told. */
export type Told = Partial<Omit<getActivityDataBack, 'rechargeInfo'>> & {
  rechargeInfo?: Partial<getRechargeActivityInfoBack>;
};

const SUPREME_GIFTS = 101;
/** The city's dots take 1 for lit and 2 for dark. */
const lit = (isOn: boolean): 1 | 2 => (isOn ? 1 : 2);

/** Claims of the three box events: the log of each and its dot. */
const boxLogs = {
  70: ['sixstarBoxRewardLog', 'refresh_70'],
  71: ['luckBoxRewardLog', 'refresh_71'],
  72: ['dragonBoxRewardLog', 'refresh_72'],
} as const;

/**
 * Which timed events are open: the server's list decides, not the clock. Also what was recharged and spent for
 * them, and from that the red dots of their tabs.
 */
class ActiveData {
  /** In the order of the server's list, one a type. */
  activityInfoList: ActivityInfo[] = [];
  /** By type; also holds what was pushed since the list came. */
  dic = new Map<number, ActivityInfo>();
  /** State of recharging and spending. The events' panels write here what they change. */
  serverData: Told = {};
  /** The rest of it, which is asked for later. */
  activeData2?: Partial<getActivityData2Back>;
  /** Dots of the events' tabs; others address them by their place. */
  statusList: TabDot[] = [];

  /** 1 once the first recharge is done. */
  haveFirst = 0;
  /** End of the second month card. */
  buyedLiveCard = 0;
  /** Which of its three days the gift for the first recharge has reached; 0 while it doesn't run. */
  firstRechargeGiftOpen = 0;
  /** Midnight of each of those days, 0 for a claimed one. */
  firstRechargeGiftLog = '0,0,0';
  /** Step of the one-coin offers that the player has reached, and its end. */
  superRechargeId = 0;
  superRechargeEndTime = 0;
  talentRewardGroup = 1;
  consumeSum = 0;
  consumeRechargeSum = 0;
  consumeLog = '';
  bossCommingGroup = 0;
  bossCommingStage = 0;
  TodaySpecialdailyFlag?: number;

  // What panels keep here for each other
  /** Missing cards are bought along with a shot. */
  isTalentAward = false;
  /** The list of single recharges opens at its end. */
  isEveryDayPre = false;
  hasSeenZeroGifts = false;
  /** VIP levels whose gift was bought. */
  superKacLog: readonly number[] = [];
  /** To the rewards for the day's recharges. */
  private readonly everyDayChargeCall = new DailyCall();
  /** The open panel of events, and the open one of boxes. */
  activeUI?: { refreshSelect?(): void; initlist?(tab: number): void };
  private readonly followers = new Followers();
  isSixUI?: { readonly isValid?: boolean; refreshRed?(): void };

  // What was bought, in that record
  get weeklyGiftLog(): string {
    return this.activeData2?.weeklyGiftLog ?? '';
  }
  get monthGiftLog(): string {
    return this.activeData2?.monthGiftLog ?? '';
  }
  get magicShopLog(): string {
    return this.activeData2?.magicShopLog ?? '';
  }

  initDataList(list: readonly ActivityConfigVo[] = []): void {
    this.dic = new Map();
    for (const info of list) if (!this.dic.has(info.type)) this.dic.set(info.type, info);
    this.activityInfoList = [...this.dic.values()];
  }

  /** A single activity that opened or changed since the last list. */
  updateInfo(info: ActivityConfigVo): void {
    this.dic.set(info.type, info);
  }

  judgeActiveOnByType(type: number): boolean {
    return this.dic.has(type);
  }

  getInfoByType(type: number): ActivityInfo | undefined {
    const info = this.dic.get(type);
    if (info) info.downTime = Math.max(0, info.endTime - timeUtil.getCurTime());
    return info;
  }

  getActiveList(): ActivityInfo[] {
    return this.activityInfoList;
  }

  /** Rows of the open activities that are worth showing first, the hottest on top. */
  getHotActivityList() {
    const open = new Set(this.activityInfoList.map(info => info.type));
    return Object.values(modelData.getActivityConfigs())
      .filter(row => row.star && open.has(row.id))
      .sort((a, b) => b.star - a.star);
  }

  initTodaySpecial(body: { dailyFlag?: number }): void {
    this.TodaySpecialdailyFlag = body.dailyFlag;
  }

  /** After every payment: the server's state comes anew, and city and panels are drawn from it. */
  askServerData(known?: () => void): void {
    serviceProxy.getActivityData(({ head, body }) => {
      if (head.result !== 1) {
        uicreator.showToast(Lang[100358]);
        return;
      }
      stores.RechargeInfo?.init(body.rechargeInfo ?? {});
      this.initServerData(body);
      known?.();
    });
  }

  /** Draws a panel whenever a part of that state has come, also after a new sign-in: a payment may have gone unheard. */
  readonly follow = this.followers.follow;

  /** Starts anew with the server's state of recharging. */
  initServerData(body: Told): void {
    this.serverData = body;
    const { rechargeInfo: info = {} } = body;
    this.bossCommingGroup = body.bossCommingGroup ?? 0;
    this.bossCommingStage = body.bossCommingStage ?? 0;
    this.consumeSum = body.consumeSum ?? 0;
    this.consumeRechargeSum = body.consumeRechargeSum ?? 0;
    this.consumeLog = body.consumeLog ?? '';
    this.talentRewardGroup = body.talentRewardGroup || 1;
    this.buyedLiveCard = info.monthcard2EndTime ?? 0;
    this.haveFirst = info.first ?? 0;
    this.superRechargeId = info.superRechargeId ?? 0;
    this.superRechargeEndTime = info.superRechargeEndTime ?? 0;
    this.firstRechargeGiftOpen = info.firstRechargeGiftOpen ?? 0;
    if (this.firstRechargeGiftOpen > 0) info.firstRechargeGiftLog = this.giftDays(info.firstRechargeGiftLog);
    this.firstRechargeGiftLog = info.firstRechargeGiftLog || '0,0,0';
    write(stores.WildBossData, {
      vipLimitEndTime: body.activityVipLimitBuyEndTime ?? 0,
      activityVipLimitBuyTotalMoney: body.activityVipLimitBuyTotalMoney,
      activityVipLimitBuyDrawId: body.activityVipLimitBuyDrawId,
      activityVipLimitBuyHadDraw: body.activityVipLimitBuyHadDraw,
    });

    const buttons = gameContext.mainCity?.controlAllActive;
    buttons?.showOneRMBBtn?.();
    buttons?.firstFlushState?.();
    if (buttons?.supermeGift) buttons.refreshRed?.(SUPREME_GIFTS);

    this.statusList = tabs.map(([type]) => ({ state: false, type }));
    this.look(...namesOf(firstRules));
    this.refreshEveryDayChargeRed();
    this.getActiveInfo2();
    this.followers.tell();
  }

  /** The three days of the gift for the first recharge; the server tells which of them are claimed. */
  private giftDays(claimed?: string): string {
    const today = this.firstRechargeGiftOpen;
    if (today > 3) return '';
    const taken = readIds(claimed, ',');
    return [1, 2, 3].map(day => (taken.includes(day) ? 0 : timeUtil.getZoreTime(day - today))).join(',');
  }

  getActiveInfo2(): void {
    serviceProxy.getActivityData2(
      good(body => {
        this.activeData2 = { ...body, superTotalIndex: 0 };
        this.look(...namesOf(laterRules));
        this.refreshEveryDayChargeRed();
        this.followers.tell();
      }),
    );
  }

  // Dots of the tabs

  /** Looks at the dots of some events again. */
  look(...names: RuleName[]): void {
    for (const name of names) {
      const state = rules[name](this);
      const dot = this.statusList[tabs.findIndex(([, rule]) => rule === name)];
      if (dot && state !== undefined) dot.state = state;
    }
    this.refreshMainCityRed();
  }

  getStateByType(type: number): boolean | number | undefined {
    return this.statusList.find(dot => dot.type === type)?.state;
  }

  /** An event's panel tells whether something can be claimed there. */
  changeStatus(type: number, state: boolean | number): void {
    for (const dot of this.statusList) if (dot.type === type) dot.state = state;
    this.refreshMainCityRed();
  }

  /** Tells the open panels, and the two buttons of the city behind which the tabs are: only listed ones count. */
  refreshMainCityRed(): void {
    this.activeUI?.refreshSelect?.();
    if (this.isSixUI?.isValid) this.isSixUI.refreshRed?.();
    const hub = gameContext.mainCity;
    hub?.refreshActive?.(lit(!!stores.eventHubs?.isLit('active')));
    hub?.refreshRechargeActive?.(lit(!!stores.eventHubs?.isLit('recharge')));
  }

  // Buttons of the city with a dot of their own

  refreshEveryDayChargeRed(): void {
    const { dailyTotal2 = 0, dailyTotal2Log } = this.serverData;
    const steps = rowsOf(ladders.today, this.serverData);
    const isReached = steps.slice(0, 2).some(({ needCharge }) => needCharge <= dailyTotal2);
    const isWorthALook = steps.length > 0 && (isReached || this.everyDayChargeCall.isDue);
    const isLit = isWorthALook && (!dailyTotal2Log || isDue(ladders.today, this.serverData));
    this.changeActiveRed(4, lit(isLit));
  }

  /** Until tomorrow only a reward that waits lights its button. */
  seeEveryDayCharge(): void {
    this.everyDayChargeCall.see();
    this.refreshEveryDayChargeRed();
  }

  refreshSummonHeroRebateRed(): void {
    this.refreshRebate(45);
  }
  refreshSummonEquipRebateRed(): void {
    this.refreshRebate(46);
  }
  private refreshRebate(type: 45 | 46): void {
    if (this.judgeActiveOnByType(type)) {
      this.changeActiveRed(type - 40, lit(isDue(ladderOf(type)!, this.serverData)));
    }
  }
  updataSummonRebate({ type, total }: Pick<updateRechargeActivity, 'type' | 'total'>): void {
    if (type === 45) {
      this.serverData.innHeroTimes = total;
      this.refreshSummonHeroRebateRed();
    } else {
      this.serverData.innEquipTimes = total;
      this.refreshSummonEquipRebateRed();
    }
  }

  /** Tells the city a dot: 4 of the daily recharge, 5 and 6 of the rebates for draws. */
  changeActiveRed(kind: number, state: 1 | 2): void {
    const hub = gameContext.mainCity;
    if (kind === 4) hub?.refreshEveryDayCharge?.(state);
    if (kind === 5) hub?.refreshSummonHeroRebate?.(state);
    if (kind === 6) hub?.refreshSummonEquipRebate?.(state);
  }

  // Claims

  /** Notes a box that was claimed. */
  addAllLogInfo(type: number, id: number): void {
    if (!(type in boxLogs)) return;
    const [log, rule] = boxLogs[type as keyof typeof boxLogs];
    write(this.activeData2, { [log]: addId(this.activeData2?.[log], id) });
    this.look(rule);
  }

  /** Marks the rows that were claimed and puts them last. */
  getAllTaskByType<R extends { id: number; haveGet?: boolean }>(
    claimed: readonly (number | string)[],
    rows: R[],
  ): R[] {
    const ids = new Set(claimed.map(Number));
    for (const row of rows) row.haveGet = ids.has(row.id);
    return rows.sort((a, b) => Number(a.haveGet) - Number(b.haveGet) || a.id - b.id);
  }

  /** How often the reward for recharging an amount at once can be claimed. */
  findbycharge(amount: number): number | undefined {
    const { singleModelIndex } = this.serverData;
    return modelData
      .getRechargeActivitysByType(5)
      .find(({ index, needCharge }) => index === singleModelIndex && needCharge === amount)?.times;
  }

  /** A reward waits for days on which enough was recharged. */
  getOverflowRew(): boolean {
    const { superTotalIndex = 0, superTotalDays, superTotalDaysLog } = this.activeData2 ?? {};
    const steps = modelData
      .getSuperRewardByGroupId(superTotalIndex)
      .map(({ id, days }) => ({ id, needCharge: days }));
    return canClaim(steps, superTotalDays, superTotalDaysLog);
  }

  /** Offers the first recharge while it is still to do; answers whether it is when only asked. */
  requestFirstChargeUI(onlyAsks = false): boolean {
    const isToDo = !this.haveFirst;
    if (isToDo && !onlyAsks) uicreator.showFirstRechargeUI();
    return isToDo;
  }
}

const events = new ActiveData();
/** `refresh_6()` and the like: each looks at one event's dot again. */
const refreshes = Object.fromEntries(namesOf(rules).map(name => [name, () => events.look(name)])) as Record<
  RuleName,
  () => void
>;

export type { ActiveData };

/** What events' logs are written with. */
const logs = {
  checkTwoMsg: (value: string | number, isRich = false) => writeValue(String(value), inLog, isRich),
  getColorByStar: (star: number) => starColour(star),
  getInfoById: (id: number) => infoOf(id),
  getName: gradedName,
};
export default join(events, refreshes, logs, { imgEffect, heroEffect, addEffect });
