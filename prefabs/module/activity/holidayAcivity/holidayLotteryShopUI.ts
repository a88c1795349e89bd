/*
 * Binds HolidayLotteryShopUI to the lottery shop layout shared with other events.
 */
import { lotteryShop } from '~/draws/LotteryShop';
import HolidayLotteryShopUI from '~/events/holiday/HolidayLotteryShopUI';

export default lotteryShop(HolidayLotteryShopUI);
