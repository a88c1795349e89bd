import { Component, type EditBox, type RichText, type ToggleGroup } from '~/engine';

/** A word from the player to the makers, by kind. No panel carries it yet. */
export default class GameFeedback extends Component {
  toggle!: ToggleGroup;
  editbox!: EditBox;
  contentRT?: RichText;

  init(text: string): void {
    if (this.contentRT) this.contentRT.string = text;
  }

  onClose(): void {
    this.node.active = false;
  }

  sendSuccess(): void {}
}
