import { Component } from '~/engine';
import gameContext from '../gameContext';

/** The close handler of panels that need no other. */
export default class CloseInterface extends Component {
  onClose(): void {
    gameContext.closePanel(this.node);
  }
}
