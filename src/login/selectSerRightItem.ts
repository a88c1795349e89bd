/*
 * Shows one server as a row, in the player's own list as well as in the blocks, and hands a tap to
 * the panel's choose. The panel also answers which role belongs to the server.
 */
import type { ServerInfo } from '~/data/gameRoleDataManager';
import type { Label, Node, Sprite } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type newSelectSerUI from './newSelectSerUI';
import { showState } from './serverState';

interface Servers extends ListData<ServerInfo> {
  fatherUI: newSelectSerUI;
  /** Rows with a lighter ground: 0 the even ones, 1 the odd ones. */
  stripe: number;
}

/** A server with its state and the player's role there. */
export default class selectSerRightItem extends viewCell {
  stripe!: Node;
  state!: Sprite;
  nameT!: Label;
  roleNode!: Node;
  levelT!: Label;
  vipBadge!: Node;
  vip!: Label;
  private server!: ServerInfo;
  private fatherUI!: newSelectSerUI;

  init(index: number, { array, fatherUI, stripe }: Servers): void {
    const server = array[index];
    // A row beyond the end of the array is hidden and the rest is skipped.
    this.node.active = !!server;
    if (!server) return;
    this.server = server;
    this.fatherUI = fatherUI;
    // With stripe 1, rows 1, 3 and 5 get the ground; with 0, rows 0, 2 and 4.
    this.stripe.active = index % 2 === stripe;
    this.nameT.string = server.name;
    showState(this.state, server);
    const role = fatherUI.roleOn(server);
    this.roleNode.active = !!role;
    this.levelT.string = format(Lang[100165], role?.level ?? 1);
    // A vipLv of 0 hides the badge just as a missing role does.
    this.vipBadge.active = !!role?.vipLv;
    this.vip.string = `V${role?.vipLv ?? 0}`;
  }

  clicked(): void {
    this.fatherUI.choose(this.server);
  }
}
