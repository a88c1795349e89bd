/*
 * Draws a player's sign for the world map: picture, VIP frame and name. The player's own sign
 * takes its data from the local role and uses the other border without a name, while other players
 * are drawn from what the map passes in.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import { addVipFrame } from '~/ui/badges';
import uiUtils from '~/ui/uiUtils';
import { headImage } from './headImage';

/** What the world map knows of a player. */
export interface Traveller {
  userId: number | string;
  name?: string;
  vipLv?: number;
  head?: number | string;
}

/** A player's sign on the stage of the world map that was reached. */
export default class User extends Component {
  border!: Node;
  border_select!: Node;
  headIcon!: Sprite;
  vipFrame!: Sprite;
  vipNode!: Node;
  name_bg!: Node;
  nameT!: Label;

  initPrefab(_index: number, player: Traveller, _map?: unknown): void {
    const role = gameRoleDataManager.roleVo;
    // The id may be a number or a string, so both sides are converted: '17' and 17 are the same
    // player.
    const isOwn = Number(player.userId) === Number(role.userId);
    // The zeros stand in for missing values of other players.
    const { vipLv = 0, head = 0 } = isOwn ? { vipLv: role.vipLv, head: role.headIcon } : player;
    this.border.active = this.name_bg.active = !isOwn;
    this.border_select.active = isOwn;
    this.nameT.string = isOwn ? '' : (player.name ?? '');
    const image = headImage(head);
    // If no image is found, the sprite keeps what it had.
    if (image) uiUtils.loadItemIcon(image, this.headIcon);
    addVipFrame(vipLv, this.vipFrame, this.vipNode);
    this.node.scale = 1;
    this.node.y = 65;
  }
}
