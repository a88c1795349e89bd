/*
 * Feeds login replies and server messages through gameRoleDataManager and globalManager and looks
 * at what arrives in the stores. By default recorders take the place of the stores, so that names
 * and order of calls can be compared; single tests bring in real stores or a simulated world that
 * sends the messages itself. Role, stores, city and the charging switch are shared state, so they
 * are put back after each test.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import { noteUnbuilt } from '~/boot/unbuilt';
import cmdConfig, { type CommandName } from '~/net/cmdConfig';
import type { loginBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { known, setEvent } from '../../../world/events/schedule';
import { desk, visit } from '../../../world/testing';
import gameRoleDataManager from '../gameRoleDataManager';
import globalManager from '../globalManager';
import modelData from '../modelData';
import RoleVo from '../player/RoleVo';
import summonVo from '../player/SummonVo';
import type { TablesRecord } from '../rows';
import { useStores } from '../stores';
import activeData from '../stores/activeData';

// Vitest lifts this above the imports, so the modules under test get the stub as well and reports
// of unbuilt things can be checked.
vi.mock('~/boot/unbuilt', () => ({ noteUnbuilt: vi.fn() }));
const { roleVo } = gameRoleDataManager;

/** Operations of stores, as they were called. */
let calls: [store: string, operation: string, ...args: unknown[]][];
const called = () => calls.map(([store, operation]) => `${store}.${operation}`);
/**
 * Whatever name is read gives a function that records its call and returns undefined, so optional
 * operations are always found. Fields that are written leave no record.
 */
const operations = (name: string) =>
  new Proxy({} as Record<string, unknown>, {
    get:
      (_, operation: string) =>
      (...args: unknown[]) =>
        void calls.push([name, operation, ...args]),
  });
const push = (name: CommandName, body: object = {}) => ({ head: { cmd: cmdConfig[name] }, body });
const log = { recruitGeneralTimes: 4, generalLogList: [7] };

beforeEach(() => {
  calls = [];
  useStores(operations);
  gameRoleDataManager.roleVo = new RoleVo();
  for (const opener of [
    'showMoneyWingsGetOrAwakeUI',
    'showVipLimitShopUI',
    'showCatchLoserTanBeiZhuaUI',
  ] as const)
    vi.spyOn(uicreator, opener).mockImplementation(() => {});
});
afterEach(() => {
  useStores();
  gameRoleDataManager.roleVo = roleVo;
  gameContext.mainCity = undefined;
  config.isCloseCharge = false;
  vi.restoreAllMocks();
});

describe('a login reply', () => {
  const reply = (body: Partial<loginBack>) => ({ head: { cmd: 102, result: 1, sendTime: 0 }, body });

  test('fills the bag before the formation, and both before what looks at them', () => {
    gameRoleDataManager.initUserData(reply({ payLevel: 9, stanceList: [] }));
    const at = (name: string) => called().indexOf(name);
    // The last bag call is searched for, since the formation has to wait for the whole bag and not
    // just its first list.
    const lastOfBag = called().findLastIndex(name => name.startsWith('packageData.'));
    expect(at('packageData.initItemList')).toBe(0);
    expect(at('stanceData.initStanceList')).toBeGreaterThan(lastOfBag);
    expect(at('AssistantData.inithelpBattleGenera')).toBeGreaterThan(at('stanceData.initStanceList'));
    // The reply sent no gemList; the store gets an empty list all the same, not undefined.
    expect(calls.find(([, name]) => name === 'initGemList')).toEqual(['packageData', 'initGemList', []]);
    expect(gameRoleDataManager.payLevel).toBe(9);
  });

  test('does not undo the messages that came while its stores were loaded', () => {
    // From here on messages wait until handOn is called. The sync that came first is therefore
    // seen after the whole login, where the bag that the reply brings can't overwrite its change.
    const handOn = globalManager.holdMessages();
    globalManager.notifyMsgListener(push('syncItemInfo'));
    gameRoleDataManager.initUserData(reply({}));
    handOn();
    globalManager.notifyMsgListener(push('syncStanceInfo'));
    expect(called().slice(-2)).toEqual(['packageData.syncPileInfo', 'stanceData.updateInfo']);
  });

  test('of a later login changes bag and formation in place', () => {
    gameRoleDataManager.refreshTimeData(reply({ level: 4, capacity: 7 }));
    expect(called().slice(0, 2)).toEqual(['packageData.matchLogin', 'stanceData.updateInfo']);
    expect(called()).not.toContain('stanceData.initStanceList');
    expect(gameRoleDataManager.roleVo).toMatchObject({ level: 4, capacity: 7 });
  });

  test('reaches the other stores when one fails', () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    // Throws as soon as the store is looked up, so each fill of the bag fails and only the guard
    // around it lets the rest go on.
    useStores(name => {
      if (name === 'packageData') throw new Error('spoilt');
      return operations(name);
    });
    gameRoleDataManager.initUserData(reply({}));
    expect(called()).toContain('TaskData.initTaskList');
    expect(error).toHaveBeenCalled();
  });
});

describe('messages of the server', () => {
  test('hand on tasks that belong together in one list, after everything else', () => {
    const task = (taskId: number) => ({ taskVo: { taskId } });
    globalManager.notifyMsgListener([
      push('updateTaskInfo', task(1)),
      push('updateAlterTask', task(3)),
      push('updateLoopGift', { type: 1, giftId: 2 }),
      push('updateTaskInfo', task(2)),
      push('updateSosSlave', { name: '甲' }),
    ]);
    // updateSosSlave was sent last but comes first, as it acts at once while the others are
    // gathered. Tasks 1 and 2 form one list although two other messages lie between them.
    expect(calls).toMatchObject([
      ['catchLoserData', 'setBeiQiuZhu', '甲'],
      ['TaskData', 'updataTaskList', [{ taskId: 1 }, { taskId: 2 }]],
      ['altarData', 'updateAlterTask', [{ taskId: 3 }]],
      ['loopGiftData', 'initLoopGifts', [{ type: 1, giftId: 2 }], false],
    ]);
  });

  test('of offers are dropped alone while charging is closed', () => {
    config.isCloseCharge = true;
    const offers = ['updateActivityVipLimitBuy', 'updateZeroMoneyBuy', 'updategetTitleGift'] as const;
    globalManager.notifyMsgListener([
      ...offers.map(name => push(name)),
      push('syncPlayerInfo', { level: 3 }),
    ]);
    // The three offers leave no call. Level 3 differs from the new role's level, hence lookAll;
    // the capacity stays the same, hence no selectTask.
    expect([calls, gameRoleDataManager.roleVo.level]).toEqual([[['welfareData', 'lookAll']], 3]);
    expect(uicreator.showVipLimitShopUI).not.toHaveBeenCalled();
  });

  test('are known by number and by name; others pass', () => {
    const named = { head: { cmd: 'syncPlayerLog' }, body: { playerLog: log } };
    globalManager.notifyMsgListener(named);
    // One name that objects inherit, one command without a route and one number without a name.
    for (const cmd of ['toString', 'commonCode', 99999])
      globalManager.notifyMsgListener({ head: { cmd }, body: {} });
    // A task type without an entry and an event whose entry does nothing: neither reaches a store.
    globalManager.notifyMsgListener([
      push('syncTriggerTask', { type: 7 }),
      push('updateRechargeActivity', { type: 2 }),
    ]);
    expect(called()).toEqual(['SummonVo.initsummonVo']);
  });

  test('change the stores that are there', () => {
    // activeData is a shared object and is changed below, so these fields are kept to be put back
    // at the end.
    const { serverData, activityInfoList, dic } = activeData;
    modelData.addData({ PlayerTitles: { 5: { id: 5 } } } as unknown as TablesRecord);
    // Any other store is undefined here, so the routes must get by without it.
    useStores(name => ({ SummonVo: summonVo, activeData })[name]);
    activeData.initDataList([]);
    // A city without any operation: offers and redraws are skipped, and only the fields that are
    // set on it show.
    gameContext.mainCity = {};
    globalManager.notifyMsgListener([
      push('syncPlayerLog', { playerLog: log }),
      push('updateActiviytConfigInfo', { type: 80, endTime: 50 }),
      push('updateZeroMoneyBuy', { zeroMoneyBuyCityId: 12 }),
      push('updatePlayerTitle', { playerTitle: 5 }),
      push('updateFaithWing', { faithWingInfo: { userId: 9 } }),
      push('updateVipSupply', { vipSupplyRewardId: 8 }),
    ]);
    expect([summonVo.recruitGeneralTimes, summonVo.generalLogList]).toEqual([4, [7]]);
    expect([activeData.judgeActiveOnByType(80), activeData.activityInfoList]).toEqual([true, []]);
    expect(activeData.serverData).toMatchObject({ zeroMoneyBuyCityId: 12 });
    expect(gameContext.mainCity).toEqual({ updateZeroMoneyBuy: true, vipSupplyTuiSong: true });
    expect(gameRoleDataManager.roleVo).toMatchObject({
      playerTitle: 5,
      faithWingInfo: { userId: 9 },
      vipSupplyRewardId: 8,
    });
    Object.assign(activeData, { serverData, activityInfoList, dic });
  });
});

describe('progress of events', () => {
  const here = desk('late');

  test('has its place in the game, whichever the world tells of', () => {
    const { world } = here;
    // Each event known to the world is set, so that a single payment can bring progress of many
    // types.
    for (const type of known) setEvent(world, type, {});
    const payer = visit(world, 'late');
    payer.ask('recharge', { id: 1002 });
    const told = payer.received.filter(({ name }) => name === 'updateRechargeActivity');
    // Without messages the check for unbuilt events would pass for nothing.
    expect(told.length).toBeGreaterThan(10);
    vi.mocked(noteUnbuilt).mockClear();
    globalManager.notifyMsgListener(told.map(({ name, body }) => push(name!, body)));
    expect(noteUnbuilt).not.toHaveBeenCalled();
    globalManager.notifyMsgListener(push('updateRechargeActivity', { type: 999 }));
    expect(noteUnbuilt).toHaveBeenCalledWith('progress of event 999');
  });
});

test('a boss that fell unasked is played once', () => {
  const context = {};
  // whenLeft calls back at once here, so the fight starts within the delivery.
  const city = { fight: vi.fn(() => context), whenLeft: (call: () => void) => call() };
  gameContext.mainCity = city;
  // winResult 1 and then 0 are sent; only the first leads to a fight, to which fightType 166 is
  // added.
  for (const winResult of [1, 0])
    globalManager.notifyMsgListener(
      push('wildBossFight', { damage: 7, fightData: { fightResult: { winResult } } }),
    );
  expect(city.fight.mock.calls).toEqual([[{ fightType: 166, fightResult: { winResult: 1 } }]]);
  expect(context).toMatchObject({ resultData: { damage: 7 } });
});
