import cmdConfig from './cmdConfig';
import type { Body, Fields } from './codec';
import netEngine from './netEngine';
import SendData, { type Reply, type ReplyCallback } from './SendData';

/** A player's role on one of the servers. */
export interface RoleInfo {
  serverId: number;
  roleId: string;
  /** Of the last login there. */
  time: number;
  level?: number;
  vipLv?: number;
}

/** What the login server answers: plain JSON without a head. */
export interface LoginServerReply {
  /** 200: signed in. */
  retcode: number;
  roleInfo?: RoleInfo[];
  /** Opens a session on a game server. */
  secret?: string;
  bindStatus?: number;
  bindCode?: string;
  isNew?: number | boolean;
  accId?: string;
}

function send(body: object, isJson: boolean, callback?: ReplyCallback): void {
  const request = new SendData();
  if (isJson) request.isBinary = false;
  request.init({ cmd: cmdConfig.login }, body, true, callback);
  netEngine.sendData(request);
}

/** The two steps of signing in. The connection points at the server in question before each. */
class LoginServiceProxy {
  /** Shows who the player is to the login server. */
  loginServer(identity: { formatSendBody(): object }, callback?: (reply: LoginServerReply) => void): void {
    send(identity.formatSendBody(), true, callback as unknown as ReplyCallback);
  }

  /** Opens the session on the chosen game server. */
  login(body: Fields<'login'>, callback?: (reply: Reply<Body<'loginBack'>>) => void): void {
    send(body, false, callback);
  }
}

export type { LoginServiceProxy };
export default new LoginServiceProxy();
