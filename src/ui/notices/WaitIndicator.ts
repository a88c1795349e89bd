/*
 * Keeps its content hidden at first, shows it if the wait lasts a second, and asks `uicreator` to
 * hide the waiting after five. Each enabling starts both counts anew.
 */
import { Component, forever, type Node, rotateBy } from '~/engine';
import uicreator from '../uicreator';

/** Turns while something is awaited. Seen after a second, gone after five. */
export default class WaitIndicator extends Component {
  rotationNode!: Node;
  mask!: Node;
  content!: Node;

  /**
   * Held in a field, the function keeps its `this` when the scheduler calls it.
   */
  private show = (): void => {
    this.content.active = true;
  };
  private giveUp = (): void => uicreator.hideWaiting();

  onEnable(): void {
    this.mask.active = false;
    this.content.active = false;
    // Counts left from an earlier enabling would otherwise show or end this wait too soon.
    this.unscheduleAll();
    this.scheduleOnce(this.show, 1);
    // Counted from the enabling, not from the showing: the content is in sight for four seconds at
    // most.
    this.scheduleOnce(this.giveUp, 5);
    // Without this, turns from earlier enablings would add up and the node would spin faster.
    this.rotationNode.stopAllActions();
    this.rotationNode.runAction(forever(rotateBy(1.5, 360)));
  }
}
