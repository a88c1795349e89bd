import { type Good, shops } from '~/data/events/eventShops';
import type { Offer } from '~/data/kit/offer';
import summonData from '~/data/stores/SummonData';
import gameContext from '~/ui/gameContext';
import ShopPage from '../shops/ShopPage';

/** Asked for anew with each payment and each day, whatever is open. */
const record = {
  follow: summonData.followGifts,
  get told() {
    return summonData.everydayGiftsData;
  },
};

/** Packs for money that are there today only. */
export default class everydayGiftsUI extends ShopPage {
  readonly shop = shops.dayGifts;
  protected override get store() {
    return record;
  }

  override start(): void {
    super.start();
    summonData.getNeweverydayGiftsData();
  }

  protected override showTime(): void {
    this.time?.untilMidnight();
  }

  /** What is sold out leaves the list; with the last one the panel closes. */
  protected override showGoods(offers: readonly Offer<Good>[]): void {
    const left = offers.filter(good => good.left > 0);
    super.showGoods(left);
    if (!left.length) gameContext.closePanel(this.node);
  }
}
