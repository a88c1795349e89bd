/*
 * Checks the task store against a small task table, with records shaped like the server's and a
 * stubbed guide and city in place of the real UI. The tests share one store and one role, so the
 * set-up before each test replaces the role and resets the task list. Each test then feeds records
 * in and reads back the lists, their order, the red dots or the number of calls to a stub. The
 * role and the UI references are put back at the end.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type NewTask from '~/city/NewTask';
import gameContext from '~/ui/gameContext';
import gameRoleDataManager from '../gameRoleDataManager';
import globalManager from '../globalManager';
import modelData from '../modelData';
import RoleVo from '../player/RoleVo';
import type { TablesRecord, TaskRow } from '../rows';
import { useStores } from '../stores';
import timeUtil from '../timeUtil';
import taskData from './TaskData';

const { roleVo } = gameRoleDataManager;
const refreshGuide = vi.fn();
/**
 * Gives an object with a single entry keyed by id, so that several can be spread into one table.
 */
const row = (id: number, type: number, more: Partial<TaskRow> = {}) => ({
  [id]: { id, type, logicType: 1, finishNum: 5, describe: '', award: '', ...more },
});

beforeAll(() => {
  const Tasks = {
    ...row(1012, 0),
    ...row(1013, 0),
    ...row(1014, 0),
    ...row(2001, 1),
    ...row(3001, 2),
    ...row(5001, 5),
    ...row(5002, 5, { logicType: 11, finishNum: 9000 }),
  };
  // At level 30 and day 3 neither 7 nor 8 is open: 7 needs level 40 or day 8, and 8 needs level
  // 38, its 0 days opening nothing.
  const FunctionOpens = {
    7: { id: 7, finishNum: 40, days: 8, describe: '', award: '' },
    8: { id: 8, finishNum: 38, days: 0, describe: '', award: '' },
    9: { id: 9, finishNum: 26, days: 0, describe: '', award: '' },
  };
  modelData.addData({ Tasks, FunctionOpens } as unknown as TablesRecord);
});

beforeEach(() => {
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 30, openDays: 3 });
  taskData.initTaskList();
  taskData.newTask = { refreshGuide } as unknown as NewTask;
  // Cleared last, so that calls made during the set-up don't count.
  refreshGuide.mockClear();
});

afterAll(() => {
  gameRoleDataManager.roleVo = roleVo;
  taskData.newTask = gameContext.mainCity = undefined;
  taskData.initTaskList();
});

/**
 * Status 0 is unfinished, 1 can be claimed and 2 has been claimed.
 */
const told = (taskId: number, status = 0, curValue = 0) => ({ taskId, status, curValue, beginTime: 0 });
const ids = (list: readonly { taskId: number }[]) => list.map(task => task.taskId);

test('what was claimed goes from the main line and the achievements, and stays among the others', () => {
  taskData.initTaskList([told(1013, 1), told(2001, 1), told(5001, 1)]);
  for (const id of [1013, 2001, 5001]) taskData.deleateTaskById(id);
  expect(ids([...taskData.ordinaryTask, ...taskData.achievementTask])).toEqual([]);
  expect(taskData.dailyTask.map(task => task.status)).toEqual([2]);
  expect(taskData.judgeRedDaliy()).toBe(false);
});

test('the bar hears once of a main line that went on', () => {
  taskData.updataTaskList([told(1012)]);
  expect(refreshGuide).not.toHaveBeenCalled();
  taskData.updataTaskList([told(1013)], true);
  taskData.selectTask();
  taskData.selectTask();
  expect(refreshGuide).toHaveBeenCalledOnce();
});

// At first 8 precedes 7 because 38 is below 40, and 9 comes last despite its level 26, being
// claimed. On day 8 the seventh can be claimed and moves to the front.
test('functions open by server day too; what can be claimed comes first, then by level', () => {
  taskData.initTaskList([told(7, 1), told(8, 0), told(9, 2)]);
  expect(ids(taskData.funcOpenRunkByStatusAndTaskId().map(one => one.taskInfo))).toEqual([8, 7, 9]);
  expect(taskData.whichCanRecive()).toBe(false);
  gameRoleDataManager.roleVo.openDays = 8;
  taskData.updataTaskList([told(7, 1)]);
  expect(ids(taskData.funcOpenRunkByStatusAndTaskId().map(one => one.taskInfo))).toEqual([7, 8, 9]);
});

test('combat power is judged here, and the daily dot waits for level 24', () => {
  const role = gameRoleDataManager.roleVo;
  role.capacity = 8999;
  taskData.initTaskList([told(5002)]);
  expect(taskData.judgeRedAll()).toBe(false);
  // The city hears of it with the new power
  const refreshDayTaskRed = vi.fn();
  gameContext.mainCity = { refreshDayTaskRed };
  useStores(name => (name === 'TaskData' ? taskData : undefined));
  globalManager.notifyMsgListener({ head: { cmd: 'syncPlayerInfo' }, body: { power: 9000 } });
  useStores();
  expect([refreshDayTaskRed.mock.calls.length, taskData.judgeRedAll()]).toEqual([1, true]);
  role.level = 23;
  expect(taskData.judgeRedAll()).toBe(false);
});

test.each([
  ['a login of the same day', 60, false],
  ['the first of a day', 86_400, true],
])('%s', (_, ago, isFirst) => {
  // The clock stands at local noon, so 60 seconds earlier is still the same day, while 86,400
  // seconds earlier is noon of the day before.
  vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(new Date(2026, 4, 5, 12).getTime() / 1000);
  taskData.getlastLoginTime(timeUtil.getCurTime() - ago);
  expect(taskData.judgeIsFirstInGame()).toBe(isFirst);
  vi.restoreAllMocks();
});

test('an empty list against time empties it, and the city hears of it', () => {
  const updataCrossDayTask = vi.fn();
  gameContext.mainCity = { controlAllActive: { updataCrossDayTask } };
  // Filled first, so that the empty list below proves a replacement.
  taskData.buildCrossTaskVo([told(1)]);
  taskData.updateDataLimitTask([], 2);
  expect([taskData.timeLimitTaskList, updataCrossDayTask.mock.calls.length]).toEqual([[], 1]);
});
