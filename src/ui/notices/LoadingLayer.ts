/*
 * Shows how far a fetch has come, with a tip chosen by chance, and keeps its content hidden for
 * the first 0.2 seconds.
 */
import { Component, type Label, type Node, type ProgressBar, random } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const TIPS = [Lang[100252], Lang[100253], Lang[100254]];

/** A bar with tips while something large is fetched. */
export default class LoadingLayer extends Component {
  mask1!: Node;
  mask2!: Node;
  content!: Node;
  loadingT!: Label;
  tipsT!: Label;
  progressBar!: ProgressBar;

  start(): void {
    for (const node of [this.mask1, this.mask2, this.content]) node.active = false;
    // A fetch that is over within 0.2 seconds never flashes its bar on the screen.
    this.scheduleOnce(() => {
      this.mask1.opacity = this.mask2.opacity = 255;
      this.content.active = true;
    }, 0.2);
    this.setTipsT();
    // The tip is drawn once more after two seconds and then stays; the second draw may bring the
    // same one.
    this.scheduleOnce(() => this.setTipsT(), 2);
  }

  setTipsT(): void {
    // Rounding down makes a whole index: 0.5 of three tips is 1.5, which gives index 1, the second
    // tip.
    this.tipsT.string = format(Lang[100255], TIPS[Math.floor(random() * TIPS.length)]!);
  }

  setProgress(done: number, total: number): void {
    // A total of zero counts as 1, so that nothing is divided by zero: 0 of 0 leaves the bar at 0,
    // while 3 of 4 sets it to 0.75.
    const all = total > 0 ? total : 1;
    this.loadingT.string = format(Lang[100251], done, all);
    this.progressBar.progress = done / all;
  }
}
