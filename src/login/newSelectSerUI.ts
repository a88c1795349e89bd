/*
 * Fills the panel on which a player picks a game server, and passes the pick back to the login
 * scene. init has to come before start, because start reads the player's roles from the scene. The
 * server lists are taken once, in start, and cut into groups; showGroup then swaps between the
 * first page and one block of servers. Rows of the two lists call back through selectGroup and
 * choose.
 */
import gameRoleDataManager, { type ServerInfo } from '~/data/gameRoleDataManager';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import type { RoleInfo } from '~/net/loginServiceProxy';
import gameContext from '~/ui/gameContext';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type selectSerLeftItem from './selectSerLeftItem';
import type selectSerRightItem from './selectSerRightItem';
import { groupServers } from './serverGroups';
import { showState } from './serverState';

/** The login scene, as this panel needs it. */
interface Asking {
  serverUI?: Component;
  haveRoleSers: RoleInfo[];
  setLoginServerState(server: ServerInfo, noSave: boolean): void;
}

const MAINTAINED = 4;
const CLOSED = 5;

/** Choice of the game server: the recommended one and those with a role first, then all in groups. */
export default class newSelectSerUI extends Component {
  groupList!: tableView<selectSerLeftItem>;
  serverList!: tableView<selectSerRightItem>;
  ownList!: tableView<selectSerRightItem>;
  recommendNode!: Node;
  recommendName!: Label;
  recommendState!: Sprite;
  noRoleT!: Label;

  logicUI!: Asking;
  allSer: ServerInfo[] = [];
  haveRoleSers: RoleInfo[] = [];
  recommendServer?: ServerInfo;
  /** Number of groups; the first is the recommendation. */
  totalPage = 1;
  /** Row of the chosen group. */
  selectItem = 0;
  private groups: ServerInfo[][] = [];

  init(scene: Asking): void {
    this.logicUI = scene;
    scene.serverUI = this;
    gameRoleDataManager.newSelectSerUI = this;
  }

  start(): void {
    this.allSer = gameRoleDataManager.serverList ?? [];
    this.haveRoleSers = this.logicUI.haveRoleSers;
    this.recommendServer = gameRoleDataManager.recommendServer;
    this.groups = groupServers(this.allSer);
    // With 120 servers there are groups of 20, 50 and 50, so this becomes 4.
    this.totalPage = this.groups.length + 1;
    if (this.recommendServer) {
      this.recommendName.string = this.recommendServer.name;
      showState(this.recommendState, this.recommendServer);
    }
    // The leading undefined is the row of the recommendation; it shifts the groups, so row 1 shows
    // groups[0].
    this.groupList.show({ array: [undefined, ...this.groups], fatherUI: this });
    this.showGroup();
  }

  onDestroy(): void {
    // The check keeps the entry of another panel that has registered itself in the meantime.
    if (gameRoleDataManager.newSelectSerUI === this) gameRoleDataManager.newSelectSerUI = undefined;
    if (this.logicUI.serverUI === this) this.logicUI.serverUI = undefined;
  }

  /** A group was tapped. */
  selectGroup(row: number): void {
    if (row === this.selectItem) return;
    this.selectItem = row;
    // The rows compare their index with selectItem when they are filled, so it must be set before
    // this.
    this.groupList.reload();
    this.showGroup();
  }

  private showGroup(): void {
    const isFirst = this.selectItem === 0;
    this.recommendNode.active = isFirst;
    this.serverList.node.active = !isFirst;
    const array = isFirst ? this.ownServers() : this.groups[this.selectItem - 1]!;
    this.noRoleT.node.active = isFirst && !array.length;
    const list = isFirst ? this.ownList : this.serverList;
    list.show({ array, fatherUI: this, stripe: isFirst ? 0 : 1 });
  }

  /** Servers on which the player has a role, the last played first. */
  private ownServers(): ServerInfo[] {
    // The order follows the roles, not the servers. A role whose server isn't in the list adds no
    // row.
    return this.haveRoleSers.flatMap(role => this.allSer.filter(server => isOn(role, server)));
  }

  roleOn(server: ServerInfo): RoleInfo | undefined {
    return this.haveRoleSers.find(role => isOn(role, server));
  }

  chooseRecommended(): void {
    if (this.recommendServer) this.choose(this.recommendServer);
  }

  choose(server: ServerInfo): void {
    // States 4 and 5 end in a toast and leave the panel open; any other state goes on to the login
    // scene.
    if (server.state === MAINTAINED) uicreator.showToast(Lang[100162]);
    else if (server.state === CLOSED) uicreator.showToast(server.tips ?? '');
    else {
      this.logicUI.setLoginServerState(server, false);
      gameContext.closePanel(this.node);
    }
  }
}

/**
 * Both ids go through Number, so "7" and 7 are the same server.
 */
const isOn = (role: RoleInfo, server: ServerInfo) => Number(role.serverId) === Number(server.zoneid);
