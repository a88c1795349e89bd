import modelData from '~/data/modelData';
import { Call, channels, PLAIN } from '~/data/talk';
import ChatVo from '~/data/vo/ChatVo';
import type { ChatRecord } from '~/data/vo/records';
import { escapeMarkup } from '~/engine';
import gameContext from '~/ui/gameContext';
import { fillMessage, inBubble, onDark, writeValue } from '~/ui/tools/commonUtil/logs';
import broadcastManager from './broadcastManager';

/** So many of the newest messages stay in a channel; so many more may come before the older ones go. */
export const KEPT = 300;
const SPARE = 100;
/** So many of the newest wait for the city's strip. */
const NEWS = 3;
const PLAIN_PRIORITY = 5;
/** The imperial city has fallen, or was held. */
const SIEGE_OVER = [10_206, 10_207];
/** Seconds between the moments that the game and the server note for one message. */
const SLACK = 10;

const byTime = (list: ChatVo[], message: ChatVo): void => {
  let at = list.length;
  while (at && list[at - 1]!.time > message.time) at--;
  list.splice(at, 0, message);
};

/** Takes the entries out of the list, which stays the same object. */
function drop<T>(list: T[], gone: ReadonlySet<T>): void {
  list.splice(0, list.length, ...list.filter(one => !gone.has(one)));
}

/** What has been said, by channel, the newest last. */
class ChatData {
  readonly worldList: ChatVo[] = [];
  readonly systemList: ChatVo[] = [];
  readonly selfList: ChatVo[] = [];
  readonly teamList: ChatVo[] = [];
  readonly goList: ChatVo[] = [];
  readonly crossSerList: ChatVo[] = [];
  /** By channel; what belongs to none of them stands first. */
  private readonly lists = [
    [],
    this.worldList,
    this.systemList,
    this.selfList,
    this.teamList,
    this.goList,
    this.crossSerList,
  ];
  /** The messages of all channels, and by id. */
  readonly chatList = Object.assign([] as ChatVo[], { dic: new Map<number, ChatVo>() });
  /** The newest messages that the city's strip hasn't shown yet. */
  readonly newMsgList: ChatVo[] = [];
  /** Members of the legion who aren't heard until the page is loaded again. */
  private readonly muted = new Set<number>();
  /** Something has changed: the open panel draws its messages anew. */
  chatUIDoInit = false;

  /** What was said before the sign-in. After a later one only what was missed is new. */
  initChatList(records: readonly ChatRecord[]): void {
    for (const record of records) this.addChatInfo(record);
    gameContext.mainCity?.mainChatPanel?.init?.();
  }

  /** What is being said now. */
  syncChatInfo(records: readonly ChatRecord[]): void {
    for (const record of records) {
      const message = this.addChatInfo(record);
      if (message) this.tell(message);
    }
  }

  /** Files a message, unless it stands there already. */
  addChatInfo(record: ChatRecord): ChatVo | undefined {
    const message = new ChatVo();
    message.init(record);
    const { id, type } = message;
    const { dic } = this.chatList;
    if (dic.has(id) || this.isOwnEcho(message)) return undefined;
    if (type === Call.Legion || type === Call.Raid) message.channel = channels.tasks;
    this.judgeInfo(message);
    if (id) dic.set(id, message);
    byTime(this.chatList, message);
    const list = this.listOf(message.channel);
    byTime(list, message);
    if (list.length > KEPT + SPARE) this.forget(list.slice(0, SPARE));
    this.chatUIDoInit = true;
    return message;
  }

  listOf(channel: number): ChatVo[] {
    return this.lists[channel] ?? this.lists[0]!;
  }

  /** The game showed it by itself when the player wrote it; the server tells of it with the next sign-in. */
  private isOwnEcho({ id, channel, userId, msg, time }: ChatVo): boolean {
    if (channel !== channels.private || !id) return false;
    const echo = this.selfList.find(
      one => !one.id && one.userId === userId && one.msg === msg && Math.abs(one.time - time) < SLACK,
    );
    if (!echo) return false;
    echo.id = id;
    this.chatList.dic.set(id, echo);
    return true;
  }

  /** All messages of a sender carry the highest title and VIP level that was seen of him. */
  judgeInfo(message: ChatVo): void {
    for (const older of this.chatList) {
      if (older.userId !== message.userId) continue;
      message.title = older.title = Math.max(message.title, older.title);
      message.vipLv = older.vipLv = Math.max(message.vipLv, older.vipLv);
    }
  }

  isMuted(userId: number): boolean {
    return this.muted.has(userId);
  }
  /** Hides what a player has said and will say, or shows it again. */
  mute(userId: number, isMuted: boolean): void {
    if (isMuted) this.muted.add(userId);
    else this.muted.delete(userId);
    this.chatUIDoInit = true;
    gameContext.mainCity?.mainChatPanel?.init?.();
  }

  /** Nothing that was said in the legion is known any more, nor who called for its help. */
  forgetLegion(): void {
    this.forget(this.chatList.filter(one => one.channel === channels.legion || one.type === Call.Legion));
    this.chatUIDoInit = true;
    gameContext.mainCity?.mainChatPanel?.init?.();
  }

  private forget(messages: readonly ChatVo[]): void {
    const gone = new Set(messages);
    for (const list of [this.chatList, this.newMsgList, ...this.lists]) drop(list, gone);
    for (const { id } of messages) this.chatList.dic.delete(id);
  }

  /** The strip and the banner tell of it. */
  private tell(message: ChatVo): void {
    const { userId, tpId, msg } = message;
    if (this.isMuted(userId)) return;
    this.newMsgList.push(message);
    if (this.newMsgList.length > NEWS) this.newMsgList.shift();
    if (userId) return;
    if (SIEGE_OVER.includes(tpId)) gameContext.mainCity?.MainTimeManager?.initImperialCity?.();
    const template = modelData.getMsgTemplatesById(tpId);
    if (tpId === PLAIN) broadcastManager.showMsg(escapeMarkup(msg), PLAIN_PRIORITY);
    else if (template?.broadcast === 1) broadcastManager.showMsg(this.checkMsg(tpId, msg), template.priority);
  }

  /** A template with its values: rich or plain, in the colours of a light bubble or of dark grounds. */
  checkMsg(template: number, values: string, isRich = true, isInBubble = false): string {
    const pieces = modelData.getMsgTemplatesById(template)?.value ?? [];
    return fillMessage(pieces, values, isInBubble ? inBubble : onDark, isRich);
  }

  /** One value, "kind|value", in the same ways. */
  checkOneMsg(value: string, isRich = true, isInBubble = false): string {
    return writeValue(value, isInBubble ? inBubble : onDark, isRich);
  }
}

export default new ChatData();
