/*
 * Turns the gift kept in customVipGiftData into what the offer panel draws, or into nothing once
 * it is over.
 */
import timeUtil from '~/data/timeUtil';
import customVipGiftData from './CustomVipGiftData';
import OfferPage, { type ClockOffer } from './OfferPage';

/** Each type of pack has its own picture. */
const PICTURES = ['treasure', 'market', 'fortune', 'glory', 'quest', 'welcome'];

export default class CustomVipGiftUI extends OfferPage {
  protected offer(): ClockOffer | undefined {
    const { giftData, endTime, chargeList: charge } = customVipGiftData;
    // The end itself is already too late: with endTime equal to the current time there is no
    // offer.
    if (!giftData?.price || endTime <= timeUtil.getCurTime()) return undefined;
    // Types count from 1: type 3 takes PICTURES[2], and one outside 1 to 6 falls back to the first
    // picture.
    const { type, reward, oldPrice, powerUp } = giftData;
    return {
      banner: PICTURES[type - 1] ?? PICTURES[0],
      rewards: reward,
      charge,
      oldPrice,
      power: powerUp,
      end: endTime,
    };
  }
}
