import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import RoleVo from '~/data/player/RoleVo';
import type { ChargeRow } from '~/data/rows';
import { type Bill, type Manner, standInHost } from '~/dev/standInHost';
import { HandClock, useClock } from '~/engine/clock';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '~/ui/uicreator';
import ostrelGame from './ostrelGame';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';

const charge = { id: 3, price: 6, name: '60钻石', productId: 'pack3' } as ChargeRow;
const role = {
  userId: 7,
  userName: '阿青',
  level: 55,
  vipLv: 4,
  corpsName: '凌云',
  capacity: 900,
  ip: '::1',
};
const extra = '{"userId":7,"rechargeId":3,"vip_level":4}';

let calls: unknown[][];
let bills: Bill[];
let manner: Manner;
let clock: HandClock;
/** The last order as the server was asked for it. */
let ordered: object;

/** Puts the game into one edition, on one of the servers. */
function stand(
  evn: string,
  { os = 'android' as 'android' | 'ios', zoneid = 121, account = 'mid' } = {},
): void {
  globalThis.gameHost = standInHost(evn, {
    account,
    os,
    manner: () => manner,
    note: (...call) => calls.push(call),
    till: bill => bills.push(bill),
  });
  gameRoleDataManager.serverInfo = { zoneid, name: '晨光', ip: '', port: 0, state: 1 };
}

beforeEach(() => {
  [calls, bills, manner, ordered] = [[], [], 'answers', {}];
  clock = new HandClock(1_700_000_000_000);
  useClock(clock);
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), role);
  vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  vi.spyOn(serviceProxy, 'rechargeOrder').mockImplementation((fields, answer) => {
    ordered = fields;
    answer?.({
      head: { cmd: 128, result: 1, sendTime: 0 },
      body: { orderId: 'o1', orderInfo: 'sign=a=b&amt=6' },
    });
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  useClock();
  globalThis.gameHost = undefined;
  Object.assign(config, { isZuzezu: false, platform: undefined });
});

/** Who the edition says that the player is, as the login server is told of it. */
function signIn(adapter: {
  login(success: (identity: PlatformRoleInfoVo) => void, failure: () => void): void;
}): object | undefined {
  let body: object | undefined;
  adapter.login(
    identity => {
      body = identity.formatSendBody();
    },
    () => {
      body = undefined;
    },
  );
  return body;
}

const portalOrder = (price: string, more = {}) => ({
  orderNo: 'o1',
  orderInfo: { sign: 'a=b', amt: price, access_token: 'dev-mid', md_id: '200000', server_name: '晨光' },
  subject: '60钻石',
  amt: price,
  channel: '121',
  channelName: '晨光',
  roleId: '7',
  roleName: '阿青',
  roleLevel: '55',
  extra,
  ...more,
});
const portalRole = {
  serverId: '121',
  serverName: '晨光',
  roleId: '7',
  roleName: '阿青',
  roleLevel: '55',
  balance: '0',
  partyName: '凌云',
  vipLevel: '4',
  extra: '0',
  timeRoleCreate: '-1',
  timeRoleUpgrade: '-1',
};

test('the portal signs in, pays, and is told of the role', () => {
  stand('ostrelH5');
  config.platform = 9;
  expect(signIn(ostrelGame)).toEqual({
    platform: 9,
    cch_id: '185',
    app_id: '101232',
    access_token: 'dev-mid',
    md_id: '200000',
    rand: '1',
  });
  ostrelGame.recharge(charge);
  expect(ordered).toEqual({
    id: 3,
    mdId: '200000',
    serverName: '晨光',
    accessToken: 'dev-mid',
    appId: '101232',
  });
  for (const action of ['create', 'enter', 'up_level', 'update', 'unknown']) ostrelGame.reportInfo(action);
  expect(calls).toEqual([
    ['OsTrelPay', portalOrder('6')],
    ['OsTrelUploadCreate', portalRole],
    ['OsTrelUploadEnter', portalRole],
    ['OsTrelUploadLevelUp', portalRole],
    ['OsTrelUploadChangeName', portalRole],
  ]);
  expect(bills).toEqual([{ order: 'o1', amount: 6 }]);
});

test.each([1997, 1998, 1999])('on zone %i for testing the portal sells for next to nothing', zoneid => {
  stand('rIrid', { zoneid });
  ostrelGame.recharge(charge);
  expect(calls).toEqual([['OsTrelPay', portalOrder('0.01', { channel: String(zoneid) })]]);
});

test('one portal also wants strength and stage, and hears of a new role twice', () => {
  stand('ostrelH5');
  config.isZuzezu = true;
  const more = { ...portalRole, roleFightValue: '900', roleMap: '0' };
  ostrelGame.reportInfo('create');
  clock.advance(999);
  expect(calls).toEqual([['OsTrelUploadCreate', more]]);
  clock.advance(1);
  expect(calls[1]).toEqual(['OsTrelUploadEnter', more]);
  gameRoleDataManager.roleVo.userName = '';
  ostrelGame.reportInfo('enter');
  expect(calls).toHaveLength(2);
});

test("the portal's answers count once, and its own sign-in may take longer", () => {
  stand('ostrelH5');
  manner = 'twice';
  const answers: unknown[] = [];
  for (const ask of ['realNameVerify', 'follow'] as const) ostrelGame[ask](result => answers.push(result));
  ostrelGame.shareMsg(undefined, result => answers.push(result));
  expect(answers).toEqual([1, 1, 1]);

  const { loginData } = globalThis.gameHost!;
  globalThis.gameHost!.loginData = undefined;
  const ready = vi.fn();
  ostrelGame.init(ready);
  expect([signIn(ostrelGame), ready.mock.calls]).toEqual([undefined, []]);
  globalThis.gameHost!.loginData = loginData;
  ostrelGame.initCallback!(true);
  ostrelGame.initCallback!(true);
  expect(ready.mock.calls).toEqual([[true]]);
});

test('the portal reads along in the chat', () => {
  stand('rIrid');
  const checked = vi.fn();
  ostrelGame.chatMonitoring('你好', checked, 2, 8, '小白');
  const [[name, message]] = calls as [string, object][];
  expect([name, Object.keys(message!)]).toEqual([
    'OsTrelChatMonitoring',
    ['type', 'gameid', 'serverid', 'uid', 'nick', 'fromch', 'toch', 'touid', 'tonick', 'msg', 'ip', 'sign'],
  ]);
  // md5 of "gameid=607&type=2&uid=7&key=" without a key
  expect(message).toMatchObject({
    gameid: 607,
    uid: 7,
    touid: 8,
    msg: '你好',
    sign: expect.stringMatching(/^[\da-f]{32}$/),
  });
  expect(checked.mock.calls).toEqual([[1]]);
});
