import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import playerTitleData from '~/data/player/PlayerTitleData';
import moneyWingsData from '~/data/stores/moneyWingsData';
import { Call, channels, PLAIN } from '~/data/talk';
import timeUtil from '~/data/timeUtil';
import type ChatVo from '~/data/vo/ChatVo';
import { type Digits, escapeMarkup, type Label, Layout, type Node, type RichText, Sprite } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import type ChatFace from './ChatFace';
import type ChatUI from './ChatUI';
import chatData from './chatData';
import { goToCall, isCall } from './goToCall';

/** The hero whose picture speaks for the system. */
const SYSTEM_HEAD = 10155;
/** A bubble is so much wider than its text, and at most so wide; then it has two lines. */
export const AROUND = 31;
export const WIDEST = 355;
const LINE = 36;
const LINES = 2;
/** Where the tail ends and the text begins. */
const TAIL = 19;
/** Middle of the face, and the bubble's edge, from the side where the message stands. */
const FACE = 46;
const BESIDE = 108;
/** From the cell's upper edge to the bubble. */
const UNDER = 34;
/** From the bubble to the middle of the button beside it. */
const GO = 50;

/** What was typed shows as it was typed; templates have their colours. */
const textOf = ({ userId, type, tpId, msg }: ChatVo): string =>
  type === Call.Raid || (!userId && tpId !== PLAIN)
    ? chatData.checkMsg(tpId, msg, true, true)
    : escapeMarkup(msg);

interface Sender {
  name: string;
  head: number;
  vipLv: number;
  title: number;
  playerTitle: number;
  heroKingEndTime: number;
}

/** The sender as he is now: the role for the player's own messages. */
function senderOf(message: ChatVo): Sender {
  const { roleVo } = gameRoleDataManager;
  if (message.userId !== roleVo.userId) return message;
  const { userName, headIcon, vipLv, title, playerTitle, heroKingEndTime } = roleVo;
  return { name: userName, head: Number(headIcon), vipLv, title, playerTitle, heroKingEndTime };
}

/** A message in its bubble: the player's own at the right, all others at the left. */
export default class ChatItem extends viewCell {
  face!: ChatFace;
  faceNode!: Node;
  header!: Node;
  rankNode!: Node;
  rank!: Sprite;
  stars!: Digits;
  nameT!: Label;
  server!: Label;
  wings!: Node;
  wingsT!: Label;
  designation!: Sprite;
  bubble!: Node;
  text!: RichText;
  goBtn!: Node;
  dataVo?: ChatVo;
  listUI?: ChatUI;
  /** What is drawn, so that a list that is filled again leaves it alone. */
  private drawn = '';

  init(index: number, { array, listUI }: ListData<ChatVo> & { listUI: ChatUI }): void {
    const message = array[index];
    this.node.active = !!message;
    this.listUI = listUI;
    if (!message) return;
    const sender = senderOf(message);
    const { name, head, vipLv, title, playerTitle } = sender;
    const look = [name, head, vipLv, title, playerTitle].join();
    if (message === this.dataVo && look === this.drawn) return;
    this.dataVo = message;
    this.drawn = look;
    const isOwn = message.userId === gameRoleDataManager.roleVo.userId;
    if (message.userId) this.drawSender(sender, message);
    else this.drawSystem();
    this.text.maxLines = LINES;
    this.text.string = textOf(message);
    this.goBtn.active = isCall(message) && !isOwn;
    this.place(isOwn);
  }

  private drawSystem(): void {
    this.face.init(configured(SYSTEM_HEAD), 0);
    this.nameT.string = '系统';
    for (const { node } of [this.server, this.designation]) node.active = false;
    this.rankNode.active = this.wings.active = false;
  }

  private drawSender(
    { name, head, vipLv, title, playerTitle, heroKingEndTime }: Sender,
    message: ChatVo,
  ): void {
    this.face.init(head, vipLv);
    this.nameT.string = name;
    const row = modelData.getTitlesById(title);
    const isKing = timeUtil.judgeIsHeroKingTime(heroKingEndTime, title);
    this.rankNode.active = !!row;
    if (row) uiUtils.loadOfficerNameIcon(isKing ? `${row.icon}s` : row.icon, this.rank);
    this.stars.prefix = `officerNum-${isKing ? 'r' : 'z'}_`;
    this.stars.text = row?.starNum || '';
    this.designation.node.active = !!playerTitle;
    if (playerTitle) playerTitleData.loadTitleImg(playerTitle, this.designation);
    this.drawServer(message);
  }

  /** Among all servers it is said where somebody comes from; the server with the wings has a banner. */
  private drawServer({ channel, serverId, userId }: ChatVo): void {
    const { name } = uiUtils.getServerInfoById(serverId);
    const wings = moneyWingsData.getWingsData();
    const isOwn = userId === gameRoleDataManager.roleVo.userId;
    const isWinged = !!wings && (isOwn ? moneyWingsData.isMyServer() : wings.serverId === serverId);
    const isTold = channel === channels.servers && !!name;
    this.server.node.active = isTold && !isWinged;
    this.wings.active = isTold && isWinged;
    this.server.string = this.wingsT.string = name;
  }

  /** Face, name and bubble keep to the side on which the message stands. */
  private place(isOwn: boolean): void {
    const { bubble, text, header, node } = this;
    const side = isOwn ? 1 : 0;
    const sign = isOwn ? -1 : 1;
    const from = (distance: number) => (isOwn ? node.left + node.width : node.left) + sign * distance;
    const { width, height } = text.node;
    bubble.getComponent(Sprite)!.setFrame('ui', isOwn ? 'bubbleOwn' : 'bubbleOther');
    bubble.setAnchor(side, 1).setSize(Math.min(WIDEST, width + AROUND), height > LINE ? 2 * LINE : LINE);
    bubble.setPosition(from(BESIDE - TAIL), node.bottom + node.height - UNDER);
    text.node.setPosition(isOwn ? -TAIL - width : TAIL, 2 - bubble.height / 2);
    header.setAnchor(side, 0.5).x = from(BESIDE);
    header.getComponent(Layout)!.updateNow();
    this.faceNode.x = from(FACE);
    this.goBtn.x = bubble.x + sign * (bubble.width + GO);
  }

  /** The card of who said it. From there the chat goes on with that player alone. */
  clickSelf(): void {
    const { dataVo, listUI } = this;
    if (!listUI || !dataVo?.userId || dataVo.channel === channels.system) return;
    if (dataVo.userId === gameRoleDataManager.roleVo.userId) return;
    uicreator.showFriendDetial({ ...dataVo }, listUI, 1, (tab, userId) => listUI.init(tab, userId));
  }

  btn_Go(): void {
    if (this.dataVo) goToCall(this.listUI!, this.dataVo);
  }
}
