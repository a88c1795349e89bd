import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { pay } from '~/ui/kit/buyPack';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { yuan } from '~/ui/kit/yuan';
import uicreator from '~/ui/uicreator';

const DIAMONDS = 1;
const GIFTS = 10096;

/** What the first payment can be made for, the best last. */
export const firstTiers = (): ChargeRow[] =>
  modelData.getChargesByType(DIAMONDS).filter(({ firstFour }) => firstFour > 0);
/** The diamonds that it brings then. */
export const atFirst = ({ itemNum, firstFour }: ChargeRow): number => itemNum + firstFour;
export const priceOf = ({ price }: ChargeRow): string => yuan(price);

/** The first payment: one chance of fourfold diamonds. */
export default class FristRecharge2 extends Component {
  readonly topBar = '';
  gifts!: RewardStrip;
  counts: Label[] = [];
  prices: Label[] = [];
  private closed?: () => void;
  private tiers: ChargeRow[] = [];

  init(closed?: () => void): void {
    this.closed = closed;
    this.tiers = firstTiers();
    this.gifts.show(String(modelData.getConfigById(GIFTS)?.value ?? ''));
    this.tiers.forEach((tier, i) => {
      if (!this.counts[i]) return;
      this.counts[i].string = String(atFirst(tier));
      this.prices[i]!.string = priceOf(tier);
    });
  }

  start(): void {
    // Paid, but the answer was lost with the connection
    activeData.follow(this, () => {
      if (activeData.haveFirst) gameContext.closePanel(this.node);
    });
  }

  afterClose(): void {
    this.closed?.();
  }

  /** Before a smaller one the best is offered. */
  btnclick(_event: unknown, place: number): void {
    const { tiers } = this;
    if (place < tiers.length) uicreator.showFirstRechargePanel(place, tiers, row => this.chongzhi(row));
    else this.chongzhi(tiers.at(-1));
  }

  private chongzhi(row?: ChargeRow): void {
    if (row) pay(this, row, () => this.isValid && gameContext.closePanel(this.node));
  }
}
