/*
 * Shows one member of the own legion and lets the player befriend, mute, promote, impeach or
 * remove him, or leave the legion himself. What is known at once comes from `dataVo` and the
 * stores, while name, level and heroes are drawn when the team answer arrives. The two posts
 * decide which buttons are visible, so `permissionsIdentify` has to run after each change of a
 * post. Requests that fail because the legion has changed meanwhile load the member list again
 * through `lookAgain`.
 */
import { Post } from '~/data/legions';
import modelData from '~/data/modelData';
import friendData from '~/data/stores/friendData';
import legionData from '~/data/stores/legionData';
import { Component, type Digits, type Label, type Node, type Sprite } from '~/engine';
import type { CorpsPlayerVo, getTeamInfoBack } from '~/net/messages.generated';
import type TitleBadge from '~/officer/TitleBadge';
import chatData from '~/social/chatData';
import type FriendShowItem from '~/social/FriendShowItem';
import { askPlayers, removeFriends } from '~/social/playerActions';
import { addVipFrame } from '~/ui/badges';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { fillGrid } from '~/ui/kit/grid';
import type tableView from '~/ui/list/tableView';
import { askForTeam } from '~/ui/otherTeam';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { askToLeave } from './leaving';
import { offersOf } from './members';

const HEROES = 5;

/**
 * VIP level and power must come with the opener's data, because `initList` doesn't take them from
 * the team answer. The rest may be missing.
 */
type Known = Pick<CorpsPlayerVo, 'vipLv' | 'capacity'> & Partial<CorpsPlayerVo>;

const questions = {
  [Post.LEADER]: Lang[101794],
  [Post.VICE]: Lang[101795],
  [Post.MEMBER]: Lang[101796],
};
/**
 * Answers that giving a post and kicking have in common.
 */
const notAllowed = { [-1]: Lang[101776], [-2]: Lang[101789] };

/** A member of the own legion, and what the player's post allows with him. */
export default class OtherLegionMemberInfo extends Component {
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  nameT!: Label;
  levelT!: Label;
  legionT!: Label;
  rank!: Node;
  badge!: TitleBadge;
  power!: Digits;
  heroes!: tableView<FriendShowItem>;
  friend!: Node;
  friendT!: Label;
  mute!: Node;
  muteT!: Label;
  impeach!: Node;
  manage!: Node;
  kick!: Node;
  leave!: Node;
  /** What a leader can do with the member. */
  funcList_bg!: Node;
  appoint_btn!: Node;
  recall_btn!: Node;
  userId = 0;
  dataVo!: Known;
  body?: getTeamInfoBack;
  private callback?: () => void;
  /** The state of the player's lists that the button shows. */
  private shown = -1;

  /**
   * Just stores the values; `start` does the drawing, so `init` has to come first.
   */
  init(userId: number, dataVo: Known, callback?: () => void): void {
    Object.assign(this, { userId, dataVo, callback });
  }

  start(): void {
    this.funcList_bg.active = false;
    this.reInit();
    legionData.onPromotion(this, () => this.permissionsIdentify());
  }
  update(): void {
    // Compares a counter in each frame, so the button also follows changes made outside this card,
    // and the label is rewritten just when the counter has moved.
    if (this.shown !== friendData.changes) this.drawFriend();
  }
  afterClose(): void {
    this.callback?.();
  }

  /**
   * The team answer may come after the card has closed: the body is still stored, but nothing is
   * drawn. Friend, mute and post buttons don't wait for it.
   */
  reInit(): void {
    askForTeam(this.userId, body => {
      this.body = body;
      if (this.isValid) this.initList();
    });
    this.drawFriend();
    this.muteT.string = chatData.isMuted(this.userId) ? Lang[101772] : Lang[101763];
    this.permissionsIdentify();
  }

  private get member(): CorpsPlayerVo | undefined {
    // Looked up anew at each use, so a new post or a departure shows without a copy to keep in
    // step.
    return legionData.legionInfoByUserId(this.userId) || undefined;
  }
  private get playerName(): string {
    // The team answer comes first, then the member list; with neither, the name is empty.
    return this.body?.teamInfo?.name ?? this.member?.userName ?? '';
  }

  private initList(): void {
    const { vipLv, capacity } = this.dataVo;
    // The defaults let the card be drawn even when the answer holds no team: level 0 and no
    // heroes.
    const { battleGeneralObjList = [], lv = 0, title = 0, head = 0 } = this.body?.teamInfo ?? {};
    const row = modelData.getTitlesById(title);
    uiUtils.loadPlayerIcon(head, this.head);
    addVipFrame(vipLv, this.vipFrame, this.vipNumber);
    this.vipNumber.active = vipLv > 0;
    this.nameT.string = Lang[100296] + this.playerName;
    this.levelT.string = Lang[100299] + lv;
    this.legionT.string = Lang[100298] + legionData.corpsVo.name;
    this.power.text = convertMoneyNum2Str(capacity);
    this.rank.active = !!row;
    if (row) this.badge.show(row, { kingUntil: this.member?.heroKingEndTime });
    // Entries without a general are left out, so they take no place in the grid.
    fillGrid(this.heroes, { array: battleGeneralObjList.flatMap(({ generalVo }) => generalVo ?? []) }, [
      HEROES,
      1,
    ]);
  }

  private drawFriend(): void {
    // Notes the counter at which the label was drawn; otherwise `update` would draw it again in
    // every frame.
    this.shown = friendData.changes;
    this.friendT.string = friendData.getOneFriendInfoById(this.userId) ? Lang[101234] : Lang[101235];
  }

  /** Shows what the two posts allow. */
  permissionsIdentify(): void {
    // Without an id the lookup gives the player's own entry.
    const me = legionData.legionInfoByUserId() || undefined;
    // Somebody missing from the list counts as a plain member, and so does the player himself in
    // the next line.
    const theirs = this.member?.post ?? Post.MEMBER;
    const offers = offersOf(me?.post ?? Post.MEMBER, theirs, me?.userId === this.userId);
    // The offers are named like the node fields, so a new offer needs a field of the same name and
    // a place in this list.
    for (const offer of ['friend', 'mute', 'impeach', 'manage', 'kick', 'leave'] as const)
      this[offer].active = offers.includes(offer);
    // A vice can be recalled and a plain member appointed; for a leader both buttons are hidden.
    this.recall_btn.active = theirs === Post.VICE;
    this.appoint_btn.active = theirs === Post.MEMBER;
    // The menu may be open when the player loses the right to manage, so it closes here. It is
    // never opened here.
    if (!offers.includes('manage')) this.funcList_bg.active = false;
  }

  // Buttons

  changeFriend(): void {
    const ids = [this.userId];
    // The present state decides between removing and asking. The label isn't touched here:
    // `update` redraws it once the friend data change.
    if (friendData.getOneFriendInfoById(this.userId))
      removeFriends(this, ids, { said: Lang[101783], toasts: { other: Lang[101784] } });
    else
      askPlayers(this, ids, {
        said: Lang[101669],
        full: Lang[101780],
        toasts: { [-3]: Lang[101781], other: Lang[101782] },
      });
  }

  shieldingSpeak(): void {
    // Holds the new state, not the old one: for a muted member it is false, and the texts below
    // follow that.
    const isMuted = !chatData.isMuted(this.userId);
    chatData.mute(this.userId, isMuted);
    this.muteT.string = isMuted ? Lang[101772] : Lang[101763];
    uicreator.showToast(isMuted ? Lang[101773] : Lang[101774]);
  }

  battleInfo(): void {
    if (this.body) uicreator.showOtherGeneralUI(this.body);
  }

  dismissCorpsLeaderRequest(): void {
    act(this, {
      send: ['dismissCorpsLeader'],
      ok: () => {
        uicreator.showToast(Lang[101775]);
        // The impeachment may change more than this member's post, so the whole list is loaded
        // before the card closes.
        legionData.askMembers(() => this.isValid && gameContext.closePanel(this.node));
      },
      toasts: {
        [-1]: Lang[101776],
        [-2]: Lang[101777],
        [-3]: Lang[101777],
        [-4]: Lang[101778],
        [-5]: Lang[101779],
      },
    });
  }

  managementMethod(): void {
    this.funcList_bg.active = !this.funcList_bg.active;
  }

  outDetail(): void {
    askToLeave(this.node);
  }

  /** Asks before a post changes hands. */
  playDetial(_touch: unknown, post: 1 | 2 | 3): void {
    // Nothing is sent until the player confirms.
    const give = () => this.giveCorpsPostRequest(post);
    uicreator.showConfirmLayer(questions[post], give, undefined, Lang[101797], this.node);
  }

  private giveCorpsPostRequest(post: 1 | 2 | 3): void {
    // Taken before sending, because `playerName` may rest on a list entry that is gone when the
    // answer comes.
    const { userId, playerName: name } = this;
    act(this, {
      send: ['giveCorpsPost', { receiveUserId: userId, post }],
      ok: () => {
        const me = legionData.legionInfoByUserId();
        // Handing over the lead changes two entries. Without this step the local list would hold
        // two leaders.
        if (post === Post.LEADER && me) legionData.upDataCorpsPostInfo(me.userId, Post.MEMBER);
        legionData.upDataCorpsPostInfo(userId, post);
        const said = {
          [Post.LEADER]: `${Lang[101786]}${name}！`,
          [Post.VICE]: `${Lang[101787]}${name}！`,
          [Post.MEMBER]: `${name}${Lang[101788]}！`,
        };
        uicreator.showToast(said[post]);
      },
      redraw: () => {
        // After giving away the lead the player can manage nobody, so the card closes; for other
        // posts it stays with new buttons.
        if (post === Post.LEADER) gameContext.closePanel(this.node);
        else this.permissionsIdentify();
      },
      failed: this.lookAgain,
      toasts: { ...notAllowed, [-3]: Lang[101790], [-4]: Lang[101791], [-5]: Lang[101792] },
    });
  }

  kickOutCorpsRequest(): void {
    const { userId, playerName: name } = this;
    act(this, {
      send: ['kickOutCorps', { kickUserId: userId }],
      ok: () => {
        uicreator.showToast(format(Lang[101793], name));
        legionData.kickOutCorps(userId);
      },
      redraw: () => gameContext.closePanel(this.node),
      failed: this.lookAgain,
      toasts: notAllowed,
    });
  }

  /** The legion isn't what the card shows; perhaps the member has left. */
  private readonly lookAgain = (): void =>
    legionData.askMembers(() => {
      // The list may arrive after the card has closed. Otherwise a member still listed gets fresh
      // buttons, and one who is gone closes the card.
      if (!this.isValid) return;
      if (this.member) this.permissionsIdentify();
      else gameContext.closePanel(this.node);
    });
}
