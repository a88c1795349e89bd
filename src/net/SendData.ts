import config from '~/boot/config';
import { wallClock } from '~/engine/clock';
import cmdConfig from './cmdConfig';
import { encode } from './codec';
import { writeRequest } from './frame';

export interface RequestHead {
  sid?: string;
  playerId?: number;
  feature?: string;
  /** The command's number; its name in the JSON form. */
  cmd: number | string;
}

/** The one shape in which answers and pushes reach their consumers. */
export interface Reply<Body = unknown> {
  head: { cmd: number | string; result: number; sendTime: number };
  body: Body;
}

// biome-ignore lint/suspicious/noExplicitAny: the typed members of serviceProxy know what they get
export type ReplyCallback = (reply: Reply<any>) => void;

/** One request. */
export default class SendData {
  head!: RequestHead;
  body: object = {};
  cmd!: number | string;
  callback?: ReplyCallback;
  /** The callback serves one reply; otherwise it stays and takes every later one too. */
  isAutoRemoveEventHandler = true;
  /** A frame for the WebSocket; else JSON. */
  isBinary = config.isWebSocket;

  init(head: RequestHead, body: object, isAutoRemove?: boolean, callback?: ReplyCallback): void {
    if (!this.isBinary) head.cmd = cmdConfig[head.cmd as number] ?? head.cmd;
    this.cmd = head.cmd;
    this.head = head;
    this.body = body;
    if (isAutoRemove !== undefined) this.isAutoRemoveEventHandler = isAutoRemove;
    if (callback) this.callback = callback;
  }

  /** What goes out; nothing when the body can't be encoded. */
  format4Send(): string | Uint8Array<ArrayBuffer> | undefined {
    if (!this.isBinary) return JSON.stringify({ head: this.head, body: this.body });
    const cmd = this.cmd as number;
    const name = cmdConfig[cmd];
    try {
      return writeRequest(cmd, encode(name as string, this.body), wallClock.now());
    } catch (error) {
      console.error('sendData find Proto error:', name, cmd, error);
      return undefined;
    }
  }
}
