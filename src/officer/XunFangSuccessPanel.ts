import { Component, type Label, type Node, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import { play, shake } from '~/ui/motion/feel';

/** Seconds until the chest is open. */
const OPENS = 1;

/** Bandits were beaten: their chest opens, then a tap goes on. */
export default class XunFangSuccessPanel extends Component {
  box!: Sprite;
  light!: Node;
  contiuneNode!: Node;
  title!: Label;
  private isOpen = false;

  /** Whoever else opens a chest has a title of his own. */
  init(title?: string): void {
    if (title) this.title.string = title;
    shake(this.box.node);
    this.scheduleOnce(() => {
      shake(this.box.node, false);
      play('reward');
      this.isOpen = this.light.active = this.contiuneNode.active = true;
      this.box.setPicture('bg/box/box_4_1');
    }, OPENS);
  }

  onClose(): void {
    if (this.isOpen) gameContext.closePanel(this.node);
  }
}
