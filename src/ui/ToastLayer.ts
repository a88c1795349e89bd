import { Component, call, delay, fadeTo, type Label, type Node, sequence } from '~/engine';
import uiUtils from './uiUtils';

/** Room beside a text that is wider than its ground. */
const ROOM = 150;
const FADE = 0.1;

/** One line of text that shows for a while and goes. */
export default class ToastLayer extends Component {
  label!: Label;
  private message = '';
  private showTime = 1;
  private done?: (node: Node) => void;

  showToast(message: string, showTime = 1, done?: (node: Node) => void): void {
    this.message = message ?? '';
    this.showTime = showTime;
    this.done = done;
  }

  onLoad(): void {
    uiUtils.getLabelColor(this.label);
  }

  start(): void {
    const { node, label } = this;
    label.string = this.message;
    if (label.node.width > node.width) node.width = label.node.width + ROOM;
    const end = () => {
      this.done?.(node);
      node.destroy();
    };
    node.runAction(sequence(delay(this.showTime), fadeTo(FADE, 0), call(end)));
  }
}
