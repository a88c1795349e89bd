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

/** One line of text that shows for a while and goes. */
export default class ToastLayer extends Component {
  label!: Label;
  private showTime = 1;

  showToast(message: string, showTime = 1, done?: (node: Node) => void): void {
    this.label.string = message ?? '';
    this.fit();
    this.showTime = showTime;
    // Its time is over, or the scene goes with it
    if (done) this.node.once('destroyed', done);
  }

  onLoad(): void {
    uiUtils.getLabelColor(this.label);
  }

  start(): void {
    this.node.runAction(sequence(delay(this.showTime), fadeOut(FADE), removeSelf()));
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
