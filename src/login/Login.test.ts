import { afterAll, afterEach, expect, test, vi } from 'vitest';
import config, { buildConfig } from '~/boot/config';
import FirstScene from '~/boot/game';
import miniGame from '~/channels/miniGame';
import ostrelIos from '~/channels/ostrelIos';
import PlatformRoleInfoVo from '~/channels/PlatformRoleInfoVo';
import platformHelper, { type Notice } from '~/channels/platformHelper';
import wanbaGame from '~/channels/wanbaGame';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import gameLoader from '~/data/loading/gameLoader';
import timeUtil from '~/data/timeUtil';
import { standInHost } from '~/dev/standInHost';
import { director, findPrefab, Node, storage } from '~/engine';
import httpUtil from '~/net/httpUtil';
import loginServiceProxy from '~/net/loginServiceProxy';
import netEngine from '~/net/netEngine';
import { connectionLost } from '~/net/waiting';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { exchange } from '../../world/login';
import { servers } from '../../world/servers';
import { visit } from '../../world/testing';
import type { World } from '../../world/world';
import Login from './Login';

/**
 * Copied before any test changes the config. Putting it back restores these values but removes no
 * key that a test has added.
 */
const before = { ...config };
afterEach(() => {
  director.setScene(new Node('empty'));
  Object.assign(config, before);
  globalThis.gameHost = globalThis.loginRes = globalThis.webkit = undefined;
  vi.restoreAllMocks();
});
// Restoring mocks leaves stubbed globals alone, so `location` stays replaced between tests; each
// `signIn` stubs it anew.
afterAll(() => vi.unstubAllGlobals());

test('a player whose server was out of reach can press the button again', async () => {
  await enter();
  config.isCheckAgree = false;
  // The scene's own start is left out, so the test itself supplies the role info and the server
  // that it would enter.
  vi.spyOn(Login.prototype, 'start').mockImplementation(() => {});
  vi.spyOn(netEngine, 'init').mockImplementation(connectionLost);
  const connect = vi.spyOn(netEngine, 'connect').mockImplementation(() => {});
  const sent = vi.spyOn(loginServiceProxy, 'login').mockImplementation(() => {});
  director.setScene(findPrefab('scene/login')!.instantiate());
  const login = director.canvas.getComponent(Login)!;
  login.visitorBox.active = false;
  login.platformRoleInfoVo = new PlatformRoleInfoVo();
  gameRoleDataManager.serverInfo = { zoneid: 121, name: '', ip: '', port: 0, state: 1 };
  const isFree = () => [login.enterBtn.interactable, !login.isEntering];

  // The second press of each round must do nothing: connect is called once per round, and only the
  // lost connection frees the button for the next one.
  for (const times of [1, 2]) {
    login.clickEnter();
    login.clickEnter();
    expect([connect.mock.calls.length, ...isFree()]).toEqual([times, false, false]);
    connectionLost();
    expect(isFree()).toEqual([true, true]);
  }
  // The line came back by the player's wish
  connect.mock.lastCall![0]!();
  // Two attempts to connect lead to a single login, sent when the connection stands, and the
  // button is locked again.
  expect([sent.mock.calls.length, ...isFree()]).toEqual([1, false, false]);

  // Reviewers see no bars, but all is loaded for them, too
  const step = vi.fn();
  // A counted tick takes the place of the real loading. It shows that scheduled work goes on
  // although the node has an opacity of 0.
  vi.spyOn(login.loading, 'begin').mockImplementation(() => login.loading.schedule(step, 0));
  vi.spyOn(gameRoleDataManager, 'initUser').mockImplementation(() => {
    config.isAudit = true;
  });
  sent.mock.lastCall![1]!({ head: { cmd: 102, result: 1, sendTime: 0 }, body: {} } as never);
  director.run(0.1);
  expect([step.mock.calls.length > 0, login.loading.node.opacity]).toEqual([true, 0]);
});

/** The login scene of an edition, with all servers that it asks. Its host has signed `account` in. */
async function signIn(
  evn: string,
  account: string,
  { refused = '', retcode = -120, prepare = (_: World) => {}, isToldLater = false } = {},
) {
  const { world } = await enter();
  const calls: unknown[][] = [];
  const reload = vi.fn();
  vi.stubGlobal('location', { reload, search: '' });
  vi.spyOn(uicreator, 'showGameNotice').mockImplementation(() => {});
  vi.spyOn(gameLoader, 'loadConfigZip').mockImplementation(done => done());
  vi.spyOn(httpUtil, 'post').mockImplementation((_url, text, reply) => {
    const { body } = JSON.parse(text!);
    // The whole body is searched, so the account name is found in whichever field an edition sends
    // it. All other requests are answered from the world.
    const isRefused = refused && JSON.stringify(body).includes(refused);
    reply!(isRefused ? { retcode } : exchange(world, body));
  });
  // The address with GetLyId gets an id; every other GET gets the list of servers.
  vi.spyOn(httpUtil, 'get').mockImplementation((url, _, reply) =>
    reply?.(url.includes('GetLyId') ? { code: 200, data: { ly_id: 1 } } : { ret: 0, server: servers }),
  );
  /** From now on the host answers for this account. */
  const vouch = (name: string) => {
    const note = (...call: unknown[]) => calls.push(call);
    globalThis.gameHost = evn === 'dev' ? {} : standInHost(evn, { account: name, note });
    storage.set('vistorOpenId', name);
  };
  vouch(account);
  // The host is there by now, but config and scene are not: this is the moment for a test to break
  // host functions or to change the world.
  prepare(world);
  Object.assign(config, buildConfig(globalThis.gameHost), { isCheckAgree: false });
  const tellAccount = () => wanbaGame.setGameInfo(account, `dev-${account}`);
  // Held back, the account is told by the test itself through `tellAccount`, while the scene is
  // already waiting.
  if (!isToldLater) tellAccount();
  director.setScene(findPrefab('scene/login')!.instantiate());
  director.run(0.02);
  ostrelIos.loginComplete(`dev-${account}`);
  const login = director.canvas.getComponent(Login)!;
  return {
    ...{ world, login, calls, reload, vouch, tellAccount },
    /** Who is in the game, and where. */
    async entered() {
      // The login message comes some time after the press. The account and zone are then read from
      // the world's record of that player, not from what the client believes.
      await vi.waitFor(() => expect(login.loginMsg).toBeDefined());
      const { own } = world.state.players[login.loginMsg!.body.userId]!;
      return [own.login, own.zone];
    },
  };
}

test.each([
  ['dev', 'gets in'],
  ['minigame', 'gets in'],
  ['ostrelApp', 'gets in'],
  ['dorvGame', 'gets in'],
  // Their tokens stand on the page
  ['ostrelIos', 'begins the page anew'],
  ['ostrelH5', 'begins the page anew'],
  ['rIrid', 'begins the page anew'],
  ['wanba', 'begins the page anew'],
])('%s: the press after a refused token %s', async (evn, then) => {
  // The token of `mid` is refused from the start. Before the press the host changes to `late`, so
  // getting in as `late` proves that a new token was fetched.
  const { login, reload, vouch, entered } = await signIn(evn, 'mid', { refused: 'mid' });
  vouch('late');
  login.openIdEdit.string = 'late';
  login.clickEnter();
  // Where the page is to begin anew nobody enters in this scene, so only the reload is checked.
  if (then === 'gets in') expect(await entered()).toEqual(['late', 121]);
  expect(reload).toHaveBeenCalledTimes(then === 'gets in' ? 0 : 1);
});

/** How often an app was asked to sign the player in. */
const signIns = (calls: unknown[][]) => calls.filter(([call]) => call === 'AppActivity.login').length;

test.each([
  ['ostrelH5', 0],
  ['dorvGame', 1],
])(
  '%s: by a token that holds, a ban is asked about again, and a refused secret is exchanged',
  async (evn, once) => {
    const banned = await signIn(evn, 'mid', { refused: 'mid', retcode: -113 });
    banned.login.clickEnter();
    // The second post is the one made by the press. The count of sign-ins shows that the app was
    // not asked for another token.
    expect([vi.mocked(httpUtil.post).mock.calls.length, signIns(banned.calls)]).toEqual([2, once]);
    expect(banned.reload).not.toHaveBeenCalled();

    const { world, login, calls, entered } = await signIn(evn, 'late');
    // Changed after the scene has signed in, so the first press brings a secret that the world no
    // longer accepts.
    world.accountOf('late').secret = 'another';
    login.clickEnter();
    // A press while `isEntering` holds would be ignored, so the second one waits for the refusal
    // to arrive.
    await vi.waitFor(() => expect(login.isEntering).toBe(false));
    login.clickEnter();
    expect([await entered(), signIns(calls)]).toEqual([['late', 121], once]);
  },
);

test.each([
  ['where he has played last', undefined, 121],
  ['where he wants to', 119, 119],
])('who types another name enters %s', async (_, picked, zone) => {
  // The visit makes 120 the server offered to `new`. The name typed later has last played on 121,
  // so staying on 120 would mean that the offer was not renewed.
  const { login, entered } = await signIn('dev', 'new', { prepare: world => void visit(world, 'new', 120) });
  expect(gameRoleDataManager.serverInfo?.zoneid).toBe(120);
  const server = servers.find(({ zoneid }) => zoneid === picked);
  // Without a choice no server is found and this is skipped; a server that was picked by hand wins
  // over the one played last.
  if (server) login.setLoginServerState(server as never);
  login.openIdEdit.string = 'late';
  login.clickEnter();
  expect([await entered(), config.isExploitMode]).toEqual([['late', zone], false]);
});

test('a chat app that fails keeps nobody out, and its menu invites by the name of whoever has signed in', async () => {
  const fail = () => {
    throw new Error('not allowed here');
  };
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const prepare = () => {
    const { runtime, hostMiniSdk } = globalThis.gameHost!;
    // Each function of the runtime throws from now on, as do two of the SDK, before the scene has
    // started.
    for (const name of Object.keys(runtime!)) Object.assign(runtime!, { [name]: fail });
    for (const name of ['appShare', 'collectRole']) Object.assign(hostMiniSdk!, { [name]: fail });
  };
  const { login, calls, vouch, entered } = await signIn('minigame', 'late', { prepare });
  miniGame.settle();
  vouch('late');
  login.clickEnter();
  const [, zone] = await entered();
  // The failures are not swallowed: more than five were written to the console, and the player
  // still got in.
  expect([zone, told.mock.calls.length > 5]).toEqual([121, true]);
  const shared = calls.filter(([name]) => name === 'appShare') as [string, { query: string }][];
  const { userId } = gameRoleDataManager.roleVo;
  expect(shared.map(([, { query }]) => new URLSearchParams(query).get('sharePlayerId'))).toEqual([
    `${userId}`,
  ]);
});

test("both buttons that refresh the game in a chat app let go of the app's files, then leave it", async () => {
  const { login, calls } = await signIn('minigame', 'late');
  // Drops what the sign-in itself has called, so only the two buttons are counted.
  calls.length = 0;
  for (const refresh of [() => login.refreshGame(), () => new FirstScene().clearCache()]) refresh();
  const names = calls.map(([name]) => name);
  // The order matters, since nothing can be removed once the app has been left.
  expect(names).toEqual(['removeOldAssets', 'exitMiniProgram', 'removeOldAssets', 'exitMiniProgram']);
});

test('who plays, the notice of the day and the tables may come late', async () => {
  let tellNews = (_: Notice) => {};
  // Keeps the reply instead of calling it, so the test decides when the notice arrives.
  vi.spyOn(platformHelper, 'getNotice').mockImplementation(reply => {
    tellNews = reply;
  });
  const said = vi.spyOn(uicreator, 'showToast');
  const { world, login, tellAccount, entered } = await signIn('wanba', 'late', { isToldLater: true });
  director.run(1);
  // A second without an account is waiting, not a failure, and must not be told as one.
  expect(said).not.toHaveBeenCalled();
  tellAccount();

  const news = { ret: 0, data: { tm: 3, content: '今天有新的消息' } };
  // Sets the clock far off, so that the comparison below shows that entering has set it by the
  // world's time.
  timeUtil.initServerTime(0);
  // From here on a request for the settings never calls back, and the login has to succeed without
  // it.
  vi.mocked(gameLoader.loadConfigZip).mockImplementation(() => {});
  login.clickEnter();
  tellNews(news);
  expect(await entered()).toEqual(['late', 121]);
  // The notice came after the press, when the player was already on the way in, and must not cover
  // the game.
  expect(uicreator.showGameNotice).not.toHaveBeenCalled();
  expect(Math.abs(timeUtil.getCurTime() - world.seconds())).toBeLessThan(2);

  // The next sign-in
  login.isEntering = false;
  login.openNotice(true);
  tellNews(news);
  expect(uicreator.showGameNotice).toHaveBeenCalledWith(news.data.content);
});
