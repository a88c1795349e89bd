import type { Node, ScrollView } from '~/engine';
import ShowHowToPlay from './ShowHowToPlay';

/** Height of the buttons and the gap above them. */
const BUTTONS = 76;

/** The same for long rules: the frame stays, the text scrolls. */
export default class ShowHowToPlay2 extends ShowHowToPlay {
  scrollView!: ScrollView;

  /** What the view scrolls over. */
  get scrollCon(): Node {
    return this.scrollView.content;
  }

  protected fit(text: number): void {
    this.scrollCon.height = text;
    if (this.callback) return;
    // The text has the buttons' room, too
    this.bg_content.height += BUTTONS;
    this.bg_content.y -= BUTTONS / 2;
    this.scrollView.node.height += BUTTONS;
  }
}
