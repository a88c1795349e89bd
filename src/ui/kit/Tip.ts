import { Component, fadeOut, isValid, Layout, type Node, removeSelf, sequence } from '~/engine';
import { placeBeside } from './popup';

/** A small note beside what was touched. It goes with the next touch, with its anchor, or by itself. */
export default abstract class Tip extends Component {
  /** Holds the texts and grows with them. */
  box!: Node;
  /** Hears every touch and keeps none. */
  mask!: Node;
  /** What the note tells of. */
  itemNode?: Node;
  /** Stands above its anchor where there is room. */
  isUp = true;
  /** Seconds until it goes by itself. */
  protected abstract readonly seconds: number;
  private anchor?: Node;
  /** Sets the texts. */
  protected abstract fill(): void;

  start(): void {
    this.mask.on('touchend', this.close, this);
    this.draw();
  }

  /** Also for another anchor while the note is there. */
  protected draw(): void {
    this.node.stopAllActions();
    this.node.opacity = 255;
    this.fill();
    const anchor = this.itemNode;
    if (!isValid(anchor)) {
      this.close();
      return;
    }
    this.box.getComponent(Layout)?.updateNow();
    this.node.setSize(this.box.width, this.box.height);
    placeBeside(this.node, anchor, { under: !this.isUp });
    if (this.anchor !== anchor) this.anchor?.off('close', this.close);
    this.anchor = anchor;
    anchor.on('close', this.close, this);
    this.unschedule(this.close);
    this.scheduleOnce(this.close, this.seconds);
  }

  readonly close = (): void => {
    if (!isValid(this.node)) return;
    this.node.stopAllActions();
    this.node.runAction(sequence(fadeOut(0.1), removeSelf()));
  };
}
