/*
 * Hands DiamondCarnivalShopUI to the shared lottery shop layout, which supplies the whole tree.
 */
import { lotteryShop } from '~/draws/LotteryShop';
import DiamondCarnivalShopUI from '~/events/wheels/DiamondCarnivalShopUI';

export default lotteryShop(DiamondCarnivalShopUI);
