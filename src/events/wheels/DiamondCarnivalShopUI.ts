import type { Amount } from '~/data/kit/costs';
import type { RecruitActivityShopRow } from '~/data/rows';
import LotteryShop from '~/draws/LotteryShop';
import Lang from '~/words/Lang';
import diamondCarnivalData from './diamondCarnivalData';

/** Their picture stands for the points of the draws. */
const POINTS = 10_014;

/** What the points of the draws are good for. */
export default class DiamondCarnivalShopUI extends LotteryShop {
  protected readonly lottery = diamondCarnivalData;
  protected override readonly tooFew = Lang[100386];

  override init(_set?: number, _page?: unknown): void {
    super.init();
  }

  override priceOf({ costScore = 0 }: RecruitActivityShopRow): Amount {
    return { id: POINTS, num: costScore };
  }
  override heldOf(): number {
    return this.lottery.score;
  }
}
