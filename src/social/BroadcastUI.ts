import { setStore } from '~/data/callStore';
import { Component, call, moveTo, type RichText, sequence } from '~/engine';
import uiUtils from '~/ui/uiUtils';

/** Units a second. */
const SPEED = 100;
const BETWEEN = ' '.repeat(22);

/** The banner over everything, through which messages run. */
export default class BroadcastUI extends Component {
  msgNode!: RichText;

  /** Lets messages run through; they are markup, with the names in them escaped. */
  init(messages: readonly string[], done?: () => void): void {
    setStore('broadcastManager', { brocastUI: this });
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
        call(() => done?.()),
      ),
    );
  }
}
