/*
 * Lays out the full list of a fund's daily rewards in strips of five; the fund is the one chosen
 * on the page that opened the panel.
 */
import { Component } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import type ChargeBaseGoldUI from './ChargeBaseGoldUI';
import { daysOf } from './ChargeBaseGoldUI';
import chargeBaseGoldData from './chargeBaseGoldData';

const IN_A_LINE = 5;

/** All that a fund pays, day by day. */
export default class chargeBasePreAwardUI extends Component {
  lines: RewardStrip[] = [];

  init(_data: unknown, page: ChargeBaseGoldUI): void {
    const things = daysOf(chargeBaseGoldData.getAwardByType(page.type));
    // Strip 1 gets the things at 5 to 9. A strip past the end gets an empty list.
    this.lines.forEach((line, i) => void line.show(things.slice(i * IN_A_LINE, (i + 1) * IN_A_LINE)));
  }
}
