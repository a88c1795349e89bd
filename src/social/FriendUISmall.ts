/*
 * Fills one list panel in two modes: mode 1 fetches strangers from the server and asks them to be
 * friends, mode 2 shows the ranked friends and removes the ticked ones. Both put their players
 * into infoList, and initList hands that to the list together with the panel and the mode. The
 * mode has to be set through init before start runs, because start picks the buttons and the first
 * data by it. In mode 2, update compares friendData.changes with the count noted at the last
 * drawing, so later changes reach the list without an event.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import friendData, { MOST } from '~/data/stores/friendData';
import timeUtil from '~/data/timeUtil';
import { Component, type EditBox, type Node } from '~/engine';
import type { FriendVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type FriendItemSmall from './FriendItemSmall';
import { type After, askPlayers, removeFriends } from './playerActions';

const ADD = 1;
const WEEK = 7 * 86_400;

/** Asks strangers to be friends (1), or parts with friends (2). */
export default class FriendUISmall extends Component {
  list!: tableView<FriendItemSmall>;
  /** What each of the two has below the list, and says in place of an empty one. */
  groups: Node[] = [];
  empty: Node[] = [];
  editBox!: EditBox;
  type = ADD;
  infoList: FriendVo[] = [];
  private shown = 0;

  init(type = ADD): void {
    this.type = type;
  }

  start(): void {
    // Modes count from 1 and the arrays from 0: groups[0] belongs to mode 1, groups[1] to mode 2.
    for (const [i, group] of this.groups.entries()) group.active = i + 1 === this.type;
    if (this.type === ADD) this.btn_refresh();
    else this.choose();
  }

  /** Friends who come or go meanwhile. What is ticked stays so. */
  update(): void {
    // However many changes fall between two frames, they cost one redraw, since initList notes the
    // current count. Ticks live in friendData.removeFriendIdList, which is left alone here; choose
    // would set them afresh.
    if (this.type === ADD || this.shown === friendData.changes) return;
    this.infoList = friendData.rankFriendList();
    this.initList(true);
  }

  initList(stays = false): void {
    const data = { array: this.infoList, listUI: this, type: this.type };
    this.shown = friendData.changes;
    if (stays) this.list.reload(data);
    else this.list.show(data);
    for (const [i, empty] of this.empty.entries())
      empty.active = i + 1 === this.type && !this.infoList.length;
  }

  // Strangers

  btn_refresh(): void {
    act(this, {
      send: ['findUser', { id: 0 }],
      ok: ({ strangerList }) => {
        this.infoList = strangerList;
      },
      redraw: () => this.initList(),
    });
  }

  btn_oneKeyApply(): void {
    // Everyone listed is asked in one request, after which a new set of strangers is fetched.
    const ids = this.infoList.map(({ userId }) => userId);
    askPlayers(this, ids, { said: Lang[101227], redraw: () => this.btn_refresh() });
  }

  /** The button of a line: who was asked leaves the list. */
  ask(id: number): void {
    askPlayers(this, [id], {
      said: Lang[101227],
      toasts: { [-3]: Lang[101228] },
      redraw: () => {
        // Others stay where they are, and once the last one is gone new strangers are fetched
        // instead of showing an empty list.
        this.infoList = this.infoList.filter(({ userId }) => userId !== id);
        if (this.infoList.length) this.initList(true);
        else this.btn_refresh();
      },
    });
  }

  /** Asks the player whose id was typed. */
  btn_apply(): void {
    const text = this.editBox.string;
    // Empty text and text that is no number both become 0. Unless there is an objection, that 0 is
    // still sent, and the answer brings the toast.
    const id = Number(text) || 0;
    const objection = this.objectionTo(text, id);
    const after: After = { said: Lang[101272], toasts: { [-1]: Lang[101273] } };
    if (objection) uicreator.showToast(objection);
    else askPlayers(this, [id], after);
  }

  private objectionTo(text: string, id: number): string | undefined {
    // The first objection that applies wins. A space counts even at the end, where Number would
    // have read "12 " as 12.
    if (text.includes(' ')) return Lang[101269];
    if (friendData.friendList.length >= MOST) return Lang[100747];
    if (id === gameRoleDataManager.roleVo.userId) return Lang[101270];
    return friendData.judgeIdIsHave(id) ? Lang[101271] : undefined;
  }

  btn_friendSummon(): void {
    uicreator.showToast(Lang[100246]);
  }

  // Friends

  /** Who has been away for a week is ticked from the start. */
  private choose(): void {
    this.infoList = friendData.rankFriendList();
    const longAgo = timeUtil.getCurTime() - WEEK;
    // A logoutTime of 0 means online and must be sorted out first, as 0 would pass for long ago.
    // Away 8 days is 691200 seconds, more than the 604800 of a week, so ticked; 3 days is not.
    friendData.removeFriendIdList = this.infoList
      .filter(({ logoutTime }) => logoutTime && logoutTime <= longAgo)
      .map(({ userId }) => userId);
    this.initList();
  }

  btn_remove(): void {
    // Ticks outlive a redraw, so someone who has stopped being a friend meanwhile may still be
    // ticked and is left out here.
    const ids = friendData.removeFriendIdList.filter(id => friendData.judgeIdIsHave(id));
    if (ids.length) removeFriends(this, ids, { redraw: () => this.choose() });
    else uicreator.showToast(Lang[101274]);
  }
}
