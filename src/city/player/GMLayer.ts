import config, { inMiniGame } from '~/boot/config';
import platformHelper from '~/channels/platformHelper';
import { Component, call, type Finger, fadeIn, fadeOut, moveTo, type Node, sequence } from '~/engine';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

const QUIET = 150;
/** A touch that moves the button less than this is a tap. */
const STILL = 5;
const FADE = 0.05;

/** A floating button that can be dragged along both edges: a word to the service, and a restart. */
export default class GMLayer extends Component {
  menu!: Node;
  gmBtn!: Node;
  freshBtn!: Node;
  /** The button's looks. */
  openSpriteFrame!: Node;
  normalSpriteFrame!: Node;
  isOpen = false;
  isMoving = false;
  /** Where it stood, and whether its menu was open, when the finger came. */
  private from = { x: 0, y: 0 };
  private wasOpen = false;

  onLoad(): void {
    const { node } = this;
    node.active = config.evn === config.dev || inMiniGame();
    node.opacity = QUIET;
    node.on('touchstart', this.began, this);
    node.on('touchmove', this.moved, this);
    node.on('touchend', this.ended, this);
    node.on('touchcancel', this.ended, this);
  }

  private began(): void {
    this.from = { x: this.node.x, y: this.node.y };
    this.wasOpen = this.isOpen;
    this.node.stopAllActions();
  }

  private moved({ dx, dy }: Finger): void {
    const { node } = this;
    if (!this.isMoving) {
      this.isMoving = true;
      this.close();
      node.opacity = 255;
    }
    node.setPosition(node.x + dx, node.y + dy);
  }

  private ended(): void {
    const { node, from } = this;
    this.isMoving = false;
    if (Math.hypot(node.x - from.x, node.y - from.y) < STILL) {
      if (this.wasOpen) this.close();
      else this.open();
      return;
    }
    const edge = (node.parent!.width - node.width) / 2;
    node.runAction(moveTo(edge / 1000, node.x < 0 ? -edge : edge, node.y));
    node.opacity = QUIET;
  }

  /** The menu opens towards the middle of the screen. */
  private open(): void {
    this.show(true);
    const side = this.node.x > 0 ? -1 : 1;
    for (const node of [this.node, this.gmBtn, this.freshBtn]) node.scaleX = side;
    this.menu.active = true;
    this.menu.opacity = 0;
    this.menu.runAction(fadeIn(FADE));
  }

  private close(): void {
    this.show(false);
    const hide = call(() => {
      this.menu.active = false;
    });
    this.menu.runAction(sequence(fadeOut(FADE), hide));
  }

  private show(isOpen: boolean): void {
    this.isOpen = isOpen;
    this.node.opacity = isOpen ? 255 : QUIET;
    this.openSpriteFrame.active = isOpen;
    this.normalSpriteFrame.active = !isOpen;
    this.menu.stopAllActions();
  }

  restart(): void {
    this.close();
    platformHelper.logout();
  }

  contact(): void {
    this.close();
    const isWeChat = globalThis.gameHost?.zuSharePath === 'alt/';
    uicreator.showEmailTip(3, isWeChat ? Lang[104275] : Lang[100244]);
    platformHelper.openService();
  }
}
