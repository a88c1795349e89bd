import type { Offer } from '~/data/kit/offer';
import type { RecruitActivityShopRow } from '~/data/rows';
import Lang from '~/words/Lang';
import allSummonData from './allSummonData';
import LotteryShop from './LotteryShop';

/** Prizes for the tokens of the event that was last open. */
export default class gemSummonShopUI extends LotteryShop {
  protected readonly lottery = allSummonData;
  protected override readonly tooFew = '玉牌数量不足';
  protected override readonly refused = Lang[100414];
  private shown?: () => void;

  /** For a panel below that hides meanwhile. */
  override init(hide?: () => void, show?: () => void): void {
    this.shown = show;
    hide?.();
    super.init();
  }

  override limitOf({ left, times }: Offer<RecruitActivityShopRow>): string {
    return `兑换次数${left}/${times}`;
  }

  afterClose(): void {
    this.shown?.();
  }
}
