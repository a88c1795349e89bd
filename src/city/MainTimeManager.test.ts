/*
 * Checks the clocks of MainTimeManager against a time that the tests move by hand. The setup gives
 * each test a new role, a bare city in the scene and a few fake stores; a test then starts one
 * clock, lets time pass and reads what was lit, announced or asked. Server calls are replaced
 * where a test reaches them, and their answers come back at once, within the call.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import RoleVo from '~/data/player/RoleVo';
import type { TablesRecord } from '~/data/rows';
import { useStores } from '~/data/stores';
import wildBossData from '~/data/stores/WildBossData';
import welfareData from '~/data/stores/welfareData';
import timeUtil from '~/data/timeUtil';
import { Component, director, Node } from '~/engine';
import type { getActivityFestivalBossInfoBack, getWorldBossInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { tables } from '../../world/tables';
import type MainCityNew from './MainCityNew';
import MainTimeManager from './MainTimeManager';

class City extends Component {}

/**
 * Kept from before the setup swaps the role, so that it can be put back afterwards.
 */
const { roleVo } = gameRoleDataManager;
const START = 1_000_000;
let now = START;
let clocks: MainTimeManager;
const changeEmpowerment = vi.fn();
const showMsg = vi.fn();

// A copy is handed over, so nothing done to the loaded rows can reach the shared tables.
beforeAll(() => modelData.addData(structuredClone(tables) as unknown as TablesRecord));

beforeEach(() => {
  now = START;
  // Reads now at every call, so raising that variable is enough to move the time.
  vi.spyOn(timeUtil, 'getCurTime').mockImplementation(() => now);
  const stores = { rankMainData: { changeEmpowerment }, broadcastManager: { showMsg } };
  // Stores that are not named here come back undefined, and the optional calls on them do nothing.
  useStores(name => stores[name as keyof typeof stores]);
  // High enough to pass the gates; being a new object, it can be changed by a test without
  // touching the next one.
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 100, openDays: 100, title: 99 });
  const city = new Node('city').addComponent(City);
  director.setScene(city.node);
  clocks = new MainTimeManager(city as unknown as MainCityNew);
});

afterEach(() => {
  director.setScene(new Node('empty'));
  gameRoleDataManager.roleVo = roleVo;
  useStores();
  vi.clearAllMocks();
  vi.restoreAllMocks();
});

/** Time passes in one leap, as for a page that slept. */
const pass = (seconds: number) => {
  // The time jumps first and the frames follow, so a clock finds its moment already reached or
  // long past.
  now += seconds;
  for (let i = 0; i < 70; i++) director.step();
};

test('the boss is announced three times, stands in the city for the last minute, and is asked for once it comes', () => {
  const ask = vi.spyOn(serviceProxy, 'getWorldBossInfo').mockImplementation(() => {});
  const nextTime = START + 700;
  // Starts 700 seconds ahead, with the last fight long over. The passes leave 600, 300 and 60
  // seconds, and at each of these a warning falls due and the next one is set.
  clocks.doWorldBoss({ activityTime: START - 90_000, nextTime, curHP: 0, rewardFlag: 0 });
  const told = () => showMsg.mock.calls.map(([text]) => /(\d+)分钟/.exec(text)?.[1]);
  const steps = [100, 300, 240].map(seconds => {
    pass(seconds);
    return [told().at(-1), clocks.bossEnd];
  });
  // With 60 seconds left no warning remains, so bossEnd becomes the start of the boss.
  expect(steps).toEqual([
    ['10', undefined],
    ['5', undefined],
    ['1', nextTime],
  ]);
  expect(ask).not.toHaveBeenCalled();
  pass(60);
  expect([ask.mock.calls.length, told()]).toEqual([1, ['10', '5', '1']]);
});

test('the reward of a boss calls until nobody can take it any more', () => {
  clocks.doWorldBoss({ activityTime: START - 1000, nextTime: START + 20_000, curHP: 0, rewardFlag: 0 });
  // The fight is already over here, so the reward alone keeps it lit; its time runs out between
  // 7000 and 7200 seconds from now.
  const lit = [7000, 200].map(seconds => {
    pass(seconds);
    return clocks.isBossAward;
  });
  expect([lit, changeEmpowerment.mock.lastCall]).toEqual([
    [true, false],
    [7, false],
  ]);
});

test('welfare is lit while a feast is laid, whoever has the city open then', () => {
  // Half past eleven: 1800 seconds lead to noon exactly, still unlit, and one more lights it.
  // After 7198 it is 13:59:59, and the last second puts it out at 14:00.
  now = midnight(START) + 11.5 * 3600;
  clocks.followFeasts();
  const lit = [1800, 1, 7198, 1].map(seconds => {
    pass(seconds);
    return !!welfareData.statusList[3];
  });
  expect(lit).toEqual([false, true, true, false]);
});

test('the beast is looked at when it comes and when it goes', () => {
  const seen: number[] = [];
  useStores(name => (name === 'CrossActivityData' ? { changed: () => seen.push(now - START) } : undefined));
  wildBossData.nianBody = { openTime: START + 100, endTime: START + 200 } as getActivityFestivalBossInfoBack;
  clocks.followBeast();
  // Six passes reach 300 seconds, beyond the end, which shows that no further look follows the two
  // changes.
  for (let i = 0; i < 6; i++) pass(50);
  // Cleared before the check, because wildBossData is shared and a failing check would leave the
  // beast behind.
  wildBossData.nianBody = undefined;
  expect(seen).toEqual([100, 200]);
});

test('while the server tells a start that has passed, it is asked now and then', () => {
  const late = { activityTime: START - 90_000, nextTime: START - 1, curHP: 0, rewardFlag: 0 };
  // The answer repeats the same past start, so each one sets the clock anew, 10 seconds on. Twenty
  // passes of a second therefore ask at 10 and 20; without that pause every answer would be due
  // again at once.
  const ask = vi.spyOn(serviceProxy, 'getWorldBossInfo').mockImplementation(answer => {
    answer?.({ head: { result: 1 }, body: late as unknown as getWorldBossInfoBack } as never);
  });
  clocks.doWorldBoss(late);
  for (let i = 0; i < 20; i++) pass(1);
  expect(ask.mock.calls.length).toBeLessThanOrEqual(2);
});

// Columns: seconds since the boss came, its health, the reward flag, seconds left for bossEnd, and
// whether it offers something. A fight lasts 900 seconds, so 100 seconds in leaves 800, and at
// 1000 just the reward can count.
test.each([
  ['being fought', 100, 5, 0, 800, true],
  ['beaten', 100, 0, 0, undefined, true],
  ['beaten, its reward is taken', 100, 0, 1, undefined, false],
  ['gone, its reward waits', 1000, 5, 0, undefined, true],
  ['gone, its reward is taken', 1000, 5, 1, undefined, false],
  ['long gone', 10_000, 5, 0, undefined, false],
])('a boss that is %s', (_, since, curHP, rewardFlag, left, offers) => {
  clocks.doWorldBoss({ activityTime: START - since, nextTime: START + 5000, curHP, rewardFlag });
  // An undefined left stays undefined, meaning that no bossEnd is expected.
  expect([clocks.bossEnd, clocks.isBossAward]).toEqual([left && START + left, offers]);
  expect(changeEmpowerment).toHaveBeenLastCalledWith(7, offers);
});

test('what the role can not enter yet, or the server refuses, lights nothing', () => {
  const init = vi.fn();
  const others = { RuneRobData: { init }, rankMainData: { changeEmpowerment } };
  useStores(name => others[name as keyof typeof others]);
  const refuse = vi.spyOn(serviceProxy, 'getRobRuneInfo').mockImplementation(answer => {
    answer?.({ head: { result: -1 }, body: {} } as never);
  });
  vi.spyOn(serviceProxy, 'getWorldBossInfo').mockImplementation(answer => {
    answer?.({ head: { result: -1 }, body: {} } as never);
  });
  // These never answer, so their handlers do not run.
  for (const name of ['btGetInfo', 'getRevoltInfo', 'getKindomBattleInfo'] as const)
    vi.spyOn(serviceProxy, name).mockImplementation(() => {});
  // Also starts the minute clock, which needs the city's dots; the bare city has none, so no time
  // may pass in this test.
  clocks.init();
  expect([refuse.mock.calls.length, init.mock.calls.length]).toEqual([1, 0]);

  // Now the level is the bar: the boss is alive and being fought, yet nothing may be lit.
  gameRoleDataManager.roleVo.level = 5;
  clocks.doWorldBoss({ activityTime: START - 100, nextTime: START + 5000, curHP: 5, rewardFlag: 0 });
  expect(changeEmpowerment.mock.calls.filter(([, isOn]) => isOn)).toEqual([]);
});

test('the wait for the help of friends is counted while panels cover the buttons', () => {
  const { forhelpdata } = wildBossData;
  wildBossData.forhelpdata = { cdTime: 90 };
  clocks.countHelp();
  // One leap of 60 seconds must take 60 from the 90, however few frames were drawn.
  pass(60);
  expect(wildBossData.forhelpdata.cdTime).toBe(30);
  wildBossData.forhelpdata = forhelpdata;
});
