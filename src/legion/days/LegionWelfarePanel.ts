/*
 * Tells the outcome of a guess by showing one of two nodes, which leaps once. `init` only keeps
 * the values and `start` draws them, so `init` has to be called first.
 */
import { Component, type Label, moveBy, type Node, sequence } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const HIT = 1;
const LEAP = 120;
const SECONDS = 0.2;

/** What came of a guess: the bag is open, or the range is smaller. */
export default class LegionWelfarePanel extends Component {
  win!: Node;
  miss!: Node;
  text!: Label;
  /**
   * Holds `upper` before `lower`, while the text below names the lower bound first.
   */
  private told: [kind: number, upper: number, lower: number] = [0, 0, 0];

  init(kind: number, upper: number, lower: number): void {
    this.told = [kind, upper, lower];
  }

  start(): void {
    const [kind, upper, lower] = this.told;
    // Any kind other than 1 counts as a miss.
    const isHit = kind === HIT;
    this.win.active = isHit;
    this.miss.active = !isHit;
    this.text.string = isHit ? '福袋已经打开，全公会都可领取！' : format(Lang[101752], lower, upper);
    const leap = sequence(moveBy(SECONDS, 0, LEAP), moveBy(SECONDS, 0, -LEAP));
    (isHit ? this.win : this.miss).runAction(leap);
  }
}
