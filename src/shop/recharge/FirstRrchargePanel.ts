/*
 * Sets the payment that was chosen beside the top tier and hands the row behind the pressed button
 * to the caller's callback. init keeps both rows as a pair, and btnclick reads that pair by
 * position, so what is paid for is what the labels say.
 */
import type { ChargeRow } from '~/data/rows';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import Lang from '~/words/Lang';
import { atFirst, priceOf } from './FristRecharge2';

const BEST = 4;

/** Asks before the one chance goes to a smaller payment. Its buttons say what they buy. */
export default class FirstRrchargePanel extends Component {
  best!: Label;
  bestPrice!: Label;
  chosen!: Label;
  chosenPrice!: Label;
  private offers: readonly (ChargeRow | undefined)[] = [];
  private pick?: (row: ChargeRow) => void;

  init(place: number, tiers: readonly ChargeRow[], pick?: (row: ChargeRow) => void): void {
    this.pick = pick;
    // Places count from 1, so place 2 is tiers[1]. From place 4 on the left slot stays empty, and
    // its button then only closes the panel.
    this.offers = [place < BEST ? tiers[place - 1] : undefined, tiers[BEST - 1]];
    const texts = [
      [this.chosen, this.chosenPrice],
      [this.best, this.bestPrice],
    ] as const;
    texts.forEach(([what, price], i) => {
      const offer = this.offers[i];
      what.string = offer ? `${atFirst(offer)}${Lang[102081]}` : '';
      price.string = offer ? priceOf(offer) : Lang[100223];
    });
  }

  /** 1 takes what was chosen, 2 the best. */
  btnclick(_event: unknown, value: number): void {
    const row = this.offers[value - 1];
    gameContext.closePanel(this.node);
    if (row) this.pick?.(row);
  }
}
