import { Catcher, Component, director, Node, touch } from '~/engine';
import { onConnectionLost } from '~/net/waiting';

/** Above panels and the city's bars, below dialogs that lie over everything. */
const ORDER = 99;
const ABOVE_ALL = 400;
/** Larger than any screen. */
const SIDE = 4000;

class Hold extends Component {
  private cover?: Node;
  private stop?: () => void;

  get isHeld(): boolean {
    return !!this.cover;
  }

  hold(order: number): () => void {
    this.free();
    // A finger that is already down presses nothing when it is lifted
    touch.cancel();
    this.cover = new Node('hold', SIDE, SIDE);
    this.cover.addComponent(Catcher);
    this.cover.zIndex = order;
    director.canvas.addChild(this.cover);
    this.stop = onConnectionLost(this.free);
    return this.free;
  }

  free = (): void => {
    this.stop?.();
    this.cover?.destroy();
    this.stop = this.cover = undefined;
  };
  onDisable(): void {
    this.free();
  }
  onDestroy(): void {
    this.free();
  }
}

/**
 * Keeps the player from touching anything until the answered function is called. Touches are free again as well once the
 * panel is hidden or closed, or the connection is lost. Dialogs over everything can be touched, unless all is held.
 */
export const holdTouches = (panel: Component, isAll = false): (() => void) =>
  panel.node.live
    ? (panel.node.getComponent(Hold) ?? panel.node.addComponent(Hold)).hold(isAll ? ABOVE_ALL : ORDER)
    : () => {};

/** Whether a panel keeps the player from touching anything. */
export const holdsTouches = (panel: Component): boolean => !!panel.node.getComponent(Hold)?.isHeld;
