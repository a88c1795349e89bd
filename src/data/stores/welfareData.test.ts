/*
 * Checks which tabs of the welfare hub light up for a given server record, role and purchases, and
 * what the city's button hears of them. The store is one shared object, so each test feeds it a
 * whole record through initFirst and reads statusList afterwards. Clock, role and the lookup of
 * other stores are replaced before a test and put back after it.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import gameContext from '~/ui/gameContext';
import { tables } from '../../../world/tables';
import gameRoleDataManager from '../gameRoleDataManager';
import { DailyCall } from '../kit/dailyCall';
import modelData from '../modelData';
import rechargeInfo from '../player/RechargeInfo';
import RoleVo from '../player/RoleVo';
import type { TablesRecord } from '../rows';
import { useStores } from '../stores';
import timeUtil from '../timeUtil';
import welfareData from './welfareData';

const NOON = new Date(2026, 4, 6, 12).getTime() / 1000;
const { roleVo } = gameRoleDataManager;
/**
 * The stubbed TaskData reads this at call time, so a test may switch it after the stub is in
 * place.
 */
let isFirst = true;
/** Everything was taken. */
const taken = {
  signInToday: true,
  superKacLog: Array.from({ length: 13 }, (_, i) => i),
  vipDailyGiftLog: '1|2',
  lastNormalTunFreeTime: NOON,
  lastSuperTunFreeTime: NOON,
};

beforeAll(() => {
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
});
beforeEach(() => {
  vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(NOON);
  isFirst = false;
  useStores(name => ({ TaskData: { judgeIsFirstInGame: () => isFirst } })[name]);
});
afterEach(() => {
  useStores();
  gameRoleDataManager.roleVo = roleVo;
  Object.assign(rechargeInfo, { growthFundFlag: 0, growthFundLog: [], instanceGold: 0 });
  // initFirst carries goldCall over to the new state, so a call seen in one test would stay seen
  // in the next.
  welfareData.goldCall = new DailyCall();
  config.isCloseCharge = false;
  gameContext.mainCity = undefined;
  vi.restoreAllMocks();
});

/**
 * Integer keys come in ascending order, so the joined text doesn't depend on the order in which
 * tabs were looked at.
 */
const lit = () => Object.keys(welfareData.statusList).filter(tab => welfareData.statusList[Number(tab)]);

// For the fund, level 95 counts as 80, and (80 - 10) / 10 makes 7 steps: six taken leave one,
// seven leave none. For invested days, '0|1|0|0' is read from its second mark on: day 2 sees 1 and
// 0, so one waits, while day 1 sees the 1 alone.
test.each<[what: string, tabs: string, record: object, role?: object, paid?: object]>([
  ['nothing', '', taken],
  ['a gift for each VIP level, from 0 on', '1', { ...taken, superKacLog: [0, 1] }, { vipLv: 2 }],
  ['signing in', '9', { ...taken, signInToday: false }],
  ['a box for two weeks', '9', { ...taken, signInDays: 14, totalSighInRewardLog: [1007] }],
  ['free coins', '5', { ...taken, coinsExchangeFreeCount: 1 }],
  ['a free turn', '12', { ...taken, lastNormalTunFreeTime: NOON - 3600 }],
  ['one below the level for it', '', { ...taken, lastNormalTunFreeTime: 0 }, { level: 29 }],
  ['a fund below its first level', '', taken, { level: 19 }, { growthFundFlag: 1 }],
  [
    'the last of the fund',
    '2',
    taken,
    { level: 95 },
    { growthFundFlag: 1, growthFundLog: [1, 2, 3, 4, 5, 6] },
  ],
  ['all of the fund', '', taken, { level: 95 }, { growthFundFlag: 1, growthFundLog: [1, 2, 3, 4, 5, 6, 7] }],
  ['diamonds of stages', '17', taken, { vipLv: 2 }, { instanceGold: 5 }],
  ['diamonds for others', '', taken, { vipLv: 1 }, { instanceGold: 5 }],
  ['an invested day', '77', taken, { diamondInvestDay: 2, diamondInvestlog: '0|1|0|0' }],
  ['days that are still to come', '', taken, { diamondInvestDay: 1, diamondInvestlog: '0|1|0|0' }],
])('dots of welfare: %s', (_, tabs, record, role = {}, paid = {}) => {
  // Role and purchases must stand before initFirst, which works out all dots at once.
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 60, openDays: 9, vipLv: 0 }, role);
  Object.assign(rechargeInfo, paid);
  welfareData.initFirst(record);
  expect(lit().join()).toBe(tabs);
});

test('who can only look at the diamonds of the stages is reminded once a day', () => {
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 60, vipLv: 1 });
  isFirst = true;
  welfareData.initFirst(taken);
  const before = lit();
  welfareData.goldCall.see();
  // Seeing the call changes no dot by itself; the tab has to be looked at again.
  welfareData.refresh_17();
  expect([before, lit()]).toEqual([['17'], []]);
});

test('adverts are counted by kind, and the city is told of listed tabs alone', () => {
  welfareData.initFirst({ ...taken, advertising: '9_2|11_1' });
  welfareData.addAdvertising(9, 1);
  expect(welfareData.advertising).toEqual({ 9: 3, 11: 1 });
  // A record without adverts empties the counts.
  welfareData.initFirst(taken);
  expect(welfareData.advertising).toEqual({});

  const refreshWelfare = vi.fn();
  gameContext.mainCity = { refreshWelfare };
  let isListed = true;
  useStores(name => ({ eventHubs: { isLit: () => isListed } })[name]);
  const told = () => {
    welfareData.refreshMainCityRed();
    return refreshWelfare.mock.lastCall![0];
  };
  // Tab 5 alone gives 1, tab 1 outweighs it with 2, and an unlisted hub gives 0 though both stay
  // lit.
  welfareData.changeStatus(5, true);
  const other = told();
  welfareData.changeStatus(1, true);
  const gifts = told();
  isListed = false;
  expect([other, gifts, told()]).toEqual([1, 2, 0]);
});
