import timeUtil from '~/data/timeUtil';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import type { Sign } from './hubSigns';

/** Whether a function is open: to the player, or to the one whose hero is shown. */
export type IsOpen = (id: number) => boolean;

const openToPlayer: IsOpen = id => timeUtil.functionOpen(id).isOpen;

/** A button of the hero panel that leads to another panel. */
export default class HubSign extends Component {
  icon!: Sprite;
  caption!: Label;
  lock!: Node;
  red!: Node;
  sign!: Sign;
  tapped: () => void = () => {};

  show(hero: HeroVo, isOpen = openToPlayer): void {
    const { text, needs, shows, level } = this.sign;
    const isLocked = !!needs && !isOpen(needs);
    const reached = level?.(hero);
    this.node.active = shows?.(hero, isOpen) ?? true;
    this.caption.string = reached ? `${text}+${reached}` : text;
    this.icon.grey = this.lock.active = isLocked;
  }

  tap(): void {
    this.tapped();
  }
}
