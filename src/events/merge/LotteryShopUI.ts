import LotteryShop from '~/draws/LotteryShop';
import mergeData from './MergeServerActivityData';

/** What the tokens of its draws are good for. */
export default class LotteryShopUI extends LotteryShop {
  protected readonly lottery = mergeData.lottery;
}
