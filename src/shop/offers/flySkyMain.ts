/*
 * Presents the gift named in the player's role through the offer panel, and starts the radio with
 * the offer messages.
 */
import type MyRadio from '~/channels/MyRadio';
import { messages } from '~/channels/MyRadio';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import OfferPage, { type ClockOffer, chargeAt } from './OfferPage';

const FLY_SKY = 8;

/** A gift for a leap ahead, for some hours. */
export default class flySkyMain extends OfferPage {
  radio!: MyRadio;

  start(): void {
    this.radio.init(messages.offer);
    super.start();
  }

  protected offer(): ClockOffer | undefined {
    const { flySkyRewardId, flySkyEndTime: end } = gameRoleDataManager.roleVo;
    const gift = modelData.getFlySkyRewardById(flySkyRewardId);
    // An unknown id and an end that has been reached both mean no offer, on which the base class
    // closes the panel.
    if (!gift || end <= timeUtil.getCurTime()) return undefined;
    const { name, reward: rewards, oldPrice, price, powerUp: power } = gift;
    // If no charge has this price, charge is undefined: the gift can be seen, but the buy button
    // is hidden.
    return { name, rewards, oldPrice, power, end, charge: chargeAt(FLY_SKY, price) };
  }
}
