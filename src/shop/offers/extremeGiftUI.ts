/*
 * Offers the lifelong card through the offer panel, with rewards from the config and the end from
 * the running event.
 */
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import OfferPage, { type ClockOffer } from './OfferPage';

const SUPREME_GIFTS = 101;
const CARDS = 2;
const FOR_LIFE = 3;
const REWARDS = 10140;

/** The card for life, while its event runs. */
export default class extremeGiftUI extends OfferPage {
  protected says = { done: Lang[100405], refused: { [-2]: Lang[100406], other: Lang[100407] } };

  start(): void {
    // The toast comes before super.start, which draws at once and closes the panel if there is no
    // event.
    if (!activeData.judgeActiveOnByType(SUPREME_GIFTS)) uicreator.showToast(Lang[100404]);
    super.start();
  }

  protected offer(): ClockOffer | undefined {
    const event = activeData.getInfoByType(SUPREME_GIFTS);
    if (!event?.downTime) return undefined;
    // A bought card remains an offer, marked isBought, so the panel shows its stamp in place of
    // the button and stays open.
    return {
      rewards: String(modelData.getConfigById(REWARDS)?.value ?? ''),
      charge: modelData.getChargesByType(CARDS).find(({ type2 }) => type2 === FOR_LIFE),
      end: event.endTime,
      isBought: activeData.buyedLiveCard === 1,
    };
  }
}
