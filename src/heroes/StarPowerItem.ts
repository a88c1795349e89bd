import { Component, type Label, type Node, type Sprite } from '~/engine';
import uiUtils from '~/ui/uiUtils';

export interface BeadShown {
  name: string;
  icon: string;
  level: number;
  isOpen: boolean;
  chosen: boolean;
  dot: boolean;
}

/** A bead of star power in the row of all. */
export default class StarPowerItem extends Component {
  icon!: Sprite;
  beadName!: Label;
  level!: Label;
  lock!: Node;
  selected!: Node;
  dot!: Node;
  tapped: () => void = () => {};

  /** Nothing for a bead that the tables don't have at its level. */
  show(shown?: BeadShown): void {
    this.node.active = !!shown;
    if (!shown) return;
    const { name, icon, level, isOpen, chosen, dot } = shown;
    uiUtils.loadItemIcon(`module/starPower/${icon}`, this.icon);
    this.icon.grey = this.lock.active = !isOpen;
    this.beadName.string = name;
    this.level.string = isOpen ? String(level) : '';
    this.selected.active = chosen;
    this.dot.active = dot;
  }

  tap(): void {
    this.tapped();
  }
}
