import { Component, fadeTo, forever, sequence } from '~/engine';

/** A glow that pulses for ever. */
export default class FadeOutAndIn extends Component {
  start(): void {
    this.node.runAction(forever(sequence(fadeTo(1.3, 100), fadeTo(1.3, 200))));
  }
}
