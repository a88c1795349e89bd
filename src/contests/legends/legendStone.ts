import { Component, delay, forever, moveBy, sequence } from '~/engine';

/** How long a stone rests at most, for even places and odd ones. */
const RESTS = [2, 3];
const HEIGHT = 8;
const SECONDS = 1.6;

/** A stone that floats up and down, each in its own time. */
export default class legendStone extends Component {
  private place = 0;
  private ground?: number;

  init(place: number): void {
    this.place = place;
    this.float();
  }
  onEnable(): void {
    this.float();
  }

  private float(): void {
    const { node } = this;
    this.ground ??= node.y;
    node.stopAllActions();
    node.y = this.ground;
    const rest = Math.random() * RESTS[this.place % 2]!;
    node.runAction(forever(sequence(delay(rest), moveBy(SECONDS, 0, HEIGHT), moveBy(SECONDS, 0, -HEIGHT))));
  }
}
