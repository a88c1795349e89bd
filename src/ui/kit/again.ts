import { Component } from '~/engine';
import { onSignedInAgain } from '~/net/waiting';

class DrawsAgain extends Component {
  draw = () => {};
  private stop?: () => void;

  attached(): void {
    this.stop = onSignedInAgain(() => this.draw());
  }
  onDestroy(): void {
    this.stop?.();
  }
}

/** Draws a panel anew when the player has signed in again: with the connection answers may have been lost. */
export function drawAgain(panel: Component, draw: () => void): void {
  panel.node.addComponent(DrawsAgain).draw = draw;
}
