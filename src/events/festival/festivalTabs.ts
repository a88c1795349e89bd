import { FESTIVAL, Tab } from '~/data/events/festival';
import activeData from '~/data/stores/activeData';
import { type HubTab, isPaidEvent, tabMaker } from '~/events/hub/tabs';
import festivalData from './CrossActivityData';

/** Where money is needed. */
const paid: readonly number[] = [Tab.PAID, Tab.VIP_BOSS];
const isOpen = (type: number) =>
  paid.includes(type) ? isPaidEvent(FESTIVAL) : activeData.judgeActiveOnByType(FESTIVAL);

const tab = tabMaker(type => ({
  when: () => festivalData.activeList.includes(type) && isOpen(type),
  dot: () => festivalData.getStateByType(type),
}));

/** All tabs of the festival. Each of its runs has some of them, in an order of its own. */
export const festivalTabs: readonly HubTab[] = [
  tab(Tab.PUZZLE, '节日拼图', 'card', 'showPuzzlePigUI'),
  tab(Tab.FAIR, '节日集市', 'exchange', 'showExchangeUI'),
  tab(Tab.PAID, '累计充值', 'recharge', 'showTotalRechUI'),
  tab(Tab.WELFARE, '节日福利', 'gift', 'showSprintWelUI'),
  tab(Tab.LOGIN, '登录有礼', 'sign', 'showCrossActivityLogin'),
  tab(Tab.SALE, '限时抢购', 'cart', 'showCrossActivityBuyUI'),
  tab(Tab.GIFTS, '活跃礼包', 'chest', 'showCrossBattleGiftUI'),
  tab(Tab.VIP_BOSS, '至尊BOSS', 'boss', 'showCrossActivityVipBossUI'),
  tab(Tab.BEAST, '驱赶年兽', 'firework', 'showNianAnimalUI'),
];

/** The tabs as the present run orders them. */
export const tabsInOrder = (): HubTab[] =>
  festivalData.activeList.flatMap(type => festivalTabs.find(one => one.type === type) ?? []);
