/*
 * Asks for a yes before a sweep, naming the layer it will reach. It sends nothing itself: the
 * caller's callback does the work, and leaving without a yes drops it.
 */
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** Asks before a tower is swept. */
export default class KillGeneralPanel extends Component {
  floor!: Label;
  private callback?: () => void;

  init(floor: number, callback?: () => void): void {
    this.floor.string = format(Lang[100581], floor);
    this.callback = callback;
  }

  sure(): void {
    this.callback?.();
    gameContext.closePanel(this.node);
  }
}
