/*
 * Shows a sender's hero picture and VIP frame, and keeps the two numbers they were drawn from.
 */
import modelData from '~/data/modelData';
import { Component, type Node, type Sprite } from '~/engine';
import { addVipFrame } from '~/ui/badges';
import uiUtils from '~/ui/uiUtils';

/** The face beside a chat message. */
export default class ChatFace extends Component {
  heroIcon!: Sprite;
  flame!: Sprite;
  vipNode!: Node;
  xmlId = 0;
  vipLv = 0;

  init(heroId: number, vip: number): void {
    Object.assign(this, { xmlId: heroId, vipLv: vip });
    const image = modelData.getHeroXmlInfo(heroId)?.image;
    // Without a picture the icon is hidden, so that a face used again does not keep the last hero.
    this.heroIcon.node.active = !!image;
    if (image) uiUtils.loadHeroIcon(image, this.heroIcon);
    addVipFrame(vip, this.flame, this.vipNode);
  }

  initPrefab(): void {}
}
