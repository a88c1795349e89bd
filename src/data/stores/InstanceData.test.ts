/*
 * Runs the stage progress store through logins, won stages, jumps and reward claims, against a
 * small generated stage table. Each test first sets the progress with `initData`, then usually
 * calls `win` or a claiming method and reads back `taskCityId`, the last stage passed, and
 * `cityID`, the one to fight next. The store is a single shared object, so the hooks reset its
 * jump fields and the player around each test. Requests to the server are spied on, and an answer
 * comes only where a test installs one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import gameRoleDataManager from '../gameRoleDataManager';
import globalManager from '../globalManager';
import modelData from '../modelData';
import rechargeInfo from '../player/RechargeInfo';
import RoleVo from '../player/RoleVo';
import type { InstanceCityRow, TablesRecord } from '../rows';
import instanceData from './InstanceData';

const FIRST = 400_101;
const LAST = 405_600;

/** Stages of the first regions and the very last chapter; every third chapter has a picture. */
function stages(): Record<string, Partial<InstanceCityRow>> {
  // Offsets 0 to 299 give stages 400101 to 400400, twelve regions of 25. The last five, 5495 to
  // 5499, give 405596 to 405600, which is chapter 1100, so the end of the road can be tested
  // without the thousands of rows between.
  const ids = [
    ...Array(300).keys(),
    ...Array(5)
      .fill(LAST - FIRST)
      .map((last, i) => last - 4 + i),
  ];
  const rows = ids.map(n => {
    // Offset 14 is stage 400115: chapter 3, the fifth and so the boss stage, still in region 1,
    // with a box and the icon 3.
    const chapter = Math.floor(n / 5) + 1;
    const isBoss = n % 5 === 4;
    const row: Partial<InstanceCityRow> = {
      id: FIRST + n,
      chapter,
      cityQuality: Math.floor(n / 25) + 1,
      boxReward: isBoss ? '10002_20' : '',
      icon: isBoss && chapter % 3 === 0 ? chapter : '',
    };
    return [row.id, row];
  });
  return Object.fromEntries(rows);
}

const getInstanceReward = vi.spyOn(serviceProxy, 'getInstanceReward');
const receiveAndShow = vi.spyOn(globalManager, 'receiveAndShow');
const hangUpRed = vi.fn();
/**
 * Kept before any test replaces it, so that `afterEach` can put the same object back.
 */
const { roleVo } = gameRoleDataManager;

beforeEach(() => {
  modelData.addData({
    InstanceCitys: stages(),
    Configs: { 10275: { id: 10275, value: '400110,400125' } },
    FunctionOpens: { 59: { id: 59, finishNum: 1, days: 0, titles: 0 } },
  } as unknown as TablesRecord);
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 50 });
  gameContext.mainCity = { hangUpRed };
  // By default a request returns undefined and its callback never runs; a test that needs the
  // server's answer installs its own implementation.
  getInstanceReward.mockReset().mockReturnValue(undefined);
  receiveAndShow.mockReset().mockReturnValue(undefined);
  Object.assign(instanceData, { startCityId: 0, endCityId: 0, useJumpCopy: false, _is150: false });
});
afterEach(() => {
  gameRoleDataManager.roleVo = roleVo;
  gameContext.mainCity = undefined;
});

/** What the challengers do after a won stage. */
function win(jumpInstance = 0) {
  // Read before the count goes up, because by the end of this call `cityID` has moved on;
  // `startCityId` must hold the stage just won.
  const { cityID } = instanceData;
  instanceData.taskCityId++;
  Object.assign(instanceData, { startCityId: cityID, endCityId: jumpInstance, useJumpCopy: !!jumpInstance });
  instanceData.refreshPassRelated();
}

test.each([
  ['nothing passed', 0, 400_100, FIRST],
  ['the road begun', 400_107, 400_107, 400_108],
  ['all passed', LAST, LAST, LAST],
])('login with %s', (_, instanceCityId, passed, next) => {
  instanceData.initData({ instanceCityId });
  expect([instanceData.taskCityId, instanceData.cityID]).toEqual([passed, next]);
  // Neither a missing id nor -1 may overwrite the progress already known.
  instanceData.initData({});
  instanceData.initData({ instanceCityId: -1 });
  expect([instanceData.taskCityId, instanceData.cityID]).toEqual([passed, next]);
});

// With 400107 passed, 400108 is next, the third stage of chapter 2, so two are done. Passing
// 400105 completes chapter 1 and the count starts again at 0, while the call with `true` still
// tells 4, the state before that win. After the last stage no chapter follows, so the count stays
// at 5.
test.each([
  ['third stage', 400_107, 2, 1],
  ['first stage of a chapter', 400_105, 0, 4],
  ['the very first', 0, 0, 0],
  ['the last', LAST, 5, 4],
])('progress in the chapter: %s', (_, instanceCityId, now, before) => {
  instanceData.initData({ instanceCityId });
  expect(instanceData.getWaveByCityAndInstanceId()).toMatchObject({
    nowProgress: now,
    instanceCityLength: 5,
  });
  expect(instanceData.getWaveByCityAndInstanceId(true).nowProgress).toBe(before);
});

test('a won boss gives its box and then what belongs to the chapter', () => {
  getInstanceReward.mockImplementation((_, done) =>
    done?.({ head: { cmd: 160, result: 1, sendTime: 0 }, body: { itemVoList: [] } }),
  );
  instanceData.initData({ instanceCityId: 400_103 });
  win();
  instanceData.receiveChapterAward();
  expect(getInstanceReward).not.toHaveBeenCalled();
  // The first win reached 400104, which has no box; this one reaches the boss 400105.
  win();
  instanceData.receiveChapterAward();
  expect(getInstanceReward).toHaveBeenCalledTimes(1);
  expect(instanceData.instanceRewordType).toBe(1);
  // The next win is 400115, the boss of chapter 3, which has an icon besides its box; hence type 2
  // instead of 1.
  instanceData.initData({ instanceCityId: 400_114 });
  win();
  instanceData.receiveChapterAward();
  expect(instanceData.instanceRewordType).toBe(2);
});

test('a box that was left behind is claimed once, without the jump that still waits for an answer', () => {
  getInstanceReward.mockImplementation((_, done) =>
    done?.({ head: { cmd: 160, result: 1, sendTime: 0 }, body: { itemVoList: [] } }),
  );
  instanceData.initData({ instanceCityId: 400_107, rewardCityId: 400_105 });
  instanceData.claimOpenBox();
  expect(getInstanceReward).not.toHaveBeenCalled();
  // Without `rewardCityId`, the box of 400105 counts as unclaimed.
  instanceData.initData({ instanceCityId: 400_107 });
  Object.assign(instanceData, { startCityId: 400_107, endCityId: 400_109, useJumpCopy: true });
  instanceData.claimOpenBox();
  instanceData.claimOpenBox();
  expect([getInstanceReward.mock.calls.length, instanceData.taskCityId]).toEqual([1, 400_107]);
});

test('a jump counts once it is claimed, and gives the first box on its way', () => {
  instanceData.initData({ instanceCityId: 400_102 });
  win(400_112);
  expect([instanceData.taskCityId, instanceData.cityID]).toEqual([400_103, 400_104]);
  // Between 400103 and 400112 lie the bosses 400105 and 400110; the nearer one is given.
  expect(instanceData.getJumpChapter()).toBe(400_105);
  // No answer is installed here, so the progress moves to 400112 without waiting for the callback.
  instanceData.receiveChapterAward();
  expect([instanceData.taskCityId, instanceData.cityID]).toEqual([400_112, 400_113]);
  expect(getInstanceReward).toHaveBeenCalledTimes(1);
});

test('stage 150 is noticed when it is won, not when it is jumped over', () => {
  // The win itself is 400249, stage 149, and the jump to 400252 passes over 400250.
  instanceData.initData({ instanceCityId: 400_248 });
  win(400_252);
  instanceData.receiveChapterAward();
  expect(instanceData._is150).toBe(false);
  instanceData.initData({ instanceCityId: 400_249 });
  win();
  expect(instanceData._is150).toBe(true);
});

test('shares that chapters raised', () => {
  const list = '2_0.1,7_0.05';
  expect(instanceData.getParsentByIndex(7, list)).toBe('0.05');
  // A share that is found comes back as text, a missing one as the number 0.
  expect(instanceData.getParsentByIndex(10, list)).toBe(0);
  expect(instanceData.getParsentByIndex(7, '')).toBe(0);
});

test('jumping ahead is advertised at some stages, until it is bought', () => {
  const left = vi.spyOn(rechargeInfo, 'getJumpCopyTime').mockReturnValue(0);
  instanceData.initData({ instanceCityId: 400_110 });
  expect(instanceData.judgeJumpRed()).toBe(true);
  left.mockReturnValue(60);
  expect(instanceData.judgeJumpRed()).toBe(false);
  left.mockReturnValue(0);
  instanceData.initData({ instanceCityId: 400_111 });
  expect(instanceData.judgeJumpRed()).toBe(false);
  // The shared hooks don't know this spy, so the test restores it itself.
  left.mockRestore();
});

test('the world map runs from the newest chapter down, each below its picture', () => {
  const rows = instanceData.getSameQuality(1, true);
  // Region 1 has chapters 1 to 5. Each chapter's row ends with its boss a second time, as the
  // large spot of size 2, and only chapter 3 has an icon, so the row [15] stands alone above its
  // stages.
  expect(rows.map(row => row.map(({ cityVo }) => cityVo.id - 400_100))).toEqual([
    [21, 22, 23, 24, 25, 25],
    [16, 17, 18, 19, 20, 20],
    [15],
    [11, 12, 13, 14, 15, 15],
    [6, 7, 8, 9, 10, 10],
    [1, 2, 3, 4, 5, 5],
  ]);
  expect(rows[0]!.map(spot => 'size' in spot && spot.size)).toEqual([1, 1, 1, 1, 1, 2]);
  expect(rows[0]!.at(-1)).toMatchObject({ pos: { x: 130, y: -134 } });
  expect(rows[1]!.at(-1)).toMatchObject({ pos: { x: 60, y: -105 } });
});

// Tens run from 1 to 10 and 11 to 20, so 10 still belongs to the first; the second stops at 12
// because the table has no regions 13 to 20.
test.each([
  [3, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
  [10, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
  [11, [11, 12]],
])('region %i stands among its ten', (region, regions) => {
  expect(instanceData.getAllQuality(region)).toEqual(regions);
});
