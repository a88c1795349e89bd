import SeasonLottery from '~/events/holiday/SeasonLottery';
import uicreator from '~/ui/uicreator';
import mergeData from './MergeServerActivityData';

/** Draws of the week after a merge. */
export default class MergeServerLotteryUI extends SeasonLottery {
  protected readonly lottery = mergeData.lottery;

  showShop(): void {
    uicreator.showLotteryShopUI();
  }
}
