import ajustPhoneXUtil from '~/boot/ajustPhoneXUtil';
import config from '~/boot/config';
import ostrelGame from '~/channels/ostrelGame';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { stores } from '~/data/stores';
import friendData from '~/data/stores/friendData';
import { channels, maySpeak, SPEAKING_TITLE } from '~/data/talk';
import timeUtil from '~/data/timeUtil';
import type ChatVo from '~/data/vo/ChatVo';
import { Component, type EditBox, type Label, type Node, type ToggleGroup } from '~/engine';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import { act } from '~/ui/kit/act';
import { reloadInPlace } from '~/ui/list/reloadInPlace';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type ChatFriendItem from './ChatFriendItem';
import type ChatItem from './ChatItem';
import chatData from './chatData';

const TABS = 6;
/** Days of a role on which it only speaks on its own server. */
const FIRST_DAYS = 7;
/** What a partner's line and the field take from the list. */
const PARTNER = 56;
export const FIELD = 76;
/** The end of the list is seen from this distance on. */
const NEAR = 20;
/** After these results the text has served; after others it can be sent again. */
const SPENT = new Set([-1, -2, -3, -10]);
/** A login channel whose players speak from this level on. */
const LATE_CHANNEL = 600;
/** The portal's page that reads along, and the channels as it numbers them. */
const READ_CHANNEL = 484;
const monitored: { [channel: number]: number | undefined } = { 1: 3, 3: 1, 4: 5, 6: 4 };
/** Seconds after which a portal that says nothing can be asked again. */
const PATIENCE = 8;

interface Message {
  channel: number;
  receiver: number;
  msg: string;
}

const isRead = () =>
  platformHelper.platformType === PlatformType.rIrid &&
  Number(globalThis.gameHost?.loginData?.cch_id) === READ_CHANNEL;
const LATE_LEVEL = 60;

const isHeard = ({ userId }: ChatVo): boolean =>
  !friendData.judgeIdIsInfriendBlackList(userId) && !chatData.isMuted(userId);

/** The chat: a tab for each channel, and a field to write in. */
export default class ChatUI extends Component {
  tabs!: ToggleGroup;
  list!: tableView<ChatItem>;
  empty!: Node;
  newer!: Node;
  selfNode!: Node;
  partner!: Node;
  playerNameT!: Label;
  putInNode!: Node;
  editBox!: EditBox;
  friendChoiceNode!: Node;
  friends!: tableView<ChatFriendItem>;
  /** The chosen tab; 0 before the first one. */
  type = 0;
  /** Whom a private message goes to. */
  receiver = 0;
  /** Upper edge and height of the list on a tab that has nothing else. */
  private room?: { top: number; height: number };

  /** Opens a tab, for private messages with a partner. */
  init(tab = 1, partner = 0): void {
    const { y: top, height } = this.list.node;
    this.room ??= { top, height };
    this.btnHandler(undefined, tab);
    if (this.type === channels.private && partner) this.refreshName(partner);
    // The tab that was asked for is closed
    if (!this.type) this.btnHandler(undefined, channels.world);
  }

  // Tabs

  btnHandler(_event: unknown, tab: number): void {
    const closed = this.closedBy(tab);
    if (closed) uicreator.showToast(closed);
    else if (tab !== this.type) this.initList(tab);
    commonUtil.resetToggleState(TABS, this.tabs, this.type);
  }

  private closedBy(tab: number): string | undefined {
    const days = stores.SevenCamivalData?.days ?? 0;
    if (tab === channels.legion && !gameRoleDataManager.roleVo.corpsId) return Lang[100757];
    return tab === channels.servers && days >= 1 && days <= FIRST_DAYS ? Lang[103019] : undefined;
  }

  private initList(tab: number): void {
    this.type = tab;
    this.receiver = 0;
    this.showPartner('');
    this.editBox.string = '';
    const isPrivate = tab === channels.private;
    const isWritten = tab !== channels.system && tab !== channels.tasks;
    this.selfNode.active = isPrivate;
    this.putInNode.active = isWritten;
    this.btn_closeFriend();
    const above = isPrivate ? PARTNER : 0;
    const { top, height } = this.room!;
    this.list.node.y = top - above;
    this.list.node.height = height - above - (isWritten ? FIELD : 0);
    this.toNewest();
  }

  // Messages

  update(): void {
    const isRead = this.newer.active && this.isAtEnd;
    if (!chatData.chatUIDoInit && !isRead) return;
    chatData.chatUIDoInit = false;
    this.refresh();
  }

  private get messages(): ChatVo[] {
    return chatData.listOf(this.type).filter(isHeard);
  }

  private get isAtEnd(): boolean {
    return this.list.getScrollOffset().y >= this.list.getMaxScrollOffset().y - NEAR;
  }

  /** Who stands at the end goes along; who reads further up is told that there is more. */
  refresh(): void {
    const shown = this.list.getData().array;
    if (this.newer.active && this.isAtEnd) {
      // Read up to where it had been: what has come since follows
      reloadInPlace(this.list, { array: this.messages, listUI: this });
      this.newer.active = !this.isAtEnd;
    } else if (this.isAtEnd) this.toNewest();
    else {
      if (!shown.every(isHeard)) reloadInPlace(this.list, { array: shown.filter(isHeard), listUI: this });
      this.newer.active = this.messages.at(-1) !== shown.at(-1);
    }
  }

  toNewest(): void {
    const { list, messages: array } = this;
    this.newer.active = false;
    this.empty.active = !array.length;
    if (list._cellSize) list.reload({ array, listUI: this });
    else list.initTableView(array.length, { array, listUI: this }, true, false);
    list.scrollToBottom();
    list.update(0);
  }

  // The partner of private messages

  /** Finds the player's name out and writes to him from now on. */
  refreshName(userId: number, told?: (name: string) => void): void {
    const show = (name: string) => {
      if (this.isValid && this.receiver === userId) this.showPartner(name);
      told?.(name);
    };
    this.receiver = userId;
    const friend = friendData.getOneFriendInfoById(userId);
    show(friend?.userName ?? '');
    if (userId && !friend)
      serviceProxy.findUser(
        { id: userId },
        good(({ strangerList: [player] }) => show(player?.userName ?? '')),
      );
  }

  private showPartner(name: string): void {
    this.playerNameT.string = name;
    this.partner.active = !!name;
  }

  btn_friend(): void {
    const array = friendData.friendList;
    this.friendChoiceNode.active = array.length > 0;
    if (array.length) this.friends.show({ array, listUI: this });
    else uicreator.showToast(Lang[100764]);
  }

  btn_closeFriend(): void {
    this.friendChoiceNode.active = false;
  }

  // Writing

  private isChecking = false;

  private objection(): string | undefined {
    const { roleVo } = gameRoleDataManager;
    const isLate = Number(globalThis.gameHost?.loginData?.cch_id) === LATE_CHANNEL;
    if (config.isOstrelWebsite) return Lang[105524];
    if (isLate && roleVo.level < LATE_LEVEL) return '60级开启世界聊天';
    if (!this.editBox.string.trim()) return Lang[100758];
    if (this.type === channels.private && !this.receiver) return Lang[100759];
    const closed = this.closedBy(this.type);
    if (closed || maySpeak(roleVo)) return closed;
    return format(Lang[105301], modelData.getTitlesById(SPEAKING_TITLE)?.name ?? '');
  }

  /** Who writes with a keyboard goes on writing. */
  private readonly writeOn = () => this.editBox.focus();

  btn_send(): void {
    if (!ajustPhoneXUtil.isMobile()) this.scheduleOnce(this.writeOn);
    const message = { channel: this.type, receiver: this.receiver, msg: this.editBox.string };
    if (!isRead()) this.send(message);
    else if (!this.isChecking && !this.isObjected()) this.check(message);
  }

  /** Tells the player what speaks against his message. */
  private isObjected(): boolean {
    const objection = this.objection();
    if (objection) uicreator.showToast(objection);
    return !!objection;
  }

  /** Shows the message to the portal, and sends it once that agrees. */
  private check(message: Message): void {
    const { channel, receiver, msg } = message;
    const isPrivate = channel === channels.private;
    const free = () => {
      this.isChecking = false;
    };
    this.isChecking = true;
    this.scheduleOnce(free, PATIENCE);
    const show = (name: string) =>
      ostrelGame.chatMonitoring(
        msg,
        isFine => {
          if (!this.isValid) return;
          this.unschedule(free);
          free();
          if (isFine) this.send(message);
          else uicreator.showToast(Lang[102136]);
        },
        monitored[channel] ?? '',
        isPrivate ? receiver : '',
        name,
      );
    if (isPrivate) this.refreshName(receiver, show);
    else show('');
  }

  private send({ channel, receiver, msg }: Message): void {
    act(this, {
      check: () => this.objection(),
      send: ['chatSend', { channel, receiver, msg }],
      ok: () => {
        if (channel === channels.private) showOwn(msg);
      },
      redraw: () => {
        this.spend(msg);
        this.toNewest();
      },
      failed: result => {
        if (SPENT.has(result) && this.isValid) this.spend(msg);
      },
      toasts: {
        [-1]: Lang[100760],
        [-2]: Lang[100761],
        [-3]: Lang[100762],
        [-4]: Lang[100763],
        [-10]: Lang[104049],
      },
    });
  }

  /** What was sent leaves the field, and what was typed since stays. */
  private spend(sent: string): void {
    const { editBox } = this;
    editBox.whenComposed(() => {
      if (editBox.isValid && editBox.string.startsWith(sent))
        editBox.string = editBox.string.slice(sent.length);
    });
  }

  editingDidEnded(): void {
    platformHelper.inputMsg();
  }
}

/** The server doesn't send a private message back to who wrote it. */
function showOwn(msg: string): void {
  const { userId, userName, headIcon, title, vipLv } = gameRoleDataManager.roleVo;
  const time = Math.floor(timeUtil.getCurTime());
  const sender = { userId, name: userName, head: Number(headIcon), title, vipLv };
  chatData.syncChatInfo([{ ...sender, channel: channels.private, time, type: 1, msg }]);
}
