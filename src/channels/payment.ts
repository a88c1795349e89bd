import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { ChargeRow } from '~/data/rows';
import { wallClock } from '~/engine';
import type { rechargeOrder, rechargeOrderBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { onConnectionLost } from '~/net/waiting';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { callApp, textOf } from './host';
import { type Answers, askOpenApi } from './openApi';
import type { ChannelLogin } from './PlatformRoleInfoVo';

/** Milliseconds in which a host draws its till. */
const DRAWN = 2000;
/** Until then the last payment is on the way to its till: another one would open a second. */
let seenFrom = 0;

export const isTillOpening = (): boolean => wallClock.now() < seenFrom;
onConnectionLost(() => {
  seenFrom = 0;
});

/** Asks the host for its till. */
export function openTill(ask: () => void): void {
  seenFrom = 0;
  ask();
  seenFrom = wallClock.now() + DRAWN;
}

/** Orders a charge of the server, which the channel's till is told of. An order that is refused ends there. */
export function order(fields: Partial<rechargeOrder>, pay: (order: rechargeOrderBack) => void): void {
  seenFrom = Number.POSITIVE_INFINITY;
  uicreator.showWaiting(pay);
  serviceProxy.rechargeOrder(fields, ({ head, body }) => {
    uicreator.hideWaiting(pay);
    if (head.result === 1) openTill(() => pay(body));
    else seenFrom = 0;
  });
}

/** What the publisher's own channels say of the player with an order. */
export const orderFields = ({ id }: ChargeRow, login: ChannelLogin = {}): Partial<rechargeOrder> => ({
  id,
  mdId: textOf(login.md_id),
  serverName: gameRoleDataManager.serverInfo?.name,
  accessToken: login.access_token,
  appId: textOf(login.app_id),
});

/** The price as a text; on the zones for testing everything costs next to nothing. */
export function priceOn({ price }: ChargeRow, testZones: readonly number[]): string {
  return testZones.includes(Number(gameRoleDataManager.serverInfo?.zoneid)) ? '0.01' : String(price);
}

/** What comes back to the server with the money. */
export function extension({ id }: ChargeRow): string {
  const { userId, vipLv } = gameRoleDataManager.roleVo;
  return JSON.stringify({ userId, rechargeId: id, vip_level: vipLv });
}

/** The player's role in the words that hosts ask for. */
export function roleFacts() {
  const { roleVo, serverInfo } = gameRoleDataManager;
  return {
    id: String(roleVo.userId ?? ''),
    name: roleVo.userName || Lang[100304],
    /** Empty until the player has chosen one. */
    ownName: roleVo.userName,
    level: roleVo.level,
    vip: roleVo.vipLv,
    party: roleVo.corpsName || Lang[100304],
    /** The server keeps no such account. */
    balance: '0',
    zone: Number(serverInfo?.zoneid ?? 0),
    server: serverInfo?.name ?? '',
  };
}

/** Asks for what a gift code stands for; it comes by mail. */
export function redeem(code: string, terrace: number, answers: Answers): void {
  const { roleVo, serverInfo, ly_id, openid } = gameRoleDataManager;
  const fields = {
    card: code,
    userid: roleVo.userId,
    zoneid: serverInfo?.zoneid,
    transid: ly_id,
    openid,
    level: roleVo.level,
    terrace,
  };
  askOpenApi({ mod: 'gift', op: 'checkcdkey', cmd: 100_001, signed: code, fields }, answers);
}

/** The publisher's class in its apps for iOS. */
export const IOS = 'SdkController';

export function payOnIos({ orderId }: rechargeOrderBack, row: ChargeRow, testZones: readonly number[]): void {
  const { id, name, level, zone, server } = roleFacts();
  callApp(
    IOS,
    'payWithAmount:andName:andLevel:andRoleid:andSid:andSname:andSubject:andOrder_no:andExt:',
    priceOn(row, testZones),
    name,
    String(level),
    id,
    String(zone),
    server,
    row.name,
    orderId,
    extension(row),
  );
}

export function reportOnIos(action: string, extra: unknown): void {
  const { id, name, level, vip, party, balance, zone, server } = roleFacts();
  callApp(
    IOS,
    'reportInfoWithAction:roleID:roleName:roleLevel:serverID:serverName:balance:vip:partyName:extra:',
    action,
    id,
    name,
    String(level),
    String(zone),
    server,
    balance,
    String(vip),
    party,
    String(extra || 0),
  );
}
