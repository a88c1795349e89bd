import { Component, delay, fadeOut, type Label, type Node, removeSelf, screen, sequence } from '~/engine';
import uiUtils from '../uiUtils';

/** Room beside a text that is wider than its ground, and above and below its lines. */
const ROOM = 150;
const AIR = 24;
/** The ground fades out at its ends; the text doesn't reach there. */
const FADES = 64;
/** Free at the screen's sides. */
const SIDES = 64;
const FADE = 0.1;
/** Signs that are read in a second. */
const READ = 8;

/** Seconds in which a text is read. */
const readingTime = (text: string): number => Math.max(1, [...text].length / READ);

/** One line of text that shows for a while and goes. */
export default class ToastLayer extends Component {
  label!: Label;
  private showTime = 1;

  showToast(message: string, showTime?: number, done?: (node: Node) => void): void {
    this.label.string = message ?? '';
    this.fit();
    this.showTime = showTime ?? readingTime(this.label.string);
    // Its time is over, or the scene goes with it
    if (done) this.node.once('destroyed', done);
  }

  onLoad(): void {
    uiUtils.getLabelColor(this.label);
  }

  start(): void {
    this.leaveAfter(this.showTime);
  }

  /** The same stands below it once more: it is read there. */
  repeated(): void {
    this.leaveAfter(1);
  }

  private leaveAfter(seconds: number): void {
    this.node.runAction(sequence(delay(seconds), fadeOut(FADE), removeSelf()));
  }

  /** A text too long for the screen takes more lines. */
  private fit(): void {
    const { node, label } = this;
    const widest = screen.width - SIDES;
    if (label.node.width > widest) {
      label.overflow = 'wrap';
      label.node.width = widest;
    }
    if (label.node.width + FADES > node.width) node.width = Math.min(screen.width, label.node.width + ROOM);
    node.height = Math.max(node.height, label.node.height + AIR);
  }
}
