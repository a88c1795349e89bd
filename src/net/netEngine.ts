import ConnectType from '~/data/enums/ConnectType';
import Events from '~/data/enums/Events';
import LocationType from '~/data/enums/LocationType';
import globalManager from '~/data/globalManager';
import { wallClock } from '~/engine/clock';
import { guard } from '~/engine/guard';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import BaseSocket from './BaseSocket';
import cmdConfig from './cmdConfig';
import httpUtil from './httpUtil';
import type { loginBack } from './messages.generated';
import { askToReconnect, closeQuestion, showNotice } from './notice';
import SendData, { type Reply } from './SendData';
import { connectionLost, lineLost, waiting, wereAnswersLost } from './waiting';

/** A series of attempts ends when a sign-in is answered. Each pause is longer than the one before, 15 s in all. */
const ATTEMPTS = 10;
const PAUSE_STEP = 320;
const LONGEST_SERIES = 15_000;

const POSTS = 10;
const POST_PAUSE = 5000;

/** How long the answer to a repeated login may stand for a new one. */
const LOGIN_KEPT = 30_000;

/** The client's one connection to a server. */
class NetEngine {
  connectType: ConnectType = ConnectType.webSocket;
  /** Where the socket goes, or every post. */
  host = '';
  socket?: BaseSocket;
  /** Failed attempts of the running series. */
  connectCount = 0;
  /** A series of attempts runs. */
  isConnecting = false;
  /** The connection was made anew at least once; no waiting sign is shown from then on. */
  isReconnect = false;
  location: LocationType = LocationType.mainCity;

  /** To be called once a socket is open. */
  private readonly onOpen = new Set<() => void>();
  private seriesBegan = 0;
  private cancelPause = () => {};

  /** The last login that the server accepted. */
  private accepted?: SendData;
  /** The login whose answer is awaited, and the socket that carries it. */
  private login?: { request: SendData; socket?: BaseSocket };
  private isSignedIn = false;
  /** Answer to a login that was repeated here, until somebody asks for one; messages that come later outdate it. */
  private kept?: { reply: Reply; at: number; messages: number };

  init(connectType: ConnectType, host: string): void {
    // Nobody misses the server that is left, once it closes its line
    this.close();
    this.connectType = connectType;
    this.host = host;
    this.connectCount = 0;
    this.accepted = this.login = this.kept = undefined;
    // Whoever took over the last account has nothing to do with the next
    globalManager.is8001 = false;
    connectionLost();
  }

  connect(callback?: () => void): void {
    if (this.connectType === ConnectType.http) {
      callback?.();
      return;
    }
    this.close();
    // Whoever signs in now has nothing open yet
    wereAnswersLost();
    this.onOpen.clear();
    this.begin(callback);
  }

  /** Connects anew. While attempts run already, the callback joins them. */
  reConnect(callback?: () => void): void {
    if (this.isConnecting) {
      if (callback) this.onOpen.add(callback);
      return;
    }
    this.close();
    this.isReconnect = true;
    this.begin(callback);
  }

  close(): void {
    this.cancelPause();
    this.socket?.clear();
    this.socket?.close();
    this.socket = undefined;
    this.isConnecting = false;
    globalManager.stopHeartBeat();
  }

  getIsConnected(): boolean {
    return this.connectType === ConnectType.http || !!this.socket?.isConnected;
  }

  /** Calls once all that was asked is answered. On a line that ends before, it never does; posts aren't waited for. */
  whenAnswered(call: () => void): void {
    if (this.connectType === ConnectType.http) call();
    else this.socket?.whenAnswered(call);
  }

  /** The login was repeated, and nobody has looked at what it answered. */
  get hasNews(): boolean {
    return !!this.kept;
  }

  setLoaction(location: LocationType): void {
    this.location = location;
  }

  sendData(request: SendData): void {
    if (this.connectType === ConnectType.http) this.post(request);
    else if (request.cmd === cmdConfig.login) this.signIn(request);
    else if (this.socket?.isConnected && (this.isSignedIn || !this.login)) this.socket.send(request);
    else {
      waiting.push(request);
      this.restore();
    }
  }

  /** Asks the player before the next series of attempts. */
  requestNetworkReconnect(callback?: () => void): void {
    if (callback) this.onOpen.add(callback);
    askToReconnect(() => {
      if (!this.getIsConnected()) this.reConnect();
    });
  }

  /** A reply did not come in time, or was lost. Without an answer to the sign-in the attempt has failed. */
  socketCloseEventHandler(): void {
    const isAttempt = this.login && this.login.socket === this.socket;
    if (isAttempt && !this.isTakenOver) this.failed();
    else this.restore();
  }

  socketDisConnectFunc(): void {
    globalManager.stopHeartBeat();
    this.requestNetworkReconnect();
  }

  /** Brings the connection back, but not to an account that somebody else plays. */
  private restore(): void {
    if (this.isConnecting || this.socket?.isConnected) return;
    if (this.isTakenOver) {
      connectionLost();
      showNotice(1);
    } else this.reConnect();
  }

  private get isTakenOver(): boolean {
    return !!this.socket?.isCommonCode || globalManager.is8001;
  }

  private begin(callback?: () => void): void {
    if (callback) this.onOpen.add(callback);
    this.connectCount = 0;
    this.seriesBegan = wallClock.now();
    this.attempt();
  }

  private attempt(): void {
    if (!this.isReconnect) uicreator.showWaiting(this);
    const socket = new BaseSocket();
    this.socket = socket;
    this.isConnecting = true;
    socket.on(Events.event_socket_connected, () => this.opened(socket));
    socket.on(Events.event_socket_error, this.failed, this);
    socket.on(Events.event_socket_disConnected, this.socketDisConnectFunc, this);
    socket.on(Events.event_socket_closed, this.socketCloseEventHandler, this);
    socket.connect(this.host);
  }

  private failed(): void {
    this.isConnecting = true;
    this.connectCount++;
    const pause = this.connectCount * PAUSE_STEP;
    const lasted = wallClock.now() - this.seriesBegan;
    if (this.connectCount < ATTEMPTS && lasted + pause <= LONGEST_SERIES) {
      this.cancelPause = wallClock.after(pause, () => this.attempt());
      return;
    }
    this.isConnecting = false;
    uicreator.hideWaiting(this);
    lineLost();
    this.requestNetworkReconnect();
  }

  /** The socket is open: whoever waited for it, then the login, then what waits for that. */
  private opened(socket: BaseSocket): void {
    this.isConnecting = this.isSignedIn = false;
    uicreator.hideWaiting(this);
    closeQuestion();
    const callbacks = [...this.onOpen];
    this.onOpen.clear();
    for (const callback of callbacks) guard(callback, undefined);
    if (!this.login && this.accepted && gameContext.mainCity) globalManager.reLogin();
    if (!this.login && this.accepted) this.repeatLogin(this.accepted);
    if (this.login && this.login.socket !== socket) this.signIn(this.login.request);
    if (!this.login) this.sendWaiting();
  }

  private repeatLogin({ head, body }: SendData): void {
    const request = new SendData();
    request.init(head, body, true, reply => {
      if (reply.head.result !== 1) {
        showNotice(2);
        return;
      }
      this.kept = { reply, at: wallClock.now(), messages: this.socket?.messages ?? 0 };
      // Of a city that came to stand meanwhile
      globalManager.reLogin();
    });
    this.signIn(request);
  }

  /** A login waits for nothing but the socket, and is sent again on the next one until it is answered. */
  private signIn(request: SendData): void {
    const { kept, socket } = this;
    this.kept = undefined;
    const isFresh = kept && wallClock.now() - kept.at < LOGIN_KEPT && kept.messages === socket?.messages;
    if (isFresh && this.isSignedIn) {
      const { head, body } = kept.reply as Reply<loginBack>;
      const serverDate = body.serverDate && body.serverDate + wallClock.now() - kept.at;
      queueMicrotask(() => guard(request.callback, undefined, { head, body: { ...body, serverDate } }));
      return;
    }
    const login = { request, socket };
    this.login = login;
    if (!this.connectCount) this.seriesBegan = wallClock.now();
    if (!socket?.isConnected) {
      login.socket = undefined;
      this.restore();
      return;
    }
    const sent = new SendData();
    sent.init(request.head, request.body, true, reply => {
      if (this.login === login) this.login = undefined;
      this.connectCount = 0;
      const isAccepted = reply.head.result === 1;
      if (isAccepted) {
        this.accepted = request;
        this.isSignedIn = true;
      }
      guard(request.callback, undefined, reply);
      if (this.login) return;
      if (this.isSignedIn) this.sendWaiting();
      else connectionLost();
    });
    socket.send(sent);
  }

  private sendWaiting(): void {
    for (const request of waiting.splice(0)) this.sendData(request);
  }

  /** Posts a request until it is answered, ten times in all. */
  private post(request: SendData): void {
    const text = request.format4Send() as string;
    let failures = 0;
    const onFailure = () => {
      failures++;
      if (failures < POSTS) {
        uicreator.showToast(format(Lang[100005], failures));
        wallClock.after(POST_PAUSE, post);
        return;
      }
      uicreator.showToast(Lang[100004]);
      showNotice(0, () => this.sendData(request));
      uicreator.hideWaiting();
      request.callback?.({ head: { result: -100001 } } as Reply<never>);
    };
    const post = () => httpUtil.post(this.host, text, reply => this.posted(request, reply), onFailure);
    post();
  }

  private posted(request: SendData, reply: Partial<Reply<{ rl?: unknown }>>): void {
    const result = reply.head?.result;
    if (result === -8000 || result === -8002) {
      // Whoever asked is never answered
      connectionLost();
      showNotice(result === -8000 ? 0 : 2);
      return;
    }
    const pushes = reply.body?.rl;
    if (Array.isArray(pushes) && pushes.length) {
      const began = wallClock.now();
      try {
        globalManager.notifyMsgListener(pushes);
      } catch (error) {
        console.error('error:', error);
      }
      console.info(`notifyMsgListener time:${wallClock.now() - began}`);
    }
    request.callback?.(reply as Reply);
  }
}

export { forget, onConnectionLost } from './waiting';
export type { NetEngine };
export default new NetEngine();
