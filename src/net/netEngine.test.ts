/*
 * Drives the connection from request to callback on a fake socket and a hand-moved clock, so
 * time-outs, pauses and lost lines happen on exact milliseconds. Requests go in through
 * serviceProxy, a test then plays the server on the newest socket, and the results are read from
 * callbacks, from the spied panels and from what the sockets were sent. The engine is one shared
 * object, so its state is put back before a test and its line closed after it. Most tests first
 * need an accepted login, because that is what the engine repeats on a new line.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import ConnectType from '~/data/enums/ConnectType';
import globalManager from '~/data/globalManager';
import { type HandClock, useClock } from '~/engine/clock';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import netEngine from './netEngine';
import type { Reply } from './SendData';
import serviceProxy from './serviceProxy';
import { FakeSocket, takeClock } from './testing';
import { connectionLost, forget, onConnectionLost, wereAnswersLost } from './waiting';

let clock: HandClock;
/**
 * Has to be asked anew after every attempt, since the engine makes another socket for each one;
 * keep the result in a variable to go on looking at an old line.
 */
const server = () => FakeSocket.last;
const spies = () => ({
  dialog: vi.spyOn(uicreator, 'showDoneLayer'),
  notice: vi.spyOn(uicreator, 'showEmailTip'),
  toast: vi.spyOn(uicreator, 'showToast'),
  waiting: vi.spyOn(uicreator, 'showWaiting'),
  hidden: vi.spyOn(uicreator, 'hideWaiting'),
  push: vi.spyOn(globalManager, 'notifyMsgListener'),
  reLogin: vi.spyOn(globalManager, 'reLogin'),
});
let ui: ReturnType<typeof spies>;
/** Presses the button of the reconnect dialog. */
const confirm = () => (ui.dialog.mock.lastCall![1] as () => void)();

beforeEach(() => {
  clock = takeClock();
  vi.stubGlobal('WebSocket', FakeSocket);
  FakeSocket.all = [];
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  ui = spies();
  // A spy calls the real method until it is given a body, so without this the tests would open
  // real panels.
  for (const spy of Object.values(ui)) spy.mockImplementation(() => {});
  globalManager.is8001 = false;
  gameContext.mainCity = undefined;
  // Closes the line and forgets the accepted login, the login under way and a kept answer, so
  // nothing of the test before is repeated here.
  netEngine.init(ConnectType.webSocket, 'ws://server/websocket');
  // init leaves this flag as it was, and a reconnect in an earlier test would have set it for
  // good.
  netEngine.isReconnect = false;
});

afterEach(() => {
  netEngine.close();
  useClock();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/**
 * Leaves an open line with an accepted login. The login is sent from the callback of connect,
 * which runs only once the socket is open.
 */
function signIn(): void {
  netEngine.connect(() => serviceProxy.login({ secret: 's', serverId: 7 }));
  server().open();
  server().answer('login');
}

it('serves callbacks first in, first out by command and hands on the rest', () => {
  signIn();
  const got: string[] = [];
  const note = (name: string) => (reply: Reply) => got.push(`${name} ${reply.head.result}`);
  serviceProxy.getReadInfo(note('first'));
  serviceProxy.getReadInfo(note('second'));
  serviceProxy.getFriendInfo(note('friends'));
  server().answer('getFriendInfo', 5);
  for (const result of [1, 2, 3]) server().answer('getReadInfo', result);
  server().answer('syncPlayerInfo', 1, { level: 9 });
  // Callbacks queue by command: the friends were asked for last but are served first, while the
  // two readers keep their order. The third reply finds no callback left and goes to the
  // listeners.
  expect(got).toEqual(['friends 5', 'first 1', 'second 2']);
  expect(ui.push.mock.calls).toMatchObject([
    [{ head: { cmd: 184, result: 3 } }],
    [{ head: { cmd: 602 }, body: { level: 9, vipLv: 0 } }],
  ]);
});

it.each([
  [-8000, 0],
  [-8002, 2],
])('opens a notice for the result %i of a reply, not of a push', (result, mode) => {
  signIn();
  server().answer('getReadInfo', result);
  expect(ui.notice).not.toHaveBeenCalled();
  const shown: number[] = [];
  const callback = vi.fn(() => shown.push(ui.notice.mock.calls.length));
  serviceProxy.getReadInfo(callback);
  server().answer('getReadInfo', result);
  serviceProxy.getReadInfo(callback);
  server().answer('getReadInfo', result);
  // The callback runs before the notice opens, so it counts 0 the first time. The second time it
  // counts 1, and no other notice follows, because the clock stands still and the first still
  // counts as opening.
  expect(shown).toEqual([0, 1]);
  expect(ui.notice).toHaveBeenCalledExactlyOnceWith(mode, undefined, undefined);
});

it('tells the loss of a wild boss from the answer to an own challenge', () => {
  signIn();
  const answered = vi.fn();
  serviceProxy.wildBossFight({ bossId: 1, targetUserId: 0 }, answered);
  // Without bossInfo the message is not taken for the answer, so it goes to the listeners and the
  // callback goes on waiting.
  server().answer('wildBossFight', 1, { damage: 1 });
  expect([answered.mock.calls.length, ui.push.mock.calls.length]).toEqual([0, 1]);
  server().answer('wildBossFight', 1, { damage: 2, bossInfo: { bossId: 1 } });
  expect([answered.mock.calls.length, ui.push.mock.calls.length]).toEqual([1, 1]);
});

it('tries ten times within 15 s, then asks, and keeps the callback', () => {
  const connected = vi.fn();
  netEngine.connect(connected);
  const began = clock.now();
  for (let attempt = 1; attempt <= 10; attempt++) {
    expect(FakeSocket.all.length).toBe(attempt);
    expect(ui.dialog).not.toHaveBeenCalled();
    server().refuse();
    // Failure n is followed by a pause of n * 320 ms. Nine pauses make 320 * 45 = 14,400 ms, which
    // stays within the 15 s; the tenth failure asks at once.
    if (attempt < 10) clock.advance(attempt * 320);
  }
  expect(clock.now() - began).toBeLessThanOrEqual(15_000);
  expect(ui.dialog).toHaveBeenCalledExactlyOnceWith(Lang[100002], expect.any(Function));
  expect(ui.hidden).toHaveBeenCalled();
  clock.advance(60_000);
  expect(FakeSocket.all.length).toBe(10);

  // The new series starts counting from zero, so its first pause is 320 ms again. The callback
  // given to connect was never called and still waits for the first socket that opens.
  confirm();
  server().refuse();
  clock.advance(320);
  server().open();
  expect([FakeSocket.all.length, connected.mock.calls.length, netEngine.getIsConnected()]).toEqual([
    12,
    1,
    true,
  ]);
});

it('gives up an attempt that gets no answer', () => {
  netEngine.connect();
  const silent = server();
  // Three attempts of 5 s with pauses of 320 and 640 ms between them end at 15,960 ms. Another
  // pause would go past the 15 s, so the question comes after three attempts instead of ten.
  clock.advance(15_959);
  expect([silent.isClosed, FakeSocket.all.length, ui.dialog.mock.calls.length]).toEqual([true, 3, 0]);
  clock.advance(1);
  expect(ui.dialog).toHaveBeenCalledOnce();
});

it('signs in again after a request without a reply, then sends what waited', () => {
  signIn();
  const lost = vi.fn();
  const stop = onConnectionLost(lost);
  const [silent, second, late, dropped] = [vi.fn(), vi.fn(), vi.fn(), vi.fn()];
  serviceProxy.getReadInfo(silent);
  serviceProxy.getTaskReward({ taskId: 1 }, second);
  const old = server();
  clock.advance(4999);
  expect(lost).not.toHaveBeenCalled();
  clock.advance(1);
  expect([lost.mock.calls.length, old.isClosed, FakeSocket.all.length]).toEqual([1, true, 2]);

  serviceProxy.shopBuy({ id: 1, num: 1 }, late);
  serviceProxy.shopBuy({ id: 2, num: 1 }, dropped);
  // A waiting request is taken back by its callback, so the second purchase never reaches the
  // server.
  forget(dropped);
  server().open();
  expect(server().sent).toMatchObject([{ name: 'login', body: { secret: 's', serverId: 7 } }]);
  // The socket is open but the login is not answered yet, so this request has to queue behind the
  // purchase.
  serviceProxy.getFriendInfo();
  server().answer('login');
  expect(server().names).toEqual(['login', 'shop_Buy', 'getFriendInfo']);
  server().answer('shop_Buy');
  // What was already sent on the old line is neither answered nor sent again, as nothing tells
  // whether the server carried it out. Only what waited goes out.
  expect([silent, second, late, dropped].map(fn => fn.mock.calls.length)).toEqual([0, 0, 1, 0]);
  clock.advance(60_000);
  expect([FakeSocket.all.length, lost.mock.calls.length]).toEqual([2, 1]);
  stop();
});

it('tells a component that the connection is lost only while it is there', () => {
  const told: string[] = [];
  const panels = ['a', 'b', 'c'].map(name => ({ name, isValid: true }));
  for (const panel of panels) {
    onConnectionLost(() => {
      told.push(panel.name);
      // Panel b goes away while the first round runs and is passed over in that same round, not
      // just in the next.
      panels[1]!.isValid = false;
    }, panel);
  }
  connectionLost();
  connectionLost();
  expect(told).toEqual(['a', 'c', 'a', 'c']);
});

it('reads what came while the page slept before it gives up the line', () => {
  signIn();
  const lost = vi.fn();
  const stop = onConnectionLost(lost);
  const answered = vi.fn();
  serviceProxy.getReadInfo(answered);
  // The timers move on by 5 s while the time that is read is a minute ahead, as when a page wakes
  // up. The overdue reply must still count.
  const sleeping = vi.spyOn(clock, 'now').mockReturnValue(clock.now() + 60_000);
  clock.advance(5000);
  sleeping.mockRestore();
  server().answer('getReadInfo');
  expect([answered.mock.calls.length, lost.mock.calls.length]).toEqual([1, 0]);
  serviceProxy.getReadInfo(answered);
  clock.advance(5000);
  expect(lost).toHaveBeenCalledTimes(1);
  stop();
});

it('drops what waits when no attempt succeeds, and asks anew after the question was closed', () => {
  signIn();
  server().onclose!();
  const lost = vi.fn();
  const stop = onConnectionLost(lost);
  for (const times of [1, 2]) {
    // Nobody presses the button between the rounds: a new request is enough to start another
    // series after the question was left.
    serviceProxy.getReadInfo(vi.fn());
    for (let attempt = 0; attempt < 10; attempt++) {
      server().refuse();
      // With 3 s between refusals the sixth comes after 15,000 ms, and its pause of 1,920 ms would
      // go past the limit, so the question opens there. The remaining refusals reach a socket that
      // is done with and change nothing.
      clock.advance(3000);
    }
    expect(ui.dialog).toHaveBeenCalledTimes(times);
    expect(lost).toHaveBeenCalledTimes(times);
  }
  confirm();
  server().open();
  server().answer('login');
  expect(server().names).toEqual(['login']);
  stop();
});

it.each([
  [
    'no attempt succeeds',
    () => {
      for (let attempt = 0; attempt < 10; attempt++) {
        server().refuse();
        clock.advance(3000);
      }
    },
  ],
  [
    'the sign-in on the next line is not answered',
    () => {
      server().open();
      // One unanswered login is enough to lose the waiting request, although the series still has
      // time for further attempts.
      clock.advance(5000);
    },
  ],
])('who waits is never answered when %s; a heartbeat that waits is nothing to miss', (_, lose) => {
  const missed = [() => serviceProxy.heartbeat(), () => serviceProxy.getReadInfo()].map(ask => {
    signIn();
    // Called only to clear the mark, so that the value returned below speaks of this loss alone.
    wereAnswersLost();
    server().onclose!();
    ask();
    lose();
    return wereAnswersLost();
  });
  expect(missed).toEqual([false, true]);
});

it('lets the city sign in, and repeats the login once where it does not', () => {
  signIn();
  gameContext.mainCity = {};
  const again = vi.fn();
  // Stands for a city that signs in by itself. Its login is under way when the engine looks, so
  // the engine sends none of its own.
  ui.reLogin.mockImplementation(() => serviceProxy.login({ secret: 'city' }, again));
  server().onclose!();
  serviceProxy.heartbeat();
  server().open();
  server().answer('login');
  expect(server().sent).toMatchObject([{ name: 'login', body: { secret: 'city' } }, { name: 'heart_beat' }]);
  expect(again).toHaveBeenCalledOnce();

  // Now the city stays silent and the engine repeats the last accepted login, which is the city's
  // and not the first one.
  ui.reLogin.mockImplementation(() => {});
  server().onclose!();
  serviceProxy.heartbeat();
  server().open();
  expect(server().sent).toMatchObject([{ name: 'login', body: { secret: 'city' } }]);
  server().answer('login', -1);
  // A refused login lets nothing through: the waiting heartbeat is dropped.
  expect(server().names).toEqual(['login']);
  expect(ui.notice).toHaveBeenCalledExactlyOnceWith(2, undefined, undefined);
});

/** The line breaks where no city signs in again, and the connection does. */
function repeatLogin(): void {
  signIn();
  server().onclose!();
  serviceProxy.getReadInfo();
  server().open();
  server().answer('login', 1, { sid: 'new' });
}

it('gives the answer to a repeated login to the next who asks', async () => {
  repeatLogin();
  const [first, second] = [vi.fn(), vi.fn()];
  serviceProxy.login({ secret: 's' }, first);
  // The kept answer is handed over in a microtask, never within the call to login itself.
  await Promise.resolve();
  expect(first.mock.lastCall![0].body.sid).toBe('new');
  // The kept answer serves once, so this login goes to the server.
  serviceProxy.login({ secret: 's' }, second);
  expect(server().names).toEqual(['login', 'getReadInfo', 'login']);
});

it.each([
  ['a message came', () => server().answer('syncPlayerInfo', 1, { level: 9 })],
  ['half a minute passed', () => clock.advance(30_000)],
])('but not when %s since', (_, pass) => {
  repeatLogin();
  server().answer('getReadInfo');
  // The age must be below 30,000 ms, so exactly half a minute is already too old.
  pass();
  serviceProxy.login({ secret: 's' });
  expect(server().names).toEqual(['login', 'getReadInfo', 'login']);
});

it.each([
  ['time is up', () => clock.advance(5000)],
  ['the server hangs up', () => server().onclose!()],
])('sends a login again on the next connection when %s', (_, lose) => {
  const callback = vi.fn();
  netEngine.connect(() => serviceProxy.login({ secret: 's' }, callback));
  server().open();
  lose();
  clock.advance(320);
  server().open();
  // Even a refusal is an answer: it reaches the caller and ends the repeating. The callback of
  // connect ran on the first socket only, so the second login comes from the engine itself.
  server().answer('login', -113);
  expect(callback).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ head: expect.any(Object) }));
  expect(FakeSocket.all.map(socket => socket.names)).toEqual([['login'], ['login']]);
});

it('asks the player when the server takes connections but answers no login', () => {
  signIn();
  server().onclose!();
  serviceProxy.getReadInfo();
  const pass = (seconds: number) => {
    for (let i = 0; i < seconds * 10; i++) {
      // A socket that has sent nothing is a new one; opening it makes the engine send its login,
      // so no socket is opened twice.
      if (!server().isClosed && !server().names.length) server().open();
      clock.advance(100);
    }
    return ui.dialog.mock.calls.length;
  };
  // An open socket does not end the series, only an answered login does. The third login fails a
  // little after 16 s, too late for another pause.
  expect([pass(15), pass(5)]).toEqual([0, 1]);
  const tried = FakeSocket.all.length;
  confirm();
  server().open();
  server().answer('login');
  // The next trouble is another matter
  server().onclose!();
  serviceProxy.getReadInfo();
  expect([FakeSocket.all.length - tried, ui.dialog.mock.calls.length]).toEqual([2, 1]);
});

it('stays away from an account that was taken over', () => {
  signIn();
  const lost = vi.fn();
  const stop = onConnectionLost(lost);
  server().answer('commonCode', 1, { code: -8001 });
  expect([globalManager.is8001, ui.push.mock.calls.length]).toEqual([true, 0]);
  serviceProxy.getReadInfo(vi.fn());
  clock.advance(5000);
  expect(ui.notice).toHaveBeenCalledWith(1, undefined, undefined);
  serviceProxy.getReadInfo(vi.fn());
  clock.advance(60_000);
  expect([FakeSocket.all.length, ui.reLogin.mock.calls.length]).toEqual([1, 0]);
  // Once for the request that timed out, once when the engine then declines to reconnect, and once
  // for the request made after that.
  expect(lost).toHaveBeenCalledTimes(3);
  stop();
  // The next login is another matter
  netEngine.init(ConnectType.webSocket, 'ws://server/websocket');
  expect(globalManager.is8001).toBe(false);
});

it('works on after a callback that throws', () => {
  signIn();
  const next = vi.fn();
  // The error must stay within this one callback, or the reply to the next request would be lost.
  serviceProxy.getReadInfo(() => {
    throw new Error('oops');
  });
  serviceProxy.getReadInfo(next);
  server().answer('getReadInfo');
  server().answer('getReadInfo');
  expect(next).toHaveBeenCalledOnce();
});
