/*
 * Gives the season's draw page the holiday's lottery, the same object that its token shop works
 * with.
 */
import uicreator from '~/ui/uicreator';
import holidayData from './HolidayActivityData';
import SeasonLottery from './SeasonLottery';

/** Draws of the holiday. */
export default class HolidayLotteryUI extends SeasonLottery {
  protected readonly lottery = holidayData.lottery;

  showShop(): void {
    uicreator.showHolidayLotteryShopUI();
  }
}
