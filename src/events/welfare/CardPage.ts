import { type Card, cardEnd, cardPays } from '~/data/events/cards';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import type { RuleName } from '~/data/stores/tabDots';
import timeUtil from '~/data/timeUtil';
import { canPay, pay } from '~/ui/kit/buyPack';
import { yuan } from '~/ui/kit/yuan';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';
import { claimReward, unlessBought } from '../ladders/claimReward';
import type { CardOffer } from './CardOffer';

/** Which of the charges for a pair of cards each is. */
const MONTH = 1;
const LIFE = 3;

/** Two cards that pay each day: one for a month, of which more can be bought ahead, and one for life. */
export default abstract class CardPage extends TabPage {
  month!: CardOffer;
  life!: CardOffer;
  /** Kind of the charges for them, the cards, and the rule of their dot. */
  protected abstract readonly cards: { buyType: number; month: Card; life: Card; rule: RuleName };
  /** What the card for life brings at once. */
  protected get first(): string {
    return '';
  }

  private get told() {
    return activeData.serverData.rechargeInfo;
  }
  private pays(card: Card): boolean {
    return cardPays(this.told, card, timeUtil.getCurTime());
  }
  /** How long a card still lasts, in words; '' for one that isn't held. */
  private leftOf(card: Card): string {
    const now = timeUtil.getCurTime();
    const left = cardEnd(this.told, card, now) - now;
    return left > 0 ? timeUtil.getlesstime(Math.max(60, left)) : '';
  }
  private chargeOf(type2: number): ChargeRow | undefined {
    return modelData.getChargesByType(this.cards.buyType).findLast(row => row.type2 === type2);
  }

  protected draw(): void {
    const now = timeUtil.getCurTime();
    const { month, life } = this.cards;
    const textOf = (type2: number) => {
      const { price = 0, monthCardRewards: daily = '' } = this.chargeOf(type2) ?? {};
      return { price: yuan(price), daily };
    };
    const left = this.leftOf(month);
    const isPaying = this.pays(month);
    this.month.show({
      ...textOf(MONTH),
      state: isPaying ? 'claim' : 'buy',
      left: left && format(Lang[100492], left),
      note: left && !isPaying ? '今日已领取' : '',
    });
    const isHeld = cardEnd(this.told, life, now) > 0;
    this.life.show({
      ...textOf(LIFE),
      first: this.first,
      state: this.pays(life) ? 'claim' : isHeld ? 'done' : 'buy',
      left: isHeld ? Lang[100493] : '',
    });
  }

  monthbtnclick(): void {
    this.press(this.month, this.cards.month, MONTH);
  }
  lifecardbtnclick(): void {
    this.press(this.life, this.cards.life, LIFE);
  }

  private press({ claimButton }: CardOffer, card: Card, type2: number): void {
    const charge = this.chargeOf(type2);
    if (!charge) return;
    const isPaying = this.pays(card);
    // It may have run out since the button was drawn
    if (isPaying !== claimButton.active) this.draw();
    else if (isPaying) this.claim(card, charge.id);
    else this.buy(card, charge);
  }

  /** The price comes up where the day's reward was taken: another month is only bought by who says so. */
  private buy(card: Card, charge: ChargeRow): void {
    // What was bought comes with the state that is asked for then
    const buy = () => pay(this, charge, undefined, { done: Lang[100405] });
    const left = this.leftOf(card);
    if (!left) buy();
    else if (canPay())
      uicreator.showConfirmLayer(`还剩${left}，再买一个月？`, buy, undefined, undefined, this.node);
  }

  private claim(card: Card, id: number): void {
    const taken = () => {
      if (this.told) this.told[`monthcard${card}DailyFlag`] = 1;
      activeData.look(this.cards.rule);
    };
    claimReward(this, ['getMonthCardReward', { id }], id, taken, () => this.draw(), unlessBought);
  }
}
