import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import { type PayTexts, pay } from '~/ui/kit/buyPack';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { showHero } from '~/ui/kit/showHero';
import type TimeLine from '~/ui/kit/TimeLine';
import { yuan } from '~/ui/kit/yuan';
import { newGetTableAwardList } from '~/ui/uiUtils/rewards';
import Lang from '~/words/Lang';

/** A gift for money that is gone when its clock runs out. */
export interface ClockOffer {
  name?: string;
  /** The banner, where it differs from offer to offer. A hero among the rewards stands on it himself. */
  banner?: string;
  rewards: string;
  /** What is paid for it; without one it can only be looked at. */
  charge?: ChargeRow;
  oldPrice?: number;
  /** Combat power that it adds, in ten thousands. */
  power?: number;
  /** Instant of the server's clock. */
  end: number;
  isBought?: boolean;
}

/** The charge for a gift of that price: of several the last. */
export const chargeAt = (buyType: number, price: number): ChargeRow | undefined =>
  modelData.getChargesByType(buyType).findLast(row => row.price === price);

const Kind = { HERO: 4 };

/** An offer with a clock. When that ends, or when it is used up, the panel closes and its button leaves the city. */
export default abstract class OfferPage extends Component {
  picture!: Sprite;
  /** Where a hero of the offer stands. */
  hero!: Node;
  name!: Label;
  power!: Label;
  powerLine!: Node;
  rewards!: RewardStrip;
  oldPrice!: Label;
  oldLine!: Node;
  price!: Label;
  buyButton!: Node;
  bought!: Node;
  time!: TimeLine;
  protected says: PayTexts = { done: Lang[103012] };
  private drawn?: ClockOffer;

  /** What is on offer now; nothing when it is over. */
  protected abstract offer(): ClockOffer | undefined;

  start(): void {
    this.draw();
    activeData.follow(this, () => this.draw());
  }

  /** The server has put another offer in the place of the drawn one, or that is over. */
  private get isOutdated(): boolean {
    const offer = this.offer();
    return (['charge', 'rewards', 'end'] as const).some(part => offer?.[part] !== this.drawn?.[part]);
  }

  update(): void {
    if (this.isOutdated) this.draw();
  }

  protected draw(): void {
    const offer = this.offer();
    this.drawn = offer;
    if (!offer) {
      this.over();
      return;
    }
    const { name, banner, rewards, charge, oldPrice = 0, power, end, isBought = false } = offer;
    if (name) this.name.string = name;
    if (banner) this.showBanner(banner, rewards);
    this.powerLine.active = !!power;
    this.power.string = `${power}万`;
    this.rewards.show(rewards);
    this.oldLine.active = oldPrice > 0;
    this.oldPrice.string = yuan(oldPrice);
    this.price.string = yuan(charge?.price ?? 0);
    this.buyButton.active = !!charge && !isBought;
    this.bought.active = isBought;
    this.time.until(end, () => this.draw());
  }

  private showBanner(banner: string, rewards: string): void {
    const hero = newGetTableAwardList(rewards.split(',')).find(({ type }) => type === Kind.HERO);
    const { itemId, reincarnateLevel: reborn } = hero ?? {};
    const stands = showHero(this.hero, itemId, { size: 0.85, reborn });
    this.picture.setPicture(`banner/${banner}${stands ? '/free' : ''}`);
  }

  protected over(): void {
    gameContext.mainCity?.controlAllActive?.init?.();
    gameContext.closePanel(this.node);
  }

  buy(): void {
    const charge = this.drawn?.charge;
    if (this.isOutdated) this.draw();
    else if (charge) pay(this, charge, () => this.isValid && this.draw(), this.says);
  }
}
