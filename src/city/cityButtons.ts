/*
 * Maps the code that a button carries to what a press on it does. An entry is either a fixed
 * route, which may name a panel, a message, a step to run on leaving or conditions that withhold
 * it, or a function that works out the route at the moment of the press. The functions read the
 * role, the stores, the config and the city, so the same button can lead to different places over
 * time. The helpers above the table share the leaving steps: closing panels, marking the hub and
 * coming back from the country.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import { type Route, routes, to, type Way } from '~/data/routes';
import { stores, write } from '~/data/stores';
import timeUtil from '~/data/timeUtil';
import gameContext from '~/ui/gameContext';
import type { Hub } from '~/ui/hub';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/**
 * Read through functions because the table is built once, when the module loads, while role and
 * city have to be those of the moment of the press.
 */
const role = () => gameRoleDataManager.roleVo;
const city = () => gameContext.mainCity;

/** Closes all panels. */
const closeAll = (hub: Hub) => hub.refreshReduceHand?.();

/** The panel that opens next stands alone. */
function replace(hub: Hub): void {
  closeAll(hub);
  hub.isEndBtn = true;
}

/** Back from the country, if the player is there. */
function goHome(hub: Hub): void {
  // Does nothing for a player who is already in the city, so that the view is not switched
  // needlessly.
  if (hub.isCountry) hub.refreshCountry?.(false);
}

const alone = routes({ leave: replace });

/** Bottom buttons: the panel stands alone over the city. */
const atHome = routes({
  leave(hub) {
    replace(hub);
    goHome(hub);
  },
});

const nothing: Route = {};
const soon: Route = { says: Lang[100176] };
const paid = ['isAudit', 'isCloseCharge'] as const;

const legion: Way = () => to(role().corpsId ? 'showLegionInUI' : 'showLegionApplyForUI');

/**
 * The flags are fixed when the table is built, but choseRecharge runs at the press.
 */
const recharge =
  (...flags: Parameters<typeof rechargeInfo.choseRecharge>): Way =>
  () =>
    rechargeInfo.choseRecharge(...flags);

/** The magic school opens by server day and level. */
const magicSchool: Way = () => {
  // Without an entry for the function both limits are 0 and the school is open. Days are checked
  // first: with limits of 5 days and level 30, a role on day 3 at level 20 is told about the days.
  const { days = 0, finishNum = 0 } = modelData.getFunctionOpen(55) ?? {};
  if (role().openDays < days) return { says: format(Lang[100919], days) };
  if (role().level < finishNum) return { says: format(Lang[100185], finishNum) };
  return to('showMagicSchoolUI');
};

/** A shop for a time, and from then on the draws that its packs have unlocked. */
const limitedPurchase: Way = () => {
  // A missing store counts as an end time of 0 and leads to the draws. So does the exact second in
  // which the shop ends.
  const { vipLimitEndTime = 0 } = stores.WildBossData ?? {};
  return to(vipLimitEndTime > timeUtil.getCurTime() ? 'showVipLimitShopUI' : 'showChoujiangUI');
};

/** Where each button of the city leads, by the code that it carries. Panels elsewhere use the codes too. */
export const cityButtons: Readonly<Record<number, Way>> = {
  0: nothing,
  1: atHome('createNewGeneral', 0),
  2: to('showEmailUI'),
  3: to('showFriendUI'),
  5: atHome('createBag'),
  6: atHome('showShopping', 1),
  7: to('showComponundUI'),
  8: alone('showNewWorldMapUI'),
  9: to('showResourceContentionUI'),
  10: to('showFightPanel'),
  11: to('showTaskUI'),
  12: to('showRuneRobUI'),
  13: legion,
  14: to('showSetUpPanel'),
  15: to('showAltarUI'),
  16: soon,
  17: soon,
  18: alone('showEmpowerment', 1),
  19: to('showLegendUI'),
  20: soon,
  21: to('showNewOfficer'),
  // recharge() returns a function and not a finished route, so a way may answer with another way.
  22: () => (config.isCloseCharge ? nothing : recharge()),
  // Level 35 is enough; level 34 still gets the message.
  23: () => (role().level < 35 ? { says: Lang[100177] } : to('showRankMain')),
  24: to('showOutLineRewardUI'),
  25: { leave: hub => hub.removeOneModule?.() },
  28: to('showVipUI'),
  30: soon,
  31: soon,
  32: to('showWorldBossUI'),
  33: to('showUserInfoPanel'),
  34: to('showRevoltUI'),
  35: to('showKillGeneral', undefined, 1),
  // A function, because mysteriousInfo has to be read at the press. A plain route would keep the
  // value from when the module loaded.
  36: () => to('showMysteriousUI', city()?.mysteriousInfo),
  37: to('WelfareUI', 3),
  38: to('showGeneralSoldierResolve'),
  39: nothing,
  40: {
    ...to('showSummon'),
    // Unlike the bottom buttons made by atHome, this one leaves isEndBtn as it is.
    leave(hub) {
      closeAll(hub);
      goHome(hub);
    },
  },
  42: to('showSevenCamicalUI'),
  44: to('showNationTreasure'),
  45: to('showActiveUI', 41),
  46: to('showExtremeGift'),
  47: nothing,
  48: to('showTodaySpecialUI'),
  49: to('openSerComprtitionUI'),
  50: nothing,
  51: to('WelfareUI', 1),
  52: to('showGemSummonUI', 10),
  53: to('showGemSummonUI', 11),
  54: to('showGemSummonUI', 12),
  55: to('showGemSummonUI', 13),
  57: to('showHeroComing'),
  58: to('showOneRMBUI'),
  59: to('showNewYearActivityUI'),
  60: to('showConsumeRankUI'),
  61: to('showCrossDayTaskUI'),
  62: to('showCollectWeCharGameUI'),
  63: to('showCollectMapUI'),
  64: to('showEverydayChargeUI'),
  65: to('showSummonRebateUI', 45),
  66: to('showSummonRebateUI', 46),
  67: to('showHeroContractUI'),
  69: to('showFightingBeastUI'),
  71: () =>
    to(stores.WildBossData?.forhelpdata?.sumTimes ? 'showForHelpFunctionTestUI' : 'showFirstforhelpUI'),
  72: () => (city()?.controlAllActive?.isBind ? nothing : to('showMiniOldGetGold')),
  73: to('showBrowse_zrtj'),
  75: to('showHalfMonthUI'),
  76: { ...to('WelfareUI', 5), unless: ['isAudit'] },
  77: to('showOnlineGiftsUI'),
  78: to('showEverydayGiftsUI'),
  79: to('showRollingDrawUI'),
  80: alone('showEmpowermentScore', 2),
  82: to('showFlySky'),
  83: to('showActiveShopUI'),
  84: to('showToStrongerUI'),
  85: to('showRechargeRankUI'),
  // A missing gift and a price of 0 both make the button do nothing.
  86: () => (stores.CustomVipGiftData?.giftData?.price ? to('showCustomVipGiftUI') : nothing),
  87: {
    ...to('showActiveUI', 5),
    // Closes no panel; the step only writes the flag into the store of events.
    leave: () => write(stores.activeData, { isEveryDayPre: true }),
  },
  88: to('showTotalRechargeUI'),
  89: to('showSuperLottoUI', 64),
  90: () => {
    // Any status other than 1 or 2, or a missing store, gives undefined and so no panel.
    const status = stores.moneyWingsData?.getActiveStatus();
    if (status === 1) return to('showMoneyWingsUI');
    if (status === 2) return to('showMoneyWingsClickAwakeUI');
  },
  91: to('showRealNameUI'),
  92: to('showBuyGifts', 1),
  93: to('showBuyGifts', 2),
  96: to('showFollowUI'),
  97: to('showTheGodsRaceUI'),
  99: to('showEvaluateGiftUI'),
  100: recharge(undefined, undefined, undefined, true),
  101: { ...to('showZeroBuyUI'), unless: paid },
  103: {
    // Names no panel: the press just clears the screen and returns from the country.
    leave(hub) {
      closeAll(hub);
      goHome(hub);
    },
  },
  104: () => {
    const hub = city();
    // A fight in the foreground keeps the player from moving to the country; one that runs behind
    // does not.
    if (hub?.isFighting && !hub.isFightBehind) return { says: Lang[105147] };
    return {
      leave(hub) {
        replace(hub);
        hub.refreshCountry?.(true);
      },
    };
  },
  105: to('showLimitActivitiesUI'),
  106: {
    leave(hub) {
      // Goes home only when no module is open; a missing list counts as empty.
      if (hub.isCountry && !hub.moduleList?.length) goHome(hub);
    },
  },
  107: to('showZeroBuyGiftUI'),
  108: { ...to('showHangUpUI'), title: 10288 },
  109: to('showMergeAcivitiesUI'),
  110: magicSchool,
  111: to('showJumpCopyUI'),
  // Either flag alone is enough to withhold the shop and the draws.
  112: () => (paid.some(flag => config[flag]) ? nothing : limitedPurchase),
  113: to('showHolidayAcivityUI'),
  115: to('showFairyDeadUI'),
  117: to('showSecretOrderUI'),
  119: () => to('showSvipUI', undefined, city()),
  120: to('showNewSeeHeroUI'),
  121: to('showType_TotalRechargeUI'),
  122: to('showChildActiveUI'),
  // The call acts directly, and void drops its result so that it is not taken for a route.
  123: () => void city()?.MainTimeManager?.enterWangChengUI?.(),
};

/** Any other code. */
export const unknownButton = soon;
