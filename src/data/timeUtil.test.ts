/*
 * Checks the server clock and the gates that open functions by level, server day and title. Time
 * comes from a clock moved by hand, and the tables are cut down to the few rows the gates read.
 * Toasts are caught by a spy, since their text is the only sign of which gate refused.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { HandClock, useClock } from '~/engine';
import uicreator from '~/ui/uicreator';
import gameRoleDataManager from './gameRoleDataManager';
import modelData from './modelData';
import type { TablesRecord } from './rows';
import timeUtil from './timeUtil';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const before = modelData.data;
const { roleVo } = gameRoleDataManager;

beforeEach(() => {
  toast.mockClear();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Writes land on a fresh object that inherits the rest, so the shared role keeps its values.
  gameRoleDataManager.roleVo = Object.create(roleVo);
  // Function 5 has neither days nor titles; a comparison with undefined is false, so those two
  // gates let it pass.
  modelData.data = {
    FunctionOpens: {
      4: { finishNum: 30, days: 3, titles: 5, describe: '竞技场', unlock: '先晋升' },
      5: { finishNum: 10, describe: '宝石' },
    },
    Configs: { 10287: { value: '7' } },
    Titles: { 7: { name: '青铜', titleRank: 7 }, 8: { name: '王者', titleRank: 8 } },
  } as unknown as TablesRecord;
});
afterEach(() => {
  useClock();
  // With both at 0 getCurTime gives the plain device time, which the clock test expects at its
  // start.
  timeUtil.SERVER_TIME = timeUtil.CLIENT_TIME = 0;
  modelData.data = before;
  gameRoleDataManager.roleVo = roleVo;
  vi.mocked(console.error).mockRestore();
});
afterAll(() => toast.mockRestore());

const role = (level: number, openDays: number, title: number) =>
  Object.assign(gameRoleDataManager.roleVo, { level, openDays, title });

it('follows the server from the moment in which it told its time', () => {
  const clock = new HandClock(1_699_999_000_000);
  useClock(clock);
  expect(timeUtil.getCurTime()).toBe(1_699_999_000);
  // The device is 1000 seconds behind; from here on that gap is added to its clock.
  timeUtil.initServerTime(1_700_000_000);
  clock.advance(10_000);
  expect(timeUtil.getCurTime()).toBe(1_700_000_010);
  expect(timeUtil.legionCountryWar(1_700_000_000)).toBe(-10);
  expect(timeUtil.getTimeToLastOnline(1_700_000_010 - 7_200)).toBe('离线2小时');
  expect(new Date(timeUtil.getZoreTime() * 1000).toTimeString()).toMatch(/^00:00:00/);
  expect(timeUtil.judgeIsHeroKingTime(1_700_000_011, 8)).toBe(true);
  // The end itself no longer counts: time must be below it.
  expect(timeUtil.judgeIsHeroKingTime(1_700_000_010, 8)).toBe(false);
  expect(timeUtil.judgeIsHeroKingTime(1_700_000_011, 7)).toBe(false);
  expect(timeUtil.judgeIsHeroKingTime(1_700_000_011, 0)).toBe(false);
});

// Gates are asked in the order level, day, title, and the first to fail gives the toast. At level
// 30 on day 2 the title is too low as well, yet only the day is told.
it.each([
  [[29, 2, 0], 4, { isOpen: false, finishNum: 30 }, '竞技场功能30级开启'],
  [[30, 2, 0], 4, { isOpen: false, finishNum: 30, openDays: 3 }, '竞技场功能开服第3天开启'],
  [[30, 3, 4], 4, { isOpen: false, finishNum: 30, openDays: 3 }, '先晋升'],
  [[30, 3, 5], 4, { isOpen: true, finishNum: 30 }, undefined],
  [[10, 0, 0], 5, { isOpen: true, finishNum: 10 }, undefined],
  [[99, 99, 99], 6, { isOpen: false, finishNum: 0 }, '功能暂未开启'],
] as const)('for level, day and title %j function %i is %j', (state, id, result, notice) => {
  role(...(state as [number, number, number]));
  expect(timeUtil.functionOpen(id)).toEqual(result);
  expect(toast).not.toHaveBeenCalled();
  timeUtil.functionOpen(id, true);
  expect(toast.mock.calls).toEqual(notice ? [[notice]] : []);
});

it('opens by title and names the title that is missing', () => {
  role(1, 1, 6);
  expect(timeUtil.titleOpen(10287, true)).toBe(false);
  // The toast names title 7, which the tuning value asks for, not the role's own 6.
  expect(toast).toHaveBeenCalledWith('王者之路达到青铜开启');
  role(1, 1, 7);
  expect(timeUtil.titleOpen(10287)).toBe(true);
});
