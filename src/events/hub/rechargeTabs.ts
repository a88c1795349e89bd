/*
 * Builds the tabs of the recharge hub, which by default are listed while their event is open and
 * paying is possible. `tabMaker` spreads a tab's own fields over these shared ones, so a tab with
 * its own `when` loses the shared check and has to repeat what it still needs.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { stores } from '~/data/stores';
import activeData from '~/data/stores/activeData';
import { isFromDay } from '~/data/stores/welfareData';
import type Type_TotalRechargeUI from './Type_TotalRechargeUI';
import { type HubTab, isPaidEvent, never, tabMaker } from './tabs';

/** A tab whose dot is kept in `activeData`. */
const tab = tabMaker<Type_TotalRechargeUI>(type => ({
  when: () => isPaidEvent(type),
  dot: () => !!activeData.getStateByType(type),
}));

const GIFTS_FROM = 30;
/** Today's gift isn't taken yet. */
const hasSpecialGift = (): boolean => {
  const { totalSpecialId, totalSpecialReward } = activeData.serverData;
  const isGrown = gameRoleDataManager.roleVo.level >= GIFTS_FROM;
  // At level 29 the tab stays out, at 30 it can show; a missing or zero `totalSpecialId` hides it
  // too.
  return isPaidEvent(61) && isGrown && !!totalSpecialId && !totalSpecialReward;
};

/** Tabs of what opens by recharging. 54 is no event. */
export const rechargeTabs: readonly HubTab<Type_TotalRechargeUI>[] = [
  tab(20, '翻牌抽奖', 'card', 'showTurnOverCard'),
  tab(19, '神箭手', 'hit', 'showShootArrowUI'),
  tab(59, '巨龙送宝', 'dragonball', 'showDracoSendPoUI'),
  tab(70, '六芒星阵', 'star', 'showSixStarUI'),
  tab(71, '幸运宝箱', 'lucky', 'showLuckyBoxUI'),
  tab(72, '巨龙宝矿', 'treasure', 'showNagaGoldUI'),
  tab(73, '超值累充', 'coins', 'showOverfolwTotalChargeUI'),
  tab(74, '招财猫', 'fund', 'showplutusCatUI'),
  tab(68, '感恩转盘', 'heart', 'showThanksFeedBackUI'),
  tab(23, '惊喜团购', 'unity', 'showGroupShoppingUI'),
  tab(61, '特惠礼包', 'gift', 'showSpecialGiftsUI', { when: hasSpecialGift }),
  tab(82, '参团礼包', 'cart', 'showDoubleElevenUI'),
  tab(54, '晋级礼包', 'crown', 'showNewHeroKingGiftUI', {
    // `!!` matters: without the store the call gives undefined, and `listed` would then fall back
    // to judging 54 as an event.
    when: () => !config.isCloseCharge && isFromDay(54) && !!stores.HeroKingData?.getHeroKingGiftState(),
  }),
  tab(75, '每日累充', 'recharge', 'showDailyRechargeUI', { when: never }),
];
