/*
 * Checks when the dots of the contest hub light up, go out or stay as they are. The hub, the role
 * and the summon data are shared objects, so their state is set back before each test. Stores are
 * swapped by name, which lets a case feed one mode while the others find nothing.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import RoleVo from '~/data/player/RoleVo';
import summonVo from '~/data/player/SummonVo';
import type { TablesRecord } from '~/data/rows';
import { useStores } from '~/data/stores';
import gameContext from '~/ui/gameContext';
import timeUtil from '~/ui/timeUtil';
import rankMainData from './rankMainData';

const { roleVo } = gameRoleDataManager;
const HOUR = 3600;
/**
 * The league mode asks for function 53, so the rows have to reach that id.
 */
const LEAGUES = 53;
const redraw = vi.fn();
const on = () => rankMainData.empowermentList.flatMap((isOn, slot) => (isOn ? slot : []));

beforeAll(() => {
  const functions = Array.from({ length: LEAGUES }, (_, i) => ({ id: i + 1, finishNum: 20, days: 0 }));
  modelData.addData({
    Configs: { 10044: { id: 10044, value: HOUR } },
    FunctionOpens: Object.fromEntries(functions.map(row => [row.id, row])),
    RuneTreasures: { 1: { id: 1, robNum: 5 }, 2: { id: 2, robNum: 9 } },
  } as unknown as TablesRecord);
  timeUtil.initServerTime(10 * HOUR);
});
beforeEach(() => {
  // Level 30 lies above the finishNum of 20 in each function row.
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 30, openDays: 9 });
  // The last recovery is set to the present hour and no levies are left, so slot 1 starts dark.
  Object.assign(summonVo, { levyNum: 0, lastLevyNumRecoverTime: 10 * HOUR, revoltData: undefined });
  // Emptied in place, because the list is one readonly array that lives as long as the hub.
  rankMainData.empowermentList.fill(false);
  gameContext.mainCity = { refreshExperienceRedAll: redraw };
  useStores(() => undefined);
  redraw.mockClear();
});
afterAll(() => {
  gameRoleDataManager.roleVo = roleVo;
  gameContext.mainCity = undefined;
  useStores();
});

const refreshAll = () => {
  rankMainData.refreshType1Red();
  rankMainData.refreshType2Red();
  rankMainData.refreshType3Red();
  rankMainData.refreshType4Red();
};

test('modes that are still to come are off', () => {
  refreshAll();
  expect([on(), rankMainData.judgeRedAll()]).toEqual([[], false]);
  // Each tab redraws the city once, with its own number, even when no dot changed.
  expect(redraw.mock.calls).toEqual([[1], [2], [3], [4]]);
});

test.each([
  ['the next rune box is reached', 'RuneRobData', { totalRobTimes: 9, rewardLogList: [1] }, [8]],
  ['the last rune box was taken', 'RuneRobData', { totalRobTimes: 9, rewardLogList: [1, 2] }, [8]],
  ['the next rune box is far', 'RuneRobData', { totalRobTimes: 8, rewardLogList: [1] }, []],
  ['every sixth elite stage has a box', 'EliteDungeonData', { rewardLogList: [1], eliteId: 12 }, [12]],
  ['all elite boxes are taken', 'EliteDungeonData', { rewardLogList: [1], eliteId: 11 }, []],
  ['battles of the season are left', 'PealBattleModel', { status: 1, allInfo: { count: 2 } }, [16]],
  ['the season is over', 'PealBattleModel', { status: 2, allInfo: { count: 2 } }, []],
  ['the league is invaded', 'leagueInvadeData', { leagueData: { times: 1 } }, [20]],
])('%s', (_, name, store, expected) => {
  // Rune box 2 needs 9 robs: 9 light slot 8, 8 don't. With both boxes taken there is no third row,
  // so the second counts again. For elite stages, floor(12 / 6) = 2 exceeds the one box taken, but
  // floor(11 / 6) = 1 doesn't.
  useStores(asked => (asked === name ? store : undefined));
  refreshAll();
  expect(on()).toEqual(expected);
});

test('levies come back with time, from the level that was seen with the whole tab', () => {
  // One hour has passed, exactly the configured step, which is enough for a levy.
  summonVo.lastLevyNumRecoverTime = 9 * HOUR;
  gameRoleDataManager.roleVo.level = 14;
  rankMainData.refreshType1Red();
  gameRoleDataManager.roleVo.level = 15;
  // Refreshing a single slot doesn't take over the new level, so the hub still reckons with 14,
  // below the 15 this mode needs.
  rankMainData.refresh_1();
  expect(on()).toEqual([]);
  rankMainData.refreshType1Red();
  expect(on()).toEqual([1]);
});

test('the country shows dots at any level, its tabs from the tenth', () => {
  rankMainData.changeEmpowerment(14, true);
  expect([1, 2].map(tab => rankMainData.judgeIsRedMainCity(tab))).toEqual([false, true]);
  gameRoleDataManager.roleVo.level = 9;
  // Below level 10 a tab reports nothing, while judgeRedAll looks at the list alone.
  expect([rankMainData.judgeIsRedMainCity(2), rankMainData.judgeRedAll()]).toEqual([false, true]);
  // Slot 21 lies past the last one, 20: nothing is stored, but the city is still redrawn.
  rankMainData.changeEmpowerment(21, true);
  expect([on(), redraw.mock.calls]).toEqual([[14], [[], []]]);
});

test('a dot that nothing is known of stays as it is', () => {
  rankMainData.empowermentList[20] = rankMainData.empowermentList[16] = true;
  // Without a store the answer is undefined, and refresh returns before it writes the slot or
  // tells the city, even with true.
  rankMainData.refresh_20(true);
  rankMainData.refresh_16(true);
  expect([on(), redraw.mock.calls]).toEqual([[16, 20], []]);
});
