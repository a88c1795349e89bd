/*
 * Fades and shrinks the whole panel, which is the parent of its node, then emits onClose there and
 * hands it to gameContext to close. While that runs, isDestroying has further calls ignored.
 */
import { Component, call, fadeOut, scaleTo, sequence, together } from '~/engine';
import gameContext from '../gameContext';

/** On a panel's content: closes the panel with a short animation. */
export default class PanelInAndOut extends Component {
  callback?: () => void;
  needAnimation = true;
  /** Off: the faded panel stays. */
  needDestroy = true;
  isDestroying = false;

  animateAndDestroy(): void {
    const root = this.node.parent;
    if (this.isDestroying || !root) return;
    this.isDestroying = true;
    // Read before the animation changes them, since a panel that outlives its closing gets exactly
    // these values back.
    const { scaleX, scaleY, opacity } = root;
    const close = () => {
      // Comes before the closing, so that listeners still find the panel in place.
      root.emit('onClose');
      if (!this.needDestroy) return;
      gameContext.closePanel(root);
      if (!root.isValid) return;
      // Kept for the next opening.
      root.setScale(scaleX, scaleY).opacity = opacity;
      this.isDestroying = false;
    };
    root.runAction(sequence(together(fadeOut(0.1), scaleTo(0.1, 0.85)), call(close)));
  }

  animateAndDisable(): void {
    if (this.isDestroying) return;
    this.isDestroying = true;
    if (!this.needAnimation) return;
    const hide = () => {
      (this.node.parent ?? this.node).active = false;
    };
    this.node.runAction(sequence(together(fadeOut(0.2), scaleTo(0.2, 0.8)), call(hide)));
  }
}
