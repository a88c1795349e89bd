/*
 * Lists the six tabs of the merge hub. All share one condition, that event 76 is a paid event now,
 * while each asks mergeData for the dot of its own type.
 */
import { type HubTab, isPaidEvent, tabMaker } from '~/events/hub/tabs';
import mergeData from './MergeServerActivityData';

const MERGE = 76;

const tab = tabMaker(type => ({
  when: () => isPaidEvent(MERGE),
  dot: () => mergeData.getStateByType(type),
}));

/** Tabs of the week after servers were merged. */
export const mergeTabs: readonly HubTab[] = [
  tab(1, '登录有礼', 'sign', 'showMergeLoginUI2'),
  tab(2, '消费排行', 'crown', 'showMergeConsumeUI'),
  tab(3, '限量礼包', 'gift', 'showMergeServerBuyUI'),
  tab(4, '合服任务', 'task', 'showMergeTaskUI'),
  tab(5, '累计充值', 'recharge', 'showMergeRechargeUI'),
  tab(6, '幸运抽奖', 'lucky', 'showMergeLotteryUI'),
];
