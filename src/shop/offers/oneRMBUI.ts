import { stepOffer } from '~/data/events/superRecharge';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import OfferPage, { type ClockOffer } from './OfferPage';

const LAST = 10;

/** A step of the super recharge. Bought, or out of time, it gives way to the next, which the city's button shows. */
export default class oneRMBUI extends OfferPage {
  protected says = { done: Lang[100405], refused: { [-2]: Lang[100406], other: Lang[100407] } };
  private readonly step = activeData.superRechargeId;

  start(): void {
    if (this.step <= 0) uicreator.showToast(Lang[100120]);
    else if (!stepOffer(this.step)) uicreator.showToast(Lang[105001]);
    super.start();
  }

  protected offer(): ClockOffer | undefined {
    const { superRechargeId, superRechargeEndTime: end } = activeData;
    const charge = stepOffer(this.step);
    if (!charge || superRechargeId !== this.step || end <= timeUtil.getCurTime()) return undefined;
    const { monthCardRewards: rewards = '', oldPrice } = charge;
    return { name: `超值特惠 ${this.step}/${LAST}`, banner: 'treasure', rewards, oldPrice, charge, end };
  }
}
