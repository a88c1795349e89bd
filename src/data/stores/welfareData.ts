import config from '~/boot/config';
import type { Classes } from '~/modules.generated';
import type { getWelfareRecordBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { isFeastOpen } from '../events/feasts';
import { isFree, modes, pointRewards } from '../events/roulette';
import gameRoleDataManager from '../gameRoleDataManager';
import { DailyCall } from '../kit/dailyCall';
import { Followers } from '../kit/followers';
import { join } from '../kit/join';
import { readIds } from '../kit/textLists';
import modelData from '../modelData';
import rechargeInfo from '../player/RechargeInfo';
import { stores } from '../stores';
import timeUtil from '../timeUtil';
import activeData from './activeData';

const role = () => gameRoleDataManager.roleVo;
/** The growth fund pays every ten levels, up to this one. */
const FUND_UNTIL = 80;
const BOX_DAYS = 7;
const TREASURE = 58;
const GOLD_FROM_VIP = 2;

const followers = new Followers();

/** What the player took and bought of welfare, and what waits behind the tabs of its hub. */
class WelfareData {
  lastEmperorFeastTime = 0;
  lastNormalTunFreeTime = 0;
  lastSuperTunFreeTime = 0;
  /** Rewards for points of the wheel that were taken. */
  luckRouletteSourceRewardLogList: readonly number[] = [];

  signInToday = false;
  signInDays = 0;
  /** Boxes for days of signing in that were taken. */
  totalSighInRewardLog: readonly number[] = [];

  /** Free draws of coins left. */
  coinsExchangeFreeCount = 0;

  superStoneDailyShopIndex = 0;
  superStoneDailyShopLog = '';
  superStoneWeekShopIndex = 0;
  superStoneWeekShopLog = '';
  levelEndTime = '';
  levelGiftLog = '';

  /** VIP levels whose gift of today was taken. */
  vipDailyGiftLog: readonly number[] = [];
  /** Zero gifts that were bought, by their ids. */
  zeroGiftLogs: readonly number[] = [];
  /** Rewarded adverts watched today, by kind. */
  advertising: Partial<Record<number, number>> = {};

  /** What waits behind each tab, by its number. */
  statusList: { [tab: number]: boolean } = {};
  /** The open hub. */
  welfareUI?: Classes['WelfareUI'];
  /** To the diamonds of the stages, for who can't take them yet. */
  goldCall = new DailyCall();

  // These stand in the records that others fill, too

  /** VIP levels whose gift was bought. */
  get superKacLog(): readonly number[] {
    return activeData.superKacLog;
  }
  set superKacLog(levels: readonly number[]) {
    activeData.superKacLog = levels;
  }
  /** The player has been to a feast. */
  noteFeast(time: number): void {
    this.lastEmperorFeastTime = time;
    this.look(3);
  }
  noteKac(level: number): void {
    this.superKacLog = [...this.superKacLog, level];
    this.look(1);
  }
  get growthFundFlag(): number {
    return rechargeInfo.growthFundFlag;
  }
  get growthFundLogList(): readonly number[] {
    return rechargeInfo.growthFundLog;
  }

  /** Draws a panel whenever the server has told the record anew. */
  get follow() {
    return followers.follow;
  }

  /** Starts anew with the server's record. */
  initFirst(record: Partial<getWelfareRecordBack>): void {
    const { growthFundFlag, growthFundLogList, vipDailyGiftLog, advertising, ...plain } = record;
    const { welfareUI, goldCall } = this;
    Object.assign(this, new WelfareData(), { welfareUI, goldCall }, plain);
    this.vipDailyGiftLog = readIds(vipDailyGiftLog);
    this.advertising = this.refreshAdvertising(advertising);
    this.lookAll();
    followers.tell();
  }

  refreshAdvertising(text = ''): Partial<Record<number, number>> {
    const pairs = text.split('|').filter(Boolean);
    return Object.fromEntries(pairs.map(pair => pair.split('_').map(Number)));
  }
  addAdvertising(type: number, count: number): void {
    this.advertising = { ...this.advertising, [type]: (this.advertising[type] ?? 0) + count };
  }

  // Dots

  /** Looks at some tabs again, and at the city's button. */
  look(...some: readonly Tab[]): void {
    for (const tab of some) this.statusList[tab] = !!rules[tab](this);
    this.refreshMainCityRed();
  }

  lookAll(): void {
    this.look(...tabs);
  }

  /** A page tells whether something can be had there. */
  changeStatus(tab: number, isLit: boolean): void {
    this.statusList[tab] = isLit;
    this.refreshMainCityRed();
  }

  /** Tells the open hub and the city: 2 for gifts of VIP levels, 1 for anything else behind a listed tab. */
  refreshMainCityRed(): void {
    this.welfareUI?.refreshItemRed();
    const isLit = !!stores.eventHubs?.isLit('welfare');
    gameContext.mainCity?.refreshWelfare?.(isLit ? (this.statusList[1] ? 2 : 1) : 0);
  }
}

/** When there is something behind each tab. */
const rules = {
  /** Gifts of VIP levels. */
  1: one => one.superKacLog.length <= role().vipLv,
  /** A feast is laid. */
  3: one => isFeastOpen(timeUtil.getZoreTime(), one.lastEmperorFeastTime, timeUtil.getCurTime()),
  /** The growth fund. */
  2(one) {
    const due = Math.floor((Math.min(role().level, FUND_UNTIL) - 10) / 10);
    return !config.isCloseCharge && !!one.growthFundFlag && due > one.growthFundLogList.length;
  },
  /** Draws of coins. */
  5: one => one.coinsExchangeFreeCount > 0,
  /** Signing in: the day, or a box for each week. */
  9: one => !one.signInToday || Math.floor(one.signInDays / BOX_DAYS) > one.totalSighInRewardLog.length,
  /** The wheel of fortune: a free turn, or a reward for points. */
  12(one) {
    const reached = pointRewards().filter(({ weight = 0 }) => weight <= role().luckSource);
    return (
      modes.some(mode => isFree(mode, role(), one, timeUtil.getCurTime())) ||
      reached.length > one.luckRouletteSourceRewardLogList.length
    );
  },
  /** Diamonds of the stages: who can't take them yet is told once a day that they are there. */
  17(one) {
    if (role().vipLv >= GOLD_FROM_VIP) return rechargeInfo.instanceGold > 0;
    return one.goldCall.isDue;
  },
  /** Treasures for who spends diamonds: a draw or a box. */
  19: () => activeData.judgeActiveOnByType(TREASURE) && stores.treasureData?.isReady,
  /** Daily gifts of VIP levels. */
  20(one) {
    const gifts = Object.values(modelData.getVIPsAll()).filter(
      ({ id, vipDailyGift }) => vipDailyGift && id <= role().vipLv,
    );
    return gifts.length > one.vipDailyGiftLog.length;
  },
  /** Diamonds invested: a day that wasn't taken yet. */
  77() {
    const { diamondInvestDay, diamondInvestlog } = role();
    const marks = diamondInvestlog.split('|').slice(1, diamondInvestDay + 1);
    return isFromDay(58) && marks.some(mark => !Number(mark));
  },
} satisfies { [tab: number]: (one: WelfareData) => unknown };

type Tab = keyof typeof rules;
const tabs = Object.keys(rules).map(Number) as Tab[];

/** A function is there from that day of the server on. */
export function isFromDay(id: number): boolean {
  const row = modelData.getFunctionOpen(id);
  return !!row && timeUtil.openDay() >= row.days;
}

const welfare = new WelfareData();
/** Looks at one tab again, under the number by which pages call it. */
const refreshes = {
  refresh_1: () => welfare.look(5),
  /** The hour of a feast has come, or is over. */
  refreshFeast: () => welfare.look(3),
  refresh_3: () => welfare.look(12),
  refresh_4: () => welfare.look(2),
  refresh_5: () => welfare.look(1),
  refresh_6: () => welfare.look(9),
  refresh_17: () => welfare.look(17),
  refresh_19: () => welfare.look(19),
  refresh_20: () => welfare.look(20),
  refresh_77: () => welfare.look(77),
};

export default join(welfare, refreshes);
