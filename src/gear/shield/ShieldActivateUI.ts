import { fadeIn, type Node, scaleTo, sequence } from '~/engine';
import gameContext from '~/ui/gameContext';
import Notice from '~/ui/kit/Notice';

/** A shield has been woken. What follows waits until the player has seen it. */
export default class ShieldActivateUI extends Notice {
  /** The words and the shield: both jump in. */
  parts: Node[] = [];
  private callback?: () => void;

  init(callback?: () => void): void {
    this.callback = callback;
  }

  start(): void {
    for (const part of this.parts) {
      part.scale = 0.4;
      part.opacity = 150;
      part.runAction(fadeIn(0.15));
      part.runAction(sequence(scaleTo(0.2, 1.2), scaleTo(0.08, 0.9), scaleTo(0.08, 1)));
    }
  }

  protected close(): void {
    gameContext.closePanel(this.node);
  }
  afterClose(): void {
    this.callback?.();
  }
}
