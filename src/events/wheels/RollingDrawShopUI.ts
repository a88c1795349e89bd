import LotteryShop from '~/draws/LotteryShop';
import rollingDrawData from './rollingDrawData';

/** What the compasses of the treasure hunt are good for. */
export default class RollingDrawShopUI extends LotteryShop {
  protected readonly lottery = rollingDrawData;

  override init(_set?: number, _page?: unknown): void {
    super.init();
  }
}
