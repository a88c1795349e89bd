import { type Button, Component } from '~/engine';

/** What the screens of the opening story share: a button that waits for its moment. */
export default abstract class SmallPlotUI extends Component {
  /** Skips, sets off or begins the battle. */
  skipBtn!: Button;

  onLoad(): void {
    this.skipBtn.node.active = false;
  }

  onEnable(): void {
    this.skipBtn.interactable = true;
  }

  protected showButton(): void {
    this.skipBtn.node.active = true;
  }
}
