import { Component, type Label } from '~/engine';
import { format } from '~/ui/format';
import gameContext from '~/ui/gameContext';
import Lang from '~/ui/Lang';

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
