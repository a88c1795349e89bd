/*
 * Checks what activeData makes of the server's list of events and its two records: what is open,
 * which dots are lit and what the city's buttons are told. The tests of dots go through a helper
 * that loads tables, opens events and hands over a record; the result is read by type or from the
 * last call of a city spy. The second record comes from a mocked request that is refused until a
 * test provides a body. The store, the tables and the city are shared, so hooks empty them after
 * each test.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { getActivityData2Back } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import modelData from '../modelData';
import type { TablesRecord } from '../rows';
import { useStores } from '../stores';
import timeUtil from '../timeUtil';
import activeData, { type Told } from './activeData';
import { tabs } from './tabDots';

const NOW = 1_000_000;
/**
 * A negative `left` makes an event whose end has already passed.
 */
const open = (type: number, left: number, param = 0) => ({
  type,
  beginTime: NOW - 100,
  endTime: NOW + left,
  param,
});

afterEach(() => {
  activeData.initDataList();
  vi.restoreAllMocks();
});

test("the server's list alone decides what is open", () => {
  vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(NOW);
  // Type 30 comes twice and the first entry holds, with its fraction of a second kept. Type 51
  // ended 5 seconds ago: its time left stops at 0, yet it counts as open while it is listed.
  activeData.initDataList([open(30, 90.5, 1), open(30, 5, 2), open(51, -5)]);
  expect(activeData.getInfoByType(30)).toMatchObject({ param: 1, downTime: 90.5 });
  expect(activeData.getInfoByType(51)?.downTime).toBe(0);
  expect(activeData.judgeActiveOnByType(51)).toBe(true);

  // An event told singly is open at once, but the list of active events doesn't take it up.
  activeData.updateInfo(open(64, 10));
  expect(activeData.judgeActiveOnByType(64)).toBe(true);
  expect(activeData.getActiveList().map(info => info.type)).toEqual([30, 51]);

  activeData.initDataList();
  expect([activeData.getInfoByType(30), activeData.getActiveList()]).toEqual([undefined, []]);
});

describe('dots', () => {
  // Local midnight in seconds; months count from 0, so 4 is May.
  const MIDNIGHT = new Date(2026, 4, 6).getTime() / 1000;
  const midday = MIDNIGHT + 43_200;
  const city = {
    refreshActive: vi.fn(),
    refreshRechargeActive: vi.fn(),
    refreshEveryDayCharge: vi.fn(),
    refreshSummonHeroRebate: vi.fn(),
  };
  /** Tabs that are listed. */
  const hubs: Record<string, number[]> = { active: [41, 64], recharge: [68, 70] };
  // Stands in for the real hubs: a hub is lit when one of its listed tabs is. Type 61 is in
  // neither.
  const eventHubs = { isLit: (name: string) => hubs[name]!.some(type => activeData.getStateByType(type)) };
  // Ids run on through all rows of a table, whatever their type, and the logs below name these
  // ids. In `ladder` type 1 has ids 1 and 2, type 6 has 3 to 5, and type 9 has 6 and 7.
  const table = (...rows: object[]) =>
    Object.fromEntries(rows.map((row, i) => [i + 1, { id: i + 1, ...row }]));
  /** A ladder of recharges of an event. */
  const steps = (type: number, ...amounts: number[]) =>
    amounts.map(needCharge => ({ type, needCharge, index: 1, needConsume: needCharge, times: 2 }));
  /** What the server tells later. */
  let later: Partial<getActivityData2Back> | undefined;

  // The record goes in last, when the tables and the open events it is judged by are in place. The
  // events end long before the mocked midday, which doesn't matter, as being listed is enough.
  const told = (body: Told, types: number[], tables: object = {}) => {
    modelData.addData(tables as TablesRecord);
    activeData.initDataList(types.map(type => open(type, 1)));
    activeData.initServerData(body);
  };

  beforeEach(() => {
    vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(midday);
    // Reads `later` at the time of the call, so a test can first be refused with -1 and then get a
    // body.
    vi.spyOn(serviceProxy, 'getActivityData2').mockImplementation(answer => {
      answer?.({ head: { result: later ? 1 : -1 }, body: (later ?? {}) as getActivityData2Back } as never);
    });
    useStores(name => (name === 'eventHubs' ? eventHubs : undefined));
    gameContext.mainCity = city;
    later = undefined;
  });

  afterEach(() => {
    Object.assign(activeData, { serverData: {}, activeData2: undefined, statusList: [] });
    gameContext.mainCity = undefined;
    modelData.data = undefined;
    useStores();
    vi.clearAllMocks();
  });

  // The first card is taken for today, so the second one lights the dot. Its end of 1 would be
  // long past as a time, but it still counts as running.
  const cards = { monthcard1EndTime: midday + 9, monthcard1DailyFlag: 1, monthcard2EndTime: 1 };
  // Gifts 3 and 4 run for 9 more seconds and gift 5 is over; with 3 and 4 in the log nothing is
  // left to claim.
  const gifts = `3_${midday + 9}|4_${midday + 9}|5_${midday - 9}`;
  const ladder = {
    RechargeActivitys: table(...steps(1, 100, 300), ...steps(6, 1, 3, 5), ...steps(9, 10, 20)),
  };
  // Types 20 and 19 have the same amounts in the same order, 6, 98, 30, to set claiming in turn
  // against claiming freely. With 40 paid, the step of 30 is reached but that of 98 isn't: it
  // blocks type 20 and not type 19.
  const cardTasks = {
    FlipCardTasks: table(...steps(20, 6, 98, 30), ...steps(19, 6, 98, 30), ...steps(70, 6, 30)),
  };

  // The logs of single recharges pair an amount with a count, not an id: 6_2 against 6_1 leaves
  // one claim open. At 6_3 against 6_2 the row's limit of 2 times is used up, though a third
  // payment was made.
  test.each<[what: string, type: number, lit: boolean, body: Told, tables?: object]>([
    ['card of today', 41, true, { rechargeInfo: cards }],
    ['cards taken', 41, false, { rechargeInfo: { ...cards, monthcard2DailyFlag: 1 } }],
    ['a card that has run out', 41, false, { rechargeInfo: { monthcard1EndTime: midday - 9 } }],
    ['one gift left', 40, true, { rechargeInfo: { resGiftEndTime: gifts, resGiftLog: '3' } }],
    ['only an old gift left', 40, false, { rechargeInfo: { resGiftEndTime: gifts, resGiftLog: '3,4' } }],
    ['total, one claimed', 1, true, { total: 350, totalLog: '1', totalModelIndex: 1 }, ladder],
    ['total, all claimed', 1, false, { total: 350, totalLog: '1,2', totalModelIndex: 1 }, ladder],
    ['total of another set', 1, false, { total: 350, totalModelIndex: 2 }, ladder],
    ['days in a row', 6, true, { continuityDays: 3, continuityLog: '3' }, ladder],
    ['days claimed', 6, false, { continuityDays: 3, continuityLog: '3,4' }, ladder],
    ['spending', 9, true, { consumeSum: 15, consumeRechargeSum: 15 }, ladder],
    ['spending, claimed', 9, false, { consumeSum: 15, consumeRechargeSum: 15, consumeLog: '6' }, ladder],
    ['cards in turn', 20, false, { flipCardRecharge: 40, flipCardRewardLog: '1' }, cardTasks],
    ['arrows in any order', 19, true, { shootArrowRecharge: 40, shootArrowRewardLog: '4' }, cardTasks],
    [
      'single, claimable again',
      5,
      true,
      { singleLog: '6_2', singleRewardLog: '6_1', singleModelIndex: 1 },
      { RechargeActivitys: table(...steps(5, 6)) },
    ],
    [
      'single, as often as it can be',
      5,
      false,
      { singleLog: '6_3', singleRewardLog: '6_2', singleModelIndex: 1 },
      { RechargeActivitys: table(...steps(5, 6)) },
    ],
    [
      'a free step of the dice',
      18,
      true,
      { diceRecharge: 30, diceRewardLog: '2' },
      { ActivityDiceTasks: table({ type: 1 }, { type: 3, needCharge: 30 }) },
    ],
  ])('%s: %i is %s', (_, type, lit, body, tables) => {
    told(body, [type], tables);
    expect(activeData.getStateByType(type)).toBe(lit);
    // No other tab may light up from the same record.
    expect(activeData.statusList.filter(({ state }) => state)).toHaveLength(Number(lit));
  });

  test('light the two buttons of the city, by the hub in which the tab is listed', () => {
    told({ rechargeInfo: {} }, []);
    expect(activeData.statusList.map(({ type }) => type)).toEqual(tabs.map(([type]) => type));
    const buttons = () => [
      city.refreshActive.mock.lastCall![0],
      city.refreshRechargeActive.mock.lastCall![0],
    ];
    expect(buttons()).toEqual([2, 2]);
    // Any truthy state lights a tab, not just true.
    activeData.changeStatus(64, 3);
    expect(buttons()).toEqual([1, 2]);
    activeData.changeStatus(64, false);
    activeData.changeStatus(70, true);
    expect(buttons()).toEqual([2, 1]);
    // Nobody could find what waits there
    activeData.changeStatus(70, false);
    activeData.changeStatus(61, true);
    expect(buttons()).toEqual([2, 2]);
  });

  test('of boxes wait for the second answer, and go out with the claims', () => {
    told({}, [], cardTasks);
    activeData.refresh_70();
    expect(activeData.getStateByType(70)).toBe(false);
    later = { sixstarBoxRecharge: 40, superTotalIndex: 7 };
    const panel = { isValid: true, refreshRed: vi.fn() };
    activeData.isSixUI = panel;
    activeData.getActiveInfo2();
    // With 40 paid both boxes, 6 and 30, are reached. The index of 7 that was told is held as 0.
    expect([activeData.getStateByType(70), activeData.activeData2?.superTotalIndex]).toEqual([true, 0]);
    expect([city.refreshRechargeActive.mock.lastCall, panel.refreshRed.mock.calls.length]).toEqual([[1], 1]);
    // Box 7 is claimed, but box 8 still waits, so the dot goes out only with the second claim.
    activeData.addAllLogInfo(70, 7);
    expect(activeData.getStateByType(70)).toBe(true);
    activeData.addAllLogInfo(70, 8);
    expect([activeData.getStateByType(70), activeData.activeData2?.sixstarBoxRewardLog]).toEqual([
      false,
      '7|8',
    ]);
    expect(city.refreshRechargeActive).toHaveBeenLastCalledWith(2);
    activeData.isSixUI = undefined;
  });

  test("that an event's own store tells late still light the city", () => {
    const initData = vi.fn();
    useStores(name => ({ thanksFeedBackData: { initData }, eventHubs })[name]);
    told({ specialTurnCanOpen: true }, [68]);
    // The event's own store is asked once but its mock tells nothing, so the button stays dark
    // until changeStatus.
    expect([initData.mock.calls.length, city.refreshRechargeActive.mock.lastCall]).toEqual([1, [2]]);
    activeData.changeStatus(68, true);
    expect(city.refreshRechargeActive).toHaveBeenLastCalledWith(1);
  });

  test('of buttons with their own', () => {
    const tables = { InnRewardActivitys: table(...[10, 30, 50].map(needTimes => ({ type: 45, needTimes }))) };
    // Steps 1 and 3 are claimed, so the total of 60 leaves step 2, which needs 30, to light the
    // button.
    told({ innHeroLog: '1|3' }, [45], tables);
    activeData.updataSummonRebate({ type: 45, total: 60 });
    expect(city.refreshSummonHeroRebate).toHaveBeenLastCalledWith(1);
    activeData.serverData.innHeroLog = '1|2|3';
    activeData.refreshSummonHeroRebateRed();
    expect(city.refreshSummonHeroRebate).toHaveBeenLastCalledWith(2);

    const daily = { RechargeActivitys: table(...steps(21, 30)) };
    told({ dailyTotal2: 20, dailyTotal2Index: 1 }, [], daily);
    expect(city.refreshEveryDayCharge).toHaveBeenLastCalledWith(2);
    told({ dailyTotal2: 30, dailyTotal2Index: 1 }, [], daily);
    expect(city.refreshEveryDayCharge).toHaveBeenLastCalledWith(1);
  });

  // Gives one entry for each of three days: 0 for a day claimed or gone, else the midnight from
  // which it can be taken. On day 2 with day 1 claimed that is 0, today, tomorrow. Day 0 hands the
  // log through as it is, and by day 4 all are 0.
  test.each([
    [2, '1', [0, MIDNIGHT, MIDNIGHT + 86_400].join()],
    [1, '', [MIDNIGHT, MIDNIGHT + 86_400, MIDNIGHT + 172_800].join()],
    [0, '1', '1'],
    [0, undefined, '0,0,0'],
    [4, '1', '0,0,0'],
  ])('the gift for the first recharge on day %i, claimed %s', (day, claimed, days) => {
    told({ rechargeInfo: { firstRechargeGiftOpen: day, firstRechargeGiftLog: claimed } }, []);
    expect(activeData.firstRechargeGiftLog).toBe(days);
  });

  test('rows that were claimed stand last, and are open again when the claims are gone', () => {
    const rows = [3, 1, 2].map(id => ({ id }));
    const ids = (claimed: (number | string)[]) =>
      activeData.getAllTaskByType(claimed, rows).map(({ id }) => id);
    // Both calls get the same row objects, so a mark left by the first must not outlast it. The
    // claimed id is text while the rows hold numbers.
    expect([ids(['1']), ids([])]).toEqual([
      [2, 3, 1],
      [1, 2, 3],
    ]);
  });
});
