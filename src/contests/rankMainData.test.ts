/*
 * Drives the hub's dots through the real singleton, with small made-up tables, a fixed server time
 * and a spy in place of the city. Each case changes the fields of a store, refreshes the tabs and
 * compares the list of lit slots. As the stores and the hub are shared by all tests, whatever a
 * test changes has to be put back by the hooks or at its own end.
 */
import { afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import RoleVo from '~/data/player/RoleVo';
import summonVo from '~/data/player/SummonVo';
import type { TablesRecord } from '~/data/rows';
import { useStores } from '~/data/stores';
import timeUtil from '~/data/timeUtil';
import gameContext from '~/ui/gameContext';
import FunctionOpens from '../../world/tables/FunctionOpens';
import { contests } from './contests';
import eliteDungeonData from './dungeons/EliteDungeonData';
import leagueInvadeData from './leagues/leagueInvadeData';
import rankMainData from './rankMainData';
import runeRobData from './rob/RuneRobData';

const { roleVo } = gameRoleDataManager;
const HOUR = 3600;
const LEAGUES = 53;
const redraw = vi.fn();
/**
 * The lit slots by number; an empty array vanishes in flatMap, while slot 0 is kept.
 */
const on = () => rankMainData.empowermentList.flatMap((isOn, slot) => (isOn ? slot : []));

beforeAll(() => {
  // Levels 30 and 19, used below, lie on either side of this 20.
  const functions = Array.from({ length: LEAGUES }, (_, i) => ({ id: i + 1, finishNum: 20, days: 0 }));
  modelData.addData({
    Configs: { 10044: { id: 10044, value: HOUR } },
    FunctionOpens: Object.fromEntries(functions.map(row => [row.id, row])),
    RuneTreasures: { 1: { id: 1, robNum: 5 }, 2: { id: 2, robNum: 9 } },
  } as unknown as TablesRecord);
  // The raid cases end at 11 and at 9 hours, one after this moment and one before it.
  timeUtil.initServerTime(10 * HOUR);
});
beforeEach(() => {
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 30, openDays: 9 });
  Object.assign(summonVo, { levyNum: 0, lastLevyNumRecoverTime: 10 * HOUR, revoltData: undefined });
  // Emptied in place, because the hub keeps this one array for its whole life.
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

/**
 * The tabs cover 19 of the 21 slots: 3 and 9 stand on none, so no call here reaches them.
 */
const refreshAll = () => {
  rankMainData.refreshType1Red();
  rankMainData.refreshType2Red();
  rankMainData.refreshType3Red();
  rankMainData.refreshType4Red();
};

test('without turns, boxes and news all is dark', () => {
  refreshAll();
  expect([on(), rankMainData.judgeRedAll()]).toEqual([[], false]);
  expect(redraw.mock.calls).toEqual([[1], [2], [3], [4]]);
});

// The last column holds slots, which are ids less one. Of the treasures, the second needs 9
// robberies: 9 light slot 8, 8 do not, and once both are in the log nothing is left to earn.
test.each([
  ['the next rune treasure is earned', runeRobData, { totalRobTimes: 9, rewardLogList: [1] }, [8]],
  ['the last rune treasure was taken', runeRobData, { totalRobTimes: 9, rewardLogList: [1, 2] }, []],
  ['the next rune treasure is far', runeRobData, { totalRobTimes: 8, rewardLogList: [1] }, []],
  ['runes can be robbed', runeRobData, { count: 1 }, [8]],
  ['every sixth elite stage has a box', eliteDungeonData, { rewardLogList: [6], eliteId: 12 }, [12]],
  ['all elite boxes are taken', eliteDungeonData, { rewardLogList: [6], eliteId: 11 }, []],
  ['battles of the season are left', 'PealBattleModel', { status: 1, allInfo: { count: 2 } }, [16]],
  ['the season is over', 'PealBattleModel', { status: 2, allInfo: { count: 2 } }, []],
  ['leagues raid one another', leagueInvadeData, { leagueData: { times: 1, endTime: 11 * HOUR } }, [20]],
  ['their raid is over', leagueInvadeData, { leagueData: { times: 1, endTime: 9 * HOUR } }, []],
  ['wishes are left', summonVo, { levyNum: 2 }, [1]],
  ['challenges in the arena are left', summonVo, { arenaRemainDareTimes: 5 }, [3]],
])('%s', (_, store, fields, expected) => {
  // A string names a store that is looked up through useStores; an object is a singleton whose
  // fields are overwritten.
  if (typeof store === 'string') useStores(asked => (asked === store ? fields : undefined));
  else {
    // beforeEach resets just a few fields of summonVo, so a value such as arenaRemainDareTimes
    // would leak into later tests without this copy. It is put back even when the test fails.
    const before = { ...store };
    Object.assign(store, fields);
    onTestFinished(() => void Object.assign(store, before));
  }
  refreshAll();
  // The arena's slot 3 belongs to no tab and has to be refreshed by its own name.
  rankMainData.refresh_3!();
  expect(on()).toEqual(expected);
});

test('a closed function keeps its dot off', () => {
  summonVo.levyNum = 2;
  gameRoleDataManager.roleVo.level = 19;
  refreshAll();
  expect(on()).toEqual([]);
});

// Slot 14 stands on tab 2. At level 9 judgeIsRedMainCity refuses the tab, whereas judgeRedAll
// doesn't ask for the level. Slot 21 lies past the end of the list and is dropped, yet the city is
// still told, hence two calls without arguments.
test('the country shows dots at any level, its tabs from the tenth', () => {
  rankMainData.changeEmpowerment(14, true);
  expect([1, 2].map(tab => rankMainData.judgeIsRedMainCity(tab))).toEqual([false, true]);
  gameRoleDataManager.roleVo.level = 9;
  expect([rankMainData.judgeIsRedMainCity(2), rankMainData.judgeRedAll()]).toEqual([false, true]);
  rankMainData.changeEmpowerment(21, true);
  expect([on(), redraw.mock.calls]).toEqual([[14], [[], []]]);
});

test.each([
  [1, []],
  [15, [1]],
  [180, [0, 1, 2, 4, 5, 6, 7, 8, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20]],
])('when all modes call, these dots shine at level %i', (level, expected) => {
  modelData.addData({ FunctionOpens } as unknown as TablesRecord);
  const before = Object.values(contests).map(one => ({ ...one }));
  // With each mode calling, what is left to keep a slot dark is whether its function is open and
  // whether a tab holds it; 3 and 9 therefore stay dark even at level 180.
  for (const one of Object.values(contests)) one!.dot = () => true;
  onTestFinished(() =>
    Object.values(contests).forEach((one, i) => void Object.assign(one!, { dot: before[i]!.dot })),
  );
  Object.assign(gameRoleDataManager.roleVo, { level, openDays: 30 });
  refreshAll();
  expect(on()).toEqual(expected);
});
