import { noteUnbuilt } from '~/boot/unbuilt';
import Events from '~/data/enums/Events';
import globalManager from '~/data/globalManager';
import { wallClock } from '~/engine/clock';
import { Events as Emitter } from '~/engine/events';
import { guard } from '~/engine/guard';
import { secured, shown } from './address';
import cmdConfig, { replyMessage } from './cmdConfig';
import { decode } from './codec';
import { readReply } from './frame';
import type { wildBossFightBack } from './messages.generated';
import { showNotice } from './notice';
import type SendData from './SendData';
import type { Reply, ReplyCallback } from './SendData';
import { answersLost, isMissed, lineLost } from './waiting';

const OPEN_TIME_OUT = 5000;
const REPLY_TIME_OUT = 5000;
/** Milliseconds by which a timer is late when nothing else has run either. */
const ASLEEP = 500;
const ANSWERED = 'answered';
/** The local world has nothing for a command, or can't read its body. */
const UNKNOWN = -9999;

/**
 * Who loses a wild boss is shown that battle, under the number of an own challenge. Only the answer to a challenge has
 * the boss with it.
 */
const isUnasked = ({ head: { cmd, result }, body }: Reply): boolean =>
  cmd === cmdConfig.wildBossFight && result === 1 && !(body as Partial<wildBossFightBack>).bossInfo;

/** One connection, from the first attempt to its end; a new attempt takes a new one. */
export default class BaseSocket extends Emitter {
  host = '';
  isConnected = false;
  isClosed = false;
  /** The server said that the account was taken over. */
  isCommonCode = false;
  /** Messages that came unasked. */
  messages = 0;
  websocket?: WebSocket;
  /** Callbacks by command number, the first to be served first. */
  readonly listeners = new Map<number, ReplyCallback[]>();
  private readonly timers = new Set<() => void>();

  connect(url: string): void {
    this.listeners.clear();
    this.host = url;
    this.isConnected = false;
    console.info(`ws host is ${shown(url)}`);
    try {
      this.open(new WebSocket(secured(url)));
    } catch (error) {
      console.error(error);
      this.fail();
    }
  }

  private open(websocket: WebSocket): void {
    this.websocket = websocket;
    websocket.binaryType = 'arraybuffer';
    const cancel = this.after(OPEN_TIME_OUT, () => this.fail());
    websocket.onopen = () => {
      cancel();
      console.info('socket connected');
      this.isConnected = true;
      this.emit(Events.event_socket_connected, {});
    };
    websocket.onerror = () => {
      console.info('socket error');
      if (!this.isConnected) this.fail();
    };
    websocket.onclose = () => {
      console.info('socket onclose');
      if (!this.isConnected) {
        this.fail();
        return;
      }
      // Nobody is told until the next request, unless replies are lost.
      if (!this.listeners.size) this.isClosed = true;
      this.close(true);
    };
    websocket.onmessage = ({ data }) => {
      if (data instanceof ArrayBuffer) this.receive(new Uint8Array(data));
    };
  }

  /** The attempt came to nothing. */
  private fail(): void {
    this.isClosed = true;
    this.drop(false);
    this.emit(Events.event_socket_error, {});
  }

  /** Writes a request. One that gets no reply in time ends the connection. */
  send(request: SendData, timeOut = REPLY_TIME_OUT): void {
    if (!this.isConnected) {
      this.emit(Events.event_socket_disConnected, {});
      return;
    }
    const cmd = request.cmd as number;
    const { callback, isAutoRemoveEventHandler } = request;
    if (callback) {
      const cancel = this.afterAwake(timeOut, () => {
        console.warn(`send time out, cmd is ${cmdConfig[cmd]}`);
        this.close(false);
      });
      this.addListener(cmd, reply => {
        cancel();
        if (isAutoRemoveEventHandler) this.removeListener(cmd);
        callback(reply);
      });
    }
    const frame = request.format4Send();
    if (frame) this.websocket?.send(frame);
  }

  addListener(cmd: number, callback: ReplyCallback): void {
    const list = this.listeners.get(cmd);
    if (list) list.push(callback);
    else this.listeners.set(cmd, [callback]);
  }

  /** Takes off the first callback of a command. */
  removeListener(cmd: number): void {
    const list = this.listeners.get(cmd);
    list?.shift();
    if (!list?.length) this.listeners.delete(cmd);
  }

  /** The record of a frame; an empty body where that can't be read, nothing where even the head can't. */
  readMsg(bytes: Uint8Array): Reply | undefined {
    const frame = readReply(bytes);
    if (!frame) return undefined;
    const { cmd, result, sendTime } = frame;
    const name = replyMessage(cmd);
    let body: unknown = {};
    try {
      if (!frame.body) throw new Error('cut short');
      body = decode(name ?? `command ${cmd}`, frame.body);
    } catch (error) {
      console.error(`can't read ${name ?? cmd}:`, error);
    }
    return { head: { cmd, result, sendTime }, body };
  }

  private get isAwaited(): boolean {
    return [...this.listeners.keys()].some(isMissed);
  }

  /** Calls once all that was asked on this connection is answered. */
  whenAnswered(call: () => void): void {
    if (this.isAwaited) this.on(ANSWERED, call, undefined, true);
    else call();
  }

  private receive(bytes: Uint8Array): void {
    const reply = this.readMsg(bytes);
    if (!reply) return;
    const { cmd, result } = reply.head;
    if (result === UNKNOWN) noteUnbuilt(`the server's answer to ${cmdConfig[cmd as number]}`);
    const callback = isUnasked(reply) ? undefined : this.listeners.get(cmd as number)?.[0];
    if (callback) {
      guard(callback, undefined, reply);
      if (!this.isAwaited) this.emit(ANSWERED);
      if (result === -8000) showNotice(0);
      else if (result === -8002) showNotice(2);
    } else if (cmd === cmdConfig.commonCode && (reply.body as { code?: number }).code === -8001) {
      globalManager.is8001 = true;
      this.isCommonCode = true;
    } else {
      this.messages++;
      guard(globalManager.notifyMsgListener, globalManager, reply);
    }
  }

  /** Ends the connection; callbacks that still wait are never called. */
  close(byPeer = false): void {
    this.drop(byPeer);
    if (this.isClosed) return;
    this.isClosed = true;
    this.emit(Events.event_socket_closed, {});
  }

  private drop(byPeer: boolean): void {
    const { websocket, isConnected } = this;
    this.isConnected = false;
    for (const cancel of this.timers) cancel();
    this.timers.clear();
    if (this.isAwaited) answersLost();
    this.listeners.clear();
    if (websocket) {
      this.websocket = undefined;
      websocket.onopen = websocket.onerror = websocket.onclose = websocket.onmessage = null;
      if (!byPeer) websocket.close();
      console.info('socket close');
    }
    if (isConnected) lineLost();
  }

  /** A timer that ends with the connection. */
  private after(ms: number, fn: () => void): () => void {
    const cancel = wallClock.after(ms, () => {
      this.timers.delete(cancel);
      fn();
    });
    this.timers.add(cancel);
    return () => {
      this.timers.delete(cancel);
      cancel();
    };
  }

  /** The same, once more from the start where the page slept or stood still: what came meanwhile is still to be read. */
  private afterAwake(ms: number, fn: () => void): () => void {
    const due = wallClock.now() + ms;
    let cancel = this.after(ms, () => {
      if (wallClock.now() > due + ASLEEP) cancel = this.after(ms, fn);
      else fn();
    });
    return () => cancel();
  }
}
