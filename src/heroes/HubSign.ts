import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import timeUtil from '~/ui/timeUtil';
import type { Sign } from './hubSigns';

/** A button of the hero panel that leads to another panel. */
export default class HubSign extends Component {
  icon!: Sprite;
  caption!: Label;
  lock!: Node;
  red!: Node;
  sign!: Sign;
  tapped: () => void = () => {};

  show(hero: HeroVo): void {
    const { text, needs, shows, level } = this.sign;
    const isLocked = !!needs && !timeUtil.functionOpen(needs).isOpen;
    const reached = level?.(hero);
    this.node.active = shows?.(hero) ?? true;
    this.caption.string = reached ? `${text}+${reached}` : text;
    this.icon.grey = this.lock.active = isLocked;
  }

  tap(): void {
    this.tapped();
  }
}
