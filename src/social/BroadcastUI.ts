import { Component, call, moveTo, type RichText, screen, sequence } from '~/engine';
import { TOP_BAR } from '~/ui/kit/places';
import uiUtils from '~/ui/uiUtils';
import broadcastManager from './broadcastManager';

/** Units a second. */
const SPEED = 100;
/** On the lower edge of the top bar, so that little of what lies below is covered. */
const DOWN = TOP_BAR + 20;
const BETWEEN = ' '.repeat(22);

/** The banner over everything, through which messages run. */
export default class BroadcastUI extends Component {
  msgNode!: RichText;
  private done?: () => void;

  onLoad(): void {
    this.node.y = screen.height / 2 - screen.safeTop - DOWN;
  }

  /** Lets messages run through; they are markup, with the names in them escaped. */
  init(messages: readonly string[], done?: () => void): void {
    broadcastManager.brocastUI = this;
    this.done = done;
    uiUtils.isLinkBoldRichText(this.msgNode, messages.join(BETWEEN));
    const { node } = this.msgNode;
    const edge = this.node.width / 2;
    const end = -(node.width + edge);
    const seconds = Math.trunc(Math.abs(end) / SPEED);
    node.stopAllActions();
    node.x = edge;
    node.runAction(
      sequence(
        moveTo(seconds, end, node.y),
        call(() => this.end()),
      ),
    );
  }

  private end(): void {
    const { done } = this;
    this.done = undefined;
    done?.();
  }

  onDestroy(): void {
    this.end();
  }
}
