import type { Node, ScrollView } from '~/engine';
import ShowHowToPlay from './ShowHowToPlay';

/** The same for long rules: the frame stays, the text scrolls. */
export default class ShowHowToPlay2 extends ShowHowToPlay {
  scrollView!: ScrollView;

  /** What the view scrolls over. */
  get scrollCon(): Node {
    return this.scrollView.content;
  }

  protected fit(text: number): void {
    this.scrollCon.height = text;
  }
}
