/*
 * Checks how PlatformRoleInfoVo turns an identity into the request body for the login server, and
 * how platformLoginLogic and platformHelper behave when a channel starts late, refuses or lacks a
 * feature. The identity cases fill a fresh object through one setter and look at the formatted
 * body. The login cases first choose a channel with setPlatformType, then call init or login and
 * count the callbacks. Toasts are replaced by a silent spy whose recorded calls show what the
 * player was told.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import PlatformType from '~/data/enums/PlatformType';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import PlatformRoleInfoVo from './PlatformRoleInfoVo';
import platformHelper from './platformHelper';
import platformLoginLogic from './platformLoginLogic';

const { miniGame, wanba, ostrelH5, ostrelApp, dorvGame, local } = PlatformType;
/**
 * Carries the fields of several channels at once, so each setter has to pick its own: toEqual
 * fails when a body holds a defined key that its row does not list.
 */
const login = {
  cch_id: 7,
  app_id: 8,
  access_token: 'token',
  md_id: 'md',
  rand: 'r',
  cx: 'x',
  openid: 'me',
  userId: 'u',
  token: 't',
  gameuid: 'g',
};

beforeEach(() => {
  vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
});
// The tests write gameHost and testPlatform by plain assignment, which restoreAllMocks does not
// undo. A testPlatform left at 42 would show up in later bodies.
afterEach(() => {
  vi.restoreAllMocks();
  globalThis.gameHost = undefined;
  config.testPlatform = undefined;
  config.isNalServer = false;
});

describe('each channel is shown to the login server in its own form', () => {
  const identity = (fill: (one: PlatformRoleInfoVo) => void) => {
    const one = Object.assign(new PlatformRoleInfoVo(), { openid: 'me' });
    fill(one);
    return one;
  };
  const publisher = { cch_id: 7, app_id: 8, access_token: 'token', md_id: 'md' };

  test.each<[string, (one: PlatformRoleInfoVo) => void, object]>([
    ['local', () => {}, { openid: 'me', platform: local }],
    [
      'mini-game',
      one => one.setWxToken(login),
      { access_token: 'token', platform: miniGame, cch_id: 7, app_id: 8, cx: 'x' },
    ],
    [
      'mini-game with a digest',
      one => one.setWxToken({ ...login, md: 'd' }),
      { platform: miniGame, cch_id: 7, app_id: 8, md: 'd', openid: 'me' },
    ],
    ['portal', one => one.setOstrelInfo(login, ostrelH5), { ...publisher, platform: ostrelH5, rand: 'r' }],
    ['iOS shell', one => one.setOstrelIosInfo(login), { ...publisher, platform: undefined, rand: 'r' }],
    ['app', one => one.setOstrelInfo(login, ostrelApp), { ...publisher, platform: ostrelApp }],
    ['regional', one => one.setDorvInfo(login), { token: 'token', uid: 'g', platform: dorvGame }],
  ])('%s', (_, fill, body) => expect(identity(fill).formatSendBody()).toEqual(body));

  // The body carries 42 under the key platfrom, spelt just so, and has no platform key, while the
  // object itself still reads 42 as platform.
  test('a test channel goes under its old name and stays for the game server', () => {
    config.testPlatform = 42;
    const one = identity(() => {});
    expect(one.formatSendBody()).toEqual({ openid: 'me', platfrom: 42 });
    expect(one.platform).toBe(42);
  });

  test('the system rides along with one of them', () => {
    globalThis.gameHost = { os: 'ios' };
    const one = identity(made => made.setWanbaUserInfo('me', 'k', 'pf', 'c', 's', 'n', 'h', 1, 'a', 'b'));
    expect(one.formatSendBody()).toMatchObject({ platform: '11', openkey: 'k' });
    expect(one.platform).toBe(wanba);
  });
});

test.each([
  [2, true],
  [11, false],
])('a channel that fails to start %i times', (failures, isReady) => {
  // With 2 failures the third call answers true, so ready runs once and count is 3. With 11, the
  // first try and ten more are refused, ready never runs and one toast appears.
  let count = 0;
  vi.spyOn(platformHelper, 'init').mockImplementation(done => done(++count > failures));
  const ready = vi.fn();
  platformLoginLogic.setPlatformType(local, () => {});
  platformLoginLogic.init(ready);
  expect([ready.mock.calls.length, count]).toEqual(isReady ? [1, 3] : [0, 11]);
  expect(vi.mocked(uicreator.showToast).mock.calls).toEqual(isReady ? [] : [[Lang[100306]]]);
});

test.each([
  ['without an adapter', PlatformType.miniprogram, 'https://l.example/login/'],
  ['without a login server', local, undefined],
])('an edition %s says that nobody can sign in', (_, channel, loginServer) => {
  // Put back by hand, since afterEach leaves loginServer alone.
  const before = config.loginServer;
  config.loginServer = loginServer as string;
  platformLoginLogic.setPlatformType(channel, () => {});
  platformLoginLogic.init(() => {});
  config.loginServer = before;
  expect(vi.mocked(uicreator.showToast).mock.calls).toEqual([[Lang[100306]]]);
});

test('a channel that has refused for good is asked once more for each wish of the player', () => {
  let isKind = false;
  const login = vi.spyOn(platformHelper, 'login').mockImplementation((success, failure) => {
    if (isKind) success(new PlatformRoleInfoVo());
    else failure();
  });
  const entered = vi.fn();
  platformLoginLogic.setPlatformType(wanba, entered);
  platformLoginLogic.login();
  platformLoginLogic.loginAgain();
  // Of the 12 calls, 11 belong to login() and one to loginAgain(); each of the two ends in its own
  // toast.
  expect([login.mock.calls.length, vi.mocked(uicreator.showToast).mock.calls]).toEqual([
    12,
    [[Lang[100307]], [Lang[100307]]],
  ]);
  isKind = true;
  // The first round is call 13 and succeeds. The second adds neither a call nor an entry, so a
  // wish after success is ignored.
  for (let i = 0; i < 2; i++) platformLoginLogic.loginAgain();
  expect([login.mock.calls.length, entered.mock.calls.length]).toEqual([13, 1]);
});

// Nothing is awaited, so each callback must run before its method returns. A channel without a
// word check lets the name pass.
test('what a channel lacks is answered at once', () => {
  platformHelper.setPlatformType(local);
  const answers: unknown[] = [];
  platformHelper.requestLyId(answer => answers.push(answer));
  platformHelper.checkWord('名字', isAllowed => answers.push(isAllowed));
  platformHelper.authUserInfo(() => answers.push('done'));
  expect(answers).toEqual([{ code: 200, data: { ly_id: 1 } }, true, 'done']);
});
