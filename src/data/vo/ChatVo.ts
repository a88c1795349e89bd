import { owner } from './owner';
import type { ChatRecord } from './records';

/** One chat message. */
export default class ChatVo {
  id = 0;
  /** 1 world, 2 system, 3 private, 4 team, 5 notices, 6 all servers. */
  channel = 0;
  /** 0 for the system. */
  userId = 0;
  name = '';
  head = 0;
  /** The sender's rank. */
  title = 0;
  time = 0;
  type = 0;
  /** Template of a system message; -1 marks a plain broadcast. */
  tpId = 0;
  vipLv = 0;
  /** The text, or what fills the template. */
  msg = '';
  param1 = '';
  param2 = '';
  serverId = 0;
  /** The title that the sender wears. */
  playerTitle = 0;
  /** Until then the sender's title is shown in the manner of the king of heroes. */
  heroKingEndTime = 0;

  init(record: ChatRecord): void {
    this.id = record.id ?? 0;
    this.channel = record.channel ?? 0;
    this.userId = record.userId ?? 0;
    this.name = record.name ?? '';
    this.head = record.head ?? 0;
    this.time = record.time ?? 0;
    this.type = record.type ?? 0;
    this.tpId = record.tpId ?? 0;
    this.msg = record.msg ?? '';
    this.param1 = record.param1 ?? '';
    this.param2 = record.param2 ?? '';
    this.serverId = record.serverId ?? 0;
    this.playerTitle = record.playerTitle ?? 0;
    // The player's own messages show what the player is now
    const role = owner.role?.();
    const sender = role && role.userId === this.userId ? role : record;
    this.vipLv = sender.vipLv ?? 0;
    this.title = sender.title ?? 0;
    this.heroKingEndTime = sender.heroKingEndTime ?? 0;
  }
}
