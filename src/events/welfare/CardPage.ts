import { type Card, cardEnd, cardPays } from '~/data/events/cards';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import type { RuleName } from '~/data/stores/tabDots';
import timeUtil from '~/data/timeUtil';
import { pay } from '~/ui/kit/buyPack';
import { yuan } from '~/ui/kit/yuan';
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
    const monthLeft = cardEnd(this.told, month, now) - now;
    const isPaying = this.pays(month);
    this.month.show({
      ...textOf(MONTH),
      state: isPaying ? 'claim' : 'buy',
      left: monthLeft > 0 ? format(Lang[100492], timeUtil.getlesstime(Math.max(60, monthLeft))) : '',
      note: monthLeft > 0 && !isPaying ? '今日已领取' : '',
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
    // What was bought comes with the state that is asked for then
    else pay(this, charge, undefined, { done: Lang[100405] });
  }

  private claim(card: Card, id: number): void {
    const taken = () => {
      if (this.told) this.told[`monthcard${card}DailyFlag`] = 1;
      activeData.look(this.cards.rule);
    };
    claimReward(this, ['getMonthCardReward', { id }], id, taken, () => this.draw(), unlessBought);
  }
}
