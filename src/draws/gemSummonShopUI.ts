import Lang from '~/ui/Lang';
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

  afterClose(): void {
    this.shown?.();
  }
}
