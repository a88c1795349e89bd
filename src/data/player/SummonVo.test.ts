/*
 * Runs the shared `summonVo` through server messages, elapsed time and stored progress, checking
 * the counters and reward flags it derives. Each test starts from the same small tables, a role of
 * level 20 and VIP 1, and a hand-driven clock. As the store, the role and the city are module-wide
 * objects, setup and teardown put them back so that no test sees another's state.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { HandClock, useClock } from '~/engine/clock';
import type { getRevoltInfoBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import gameRoleDataManager from '../gameRoleDataManager';
import modelData from '../modelData';
import type { TablesRecord } from '../rows';
import timeUtil from '../timeUtil';
import RoleVo from './RoleVo';
import summonVo from './SummonVo';

const { roleVo } = gameRoleDataManager;
/**
 * The spread keeps the fields but not the prototype's methods, which `structuredClone` could not
 * copy.
 */
const blank = structuredClone({ ...summonVo });
let clock: HandClock;

beforeEach(() => {
  clock = new HandClock(5_000_000);
  useClock(clock);
  timeUtil.initServerTime(5000);
  modelData.addData({
    Configs: { 10044: { value: '60' }, 10054: { value: '0|10|20' } },
    PlayerLevels: { 20: { levyTimesLimit: 5 } },
    Vips: { 1: { buyMoppingTimes: 7 } },
    DailyDungeonTypes: { 1: { id: 1, level: 10, count: 2 }, 2: { id: 2, level: 30, count: 9 } },
    RevoltBossAwards: { 1: { num: 2 }, 2: { num: 4 } },
    RevoltDamageAwards: { 1: { id: 1, damage: 100 }, 2: { id: 2, damage: 500 } },
  } as unknown as TablesRecord);
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 20, vipLv: 1 });
  // Cloned afresh each time, because the logs are extended in place and would otherwise alter
  // `blank` itself.
  Object.assign(summonVo, structuredClone(blank));
});
afterEach(() => {
  useClock();
  gameRoleDataManager.roleVo = roleVo;
  gameContext.mainCity = undefined;
  Object.assign(summonVo, structuredClone(blank), { levy: undefined, revoltData: undefined });
});

test('counters follow the server, down to 0; collections only grow', () => {
  const refreshCollectMapRed = vi.fn();
  gameContext.mainCity = { refreshCollectMapRed };
  summonVo.initsummonVo({ arenaRank: 5, collectTime: 1, generalLogList: [7, 8], rankWorshipLogList: [3] });
  // A 0 replaces `arenaRank`, but `collectTime` keeps its 1 since only truthy values overwrite it.
  // Of 8 and 9 only 9 is new, so the city is refreshed once here and not at all for the later 7.
  summonVo.initsummonVo({ arenaRank: 0, collectTime: 0, generalLogList: [8, 9], rankWorshipLogList: [] });
  expect(summonVo).toMatchObject({ arenaRank: 0, collectTime: 1, generalLogList: [7, 8, 9] });
  expect(summonVo.judgeIsWorship(3)).toBe(false);
  summonVo.initGeneralLogList([7]);
  expect(refreshCollectMapRed).toHaveBeenCalledTimes(2);
});

test('levies grow back one by one, and the open panel follows a changed count', () => {
  const initList = vi.fn();
  summonVo.levy = { initList };
  summonVo.initsummonVo({ levyNum: 2, lastLevyNumRecoverTime: 4910 });
  summonVo.initsummonVo({ levyNum: 2 });
  expect(initList).toHaveBeenCalledTimes(1);
  // 90 seconds have passed since 4910 at 60 per levy: one comes back, and 30 seconds of the next
  // are done. The start moves to 4970, so 40 seconds later the count is 4 with 50 left.
  expect(summonVo.getLevy()).toEqual({ levyNum: 3, lastTime: 30, maxCount: 5 });
  clock.advance(40_000);
  expect(summonVo.getLevy()).toEqual({ levyNum: 4, lastTime: 50, maxCount: 5 });
  clock.advance(600_000);
  expect(summonVo.getLevy()).toEqual({ levyNum: 5, lastTime: 0, maxCount: 5 });
});

// The sweeps used pick the price from `0|10|20`, staying on the last one; what is left of 7 stops
// at 0.
test.each([
  [1, 10, 6],
  [5, 20, 2],
  [9, 20, 0],
])('after %i sweeps the next costs %i', (moppingTimes, cost, freeCount) => {
  summonVo.moppingTimes = moppingTimes;
  expect(summonVo.getMoppingTimesInfo()).toEqual({ maxCount: 7, cost, freeCount });
});

test('material dungeons use up free attempts, then bought ones', () => {
  const attempt = (difficulty: number, flg: number) =>
    summonVo.updataDailyDungeonList({ id: 1, difficulty, flg });
  attempt(1, 1);
  // A failed try at a grade never cleared costs nothing. Dungeon 2 needs level 30, so its 9
  // attempts don't count.
  expect([summonVo.dailyDungeonList, summonVo.countDailyDungeonTimes()]).toEqual([
    [],
    { residue: 2, count: 2 },
  ]);
  attempt(1, 0);
  attempt(2, 1);
  expect(summonVo.countDailyDungeonTimes().residue).toBe(1);
  attempt(1, 1);
  attempt(1, 0);
  expect(summonVo.dailyDungeonList).toMatchObject([{ logList: [1], residueTimes: 0, buyCount: 1 }]);
  expect(summonVo.judgeIsHaveAward()).toBe(true);
  summonVo.updataDailyDungeonList(undefined, { id: 1, Reward: 1 });
  expect(summonVo.judgeIsHaveAward()).toBe(false);
});

describe('rewards of the revolt', () => {
  // Boss 3 still stands, so two have fallen, just enough for box 1; box 2 needs four.
  const state = { bossId: 3, curHP: 5, bossRewardLogs: [], damangeSum: 200, damangeRewardLogs: [1] };
  test.each([
    ['wait for a defeated boss', {}, [true, false]],
    ['count the boss that has just fallen', { bossId: 2, curHP: 0 }, [true, false]],
    ['not the one that still stands', { bossId: 2 }, [false, false]],
    ['come box by box', { bossRewardLogs: [1] }, [false, false]],
    ['end after the sixth', { bossId: 99, bossRewardLogs: [1, 2, 3, 4, 5, 6] }, [false, false]],
    ['are given for damage', { damangeSum: 500 }, [true, true]],
  ])('%s', (_, more, expected) => {
    summonVo.revoltData = { ...state, ...more } as unknown as getRevoltInfoBack;
    expect([summonVo.judgeRevoltBox(), summonVo.judgeRevoltAward()]).toEqual(expected);
  });
});
