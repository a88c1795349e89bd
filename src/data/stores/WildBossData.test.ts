/*
 * Checks when the store lights its dots for the puzzle, the new year's beast and the help of
 * friends. Server answers and the clock come from spies that reply at once, so nothing here has to
 * be awaited. The store is one shared object: its fields are copied at load, put back before each
 * test and once more at the end. What the city is told is read from a spy on mainCity, which gets
 * 1 for lit and 2 for dark.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import type {
  ActivityConfigVo,
  getActivityFestivalBossInfoBack,
  HelpBoxFriendVo,
  TaskVo,
} from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import PlatformType from '../enums/PlatformType';
import globalManager from '../globalManager';
import modelData from '../modelData';
import packageData from '../packageData';
import type { TablesRecord } from '../rows';
import { useStores } from '../stores';
import timeUtil from '../timeUtil';
import activeData from './activeData';
import wildBossData from './WildBossData';

/**
 * The spread takes own fields alone. Methods and getters stay on the prototype, so structuredClone
 * meets no function, on which it would throw.
 */
const untouched = structuredClone({ ...wildBossData });
const { dic } = activeData;
const refreshNewYearRed = vi.fn();
const refreshForHelp = vi.fn();
const head = { cmd: 0, result: 1, sendTime: 0 };

beforeAll(() => {
  modelData.addData({
    FestivalBossBoxs: { 1: { id: 1, need: 100 }, 2: { id: 2, need: 200 } },
    HelpBoxTimesRewards: { 1: { id: 1, times: 1 }, 2: { id: 2, times: 3 } },
    RecruitActivityBoxs: {
      1: { id: 1, type: 55, need: 30 },
      2: { id: 2, type: 55, need: 10 },
      3: { id: 3, type: 55, need: 20 },
    },
  } as unknown as TablesRecord);
});
beforeEach(() => {
  // A fresh clone each time: the store writes into nested objects such as forhelpdata, which would
  // otherwise change the copy too.
  Object.assign(wildBossData, structuredClone(untouched));
  activeData.initDataList([30, 55].map(type => ({ type }) as ActivityConfigVo));
  gameContext.mainCity = { refreshNewYearRed, refreshForHelp };
  for (const spy of [refreshNewYearRed, refreshForHelp]) spy.mockClear();
});
afterAll(() => {
  Object.assign(wildBossData, untouched);
  activeData.dic = dic;
  gameContext.mainCity = undefined;
  useStores();
});

// refreshGoldPig swaps the entry with the same taskId. Task 2 stays claimed throughout, so the dot
// follows task 1 and is lit at status 1 alone.
test('a reward of the puzzle waits until it is claimed', () => {
  const task = (taskId: number, status: number) => ({ taskId, status }) as TaskVo;
  const seen = [];
  wildBossData.initGoldPigList([task(1, 0), task(2, 2)]);
  for (const status of [0, 1, 2]) {
    wildBossData.refreshGoldPig(task(1, status));
    seen.push(wildBossData.goldPigactive);
  }
  expect(seen).toEqual([false, true, false]);
});

// In the second row 199 points fall one short of box 2, and box 1 is in the log. The later rows
// keep killScore at 0, so there the beast and the weapons decide.
test.each([
  ['a box is reached', { killScore: 100, rewardLog: '' }, 0, true],
  ['that box was opened', { killScore: 199, rewardLog: '1' }, 0, false],
  ['there is something to throw', { openTime: 50, endTime: 150 }, 1, true],
  ['it has not come yet', { openTime: 150, endTime: 250 }, 1, false],
  // What the server said of the evening before
  ['it has come again', { open: 2, openTime: 90, endTime: 40 }, 1, true],
  ['it has gone since', { open: 1, openTime: 40, endTime: 90 }, 1, false],
])("the new year's beast: %s", (_, body, weapons, isActive) => {
  vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(100);
  // The first weapon asked for is missing, so a row with weapons lights only if the search goes on
  // to a later id.
  vi.spyOn(packageData, 'getItemNumByXmlId').mockReturnValueOnce(0).mockReturnValue(weapons);
  wildBossData.initNianData({ killScore: 0, rewardLog: '', ...body } as getActivityFestivalBossInfoBack);
  expect(wildBossData.nianActive).toBe(isActive);
  vi.restoreAllMocks();
});

test('sharing asks for what it needs to know, and its dots follow', () => {
  const friend = (lv: number, rewardLog: string) => ({ lv, rewardLog }) as HelpBoxFriendVo;
  const friendList = [friend(80, '5'), friend(5, '')];
  vi.spyOn(serviceProxy, 'getHelpBoxInfo').mockImplementation(answer =>
    answer?.({ head, body: { sumTimes: 0, timesRewardLog: '', friendList, backList: [] } as never }),
  );
  const share = vi
    .spyOn(serviceProxy, 'getHelpBoxShareReward')
    .mockImplementation((_, answer) =>
      answer?.({ head, body: { sumTimes: 1, dailyTimes: 1, cdTime: 60, itemVoList: [] } }),
    );
  vi.spyOn(globalManager, 'receiveAndShow').mockImplementation((_, __, done) => done?.());
  wildBossData.refreshForHelpR();
  const done = vi.fn();
  wildBossData.getHelpBoxShareReward(done);
  // After one share the box for 1 time waits and that for 3 doesn't. The friend at level 80 has
  // taken the reward for 5 but not for 80, the one at level 5 has taken none, so both levels are
  // lit.
  expect(wildBossData.redList).toEqual([false, true, true, true, false]);
  wildBossData.getHelpBoxShareReward(done);
  // The first call knows no sumTimes, asks for the record, gets 0 and sends type 0. The answer
  // raises it to 1, hence type 1 next.
  expect(share.mock.calls.map(([fields]) => fields)).toEqual([{ type: 0 }, { type: 1 }]);
  expect(done).toHaveBeenCalledTimes(2);

  Object.assign(wildBossData.forhelpdata, { timesRewardLog: '1', friendList: [] });
  wildBossData.refreshForHelpRed();
  wildBossData.refreshForHelpR();
  // Lit first because nobody has shared yet, then after each of two shares, and dark once the box
  // is claimed and no friend is left.
  expect(refreshForHelp.mock.calls).toEqual([[1], [1], [1], [2]]);
  vi.restoreAllMocks();
});

test('friends who wait behind tabs that a portal hides light no button', () => {
  const { platform } = config;
  // Both hosts get the same lit friend dots; with sumTimes at 1 and its box claimed, nothing else
  // can light the button.
  const told = [PlatformType.miniGame, PlatformType.rIrid].map(host => {
    config.platform = host;
    wildBossData.forhelpdata = {
      sumTimes: 1,
      timesRewardLog: '1',
      friendList: [{ lv: 80 } as HelpBoxFriendVo],
    };
    wildBossData.refreshForHelpRed();
    wildBossData.refreshForHelpR();
    return refreshForHelp.mock.lastCall![0];
  });
  config.platform = platform;
  expect(told).toEqual([1, 2]);
});
