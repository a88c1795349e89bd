/*
 * Builds the list of welfare tabs in the order they are written, which isn't the order of their
 * numbers. Unless a tab passes its own condition it is there at all times, and its dot is read
 * from welfareData.statusList by its type. The conditions are functions, so they look at the
 * stores when called, not when this module loads.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import welfareData, { isFromDay } from '~/data/stores/welfareData';
import { type HubTab, tabMaker } from '../hub/tabs';
import type WelfareUI from './WelfareUI';

const tab = tabMaker<WelfareUI>(type => ({
  when: () => true,
  dot: () => welfareData.statusList[type],
}));

/** So many diamonds the stages lay aside in all. */
const MOST_GOLD = 10_000;
const INVESTING = 58;

const role = () => gameRoleDataManager.roleVo;

/** Some days of the investment are still to be taken. */
function canInvest(): boolean {
  const { diamondInvestDay, diamondInvestlog } = role();
  // The first piece of the log is dropped, then empty and zero ones: '|1|0|2' gives 2 taken.
  // Without a positive diamondInvestDay the log is ignored and nothing counts as taken.
  const taken = diamondInvestDay > 0 ? diamondInvestlog.split('|').slice(1).filter(Number).length : 0;
  return isFromDay(INVESTING) && taken < modelData.getAllDiamondInvest().length;
}

/** Tabs of welfare, by numbers of their own. */
export const welfareTabs: readonly HubTab<WelfareUI>[] = [
  tab(3, '皇家盛宴', 'food', 'createEmperorfeastUI'),
  tab(1, '特权礼包', 'vip', 'showPrivilegegiftUI'),
  tab(12, '幸运转盘', 'wheel', 'createRotaryTableUI', { when: () => role().share }),
  tab(2, '成长基金', 'fund', 'showGrowFund', { when: () => !config.isCloseCharge }),
  tab(4, '经验兑换', 'exp', 'showExpCashUI'),
  tab(5, '金币兑换', 'coins', 'showCopperCashUI'),
  tab(9, '每日签到', 'sign', 'dailySignInUI'),
  tab(17, '关卡钻石', 'diamond', 'showBottomLineUI', {
    // At exactly 10,000 the tab is gone.
    when: () => rechargeInfo.instanceGoldSum < MOST_GOLD,
  }),
  tab(19, '三国宝藏', 'treasure', 'showThreeKindomsTreasureUI', {
    when: () => activeData.judgeActiveOnByType(58),
  }),
  tab(20, 'VIP日礼', 'gift', 'showVipEverydayGiftsUI'),
  tab(77, '钻石投资', 'goldbar', 'showDiamongInvestUI', { when: () => !config.isCloseCharge && canInvest() }),
];
