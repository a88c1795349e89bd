/*
 * Pops its node in whenever it is enabled, and takes it out by a brief shrinking fade that ends in
 * removal or just in hiding. Once one exit has begun, isDestroying turns further calls away.
 */
import { Component, fadeOut, hide, removeSelf, scaleTo, sequence, together } from '~/engine';

/** Its node comes in with a little bounce and fades away. */
export default class AnimInAndOut extends Component {
  isDestroying = false;

  onEnable(): void {
    this.node.runAction(sequence(scaleTo(0.1, 1.05), scaleTo(0.1, 0.95), scaleTo(0.1, 1)));
  }

  animateAndDestroy(): void {
    if (this.isDestroying) return;
    this.isDestroying = true;
    this.node.runAction(sequence(together(fadeOut(0.1), scaleTo(0.1, 0.8)), removeSelf()));
  }

  animateAndDisable(): void {
    if (this.isDestroying) return;
    this.isDestroying = true;
    this.node.runAction(sequence(together(fadeOut(0.2), scaleTo(0.2, 0.8)), hide()));
  }
}
