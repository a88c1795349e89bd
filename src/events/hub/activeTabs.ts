/*
 * Lists the tabs of the activities hub, each with its condition, its dot and the arguments for its
 * page. The hub keeps those whose condition holds and opens the chosen one with what `given`
 * returns, or with place and hub where there is none. By default a tab hangs on the event of its
 * own number; the last argument of a call replaces such defaults.
 */
import config from '~/boot/config';
import modelData from '~/data/modelData';
import { stores } from '~/data/stores';
import activeData from '~/data/stores/activeData';
import { isFromDay } from '~/data/stores/welfareData';
import timeUtil from '~/data/timeUtil';
import type ActiveUI from './ActiveUI';
import { type HubTab, isPaidEvent, never, tabMaker } from './tabs';

/** A tab whose dot is kept in `activeData`. */
const tab = tabMaker<ActiveUI>(type => ({
  when: () => isPaidEvent(type),
  dot: () => !!activeData.getStateByType(type),
}));

/**
 * A function, so that the switch is read each time the tabs are listed and not once at loading.
 */
const isPaying = () => !config.isCloseCharge;
/** One page serves four ladders. */
const ladder = (type: number): Partial<HubTab<ActiveUI>> => ({ given: (place, hub) => [place, type, hub] });

/** One of the two can still be bought, or pays yet. */
const hasFund = (): boolean => {
  // A missing time counts as 0, which keeps the tab. With ends of 995 and 1000 it goes at 1000:
  // the smaller is above 0 and the time is no longer below the larger.
  const { superFund1EndTime: first = 0, superFund2EndTime: second = 0 } = stores.RechargeInfo ?? {};
  return Math.min(first, second) <= 0 || timeUtil.getCurTime() < Math.max(first, second);
};

/** Tabs of the activities. 12, 40, 41 and 64 are no events. */
export const activeTabs: readonly HubTab<ActiveUI>[] = [
  tab(7, '幸运抽奖', 'lucky', 'showluckyDrawingUI'),
  tab(5, '单笔充值', 'goldbar', 'showAlwaysChargeUI', ladder(5)),
  tab(6, '连续充值', 'sign', 'showAlwaysChargeUI', ladder(6)),
  tab(2, '充值返利', 'recharge', 'showAlwaysChargeUI', ladder(2)),
  tab(1, '累计充值', 'coins', 'showAlwaysChargeUI', ladder(1)),
  tab(9, '消费返利', 'purse', 'consumeFeedBack'),
  tab(18, '步步高升', 'dice', 'stepToheightUI'),
  tab(12, '圣石卡', 'superstone', 'showHolyStoneCardUI', {
    when: () => isPaying() && !config.isAudit && isFromDay(41),
  }),
  tab(53, '砸金蛋', 'egg', 'showBreakEggUI'),
  tab(57, '天赋大奖', 'talent', 'showTalentAwardUI'),
  tab(51, '钻石狂欢', 'diamond', 'showDiamondCarnivalUI'),
  tab(41, '月卡', 'monthcard', 'showMonthCardUI', { when: isPaying }),
  tab(40, '资源礼包', 'chest', 'showRoyaltReasureUI', {
    when: isPaying,
    given: (place, hub) => [place, hub.gift],
  }),
  tab(64, '超级基金', 'fund', 'showChargeBaseGoldUI', {
    when: () => isPaying() && !!modelData.getFunctionOpen(64) && hasFund(),
    // This opener takes the place second, so the first argument has to be filled.
    given: (place, hub) => [undefined, place, hub],
  }),
  tab(59, '巨龙送宝', 'dragonball', 'showDracoSendPoUI', { when: never }),
];
