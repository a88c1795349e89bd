import gameRoleDataManager from '~/data/gameRoleDataManager';
import cmdConfig, { type CommandName } from './cmdConfig';
import type { Body, Fields } from './codec';
import netEngine from './netEngine';
import SendData, { type Reply, type ReplyCallback, type RequestHead } from './SendData';
import { bodyRequests, callbackRequests } from './schema.generated';
import uploadHeadImg, { type HeadImage } from './uploadHeadImg';

/** The answer to a command; the one push that can be asked for carries its plain name. */
type Answer<C extends CommandName> = Body<C extends 'updateRechargeActivity' ? C : `${C}Back`>;
type Callback<C extends CommandName> = (reply: Reply<Answer<C>>) => void;

type Requests = {
  [F in keyof typeof bodyRequests]: (
    body: Fields<(typeof bodyRequests)[F]>,
    callback?: Callback<(typeof bodyRequests)[F]>,
  ) => void;
} & {
  [F in keyof typeof callbackRequests]: (callback?: Callback<(typeof callbackRequests)[F]>) => void;
};

function send(head: RequestHead, body: object, callback?: ReplyCallback): void {
  const request = new SendData();
  request.init(head, body, true, callback);
  netEngine.sendData(request);
}

class Facade {
  /** What every head carries; the login sets session and player. */
  sid = '';
  playerId = 100001;
  feature = '';
  feats?: number;

  createHead(cmd: number): RequestHead {
    return { sid: this.sid, playerId: this.playerId, feature: this.feature, cmd };
  }

  /** A login has no session yet. */
  login(body: Fields<'login'>, callback?: Callback<'login'>): void {
    send({ cmd: cmdConfig.login }, body, callback);
  }

  /** The role's own record holds the offer; there is no command for it. */
  getVipSupplyInfo(callback?: (reply: Reply<Body<'updateVipSupply'>>) => void): void {
    const { vipSupplyRewardId, vipSupplyStartTime, vipSupplyEndTime } = gameRoleDataManager.roleVo;
    const body = { vipSupplyRewardId, vipSupplyStartTime, vipSupplyEndTime };
    const head = { cmd: cmdConfig.updateVipSupply, result: 1, sendTime: 0 };
    queueMicrotask(() => callback?.({ head, body }));
  }

  uploadHeadImg(image: HeadImage, callback: (reply: unknown) => void): void {
    uploadHeadImg(this, image, callback);
  }
}

/** The one door to the game server: a function for every command that the client sends. */
const serviceProxy = new Facade() as Facade & Requests;

const requests: Record<string, unknown> = {};
for (const [name, command] of Object.entries(bodyRequests)) {
  requests[name] = (body: object, callback?: ReplyCallback) =>
    send(serviceProxy.createHead(cmdConfig[command]), body, callback);
}
for (const [name, command] of Object.entries(callbackRequests)) {
  requests[name] = (callback?: ReplyCallback) =>
    send(serviceProxy.createHead(cmdConfig[command]), {}, callback);
}
delete requests.login;
Object.assign(serviceProxy, requests);

export type ServiceProxy = typeof serviceProxy;
export default serviceProxy;
