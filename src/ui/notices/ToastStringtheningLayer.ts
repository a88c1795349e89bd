/*
 * Plays a short rise and fade of a multiplier's picture, then destroys its own node. `showToast`
 * only stores what is to be shown; the run begins in `onEnable`, which reads those values. So
 * `showToast` has to be called before the node becomes active in the scene, as
 * `showStrengtheningToast` does by adding the node to its parent last.
 */
import { Component, call, delay, fadeTo, moveBy, type Node, type Sprite, sequence, together } from '~/engine';

/** The multiplier of a strengthening: rises into sight over the thing and fades above it. */
export default class ToastStringtheningLayer extends Component {
  critNode?: Node;
  critCount!: Sprite;
  fontAtlas = 'font';
  private crit = 0;
  private wait = 0;
  private done?: (node: Node) => void;

  showToast(crit: number, wait: number, done?: (node: Node) => void): void {
    this.crit = crit;
    this.wait = wait;
    this.done = done;
  }

  onEnable(): void {
    const { node } = this;
    this.critCount.setFrame(this.fontAtlas, `font_summon_num_fx1-${this.crit}`);
    // Enabled a second time, the node would otherwise run two sequences at once and reach its end
    // twice.
    node.stopAllActions();
    node.opacity = 0;
    const end = () => {
      // The callback comes before the destruction, so it still receives a node that it can use.
      this.done?.(node);
      node.destroy();
    };
    // Both rises take 0.15 seconds and climb 80, so the node ends 160 above where it began.
    const rise = (opacity: number) => together(fadeTo(0.15, opacity), moveBy(0.15, 0, 80));
    // After the wait the whole run lasts half a second: 0.15 in, 0.2 at rest, 0.15 out.
    node.runAction(sequence(delay(this.wait), rise(255), delay(0.2), rise(0), call(end)));
  }
}
