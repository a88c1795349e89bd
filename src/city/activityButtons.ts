/*
 * Holds, as a table, the rules by which buttons stand in the city, and the test whether one of
 * them stands there now. The table is built once, when the module loads, but conditions, clocks
 * and dots are functions, so each call reads the state of its own moment. `isShown` asks the
 * common gates first (charging, role level, open event) and a button's own `when` last. It does
 * not look at `until`: an entry that must vanish when its clock runs out has to say so in `when`
 * too, as `lasting` does for both.
 */
import config from '~/boot/config';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import { isDue, ladders } from '~/data/events/ladders';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Claim } from '~/data/kit/ladder';
import { Sale } from '~/data/kit/offer';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import * as offers from '~/data/offers';
import packageData from '~/data/packageData';
import playerTitleData from '~/data/player/PlayerTitleData';
import summonVo from '~/data/player/SummonVo';
import { stores } from '~/data/stores';
import activeData from '~/data/stores/activeData';
import instanceData from '~/data/stores/InstanceData';
import moneyWingsData from '~/data/stores/moneyWingsData';
import summonData from '~/data/stores/SummonData';
import taskData from '~/data/stores/TaskData';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import type { Node } from '~/engine';
import eventHubs from '~/events/hub/eventHubs';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import { canBuyZeroGift, zeroGifts } from '~/shop/recharge/zeroGifts';
import gameContext from '~/ui/gameContext';
import { isActiveShopShow } from './activityShop';

/** A button for an event, an offer or a service. It stands in the city as long as all that it names holds. */
export interface ActivityButton {
  /**
   * Tells the entries apart. `code` cannot: newSuitfirstFlush_btn and firstFlush_btn share 100,
   * since both lead to the same offer.
   */
  name: string;
  /** What `clickBtnHandler` is told. */
  code: number;
  /**
   * A function where the picture depends on the state of the game, which is not known yet when the
   * table is built.
   */
  icon: string | (() => string);
  caption: string | (() => string);
  /** Event that must be open. */
  type?: number;
  /**
   * A condition beyond the other fields. Whatever is truthy holds, so entries may answer with a
   * length or an object; 0 and undefined hide the button.
   */
  when?: () => unknown;
  /** Role level that brings it. */
  from?: number;
  /** Is about money: gone while charging is closed. */
  paid?: true;
  /** Instant of the server's clock to which it counts. There `over` runs, and the button is looked at again. */
  until?: () => number | undefined;
  over?: () => void;
  /** Runs when it leaves the city because something no longer holds. */
  gone?: () => void;
  /** Whether its red dot is lit; without an answer, and without this, others light it. */
  isLit?: () => unknown;
  /** Asks the server for the dot: once while the event stays as it is, and whenever a panel says so. */
  askDot?: (dot: Node) => void;
}

/**
 * Asked anew at each call. A role kept in a constant would be the one from the time the module was
 * loaded.
 */
const role = () => gameRoleDataManager.roleVo;
/**
 * A missing instant counts as 0 and so as past. The comparison is strict: at the very instant
 * itself the time is up.
 */
const isAhead = (time: number | undefined) => (time ?? 0) > timeUtil.getCurTime();
const holds = (itemId: number) => packageData.getItemNumByXmlId(itemId) > 0;
const isOn = (...channels: (number | undefined)[]) => channels.includes(platformHelper.platformType);
/**
 * The host may be absent, so callers go on with `?.` and must bear undefined.
 */
const host = () => globalThis.gameHost;

/** There until its end, with a clock. */
const lasting = (end: () => number | undefined) => ({ when: () => isAhead(end()), until: end });

/** An event for draws: its free draws and its boxes light the dot. */
const summoning = (type: number) => ({
  type,
  from: 18,
  // Until the data for draws is there nothing is asked, and the dot stays as it is.
  askDot: (dot: Node) => stores.allSummonData?.checkNode?.(type, dot),
});

/** The world boss is near or being fought, until then. */
const bossEnd = () => gameContext.mainCity?.MainTimeManager?.bossEnd;

/**
 * A slot without a gift has no end, which `isAhead` takes for past: the button is hidden rather
 * than shown without a clock.
 */
const loopGift = (slot: 0 | 1) => lasting(() => stores.loopGiftData?.infoList[slot]?.giftEndTime);

/**
 * Day 0 stands for data that has not come; it lies outside the days 8 to 14 that halfMonth_btn
 * asks for.
 */
const carnivalDay = () => stores.SevenCamivalData?.days ?? 0;
/** A reward of the role's first or second week waits. */
const hasCarnivalReward = (week: 0 | 1) => () =>
  !!stores.SevenCamivalData?.haveNotGet?.(7 * week + 1, 7 * week + 7);

const SIEGE = 15;

/** All of them in their order. The first ones stand in the row, the others unfold below it. */
export const activityButtons: readonly ActivityButton[] = [
  {
    name: 'mainBoss',
    code: 32,
    icon: 'plate/worldboss',
    caption: '世界BOSS',
    // It shares the player's eye with the task against time, which goes first
    when: () => !taskData.timeLimitTaskList.length && isAhead(bossEnd()),
    until: bossEnd,
  },
  {
    name: 'wangNode',
    code: 123,
    icon: 'plate/war',
    caption: '王城战',
    // Both must hold. While the data of the war is missing, `isNear` gives undefined, and the
    // button stays away.
    when: () => timeUtil.functionOpen(SIEGE).isOpen && stores.imperialCityData?.isNear?.(),
    until: () => stores.imperialCityData?.endTime,
  },
  {
    name: 'crossDayTask_btn',
    code: 61,
    icon: 'plate/title',
    caption: offers.titleGoal,
    // The counterpart of the condition of mainBoss: one task in the list shows this button and
    // hides that one.
    when: () => taskData.timeLimitTaskList.length,
    // Looks at the first task only; one further down that is ready does not light the dot.
    isLit: () => taskData.timeLimitTaskList[0]?.status === Claim.Ready,
  },
  {
    name: 'newSuitfirstFlush_btn',
    code: 100,
    icon: 'plate/recharge',
    caption: '新服首充',
    paid: true,
    when: offers.isNewcomer,
    until: offers.newcomerEnd,
  },
  {
    name: 'firstFlush_btn',
    code: 100,
    icon: 'plate/recharge',
    caption: '首充',
    paid: true,
    // Until then the clock stands over the same offer
    when: () => activeData.haveFirst !== 1 && !offers.isNewcomer(),
  },
  {
    name: 'todayPreferential_btn',
    code: 87,
    icon: 'plate/redpacket',
    caption: '今日特惠',
    type: 5,
    paid: true,
    // Newcomers are left out even within the half hour; they have newSuitfirstFlush_btn with its
    // own clock.
    when: () => !offers.isNewcomer() && isAhead(offers.firstHalfHour()),
    until: offers.firstHalfHour,
  },
  {
    name: 'carnivalSevenDays_btn',
    code: 42,
    icon: 'plate/event',
    caption: '七日狂欢',
    type: 102,
    gone: offers.endCarnival,
    isLit: hasCarnivalReward(0),
  },
  {
    name: 'halfMonth_btn',
    code: 75,
    icon: 'plate/sign',
    caption: '半月庆典',
    // The same days whose rewards light the dot: for week 1 `hasCarnivalReward` asks from 7 * 1 +
    // 1 = 8 to 7 * 1 + 7 = 14.
    when: () => carnivalDay() >= 8 && carnivalDay() <= 14,
    isLit: hasCarnivalReward(1),
  },
  { name: 'openQuizzes_btn', code: 49, icon: 'plate/glory', caption: '开服竞技', type: 16, paid: true },
  {
    name: 'activeShop_btn',
    code: 83,
    icon: 'plate/cart',
    caption: '活动商店',
    // The `true` matters: without it the answer is the list of tabs, and an empty array is truthy,
    // so the button would never go.
    when: () => isActiveShopShow(true),
  },
  {
    name: 'everydayGifts_btn',
    code: 78,
    icon: 'plate/gift',
    caption: '每日礼包',
    paid: true,
    // Wrapped, so that the method is called on `summonData` and keeps its `this`. The functions of
    // `offers` belong to a module and can be handed over bare.
    when: () => summonData.judgeMianIcon(),
  },
  { name: 'runeCall_btn', code: 55, icon: 'plate/rune', caption: '符文召唤', ...summoning(13) },
  { name: 'heroCall_btn', code: 53, icon: 'plate/recruit', caption: '英雄召唤', ...summoning(11) },
  { name: 'gemCall_btn', code: 54, icon: 'plate/gem', caption: '宝石召唤', ...summoning(12) },
  { name: 'equip_btn', code: 52, icon: 'plate/equip', caption: '装备召唤', ...summoning(10) },
  {
    name: 'everydayCharge_btn',
    code: 64,
    icon: 'plate/goldbar',
    caption: '每日充值',
    type: 21,
    from: 18,
    paid: true,
    // Goes with the second id in the log: one id leaves the button standing, two take it away.
    when: () => readIds(activeData.serverData.dailyTotal2Log).length < 2,
  },
  { name: 'heroComing_btn', code: 57, icon: 'plate/hero', caption: '英雄来袭', type: 17, from: 18 },
  {
    name: 'newYearActivity_btn',
    code: 59,
    icon: 'plate/firework',
    caption: '节日庆典',
    type: 30,
    from: 18,
    isLit: () => eventHubs.isLit('festival'),
  },
  {
    name: 'feedRankBtn',
    code: 60,
    icon: 'plate/ranking',
    caption: '消费排行',
    type: 35,
    from: 18,
    paid: true,
  },
  { name: 'rechargeRankBtn', code: 85, icon: 'plate/rank', caption: '充值排行', type: 62, paid: true },
  {
    name: 'miniGame_btn',
    code: 62,
    icon: 'plate/star',
    caption: '收藏有礼',
    from: 18,
    // Needs the platform, a role that may share and a `collectTime` that is not set yet.
    // evaluateGift_btn asks for the same `collectTime`, so setting it takes both away.
    when: () => host()?.sdkConfig?.platform === 'wx' && role().share && !summonVo.collectTime,
  },
  {
    name: 'SummonHeroRebate_btn',
    code: 65,
    icon: 'plate/herocard',
    caption: '英雄返利',
    type: 45,
    from: 18,
  },
  {
    name: 'SummonEquipRebate_btn',
    code: 66,
    icon: 'plate/armor',
    caption: '装备返利',
    type: 46,
    from: 18,
  },
  {
    name: 'rollingDraw_btn',
    code: 79,
    icon: 'plate/wheel',
    caption: '滚动寻宝',
    type: 55,
    // The `!!` turns missing data into false, which is an answer: the dot is out. A bare undefined
    // would leave it to others.
    isLit: () => !!stores.rollingDrawData?.isReady,
  },
  {
    name: 'totalRecharge_btn',
    code: 88,
    icon: 'plate/coins',
    caption: '累计充值',
    type: 63,
    paid: true,
    // The type in the request is that of the event above; the two have to stay the same.
    askDot: dot =>
      serviceProxy.getTotalRechargeActivityInfo(
        { type: 63 },
        good(body => {
          // Set only once the answer is here, so until then the dot keeps the state it had.
          dot.active = isDue(ladders.newServer, body);
        }),
      ),
  },
  {
    name: 'superLotto_btn',
    code: 89,
    icon: 'plate/ticket',
    caption: '超级乐透',
    type: 64,
    paid: true,
    // A single item of this id in the bag is enough to light the dot.
    isLit: () => holds(20_196),
  },
  {
    name: 'childActive_btn',
    code: 122,
    icon: 'plate/claw',
    caption: '欢乐抓抓',
    type: 84,
    paid: true,
    isLit: () => holds(20_305),
  },
  {
    name: 'rechargeEnter_btn',
    code: 121,
    icon: 'plate/chest',
    caption: '充值活动',
    paid: true,
    // Has no `type`, because it stands for several events: one that is open in the hub is enough,
    // and with none the length 0 hides it.
    when: () => eventHubs.open('recharge').length,
  },
  {
    name: 'moneyWings_btn',
    code: 90,
    icon: 'plate/wings',
    caption: '信仰之翼',
    // Once the wings were won it leads to them, which only their owner can use
    when: () =>
      moneyWingsData.isMyWings() ||
      (activeData.judgeActiveOnByType(65) && moneyWingsData.getActiveStatus() === 1),
  },
  {
    name: 'follow_btn',
    code: 96,
    icon: 'plate/heart',
    caption: '关注有礼',
    // Written as "not above 0" on purpose: for an undefined time `> 0` is false and the button
    // shows, while `<= 0` would be false as well and hide it. The id goes through `String` so that
    // a number matches the list too.
    when: () =>
      !(summonVo.lastCollectionTime > 0) && ['484', '485'].includes(String(host()?.loginData?.cch_id)),
  },
  {
    name: 'godRace_btn',
    code: 97,
    icon: 'plate/thunder',
    caption: '诸神竞赛',
    type: 66,
    paid: true,
    isLit: () => eventHubs.isLit('race'),
  },
  {
    name: 'evaluateGift_btn',
    code: 99,
    icon: 'plate/pen',
    caption: '评价有礼',
    when: () => config.evn === config.dorvGame && !summonVo.collectTime,
  },
  {
    name: 'flySky_btn',
    code: 82,
    icon: 'plate/feather',
    caption: '一飞冲天',
    paid: true,
    ...lasting(() => role().flySkyEndTime),
  },
  {
    name: 'vipSupply_btn',
    code: 86,
    icon: 'plate/vip',
    caption: '专属礼包',
    paid: true,
    ...lasting(() => role().vipSupplyEndTime),
  },
  { name: 'loopLevy', code: 92, icon: 'plate/levy', caption: '许愿礼包', paid: true, ...loopGift(0) },
  { name: 'loopLevel', code: 93, icon: 'plate/strong', caption: '升级礼包', paid: true, ...loopGift(1) },
  {
    name: 'oneRMBBtn',
    code: 58,
    icon: 'plate/money',
    caption: '一元特惠',
    paid: true,
    when: offers.hasSuperRecharge,
    // Reads the field when asked. The bare value would stay what it was when the table was built,
    // and the clock would not follow the next offer.
    until: () => activeData.superRechargeEndTime,
    over: offers.nextSuperRecharge,
  },
  {
    name: 'onlineGifts_btn',
    code: 77,
    icon: 'plate/online',
    caption: '在线礼包',
    type: 54,
    // Compares with undefined instead of asking whether the time is ahead: a gift whose time has
    // come must keep its button, or it could not be fetched.
    when: () => offers.onlineGift() !== undefined,
    until: offers.onlineGift,
    // Lit from the instant of the gift on. Without a gift this is true as well, but then `when`
    // has hidden the button.
    isLit: () => !isAhead(offers.onlineGift()),
  },
  {
    name: 'zeroBuy_btn',
    code: 101,
    icon: 'plate/purse',
    caption: '王者福利',
    paid: true,
    // Either is enough to end it: the time running out, or no gift being left in the list.
    when: () => isAhead(playerTitleData.KingWelfareEndTime) && offers.titleGifts().length,
    until: () => playerTitleData.KingWelfareEndTime,
    over: offers.endTitleGifts,
    // One gift within reach is enough: at VIP level 3, gifts for 2 and 5 light the dot because of
    // the first.
    isLit: () => offers.titleGifts().some(({ vip }) => vip <= role().vipLv),
  },
  {
    name: 'zeroGift_btn',
    code: 107,
    icon: 'plate/gift',
    caption: '零元礼包',
    // Stays until the last gift is bought; with an empty list `some` is false, and the button does
    // not show.
    when: () => zeroGifts().some(({ sale }) => sale !== Sale.Bought),
    // The dot is for news: once the gifts were seen it goes out, even if one can still be bought.
    isLit: () => canBuyZeroGift() && !activeData.hasSeenZeroGifts,
  },
  {
    name: 'limitActivities_btn',
    code: 105,
    // Asked when needed, since another offer may be the limited one after `over` has run.
    icon: () => `plate/${offers.limited()?.icon}`,
    caption: offers.limitedState,
    when: offers.limited,
    until: () => offers.limited()?.nextTime,
    over: offers.startLimited,
  },
  {
    name: 'mergeAcivity_btn',
    code: 109,
    icon: 'plate/unity',
    caption: '合服活动',
    type: 76,
    paid: true,
    isLit: () => eventHubs.isLit('merge'),
  },
  {
    name: 'vipLimitBuy_btn',
    code: 112,
    icon: 'plate/crown',
    caption: '贵族限购',
    paid: true,
    when: offers.hasLimitedPurchase,
    until: () => wildBossData.vipLimitEndTime,
    isLit: offers.canDrawForPurchase,
  },
  {
    name: 'holidayAcivity_btn',
    code: 113,
    icon: 'plate/holiday',
    caption: '节日活动',
    type: 78,
    paid: true,
    isLit: () => eventHubs.isLit('holiday'),
  },
  {
    name: 'gatePassAcivity_btn',
    code: 117,
    icon: 'plate/order',
    caption: '密令',
    type: 83,
    paid: true,
    // Without the data this is undefined, not false, and so leaves the dot to others.
    isLit: () => stores.SecretOrderData?.redList?.includes(true),
  },
  {
    name: 'supremeGiftBag_btn',
    code: 46,
    icon: 'plate/king',
    caption: '至尊礼包',
    type: 101,
    paid: true,
    // Only the value 1 hides it; while the field is not filled yet the button shows as soon as its
    // event is open.
    when: () => activeData.buyedLiveCard !== 1,
  },
  {
    name: 'jumpCopy_btn',
    code: 111,
    icon: 'plate/skip',
    caption: '跃关',
    paid: true,
    when: () => timeUtil.functionOpen(59).isOpen,
    // A dot that is lit stays so until it was seen
    isLit: () => instanceData.judgeJumpRed() || undefined,
  },
  {
    name: 'seeGeneralNode',
    code: 120,
    // Shows the first hero of the preview. `when` is asked separately, so this has to bear that
    // there is no preview; it then looks up hero 0.
    icon: () => modelData.getHeroXmlInfo(modelData.getSeeGeneralInfo()?.heroIds[0] ?? 0)?.image ?? '',
    caption: '英雄预告',
    when: () => modelData.getSeeGeneralInfo(),
  },
  {
    name: 'toStronger_btn',
    code: 84,
    icon: 'plate/strong',
    caption: '我要变强',
    from: 30,
  },
  {
    name: 'accessWay_btn',
    code: 73,
    icon: 'plate/team',
    caption: '阵容推荐',
    from: 10,
    isLit: () => summonData.accessWayRed,
  },
  {
    name: 'forHelpBtn',
    code: 71,
    icon: 'plate/help',
    caption: '好友助力',
    when: () => isOn(PlatformType.rIrid, PlatformType.miniGame) && role().share,
  },
  {
    name: 'svip_Btn',
    code: 119,
    icon: 'plate/vipexp',
    caption: '超级VIP',
    // Not marked as `paid`, because that would hide it on the local channel too while charging is
    // closed. Here the closing counts for the mini games alone.
    when: () => {
      // Without a contact to show, the button would lead nowhere on any channel.
      if (!config.vipContact) return false;
      const isMiniGame = ['qq', 'wx'].includes(host()?.sdkConfig?.platform ?? '');
      return (isMiniGame && !config.isCloseCharge) || isOn(PlatformType.local);
    },
  },
  {
    name: 'realName_btn',
    code: 91,
    icon: 'plate/herocard',
    caption: '实名认证',
    when: () => isOn(PlatformType.rIrid) && !role().realNameReward,
  },
];

/** Whether an activity has its place in the city now. */
export function isShown({ type, when, from = 0, paid }: ActivityButton): boolean {
  // Comes before all else: no event, level or condition brings a button about money back while
  // charging is closed.
  if (paid && config.isCloseCharge) return false;
  // The level itself is enough: with `from` 18 a role of level 17 sees nothing, one of 18 does.
  // Without a `type` no event is asked for.
  if (role().level < from || (type && !activeData.judgeActiveOnByType(type))) return false;
  // Runs only after the gates above, so `when` is not called for a role below the level. `!!`
  // makes a boolean of lengths and objects.
  return !when || !!when();
}
