import LotteryShop from '~/draws/LotteryShop';
import holidayData from './HolidayActivityData';

/** What the tokens of its draws are good for. */
export default class HolidayLotteryShopUI extends LotteryShop {
  protected readonly lottery = holidayData.lottery;
}
