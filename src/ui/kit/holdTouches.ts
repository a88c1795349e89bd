import { Catcher, Component, director, Node } from '~/engine';
import { onConnectionLost } from '~/net/waiting';

/** Above panels and the city's bars, below dialogs that lie over everything. */
const ORDER = 99;
/** Larger than any screen. */
const SIDE = 4000;

class Hold extends Component {
  private cover?: Node;
  private stop?: () => void;

  hold(): () => void {
    this.free();
    this.cover = new Node('hold', SIDE, SIDE);
    this.cover.addComponent(Catcher);
    this.cover.zIndex = ORDER;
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
 * panel is hidden or closed, or the connection is lost.
 */
export const holdTouches = (panel: Component): (() => void) =>
  (panel.node.getComponent(Hold) ?? panel.node.addComponent(Hold)).hold();
