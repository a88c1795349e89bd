import { FESTIVAL, Tab } from '~/data/events/festival';
import activeData from '~/data/stores/activeData';
import { type HubTab, isPaidEvent } from '~/events/hub/tabs';
import type { OpenerName } from '~/ui/openers';
import festivalData from './CrossActivityData';

const tab = (
  type: number,
  caption: string,
  icon: string,
  page: OpenerName,
  isOpen = () => activeData.judgeActiveOnByType(FESTIVAL),
): HubTab => ({
  type,
  caption,
  icon: `sign/${icon}`,
  page,
  when: () => festivalData.activeList.includes(type) && isOpen(),
  dot: () => festivalData.getStateByType(type),
});
const isPaid = () => isPaidEvent(FESTIVAL);

/** All tabs of the festival. Each of its runs has some of them, in an order of its own. */
export const festivalTabs: readonly HubTab[] = [
  tab(Tab.PUZZLE, '节日拼图', 'card', 'showPuzzlePigUI'),
  tab(Tab.FAIR, '节日集市', 'exchange', 'showExchangeUI'),
  tab(Tab.PAID, '累计充值', 'recharge', 'showTotalRechUI', isPaid),
  tab(Tab.WELFARE, '节日福利', 'gift', 'showSprintWelUI'),
  tab(Tab.LOGIN, '登录有礼', 'sign', 'showCrossActivityLogin'),
  tab(Tab.SALE, '限时抢购', 'cart', 'showCrossActivityBuyUI'),
  tab(Tab.GIFTS, '活跃礼包', 'chest', 'showCrossBattleGiftUI'),
  tab(Tab.VIP_BOSS, '至尊BOSS', 'boss', 'showCrossActivityVipBossUI', isPaid),
  tab(Tab.BEAST, '驱赶年兽', 'firework', 'showNianAnimalUI'),
];

/** The tabs as the present run orders them. */
export const tabsInOrder = (): HubTab[] =>
  festivalData.activeList.flatMap(type => festivalTabs.find(one => one.type === type) ?? []);
