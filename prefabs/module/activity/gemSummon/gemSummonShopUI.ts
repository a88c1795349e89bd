/*
 * Hands gemSummonShopUI to the shared lottery shop layout.
 */
import gemSummonShopUI from '~/draws/gemSummonShopUI';
import { lotteryShop } from '~/draws/LotteryShop';

export default lotteryShop(gemSummonShopUI);
