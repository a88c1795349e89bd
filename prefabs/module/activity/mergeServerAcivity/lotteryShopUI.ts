/*
 * Binds LotteryShopUI to the same lottery shop layout the holiday event uses.
 */
import { lotteryShop } from '~/draws/LotteryShop';
import LotteryShopUI from '~/events/merge/LotteryShopUI';

export default lotteryShop(LotteryShopUI);
