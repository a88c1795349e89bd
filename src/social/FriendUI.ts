/*
 * Shows three tabs of players, which are friends, requests and blocked ones, with buttons that act
 * on many at once. Everything shown comes from friendData: initList chooses the tab, draw reads
 * the lists, and update calls draw again when the change counter differs from the one last drawn.
 * Rows get the panel itself as listUI, so that their requests run on it and not on a row that may
 * change its player.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import friendData, { MOST } from '~/data/stores/friendData';
import { type Button, Component, type Label, type Node, type ToggleGroup } from '~/engine';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type FriendItem from './FriendItem';
import { sendGifts, takeGifts } from './gifts';
import { agreeTo, refusePlayers } from './playerActions';

/**
 * Tabs count from 1 and the node arrays from 0, hence the i + 1 below: index 1 belongs to ASKING.
 */
const FRIENDS = 1;
const ASKING = 2;
const BLOCKED = 3;
const TABS = 3;

/** What the small panel beside does. */
export const Small = { ADD: 1, REMOVE: 2 };

/** Friends with their daily gifts, who would like to be one, and who is blocked. */
export default class FriendUI extends Component {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  list!: tableView<FriendItem>;
  empty: Node[] = [];
  count!: Label;
  prestige!: Label;
  prestigeLine!: Node;
  /** The buttons below the list, for each tab. */
  groups: Node[] = [];
  sendDot!: Node;
  takeDot!: Node;
  takeAll!: Button;
  /** They answer all requests. */
  answers: Button[] = [];
  type = FRIENDS;
  /** The state of the lists that is shown. */
  private shown = -1;

  start(): void {
    // Draws what is known already, without waiting for the two answers.
    this.initList(FRIENDS);
    // Friends come and go all the time, and nobody tells of it
    serviceProxy.getFriendInfo(good(({ friendList }) => friendData.initFriendList(friendList)));
    // Who was blocked in the chat is known by his name alone
    serviceProxy.getBlacklist(good(({ blacklist }) => friendData.initFriendBlackList(blacklist)));
  }

  /** What changes on the server shows at once, and the list stays where it was. */
  update(): void {
    if (this.shown !== friendData.changes) this.draw();
  }

  clickToggleHandler(_toggle: unknown, type: number): void {
    this.initList(type);
  }

  initList(type = this.type): void {
    this.type = type;
    // The toggles follow type even if the tab was set by code and not by a tap.
    commonUtil.resetToggleState(TABS, this.tabs, type);
    for (const [i, group] of this.groups.entries()) group.active = i + 1 === type;
    // Starts the list over without rows; draw then fills it by reload, the same way that update
    // takes.
    this.list.show({ array: [], listUI: this, type });
    this.draw();
  }

  private draw(): void {
    const { type } = this;
    // Noted before the lists are read: a change made while drawing differs from it and leads to
    // another draw.
    this.shown = friendData.changes;
    const array = this.players;
    this.list.reload({ array, listUI: this, type });
    for (const [i, empty] of this.empty.entries()) empty.active = i + 1 === type && !array.length;
    this.refreshPrestige();
    this.refreshFriendCount();
    this.refreshRed();
  }

  private get players() {
    // Any type but ASKING and BLOCKED gives the friends.
    if (this.type === ASKING) return friendData.friendApplyList;
    return this.type === BLOCKED ? friendData.friendBlackList : friendData.rankFriendListforUI();
  }

  refreshPrestige(): void {
    this.prestigeLine.active = this.type === FRIENDS;
    this.prestige.string = String(gameRoleDataManager.roleVo.prestige);
  }

  /**
   * The tab of requests counts friends too, as these are what a new one adds to. Below MOST the
   * number is shown, from MOST on the text for a full list.
   */
  refreshFriendCount(): void {
    const isBlocked = this.type === BLOCKED;
    const { length } = isBlocked ? friendData.friendBlackList : friendData.friendList;
    const [some, full] = isBlocked ? [Lang[101259], Lang[101258]] : [Lang[101257], Lang[101256]];
    this.count.string = length < MOST ? format(some, length) : full;
  }

  /**
   * Dots are drawn whichever tab is open, so they also tell of the tabs that aren't. The array
   * needs at least two nodes, friends first and requests second.
   */
  private refreshRed(): void {
    const [friends, asking] = this.dots;
    const isSending = friendData.judgeRedSend();
    const isTaking = friendData.judgeRedGet();
    friends!.active = isSending || isTaking;
    asking!.active = friendData.judgeRedApply();
    this.sendDot.active = isSending;
    this.takeDot.active = isTaking;
    // Gifts to take and requests to answer decide these buttons, as they do the dots.
    this.takeAll.isIdle = !isTaking;
    for (const button of this.answers) button.isIdle = !friendData.friendApplyList.length;
  }

  addFriend(): void {
    uicreator.showFriendUISmall(Small.ADD);
  }
  removeFriend(): void {
    uicreator.showFriendUISmall(Small.REMOVE);
  }
  oneKeySend(): void {
    // The ids are gathered at the press, so a row drawn earlier has no say in who gets a gift.
    sendGifts(this, friendData.getAllCanGiveIds());
  }
  oneKeyGet(): void {
    takeGifts(this, friendData.getAllCanGetIds());
  }

  oneKeyRefuse(): void {
    // Nobody asking gives a toast and sends nothing.
    const ids = friendData.getAllApplyId();
    if (ids.length) refusePlayers(this, ids);
    else uicreator.showToast(Lang[101262]);
  }
  oneKeyPass(): void {
    const ids = friendData.getAllApplyId();
    // With a full friend list agreeTo is called even without requests: no ids and MOST friends
    // lead there, no ids and fewer friends to the toast.
    if (ids.length || friendData.friendList.length >= MOST) agreeTo(this, ids);
    else uicreator.showToast(Lang[101262]);
  }
}
