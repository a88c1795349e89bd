/*
 * Runs the adapter of each edition against a simulated host and compares the login bodies, host
 * calls and bills that result. stand() installs the host and a game server, signIn() runs an
 * adapter's login and returns the formatted body, and the host writes to calls and bills. The host
 * looks up manner through a function, so a test can switch midway between answering, answering
 * twice, refusing and silence. Server orders are answered at once by a spy, and the clock moves
 * when a test advances it. The adapters are shared objects that outlive a single test, which is
 * why some tests call restart() first.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import RoleVo from '~/data/player/RoleVo';
import type { ChargeRow } from '~/data/rows';
import { type Bill, type Manner, standInHost } from '~/dev/standInHost';
import { director } from '~/engine';
import { HandClock, useClock } from '~/engine/clock';
import httpUtil from '~/net/httpUtil';
import serviceProxy from '~/net/serviceProxy';
import utils from '~/ui/tools/utils';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import dorvGame from './dorvGame';
import miniGame from './miniGame';
import ostrelGame from './ostrelGame';
import ostrelGameNative from './ostrelGameNative';
import ostrelIos from './ostrelIos';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';
import wanbaGame from './wanbaGame';

/**
 * One row serves the editions, so their units show in the calls: price 6 goes out as '6' to the
 * portal, 600 to the mini-game and 60 to the network's page.
 */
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
/**
 * Compared as text, so the order of the keys and the lack of spaces matter, and userId must be a
 * number here although the portal gets roleId as '7'.
 */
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
  // Zone 121 is an ordinary one. The zones 1997 to 1999 change the price in some editions, so
  // tests that need them pass their own.
  gameRoleDataManager.serverInfo = { zoneid, name: '晨光', ip: '', port: 0, state: 1 };
}

beforeEach(() => {
  [calls, bills, manner, ordered] = [[], [], 'answers', {}];
  // A fixed start makes times exact: the last test expects this value in milliseconds from one
  // adapter and 1700000000, in seconds, from another.
  clock = new HandClock(1_700_000_000_000);
  useClock(clock);
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), role);
  vi.stubGlobal('close', () => {});
  vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  // Answers before rechargeOrder returns, so a test can look at the payment right after
  // recharge(). The sign in orderInfo has an equals sign of its own: the adapter must cut at the
  // first one to get 'a=b'.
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
  vi.unstubAllGlobals();
  useClock();
  globalThis.gameHost = globalThis.loginRes = undefined;
  // Tests assign these flags directly, and neither of the restore calls above undoes that.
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
  // Undefined means either a refusal or no answer yet, because a callback that runs after this
  // return no longer reaches the caller.
  return body;
}

/**
 * The fields of orderInfo come from two sides: sign from the server's text, the token, md_id and
 * server name from the login and the host. The price fills both amt fields, so a test price must
 * also replace the server's amt=6.
 */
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
/**
 * Numbers go out as text here, and toEqual tells '55' from 55, so an adapter that stops converting
 * fails.
 */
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
  // Has to be set before signing in, since the body takes its platform from here.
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
  // Five actions lead to four uploads: an update is sent as a change of name, and an unknown
  // action is dropped without an error.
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
  // Creating a role is followed by an enter report after exactly 1000 ms: at 999 there is one
  // call, one millisecond later there are two.
  clock.advance(999);
  expect(calls).toEqual([['OsTrelUploadCreate', more]]);
  clock.advance(1);
  expect(calls[1]).toEqual(['OsTrelUploadEnter', more]);
  // A role without a name is not reported, so the count stays at two.
  gameRoleDataManager.roleVo.userName = '';
  ostrelGame.reportInfo('enter');
  expect(calls).toHaveLength(2);
});

test("the portal's answers count once, and its own sign-in may take longer", () => {
  stand('ostrelH5');
  // The host now answers each question twice. Three questions must still give three results, not
  // six.
  manner = 'twice';
  const answers: unknown[] = [];
  for (const ask of ['realNameVerify', 'follow'] as const) ostrelGame[ask](result => answers.push(result));
  ostrelGame.shareMsg(undefined, result => answers.push(result));
  expect(answers).toEqual([1, 1, 1]);

  const { loginData } = globalThis.gameHost!;
  // Without loginData init has to wait: ready is not called, and a sign-in tried meanwhile gives
  // nothing.
  globalThis.gameHost!.loginData = undefined;
  const ready = vi.fn();
  ostrelGame.init(ready);
  expect([signIn(ostrelGame), ready.mock.calls]).toEqual([undefined, []]);
  // The data must be back before initCallback announces it. The second announcement is ignored, so
  // ready runs once.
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
  // Object.keys follows insertion order, so this pins the order of the fields as well as their
  // names.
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

/** The app's adapters live as long as the app. */
const restart = (adapter: { loginData?: unknown }) => void Object.assign(adapter, { loginData: undefined });

// Android gets most values packed into one text, parted by & for a payment and by | for a report,
// with the names of role and corps as separate arguments after it. iOS gets one argument for each
// part of the method name: nine for a payment, ten for a report.
test.each([
  [
    'android' as const,
    { cch_id: '185', app_id: '101232' },
    [
      ['OstrelGameSDK.userLogin'],
      ['OstrelGameSDK.pay', `6&60钻石&${extra}&7&o1&55&121&晨光`, '阿青'],
      ['OstrelGameSDK.reportInfo', 'up_level|7|56|121|晨光|0|4|-1|0|99', '阿青', '凌云', '无'],
      ['OstrelGameSDK.reportInfo', 'update|7|55|121|晨光|0|4|-1|旧名|-1', '阿青', '凌云', '旧名'],
      ['OstrelGameSDK.doExitGame'],
    ],
  ],
  [
    'ios' as const,
    { cch_id: '222', app_id: '101304' },
    [
      ['SdkController.login'],
      [
        'SdkController.payWithAmount:andName:andLevel:andRoleid:andSid:andSname:andSubject:andOrder_no:andExt:',
        ...['6', '阿青', '55', '7', '121', '晨光', '60钻石', 'o1', extra],
      ],
      ...[
        ['up_level', '0'],
        ['update', '旧名'],
      ].map(([action, more]) => [
        'SdkController.reportInfoWithAction:roleID:roleName:roleLevel:serverID:serverName:balance:vip:partyName:extra:',
        ...[action, '7', '阿青', '55', '121', '晨光', '0', '4', '凌云', more],
      ]),
      ['SdkController.openService'],
    ],
  ],
])('the app on %s signs in, pays, and is told of the role', (os, ids, expected) => {
  stand('ostrelApp', { os });
  restart(ostrelGameNative);
  manner = 'twice';
  const body = { ...ids, platform: 10, access_token: 'dev-mid', md_id: '200000' };
  expect(signIn(ostrelGameNative)).toEqual(body);
  // It knows him from now on
  expect(signIn(ostrelGameNative)).toEqual(body);
  ostrelGameNative.recharge(charge);
  // On Android the given level 56 replaces the role's 55 and the time 99 becomes the last field.
  // The iOS report uses neither and says 55.
  ostrelGameNative.reportInfo('up_level', undefined, { level: 56, time: 99 });
  ostrelGameNative.reportInfo('update', '旧名');
  // Both methods are called on both systems, but each system hears of one: doExitGame on Android,
  // openService on iOS.
  ostrelGameNative.exitGame();
  ostrelGameNative.openService();
  expect(calls).toEqual(expected);
  expect(bills).toEqual([{ order: 'o1', amount: 6 }]);
});

test.each([
  ['ostrelApp', ostrelGameNative, '0.01'],
  ['dorvGame', dorvGame, '6'],
] as const)('on the zone for testing %s charges %s', (evn, adapter, price) => {
  // The portal's app lowers 6 to 0.01 on this zone, while the regional app passes on the price of
  // the row whatever the zone.
  stand(evn, { zoneid: 1998 });
  adapter.recharge(charge);
  expect(bills).toEqual([{ order: 'o1', amount: Number(price) }]);
});

test.each([
  ['ostrelApp', ostrelGameNative],
  ['dorvGame', dorvGame],
] as const)(
  '%s starts and signs in once, whatever the app says, and again after a refusal',
  (evn, adapter) => {
    stand(evn);
    restart(adapter);
    const [ready, success, failure] = [vi.fn(), vi.fn(), vi.fn()];
    adapter.init(ready);
    // The app may report its start several times and even contradict itself; ready must have run
    // once, with true. The regional adapter takes no argument here, hence the cast.
    for (const result of ['success', 'fail', 'success'])
      (adapter.initComplete as (one: string) => void)(result);
    expect(ready.mock.calls).toEqual([[true]]);

    // With a silent host the test itself plays the app and decides when loginComplete is called.
    manner = 'silent';
    // Nobody has asked
    adapter.loginComplete('success', 'a|b|c|d|e');
    adapter.login(success, failure);
    // A cancelled sign-in settles nothing, so both counts stay at zero and the next answer still
    // finds somebody waiting.
    adapter.loginComplete('fail', 'login_cancel');
    expect([success.mock.calls.length, failure.mock.calls.length]).toEqual([0, 0]);
    // The first refusal ends the wait and the second finds nobody, so failure runs once.
    adapter.loginComplete('fail', 'no line');
    adapter.loginComplete('fail', 'no line');
    expect(failure).toHaveBeenCalledTimes(1);
    manner = 'twice';
    // A refusal does not block the next try. The host answers this one twice, and success still
    // counts one.
    adapter.login(success, failure);
    expect([success.mock.calls.length, failure.mock.calls.length]).toEqual([1, 1]);
  },
);

test('where the app says nothing, a touch may ask for the sign-in again', () => {
  stand('ostrelApp');
  restart(ostrelGameNative);
  manner = 'silent';
  ostrelGameNative.login(() => {});
  expect([ostrelGameNative.isClicked, ostrelGameNative.SDK_USER_LOGIN]).toEqual([true, true]);
  // Both flags are raised by login() and would stay so for good if only an answer could lower
  // them; after 30 seconds of silence they fall by themselves.
  clock.advance(30_000);
  expect([ostrelGameNative.isClicked, ostrelGameNative.SDK_USER_LOGIN]).toEqual([false, false]);
});

test('the shell hands its token over later, and is sent messages', () => {
  stand('ostrelIos');
  const success = vi.fn();
  // A token that comes before anybody has asked is not kept, so the login on the next line still
  // has to wait.
  ostrelIos.loginComplete('dev-late');
  ostrelIos.login(success);
  expect(success).not.toHaveBeenCalled();
  // The first token settles the sign-in and the second is ignored, which is why the body below
  // holds dev-mid.
  for (const token of ['dev-mid', 'dev-max']) ostrelIos.loginComplete(token);
  expect(success.mock.calls.map(([identity]) => identity.formatSendBody())).toEqual([
    {
      platform: undefined,
      cch_id: '185',
      app_id: '101232',
      access_token: 'dev-mid',
      md_id: '200000',
      rand: undefined,
    },
  ]);
  ostrelIos.recharge(charge);
  ostrelIos.reportInfo('enter');
  // The shell gets one object per message instead of a list of arguments. The types are mixed and
  // checked: serverID and roleLevel are numbers, roleID and amount are text.
  expect(calls).toEqual([
    [
      'pay',
      {
        orderNumber: 'o1',
        subject: '60钻石',
        amount: '6',
        serverID: 121,
        serverName: '晨光',
        roleID: '7',
        roleName: '阿青',
        roleLevel: 55,
        extra,
      },
    ],
    [
      'reportInfo',
      {
        action: 'enter',
        serverID: 121,
        serverName: '晨光',
        roleID: '7',
        roleName: '阿青',
        roleLevel: 55,
        balance: '0',
        partyName: '凌云',
        VIPLevel: 4,
        extra: '0',
      },
    ],
  ]);
  manner = 'refuses';
  ostrelIos.logout();
  // Called here in place of the shell: the text given with the result 0 reaches the player
  // unchanged, after the host's own 'refused' from logout.
  ostrelIos.payComplete(0, '余额不足');
  expect(vi.mocked(uicreator.showToast).mock.calls).toEqual([['refused'], ['余额不足']]);
});

const regionalExtra = 'roleid=7,serverid=121,productid=pack3,chargeid=3';
test.each([
  [
    'android' as const,
    [
      ['AppActivity.login'],
      ['AppActivity.pay', '121', '晨光', '阿青', 55, regionalExtra, 'o1', 'pack3', '60钻石', '7', '4', '600'],
      ['AppActivity.reportInfo', '121', '晨光', '阿青', 55, '7', '4', '凌云'],
      ['AppActivity.recordingRevenue', '6', '60钻石', 'o1'],
      ['AppActivity.enterUserCenter'],
    ],
  ],
  [
    'ios' as const,
    [
      ['SDKWrapper.login'],
      [
        'SDKWrapper.payWithPrice:andSubject:andOrder_no:andExt:andProductId:andUrl:',
        ...['600', '60钻石', 'o1', regionalExtra, 'pack3', ''],
      ],
      [
        'SDKWrapper.setRoleInfoWithRoleName:andRoleId:andServerId:andServerName:andRoleLV:andVIP:',
        ...['阿青', '7', '121', '晨光', '55', '4'],
      ],
      ['SDKWrapper.reportAFWithPrice:andSubject:andOrder_no:', '6', '60钻石', 'o1'],
      ['SDKWrapper.enterUserCenter'],
    ],
  ],
])('the regional app on %s signs in, pays, and is told of the role and of what came in', (os, expected) => {
  stand('dorvGame', { os });
  restart(dorvGame);
  expect(signIn(dorvGame)).toEqual({ platform: 22, token: 'dev-mid', uid: 'mid' });
  // It counts in hundredths
  dorvGame.recharge({ ...charge, price: 600 });
  // Of these three actions enter alone is reported, and the create below is dropped because the
  // role has lost its name by then. The expected list therefore has one report.
  for (const action of ['enter', 'up_level', 'update']) dorvGame.reportInfo(action);
  gameRoleDataManager.roleVo.userName = '';
  dorvGame.reportInfo('create');
  // The second round has no order number and must leave no trace in the calls.
  for (const order of ['o1', '']) dorvGame.recordingRevenue('6', '60钻石', order);
  dorvGame.enterUserCenter();
  expect(calls).toEqual(expected);
  expect(bills).toEqual([{ order: 'o1', amount: 600 }]);
});

test('who gets no list of servers is asked for ten times, then the player is told', () => {
  stand('dorvGame');
  const asked = vi
    .spyOn(httpUtil, 'get')
    .mockImplementation((_url, _body, _reply, failed) => failed?.({ status: 0 }));
  dorvGame.requestServer(() => {}, 'me&you');
  // Two minutes leave room for the pauses between the tries. Ten counts the first request too, and
  // the toast comes once, after the last of them.
  clock.advance(120_000);
  expect([asked.mock.calls.length, asked.mock.lastCall![0]]).toEqual([
    10,
    'http://127.0.0.1:9100/gameServer?opendId=me%26you&version=1.0.1',
  ]);
  expect(vi.mocked(uicreator.showToast).mock.calls).toEqual([[Lang[104323]]]);
});

/**
 * order_amt is the price in cents, 6 times 100. Unlike the portal, the mini-game gets the server
 * and role numbers as numbers.
 */
const miniBill = {
  app_order_no: 'o1',
  app_subject: '60钻石',
  productId: 'pack3',
  order_amt: 600,
  sid: 121,
  sname: '晨光',
  role_id: 7,
  role_name: '阿青',
  role_level: 55,
  role_vipLv: 4,
  app_ext: extra,
  zoneId: 1,
  env: 0,
};

test('the mini-game signs in, pays in cents, and is told of the role', () => {
  stand('minigame');
  manner = 'twice';
  const body = { platform: 11, cch_id: '484', app_id: '101329', access_token: 'dev-mid', cx: undefined };
  expect(signIn(miniGame)).toEqual(body);
  // Its login holds as long as the game runs
  expect(signIn(miniGame)).toEqual(body);
  manner = 'answers';
  miniGame.recharge(charge);
  // The order holds nothing but the id of the row, while the portal adds its token, app id and
  // server name.
  expect(ordered).toEqual({ id: 3 });
  miniGame.reportInfo('enter');
  expect(calls).toEqual([
    ['login', {}],
    ['commitPay', miniBill],
    [
      'collectRole',
      {
        action: 'enter',
        sid: 121,
        s_name: '晨光',
        role_id: 7,
        role_name: '阿青',
        role_level: 55,
        party_name: '凌云',
        vip_level: 4,
        rolePower: 900,
        extra: undefined,
      },
    ],
  ]);
  // The simulated till books whole units, so the 600 cents of the bill appear as 6.
  expect(bills).toEqual([{ order: 'o1', amount: 6 }]);
});

test('the variant of the mini-game has its own sign-in and till', () => {
  stand('minigame');
  // This path turns the mini-game into its variant: sign-in and payment go to hostLogin and
  // hostPay, the platform is 13 instead of 11, and the body has userId and token in place of
  // access_token.
  globalThis.gameHost!.zuSharePath = 'tulm/';
  expect(signIn(miniGame)).toEqual({
    platform: 13,
    cch_id: '484',
    app_id: '101329',
    userId: 'mid',
    token: 'dev-mid',
  });
  miniGame.recharge(charge);
  expect(calls).toEqual([
    ['hostLogin', {}],
    ['hostPay', { ...miniBill, extension: '' }],
  ]);
});

test('a chat app that refuses or says nothing is a failed sign-in, and a payment tells why it failed', () => {
  stand('minigame');
  const [success, failure] = [vi.fn(), vi.fn()];
  manner = 'refuses';
  miniGame.login(success, failure);
  expect(failure).toHaveBeenCalledTimes(1);
  manner = 'silent';
  miniGame.login(success, failure);
  const checked = vi.fn();
  miniGame.checkWord('名字', checked);
  // Silence is settled by time. After 15 seconds the waiting sign-in fails, which makes two
  // failures with the refusal before, while the word check lets the name pass.
  clock.advance(15_000);
  expect([success.mock.calls.length, failure.mock.calls.length, checked.mock.calls]).toEqual([
    0,
    2,
    [[true]],
  ]);
  manner = 'refuses';
  miniGame.recharge(charge);
  expect(vi.mocked(uicreator.showToast).mock.calls).toEqual([['取消支付']]);
});

test('what is shared names the event, its picture and who invites', () => {
  stand('minigame');
  const { settings } = globalThis.gameHost!;
  Object.assign(settings!, { titles: ['来玩'], eventTitles: ['一', '二', '三'] });
  // Chance is replaced by the upper bound, so the last choice is taken: the third of the three
  // event titles and share_3 for iconNum 3. Without a count the picture is share_1.
  vi.spyOn(utils, 'randomInt').mockImplementation((_, most) => Number(most));
  miniGame.share(false, undefined, { iconNum: 3, url: 'activeShare/' });
  miniGame.share(true);
  const record = (title: string, path: string) => ({
    title,
    imageUrl: `https://pictures.invalid/minigame-share/${path}`,
    image: `https://pictures.invalid/minigame-share/${path}`,
    query: 'app_name=云路英雄&app_id=101329&sharePlayerId=7',
  });
  expect(calls).toEqual([
    ['userShare', record('三', 'activeShare/share_3.jpg')],
    ['appShare', record('来玩', 'share_1.jpg')],
  ]);
});

test("the chat app's button lies over ours, a little larger", () => {
  // The window is half the size of the canvas, so canvas lengths are halved on the page: 190 by 50
  // becomes 95 by 25.
  vi.stubGlobal('innerWidth', director.canvas.width / 2);
  vi.stubGlobal('innerHeight', director.canvas.height / 2);
  const { left, top, width, height } = miniGame.formatAutButton({
    x: 20,
    y: -100,
    width: 190,
    height: 50,
  }).style;
  // The size comes out 5 larger each way, 100 by 30, but the middle must not move. An x of 20 lies
  // 10 right of the window's centre, and a y of -100 lies 50 below it, because y grows upwards on
  // the canvas and downwards on the page.
  const [middle, centre] = [left + width / 2, top + height / 2];
  expect([width, height, middle, centre]).toEqual([
    100,
    30,
    director.canvas.width / 4 + 10,
    director.canvas.height / 4 + 50,
  ]);
});

test('an advert is rewarded once, and charging opens by the word of the chat app', () => {
  stand('minigame');
  const [watched, failed] = [vi.fn(), vi.fn()];
  manner = 'twice';
  miniGame.loadAd(2, watched, failed);
  manner = 'refuses';
  miniGame.loadAd(2, watched, failed);
  expect([watched.mock.calls.length, failed.mock.calls.length]).toEqual([1, 1]);
  manner = 'answers';
  Object.assign(config, { isCloseCharge: true, evn: 'minigame' });
  miniGame.getCity(55);
  expect(config.isCloseCharge).toBe(false);
  expect(calls.at(-1)).toEqual(['getCity', { role_level: 55, vip_level: 4 }]);
  // In the edition under review the app's page says so with each report
  Object.assign(config, { evn: 'dev', vosk: true });
  // Charging is open by now, so false comes first: one report has to close it and the next has to
  // open it again, and neither step can pass by leaving the flag as it was.
  for (const canPay of [false, true]) {
    globalThis.gameHost!.hostjs = { instance: { canPay: () => canPay } };
    miniGame.reportInfo('enter');
    expect(config.isCloseCharge).toBe(!canPay);
  }
  // Not among the flags that afterEach resets.
  config.vosk = false;
});

test("the network's page tells who plays, and counts money in tenths", () => {
  stand('wanba');
  const success = vi.fn();
  wanbaGame.login(success);
  expect(success).not.toHaveBeenCalled();
  // The page tells who plays in a call of its own, and the login that has been waiting since above
  // is answered then. The later signIn() finds the data already there and is answered at once.
  wanbaGame.setGameInfo('me', 'dev-mid', 'pf', 'c', 's', 'n', 'h', 1, 'a', 'b');
  expect(success.mock.lastCall![0]).toMatchObject({ openid: 'me', openkey: 'dev-mid', nick: 'n' });
  expect(signIn(wanbaGame)).toMatchObject({ openid: 'me', platform: '10' });
  const [paid, shared] = [vi.fn(), vi.fn()];
  // Price 6 goes out as 60 tenths, and '7|3' joins the role's id with that of the row. The test
  // then reports the success itself, in the page's place.
  wanbaGame.recharge(charge, paid);
  wanbaGame.paySuccess();
  wanbaGame.shareMsg(undefined, shared);
  expect(calls).toEqual([['recharge', 60, 'pack3', 1, 100, '7|3'], ['shareMsg']]);
  expect([paid.mock.calls.length, shared.mock.calls.length]).toEqual([1, 1]);
});

test.each([
  ['the page of the portal', ostrelGame, 1_329_484],
  ['the app, which has no page', ostrelGameNative, 1_329_185],
])('a gift code is checked for %s', (_, adapter, terrace) => {
  stand('ostrelH5');
  // Takes the page's login away, so the terrace number has to come from the adapter and not from
  // who is signed in.
  globalThis.gameHost!.loginData = undefined;
  const asked = vi.spyOn(httpUtil, 'get').mockImplementation(() => {});
  adapter.gift('a&b');
  // Parsing the address shows that the code was encoded: a bare 'a&b' would be read back as the
  // card 'a'.
  const { searchParams } = new URL(asked.mock.lastCall![0]);
  expect([searchParams.get('card'), searchParams.get('terrace')]).toEqual(['a&b', String(terrace)]);
});

test('steps of a new player are told with the account that only the first one names', () => {
  stand('ostrelIos');
  const asked = vi.spyOn(httpUtil, 'get').mockImplementation(() => {});
  ostrelIos.loginRecord(1, 'acc');
  ostrelGame.loginRecord(6);
  // Leaves key and randnum out of the comparison; the remaining fields are compared in the order
  // they are sent.
  const told = asked.mock.calls.map(([url]) =>
    [...new URL(url).searchParams.entries()].filter(([name]) => name !== 'key' && name !== 'randnum'),
  );
  const common = [
    ['mod', 'mobilesync'],
    ['op', 'loginRecord'],
    ['cmd', '105005'],
    ['pf', '1232185'],
  ];
  // Step 1 is sent as 10001 and step 6 as 10006. The second call names no account and comes from
  // another adapter, yet it carries 'acc', so the account is remembered outside the single
  // adapter. The first adapter sends milliseconds, the second seconds.
  expect(told).toEqual([
    [...common, ['step', '10001'], ['device', 'acc'], ['time', '1700000000000'], ['devicemodel', 'UNKnown']],
    [...common, ['step', '10006'], ['device', 'acc'], ['time', '1700000000'], ['devicemodel', 'Unkown']],
  ]);
});
