import { Component, type Node } from '~/engine';
import gameContext, { isPage } from '../gameContext';

/** What the shade leaves of the city's row of buttons, which lies above the panels. */
const DIMMED = 0x5a5b5e;
const BRIGHT = 0xffffff;

export const isWithin = (node: Node | undefined, holder: Node | undefined): boolean => {
  for (let n = node; n; n = n.parent) if (n === holder) return true;
  return false;
};

/** A page lies over the dialog: it leaves the row of buttons free. */
const isCovered = (shade: Node, layer: Node): boolean => {
  const panels = layer.children;
  const own = panels.findIndex(panel => isWithin(shade, panel));
  return panels.slice(own + 1).some(isPage);
};

/** The dark ground of a dialog. Only that of the dialog shown last is seen; the city's row of buttons dims with it. */
export default class Shade extends Component {
  private static readonly shown: Shade[] = [];
  private darkness = 0;

  onLoad(): void {
    this.darkness = this.node.opacity;
  }

  onEnable(): void {
    Shade.shown.push(this);
    Shade.settle();
  }

  onDisable(): void {
    Shade.shown.splice(Shade.shown.indexOf(this), 1);
    Shade.settle();
  }

  /** Also when other panels are open than before. */
  static settle(): void {
    const { shown } = Shade;
    const last = shown.at(-1);
    for (const shade of shown) shade.node.opacity = shade === last ? shade.darkness : 0;
    const { buttom, moduleLayer } = gameContext.mainCity ?? {};
    if (!buttom?.isValid) return;
    const isOnTop =
      last && moduleLayer && isWithin(last.node, moduleLayer) && !isCovered(last.node, moduleLayer);
    buttom.color = isOnTop ? DIMMED : BRIGHT;
  }
}
