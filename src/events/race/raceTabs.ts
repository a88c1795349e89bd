import raceData from '~/data/stores/TheGodsRaceData';
import { type HubTab, isPaidEvent, never, tabMaker } from '~/events/hub/tabs';
import type { OpenerName } from '~/ui/openers';

const RACE = 66;

const tab = tabMaker(() => ({ when: () => isPaidEvent(RACE) }));

const asked = { when: never };

/** Tabs of the gods race. Points, their ranking and the sets for money open only when somebody asks for them. */
export const raceTabs: readonly HubTab[] = [
  tab(9, '每日豪礼', 'gift', 'showTheGoldsBuyUI'),
  tab(3, '限时商店', 'cart', 'showPointShopUI'),
  tab(4, '累计充值', 'recharge', 'showRaceRechargeUI', { dot: () => raceData.chargeRed }),
  tab(5, '累计消费', 'purse', 'showRaceConsumeUI', { dot: () => raceData.consumeRed }),
  tab(6, '糖画兑换', 'exchange', 'showHangUpActiveUI'),
  {
    ...tab(7, '九重礼盒', 'treasure', 'showSelectRewardUI', { dot: () => raceData.taskRed }),
    // The gifts are chosen once; from then on the box is opened
    get page(): OpenerName {
      return raceData.hasChosen ? 'showSelectBoxUI' : 'showSelectRewardUI';
    },
  },
  tab(1, '积分排名', 'ranking', 'showPointRankUI', asked),
  tab(2, '积分奖励', 'point', 'showPointRewardUI', { ...asked, dot: () => raceData.pointRed }),
  tab(8, '竞赛礼包', 'chest', 'showBuyGiftRewardUI', { ...asked, dot: () => raceData.boxRed }),
  tab(10, '每日累充', 'coins', 'showDailyRechargeUI', { dot: () => raceData.dailyRed }),
];
