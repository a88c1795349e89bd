/*
 * Feeds the offer panel from one slot of loopGiftData: the slot picks the gift, its looks and the
 * kind of charge. init has to set the slot before the panel starts.
 */
import modelData from '~/data/modelData';
import loopGiftData, { type Slot } from './loopGiftData';
import OfferPage, { type ClockOffer } from './OfferPage';

const looks = {
  1: { name: '许愿礼包', banner: 'fortune', buyType: 12 },
  2: { name: '升级礼包', banner: 'quest', buyType: 13 },
} as const;

/** One of the offers that come and go. */
export default class BuyGifts extends OfferPage {
  private slot: Slot = 1;

  init(slot: Slot): void {
    this.slot = slot;
  }

  protected offer(): ClockOffer | undefined {
    const gift = loopGiftData.infoList[this.slot - 1];
    if (!gift || !loopGiftData.getIconActive(this.slot)) return undefined;
    const { price, oldPrice, powerUp: power, reward: rewards, level } = gift.xmlInfo;
    const { buyType, name, banner } = looks[this.slot];
    // Slot 1 matches by price alone. In slot 2 rows can share a price, so type2 must equal the
    // gift's level too.
    const charge = modelData
      .getChargesByType(buyType)
      .findLast(row => row.price === price && (this.slot === 1 || row.type2 === level));
    return { name, banner, rewards, oldPrice, power, end: gift.giftEndTime, charge };
  }

  protected over(): void {
    loopGiftData.removeInfo(this.slot);
    super.over();
  }
}
