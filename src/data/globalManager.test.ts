/*
 * Drives the shared globalManager through heartbeats, repeated sign-ins, the change of day,
 * rewards and payments, without network or display. The requests are spies that do nothing, and a
 * test plays the server by passing a reply to the callback of the last request through `answer`.
 * Time moves only when a test advances the hand clock, so timers of ten seconds or a whole day run
 * at once. Stores are replaced by proxies that write each call into `store`. As the manager is one
 * object for all tests, its claims, orders and flags outlive a test, and each test has to leave
 * them usable.
 */
import { afterAll, afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import { HandClock, useClock } from '~/engine/clock';
import cmdConfig from '~/net/cmdConfig';
import netEngine from '~/net/netEngine';
import serviceProxy from '~/net/serviceProxy';
import { connectionLost } from '~/net/waiting';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import gameRoleDataManager from './gameRoleDataManager';
import globalManager from './globalManager';
import modelData from './modelData';
import packageData from './packageData';
import RoleVo from './player/RoleVo';
import type { TablesRecord } from './rows';
import { type Reward, together } from './server/rewards';
import { useStores } from './stores';
import timeUtil from './timeUtil';
import EquipVo from './vo/EquipVo';
import HeroVo from './vo/HeroVo';
import ItemVo from './vo/ItemVo';

/**
 * Just the rows that the cases look up. Task 5 carries 20 liveness and task 6 none; charge 3 has a
 * name, while charge 4 is left out so that a payment falls back to 'nameError'.
 */
const tables = {
  Items: { 10008: { id: 10008 }, 20001: { id: 20001 } },
  Equipments: { 301: { id: 301 } },
  Generals: { 11: { id: 11 } },
  Tasks: { 5: { id: 5, activityValue: 20 }, 6: { id: 6, activityValue: 0 } },
  Charges: { 3: { id: 3, name: '月卡' } },
};
/** Each test has a day of its own. */
let day = 0;
/**
 * A shallow copy of the role manager's fields, taken before any test runs and written back after
 * each one.
 */
const before = { ...gameRoleDataManager };
const login = vi.spyOn(serviceProxy, 'login');
const sent = vi.spyOn(netEngine, 'sendData');
const heartbeat = vi.spyOn(serviceProxy, 'heartbeat');
const claim = vi.spyOn(serviceProxy, 'getTaskReward');
const notice = vi.spyOn(uicreator, 'showEmailTip');
const award = vi.spyOn(uicreator, 'showAwardLayer');
const toast = vi.spyOn(uicreator, 'showToast');
const obtained = vi.spyOn(uicreator, 'showObtainList');
/**
 * Collects the calls to all stores, each as store name, operation and then the arguments.
 */
const store = vi.fn();
let clock: HandClock;

/** Answers the last request of a kind. */
function answer(
  request: typeof login | typeof heartbeat | typeof claim,
  result: number,
  body: object = {},
): void {
  // The callback is the last argument of each of these requests, whether it stands alone, as for
  // the heartbeat, or follows the fields, as for login and claim.
  const callback = request.mock.lastCall!.at(-1) as (reply: object) => void;
  callback({ head: { result }, body });
}

beforeEach(() => {
  // Local midnight, in May 2024 at first; past the 31st Date runs on into June. Starting at
  // midnight keeps the sums about the length of a day simple.
  const midnight = new Date(2024, 4, ++day).getTime();
  clock = new HandClock(midnight);
  useClock(clock);
  // Server time counts in seconds, Date in milliseconds.
  timeUtil.initServerTime(midnight / 1000);
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  gameRoleDataManager.roleVo = new RoleVo();
  // Any object will do: reLogin returns at once while there is no city.
  gameContext.mainCity = {};
  // Any operation on any store exists here and is recorded, so optional calls such as
  // `rechargeCallback?.()` do take place.
  useStores(name => new Proxy({}, { get: (_, operation) => store.bind(undefined, name, operation) }));
  // The empty implementation keeps the real requests and displays from running, and replaces what
  // a test has set for itself, such as a heartbeat that answers.
  for (const spy of [login, sent, heartbeat, claim, notice, award, toast, obtained, store])
    spy.mockReset().mockImplementation(() => {});
});
afterEach(() => {
  // Cancels the pending beat while its clock is still in use. The watch for the next day may stay,
  // as it hangs on a hand clock that nobody advances any more.
  globalManager.stopHeartBeat();
  useClock();
  useStores();
  Object.assign(gameRoleDataManager, before);
  gameContext.mainCity = undefined;
  globalThis.onShowArgs = undefined;
});

afterAll(() => {
  vi.restoreAllMocks();
});

describe('the heartbeat', () => {
  // The columns are the title, the result in the answer, the beats expected and the notices shown.
  test.each([
    ['goes on after an answer', 1, 2, []],
    ['stops when somebody else signs in', -8001, 1, [1]],
    ['goes on when the login has ended', -8002, 2, [2]],
    ['stops without an answer', undefined, 1, []],
  ])('%s', (_, result, beats, shown) => {
    globalManager.heartbeat();
    if (result !== undefined) answer(heartbeat, result);
    // Passes the interval of 10 s once but not twice, so a heartbeat that goes on has been sent
    // exactly twice.
    clock.advance(15_000);
    expect(heartbeat).toHaveBeenCalledTimes(beats);
    expect(notice.mock.calls.map(([mode]) => mode)).toEqual(shown);
  });
});

describe('signing in again', () => {
  // reLogin needs the platform's data to send anything, and finds role 'r7' by comparing the zone
  // 120 with its serverId.
  beforeEach(() => {
    gameRoleDataManager.serverInfo = { zoneid: 120, name: '', ip: '', port: 0, state: 1 };
    gameRoleDataManager.platformInfo = {
      secretCode: 's',
      platform: 11,
      loginRes: { roleInfo: [{ serverId: 120, roleId: 'r7' }] },
    };
  });

  test('brings everything up to date, then goes on with heartbeats and the next day', () => {
    const done = vi.fn();
    globalManager.reLogin(done);
    expect(login.mock.lastCall![0]).toMatchObject({ secret: 's', platform: 11, serverId: 120, roleId: 'r7' });
    expect(heartbeat).not.toHaveBeenCalled();
    answer(login, 1, { sid: 'new', level: 12 });
    expect([serviceProxy.sid, gameRoleDataManager.roleVo.level]).toEqual(['new', 12]);
    expect([done.mock.calls.length, heartbeat.mock.calls.length]).toEqual([1, 1]);
    // A day begun at midnight ends after 86,400 + 2 s, and the watch looks every second. It signs
    // in at 86,402 s, and then no more, since it has cancelled itself.
    clock.advance(86_403_000);
    expect(login).toHaveBeenCalledTimes(2);
  });

  test('follows at once where the city comes only after midnight', () => {
    // Signed in at 23:59:55, so the day ends 5 + 2 s later, at 00:00:02. The handler starts at
    // midnight and still counts from the sign-in: one second later is too early, the next tick
    // signs in.
    timeUtil.initServerTime(timeUtil.getCurTime() - 5);
    clock.advance(5000);
    globalManager.nextDayHandler();
    clock.advance(1000);
    expect(login).not.toHaveBeenCalled();
    clock.advance(2000);
    expect(login).toHaveBeenCalledTimes(1);
  });

  // Both shifts are longer than a day of 86,400 s: forward the time lies past the end of the day,
  // backward before its midnight.
  test.each([100_000, -100_000])('notices within a second that the clock has moved by %i s', seconds => {
    globalManager.reLogin();
    answer(login, 1);
    timeUtil.initServerTime(timeUtil.getCurTime() + seconds);
    clock.advance(1000);
    expect(login).toHaveBeenCalledTimes(2);
    // Its answer is waited for
    clock.advance(5000);
    expect(login).toHaveBeenCalledTimes(2);
  });

  test('asks anew what no login tells, and on a new day for everything', () => {
    // Answers within the call itself, so the heartbeat counts as answered before its timer is set.
    heartbeat.mockImplementation(done => done?.({ head: { result: 1 } } as never));
    const asked = () => {
      globalManager.reLogin();
      answer(login, 1);
      // splice(0) empties the record, so each round sees only its own requests. All of them are
      // answered, so that none stays open for the next round.
      const names = sent.mock.calls.splice(0).map(([request]) => {
        request.callback?.({ head: { cmd: 0, result: 1, sendTime: 0 }, body: {} });
        return cmdConfig[Number(request.cmd)];
      });
      return [names.includes('getReadInfo'), names.length > 10];
    };
    // The first sign-in of a day asks for everything, the second only for part of it, with
    // getReadInfo among it both times.
    expect([asked(), asked()]).toEqual([
      [true, true],
      [true, false],
    ]);
    clock.advance(86_403_000);
    expect(asked()).toEqual([true, true]);
  });

  test('keeps heartbeat, day and all that is asked when a display throws', () => {
    const told = vi.spyOn(console, 'error').mockImplementation(() => {});
    gameContext.mainCity = new Proxy(
      {},
      {
        // Whatever is read from the city is a function that throws when called.
        get: () => () => {
          throw new Error('no display');
        },
      },
    );
    globalManager.reLogin();
    answer(login, 1, { level: 13, vipLv: 2 });
    // The refresh runs under guard, so its error is told on the console, while the heartbeat, the
    // watch for the next day and the further requests follow it all the same.
    expect([told.mock.calls.length > 0, heartbeat.mock.calls.length, sent.mock.calls.length > 0]).toEqual([
      true,
      1,
      true,
    ]);
    expect(gameRoleDataManager.roleVo.vipLv).toBe(2);
    clock.advance(86_403_000);
    expect(login).toHaveBeenCalledTimes(2);
    told.mockRestore();
  });

  // A refusal returns before the heartbeat is started again. Any result but 1 and -8001 shows
  // notice 2.
  test('that is refused says so', () => {
    globalManager.reLogin();
    answer(login, -3);
    expect(notice.mock.calls.map(([mode]) => mode)).toEqual([2]);
    expect(heartbeat).not.toHaveBeenCalled();
  });

  test('leaves an account alone that was taken over', () => {
    globalManager.is8001 = true;
    globalManager.reLogin();
    // Set back by hand, because afterEach restores only the role manager's fields.
    globalManager.is8001 = false;
    expect([login.mock.calls.length, notice.mock.calls.map(([mode]) => mode)]).toEqual([0, [1]]);
  });

  test('waits for the city', () => {
    gameContext.mainCity = undefined;
    globalManager.reLogin();
    expect(login).not.toHaveBeenCalled();
  });

  // Only a plain number of reasonable length passes as the inviter; anything else becomes empty
  // text. The query itself still goes along unchanged in `args`.
  test.each([
    ['the player who invited', { sharePlayerId: '1204' }, '1204'],
    ['no text', { sharePlayerId: "1' or 1" }, ''],
    ['no endless number', { sharePlayerId: '9'.repeat(40) }, ''],
  ])('tells %s', (_, query, inviter) => {
    globalThis.onShowArgs = { query };
    gameRoleDataManager.isNew = 1;
    globalManager.reLogin();
    expect(login.mock.lastCall![0]).toMatchObject({ inviter, args: JSON.stringify(query) });
  });
});

// What is left of 86,400 s and 2 s more: 86,400 - 86,398 + 2 = 4.
test.each([
  [0, 86_402],
  [86_398, 4],
])('%i s after midnight the day lasts %i s', (seconds, left) => {
  clock.advance(seconds * 1000);
  expect(globalManager.getNextDayLeftTime()).toBe(left);
});

test('the day on which summer time ends lasts an hour more', () => {
  // The zone must be set before the first Date is made. On 31 October 2027 Berlin's clocks go
  // back, so the day has 25 hours: 90,000 + 2 s.
  vi.stubEnv('TZ', 'Europe/Berlin');
  const morning = new Date(2027, 9, 31).getTime();
  useClock(new HandClock(morning));
  timeUtil.initServerTime(morning / 1000);
  expect(globalManager.getNextDayLeftTime()).toBe(90_002);
  vi.unstubAllEnvs();
});

describe('rewards', () => {
  test('are shown in their order; the bag waits for its own message', () => {
    const count = packageData.getItemNumByXmlId(20001);
    const list = [
      { type: 3, id: 4, equipmentId: 301 },
      { type: 2, itemId: 20001, num: 3 },
      { type: 4, generalXmlId: '11' as unknown as number },
      { type: 8, itemId: 20001, num: 1 },
      { type: 1, itemId: 10008, num: 6 },
    ];
    // The number of purchases hangs on the array itself and must reach the panel's new list. The
    // id '11' comes as text and has to end up as a number.
    globalManager.receiveAndShow(Object.assign(list, { buyCount: 3 }));
    const [shown] = award.mock.lastCall as [(EquipVo | ItemVo | HeroVo)[] & { buyCount: number }];
    expect(shown.map(vo => vo.constructor)).toEqual([EquipVo, ItemVo, HeroVo, ItemVo]);
    expect([shown[2]!.xmlId, shown.buyCount]).toEqual([11, 3]);
    // Both plain rewards are passed to packageData, but only the 6 of item 10008 show at once, as
    // prestige; the number of item 20001 stays what it was.
    expect([packageData.getItemNumByXmlId(20001), gameRoleDataManager.roleVo.prestige]).toEqual([count, 6]);
  });

  test('that are alike are added up; each contract and each hero stays itself', () => {
    const list = [
      { type: 2, itemId: 20001, num: 3 },
      { type: 7, xmlId: 51001, num: 1 },
      { type: 4, generalXmlId: 11, num: 1 },
      { type: 7, xmlId: 51002, num: 1 },
      { type: 2, itemId: 20001, num: 4 },
      { type: 4, generalXmlId: 11, num: 1 },
      { type: 7, xmlId: 51001, num: 2 },
    ];
    const sums = together(list).map(({ type, itemId, xmlId, num }: Reward) => [type, itemId ?? xmlId, num]);
    // Sums stand where their kind came first: 3 + 4 = 7 and 1 + 2 = 3. Heroes show no id here
    // because the mapping doesn't read generalXmlId.
    expect(sums).toEqual([
      [2, 20001, 7],
      [7, 51001, 3],
      [4, undefined, 1],
      [7, 51002, 1],
      [4, undefined, 1],
    ]);
  });

  test('that are none open nothing and call on at once', () => {
    const closed = vi.fn();
    for (const list of [undefined, [], [{ type: 8 }]]) globalManager.receiveAndShow(list, false, closed);
    globalManager.receiveNoShow([{ type: 1, itemId: 10008, num: 2 }]);
    expect([award.mock.calls.length, closed.mock.calls.length]).toEqual([0, 3]);
    expect(gameRoleDataManager.roleVo.prestige).toBe(2);
  });

  test('of a task are claimed once, liveness first', () => {
    const done = vi.fn();
    globalManager.getTaskReward(5, done);
    globalManager.getTaskReward(5, done);
    // A sign-in by itself doesn't free the claim; its answer or a lost connection does.
    globalManager.reLogin();
    globalManager.getTaskReward(5, done);
    expect(claim).toHaveBeenCalledTimes(1);
    const rewardList = [
      { type: 2, itemId: 20001, num: 3 },
      { type: 4, generalXmlId: 11, num: 1 },
    ];
    answer(claim, 1, { rewardList, newTaskList: [{ taskId: 6 }] });
    // The liveness comes from the task's table row, not from the answer. For a hero the
    // generalXmlId stands in as itemId.
    expect(obtained.mock.lastCall![0]).toEqual([
      { itemId: 10007, num: 20, type: 1 },
      { itemId: 20001, num: 3, type: 2 },
      { itemId: 11, num: 1, type: 4 },
    ]);
    // The finished task goes before the new ones are entered.
    expect(store.mock.calls).toEqual([
      ['TaskData', 'deleateTaskById', 5, true],
      ['TaskData', 'updataTaskList', [{ taskId: 6 }]],
    ]);
    // A result of -2 has words of its own, and a refused claim doesn't run the callback, so `done`
    // stays at one call.
    globalManager.getTaskReward(6, done);
    answer(claim, -2);
    expect([toast.mock.lastCall, done.mock.calls.length]).toEqual([[Lang[100138]], 1]);
  });

  test('of two tasks that are claimed quickly both come', () => {
    globalManager.getTaskReward(5);
    globalManager.getTaskReward(6);
    expect(claim.mock.calls.map(([{ taskId }]) => taskId)).toEqual([5, 6]);
    // Both answers come after both requests, so each callback must have kept its own task.
    for (const [, callback] of claim.mock.calls) callback!({ head: { result: 1 }, body: {} } as never);
    expect(store.mock.calls.filter(([, operation]) => operation === 'deleateTaskById')).toEqual([
      ['TaskData', 'deleateTaskById', 5, true],
      ['TaskData', 'deleateTaskById', 6, true],
    ]);
  });

  test('of a task can be claimed again when the answer was lost', () => {
    globalManager.getTaskReward(5);
    connectionLost();
    globalManager.getTaskReward(5);
    expect(claim).toHaveBeenCalledTimes(2);
    // Frees task 5 again, which would otherwise stay claimed in the shared manager.
    answer(claim, -1);
  });
});

describe('a payment', () => {
  // The columns are edition, charge, money in hundredths and the revenue to be recorded. 600 is
  // written '6' and 650 '6.50'; without a charge id, or in another edition, nothing is recorded.
  test.each([
    ['dorvGame', 3, 600, ['6', '月卡']],
    ['dorvGame', 4, 650, ['6.50', 'nameError']],
    ['dorvGame', 0, 600, undefined],
    ['dev', 3, 600, undefined],
  ])('in the edition %s for charge %i', (evn, chargeId, money, revenue) => {
    const edition = config.evn;
    config.evn = evn;
    // Differs for each case, since the manager remembers paid orders beyond a test and would pass
    // over a repeated one.
    const cpOrder = `${evn} ${chargeId} ${money}`;
    const report = { chargeId, money, cpOrder, itemVoList: [] };
    globalManager.onChargeBack(report);
    // Told again it counts no more
    globalManager.onChargeBack(report);
    // Put back before the expectations, so that a failing one doesn't leave the edition changed.
    config.evn = edition;
    const recorded = store.mock.calls.filter(([name]) => name === 'dorvGame');
    expect(recorded).toEqual(revenue ? [['dorvGame', 'recordingRevenue', ...revenue, cpOrder]] : []);
    // Charge 0 isn't passed on in the regional edition; the row for 'dev' is.
    expect(store.mock.calls.some(([, name]) => name === 'rechargeCallback')).toBe(chargeId > 0);
    expect([toast.mock.lastCall, award.mock.calls.length]).toEqual([[Lang[100137]], 0]);
  });
});
