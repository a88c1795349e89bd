import {
  Component,
  call,
  DESIGN,
  moveTo,
  type Node,
  type RichText,
  type Sprite,
  screen,
  sequence,
} from '~/engine';
import gameContext from '~/ui/gameContext';
import uiUtils from '~/ui/uiUtils';
import broadcastManager from './broadcastManager';

/** Units a second. */
const SPEED = 100;
const BETWEEN = ' '.repeat(22);
/** Room for the sign before the text, and behind it. */
const SIGN = 46;
const END = 14;

/** Where the banner covers nothing that is pressed: over the title of a page, and over the player's power in the city. */
const overTitle = { left: 84, width: 394, top: 20 };
const overPower = { left: 130, width: 250, top: 50 };

/** The banner over everything, through which messages run. */
export default class BroadcastUI extends Component {
  sign!: Sprite;
  msgNode!: RichText;
  view!: Node;
  private done?: () => void;
  private place?: typeof overTitle;

  onLoad(): void {
    this.update();
  }

  update(): void {
    const place = gameContext.mainCity?.topInfoLayer?.active ? overPower : overTitle;
    if (place === this.place) return;
    this.place = place;
    const { node, view } = this;
    node.width = place.width;
    node.x = place.left + place.width / 2 - DESIGN.width / 2;
    node.y = screen.height / 2 - screen.safeTop - place.top - node.height / 2;
    view.width = place.width - SIGN - END;
    view.x = (SIGN - END) / 2;
    this.sign.node.x = (SIGN - place.width) / 2 + 3;
  }

  /** Lets messages run through; they are markup, with the names in them escaped. */
  init(messages: readonly string[], done?: () => void): void {
    broadcastManager.brocastUI = this;
    this.done = done;
    uiUtils.isLinkBoldRichText(this.msgNode, messages.join(BETWEEN));
    const { node } = this.msgNode;
    const edge = this.view.width / 2;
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
