/*
 * Starts the inherited notice with five seconds each time it is enabled, and closes its own panel.
 */
import gameContext from '~/ui/gameContext';
import Notice from '~/ui/kit/Notice';

const SECONDS = 5;

/** Thanks for the privilege. */
export default class JumpCopyAward extends Notice {
  init(): void {}

  onEnable(): void {
    this.begin(SECONDS);
  }

  close(): void {
    gameContext.closePanel(this.node);
  }
}
