/*
 * Shows one enemy with his server, power and the points to be won from him, and who has asked for
 * help against him. The buttons only pass the enemy's id on to the panel, which keeps the counts
 * and sends the requests. Tab is imported from the panel as a value, while the panel imports this
 * class as a type only, so the two modules don't load each other in a circle.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { Label, Node, Sprite } from '~/engine';
import type { CoalitionInvadedPlayerVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { lookAtTeam } from '~/ui/otherTeam';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type LeagueBattleUI from './LeagueBattleUI';
import { Tab } from './LeagueBattleUI';

interface Enemies extends ListData<CoalitionInvadedPlayerVo> {
  type: number;
  fatherUI: LeagueBattleUI;
}

/** An enemy, and what a victory over him would bring. */
export default class LeagueBattleItem extends viewCell {
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  who!: Label;
  server!: Label;
  power!: Label;
  prey!: Label;
  /** Who has asked for help. */
  by!: Label;
  callButton!: Node;
  private enemyId = 0;
  private panel?: LeagueBattleUI;

  init(index: number, { array, type, fatherUI }: Enemies): void {
    const entry = array[index];
    const player = entry?.playerVo;
    this.node.active = !!player;
    // An entry without its player is hidden as well, for nothing below could be filled in.
    if (!entry || !player) return;
    Object.assign(this, { enemyId: entry.enemyId, panel: fatherUI });
    uiUtils.loadPlayerIcon(player.head, this.head);
    addVipFrame(player.vipLv, this.vipFrame, this.vipNumber);
    this.who.string = player.name;
    this.server.string = uiUtils.getServerInfoById(player.serverId).name;
    this.power.string = convertMoneyNum2Str(player.capacity);
    this.prey.string = String(entry.canPlunderScore);
    const { helpPlayerVo: mate } = entry;
    const isMine = mate?.userId === gameRoleDataManager.roleVo.userId;
    // A function, because there may be no mate to name; it is called only when there is one and he
    // isn't the player himself.
    const name = () => `${uiUtils.getServerInfoById(mate!.serverId).name}  ${mate!.name}`;
    this.by.string = mate ? format(Lang[104299], isMine ? Lang[104300] : name()) : '';
    // Help can be asked only for one's own enemies, and only while nobody has been named as asking
    // for it.
    this.callButton.active = type === Tab.Own && !mate;
  }

  look(): void {
    lookAtTeam({ userId: this.enemyId });
  }
  helpBtn(): void {
    this.panel?.call(this.enemyId);
  }
  battleBtn(): void {
    this.panel?.fight(this.enemyId);
  }
}
