import config from '~/boot/config';
import { wallClock } from '~/engine';
import type { loginBack } from '~/net/messages.generated';
import type { Reply } from '~/net/SendData';
import RoleVo, { type RoleSource } from './player/RoleVo';
import { fullBody } from './server/fullBody';
import { spreadLogin } from './server/loginFills';
import { stores } from './stores';

type LoginReply = Reply<Partial<loginBack>>;

/** What the login server tells of a game server. */
export interface ServerInfo {
  zoneid: number | string;
  name: string;
  ip: string;
  port: number | string;
  /** 4, 5 and 6 forbid entering; `tips` says why. */
  state: number;
  tips?: string;
  /** Recommended. */
  tag?: number;
}

/** What the channel's login tells of the account. */
export interface PlatformInfo extends RoleSource {
  /** Never to be logged. */
  secretCode?: string;
  platform?: number;
  loginRes?: { accId?: number | string; roleInfo?: { serverId: number | string; roleId: string }[] };
  ostrelLoginData?: { cch_uid?: string };
}

/** The zone on which charging stays closed. */
const REVIEW_ZONE = 1998;

/** The player's role, and how the login went. */
class GameRoleDataManager {
  /** A blank record until the login. */
  roleVo = new RoleVo();
  /** The account is new. */
  isNew: number | boolean = 0;
  platformInfo?: PlatformInfo;
  serverList?: ServerInfo[];
  /** The chosen server. */
  serverInfo?: ServerInfo;
  recommendServer?: ServerInfo;
  newSelectSerUI?: unknown;
  openid?: string;
  /** Stands for the name that a new role does not have yet. */
  compatibleName?: string;
  ly_id?: string | number;

  payFlag = 0;
  /** Levels from which charging opens on the mini-game channel. */
  payLevel = 0;
  payVipLv = 0;

  setPlatfromInfo(info: PlatformInfo): void {
    this.platformInfo = info;
  }

  /** The server has accepted the login. */
  initUser({ body }: LoginReply): void {
    const role = new RoleVo();
    role.setPlatformInfo(this.platformInfo);
    role.setPlayerInfo(body);
    this.roleVo = role;
    if (globalThis.gameHost?.sdkConfig?.platform !== 'qq') return;
    stores.platformHelper?.getCity(0);
    stores.platformHelper?.reportInfo('enter');
    stores.platformHelper?.setOutLineEnable();
    if (!role.userName) wallClock.after(200, () => stores.platformHelper?.reportInfo('create'));
  }

  /** The tables are there: spreads the login reply over the stores. */
  initUserData({ body }: LoginReply): void {
    const { payFlag = 0, payLevel = 0, payVipLv = 0 } = body;
    Object.assign(this, { payFlag, payLevel, payVipLv });
    spreadLogin(body, true);
  }

  /** Brings role and stores to a later login's reply, in place: after a lost connection or on a new day. */
  refreshTimeData({ body }: LoginReply): void {
    const whole = fullBody('loginBack', body);
    this.roleVo.matchLogin(whole);
    spreadLogin(whole, false);
  }

  /** Opens charging for players who have come far enough. */
  setIOSSwitch(): void {
    const host = globalThis.gameHost;
    if (Number(this.serverInfo?.zoneid) === REVIEW_ZONE) return;
    if (config.evn !== 'minigame' && host?.sdkConfig && host.sdkConfig.platform !== 'wx') return;
    const { level, vipLv } = this.roleVo;
    const isFarEnough = level >= this.payLevel && vipLv >= this.payVipLv;
    if (config.isCloseCharge && host?.is_switch === 0 && isFarEnough) config.isCloseCharge = false;
  }

  getNameByServerId(zoneId: number | string): string | undefined {
    return this.serverList?.find(({ zoneid }) => Number(zoneid) === Number(zoneId))?.name;
  }

  /** Is this zone the player's own, or merged into it? */
  getIsSameServer(zoneId: number | string): boolean {
    const own = [...this.roleVo.subServerIds, this.serverInfo?.zoneid];
    return own.some(id => id !== undefined && Number(id) === Number(zoneId));
  }
}

export type { GameRoleDataManager };
export default new GameRoleDataManager();
