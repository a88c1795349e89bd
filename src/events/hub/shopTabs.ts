import { isFromDay } from '~/data/stores/welfareData';
import type ActiveShopUI from './ActiveShopUI';
import { type HubTab, isPaidEvent, tabMaker } from './tabs';

type Tab = HubTab<ActiveShopUI>;

const tab = tabMaker<ActiveShopUI>();

const paid = (type: number): Partial<Tab> => ({ when: () => isPaidEvent(type) });
/** The page is told which of its events it stands for. */
const named = (type: number): Partial<Tab> => ({ given: (place, hub) => [place, type, hub] });

/** Shops and gifts that belong to events. 41 is a function. */
export const shopTabs: readonly Tab[] = [
  tab(15, '限时抢购', 'hourglass', 'showFlashSaleUI', paid(15)),
  tab(60, '每周商店', 'shop', 'showWeeklyShopUI'),
  tab(8, '国王宝藏', 'treasure', 'showKingTreasureUI', named(8)),
  tab(41, '圣石商店', 'superstone', 'showHolyStoneShopUI', { when: () => isFromDay(41) }),
  tab(81, '魔法商店', 'magic', 'showInitMagicShopUI', named(81)),
  tab(79, '周礼包', 'gift', 'showWeekMonthGiftUI', { ...paid(79), ...named(79) }),
  tab(80, '月礼包', 'chest', 'showWeekMonthGiftUI', { ...paid(80), ...named(80) }),
];
