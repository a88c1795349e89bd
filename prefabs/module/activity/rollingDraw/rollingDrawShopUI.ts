/*
 * Binds RollingDrawShopUI to the lottery shop layout shared with other events.
 */
import { lotteryShop } from '~/draws/LotteryShop';
import RollingDrawShopUI from '~/events/wheels/RollingDrawShopUI';

export default lotteryShop(RollingDrawShopUI);
