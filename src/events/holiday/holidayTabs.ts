import { type HubTab, isPaidEvent, tabMaker } from '~/events/hub/tabs';
import holidayData from './HolidayActivityData';

const HOLIDAY = 78;

const tab = tabMaker(type => ({
  when: () => isPaidEvent(HOLIDAY),
  dot: () => holidayData.getStateByType(type),
}));

/** Tabs of the holiday. Sharing, the ranking and the lottery open only when somebody asks for them. */
export const holidayTabs: readonly HubTab[] = [
  tab(6, '每日礼包', 'gift', 'showHolidayBuyUI'),
  tab(2, '限量礼包', 'chest', 'showHolidayLimitGiftUI'),
  tab(3, '累计充值', 'recharge', 'showHolidayRechargeUI'),
  tab(4, '节日兑换', 'exchange', 'showHolidayExchangeUI'),
  tab(5, '限购礼包', 'cart', 'showHolidayLimitBuyGiftUI'),
  tab(0, '登录有礼', 'sign', 'showHolidayLoginUI2'),
  tab(7, '节日首领', 'boss', 'showHolidayMagicDragonUI'),
  tab(8, '节日任务', 'task', 'showHolidayTaskUI'),
];
