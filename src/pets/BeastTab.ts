import { Component } from '~/engine';
import type FightingBeastUI from './FightingBeastUI';

/** A page of the pet panel: it draws the pet that is chosen there. */
export default abstract class BeastTab extends Component {
  panel!: FightingBeastUI;

  /** The panel calls it again for another pet, and after each change. */
  init(panel: FightingBeastUI, isAgain = false): void {
    this.panel = panel;
    if (isAgain) this.draw();
  }

  start(): void {
    this.draw();
  }

  protected abstract draw(): void;
}
