/*
 * Shows what a reset costs and runs the given callback only when the player agrees.
 */
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** Asks before diamonds are spent on resetting the school's skills. */
export default class reSetSurePanel extends Component {
  costLabel!: Label;
  private callback?: () => void;

  onLoad(): void {
    uiUtils.getLabelColor(this.costLabel);
  }

  init(cost: number, callback?: () => void): void {
    this.costLabel.string = format(Lang[105130], cost);
    this.callback = callback;
  }

  sureBtn(): void {
    // Runs before the panel closes. Closing by `closeBtn` alone leaves the callback uncalled,
    // which is how the player declines.
    this.callback?.();
    this.closeBtn();
  }

  closeBtn(): void {
    gameContext.closePanel(this.node);
  }
}
