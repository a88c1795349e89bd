/*
 * Checks which offer buttons the city's bar shows, folds, lights and drops, on a bar instantiated
 * from its prefab with the game's tables loaded. A test usually fills the shared stores, calls
 * init or a refresh method, and reads the outcome through isShown, dot or the nodes that are
 * active. Time is one variable behind a mocked getCurTime, so a clock runs out when that variable
 * is raised. The stores outlive a test, so what it changes in them has to be put back, mostly in
 * afterEach.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import playerTitleData from '~/data/player/PlayerTitleData';
import RoleVo from '~/data/player/RoleVo';
import type { TablesRecord } from '~/data/rows';
import { useStores } from '~/data/stores';
import activeData from '~/data/stores/activeData';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import { Component, director, loadLayout, Node } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '~/ui/uicreator';
import activities from '~prefabs/scene/city/activities';
import { tables } from '../../world/tables';
import ControlAllActive from './ControlAllActive';

const { roleVo } = gameRoleDataManager;
/**
 * Never set back between tests, so end times are given relative to it, such as now + 5.
 */
let now = 1_000_000;
let bar: ControlAllActive;

beforeAll(async () => {
  await loadLayout();
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
});

// Stores looked up by name answer undefined, and level 60 is the starting point that single tests
// lower. The scene is handed to the director because director.step() is what drives the bar's
// schedule and lateUpdate.
beforeEach(() => {
  vi.spyOn(timeUtil, 'getCurTime').mockImplementation(() => now);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  useStores(() => undefined);
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 60, openDays: 100 });
  activeData.haveFirst = 1;
  const scene = activities.instantiate();
  bar = scene.getComponent(ControlAllActive)!;
  director.setScene(scene);
});

// The role, config and activeData are module objects shared by the tests, so they are restored by
// hand; restoreAllMocks only undoes the spies.
afterEach(() => {
  director.setScene(new Node('empty'));
  config.isCloseCharge = config.isAudit = false;
  activeData.initDataList();
  Object.assign(activeData, { haveFirst: 0, superRechargeId: 0, superRechargeEndTime: 0 });
  gameRoleDataManager.roleVo = roleVo;
  useStores();
  vi.restoreAllMocks();
});

const open = (...types: number[]) =>
  activeData.initDataList(types.map(type => ({ type, beginTime: 0, endTime: now, param: 0 })));
/**
 * The time jumps at once; the steps after it only give the bar's one-second schedule its chance to
 * notice.
 */
const pass = (seconds: number) => {
  now += seconds;
  for (let i = 0; i < 61; i++) director.step();
};
/**
 * Reads the nodes, so folded buttons are missing here, while isShown still answers true for them.
 */
const standing = () => bar.items.filter(({ node }) => node.active).map(({ node }) => node.name);

test.each([
  ['heroCall_btn', 17, false, 11, false],
  ['heroCall_btn', 18, false, 11, true],
  ['godRace_btn', 60, true, 66, false],
  ['godRace_btn', 60, false, 66, true],
  ['toStronger_btn', 29, false, 0, false],
  // What is still to come counts as off
  ['halfMonth_btn', 60, false, 0, false],
])('%s at level %i, charging closed %s, event %i: %s', (name, level, isCloseCharge, type, isThere) => {
  Object.assign(gameRoleDataManager.roleVo, { level });
  config.isCloseCharge = isCloseCharge;
  open(type);
  bar.init();
  expect(bar.isShown(name)).toBe(isThere);
});

// The row has seven places. With more buttons than that, six stay and the seventh place goes to
// the one that unfolds the rest, hence the length of 6. The collecting dot is worked out in
// lateUpdate, so a step must come before each look at it.
test('what finds no place in the row unfolds from it, and tells there that something waits', () => {
  open(16, 17, 30, 35, 62, 64, 66, 76, 83);
  bar.init();
  const row = standing();
  expect([row.length, row[0], bar.more.active]).toEqual([6, 'openQuizzes_btn', true]);
  director.step();
  const wasLit = bar.moreRed.active;
  bar.dot('gatePassAcivity_btn')!.active = true;
  director.step();
  expect([wasLit, bar.moreRed.active]).toEqual([false, true]);
  bar.unfold();
  director.step();
  expect([standing().slice(0, 6), standing().length > 9, bar.moreRed.active]).toEqual([row, true, false]);
  bar.fold();
  expect(standing()).toEqual(row);
});

// The ends lie 5 and 9 seconds ahead. After 6 seconds only the first is over; after 12 both are.
test('an offer goes when its time is over, also while it is folded away or the city is covered', () => {
  open(16, 17, 30, 62, 64, 66, 76, 78, 83);
  Object.assign(gameRoleDataManager.roleVo, { flySkyEndTime: now + 5, vipSupplyEndTime: now + 9 });
  bar.init();
  expect(standing()).not.toContain('flySky_btn');
  const offers = () => ['flySky_btn', 'vipSupply_btn'].map(bar.isShown);
  expect(offers()).toEqual([true, true]);
  pass(6);
  expect(offers()).toEqual([false, true]);
  // While the bar is inactive its schedule rests, so the second offer can only go through onEnable
  // once the bar is active again.
  bar.node.active = false;
  pass(6);
  bar.node.active = true;
  expect(offers()).toEqual([false, false]);
});

// The server is 1795 seconds old, 5 short of the half hour; 6 seconds later it is at 1801 and the
// two buttons change places.
test('once the first half hour is over, the first recharge is offered without a clock', () => {
  activeData.haveFirst = 0;
  gameRoleDataManager.roleVo.newServerTime = now - 1795;
  const offers = () => ['newSuitfirstFlush_btn', 'firstFlush_btn'].map(bar.isShown);
  bar.init();
  expect(offers()).toEqual([true, false]);
  pass(6);
  expect(offers()).toEqual([false, true]);
});

test.each([
  ['nothing was spent yet', 0, 60, 0, true],
  ['nothing was spent in time', 0, -1, 0, false],
  ['a draw was earned', 99_999, -1, 1, true],
  ['the next draw is still to be earned', 1, 60, 2, true],
  ['the next draw can no longer be earned', 1, -1, 2, false],
])('the limited purchase when %s', (_, spent, left, draw, isThere) => {
  // afterEach leaves this store alone, so the test keeps a copy and writes it back itself.
  const before = { ...wildBossData };
  Object.assign(wildBossData, {
    vipLimitEndTime: now + left,
    activityVipLimitBuyTotalMoney: spent,
    activityVipLimitBuyDrawId: draw,
  });
  vi.spyOn(modelData, 'getVipLimitBuyDraw').mockReturnValue({ 1: { id: 1, price: 100 } } as never);
  bar.init();
  expect(bar.isShown('vipLimitBuy_btn')).toBe(isThere);
  Object.assign(wildBossData, before);
});

// The first init has to show the carnival, since look calls gone only for a button that was shown.
// At the last init it is already off, so gone isn't called again and the new panel in the same
// field survives.
test("a carnival that ends takes its open panel with it, but not the half month's", () => {
  const panel = new Node('panel').addComponent(Component);
  const carnival = { days: 7, sevenUI: panel };
  useStores(name => (name === 'SevenCamivalData' ? carnival : undefined));
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  open(102);
  bar.init();
  carnival.days = 8;
  open();
  bar.init();
  expect([panel.isValid, toast.mock.calls.length, bar.isShown('halfMonth_btn')]).toEqual([false, 1, true]);
  carnival.sevenUI = new Node('half month').addComponent(Component);
  bar.init();
  expect(carnival.sevenUI.isValid).toBe(true);
});

// The next step is counted from the end of the last one, not from when that was noticed: 5 + 86400
// - 6 leaves 86399. Another 86401 seconds bring it to -2, and no step follows.
test('the super recharge goes on to its next step, and ends with the last', () => {
  Object.assign(activeData, { superRechargeId: 9, superRechargeEndTime: now + 5 });
  bar.init();
  pass(6);
  expect([activeData.superRechargeId, bar.superDiff, bar.isShown('oneRMBBtn')]).toEqual([10, 86_399, true]);
  pass(86_401);
  expect(bar.isShown('oneRMBBtn')).toBe(false);
});

test('who looks just after a clock has run out finds what follows, and the server is asked for it once', () => {
  const { titleId: id, date } = Object.values(tables.TitleGifts)[0]!;
  const gifts = { id, date, buyLog: '' };
  playerTitleData.initKingWelfareData({ ...gifts, endTime: now + 5 });
  Object.assign(activeData, { superRechargeId: 3, superRechargeEndTime: now + 5 });
  const ask = vi.spyOn(serviceProxy, 'getTitleGiftInfo').mockImplementation(() => {});
  const offers = () => {
    for (let i = 0; i < 3; i++) bar.init();
    return ['oneRMBBtn', 'zeroBuy_btn'].map(bar.isShown);
  };
  const seen = [offers()];
  // No director step here: init itself must find the ended clocks. It sets the stored end to 0
  // before calling over, so the repeated calls don't trigger it again.
  now += 6;
  seen.push(offers());
  const body = { ...gifts, endTime: now + 9 };
  // Plays the server's reply through the callback that the request was given.
  ask.mock.lastCall![0]!({ head: { cmd: 0, result: 1, sendTime: 0 }, body });
  seen.push(offers());
  playerTitleData.initKingWelfareData({ ...gifts, endTime: 0 });
  expect([seen, activeData.superRechargeId, ask.mock.calls.length]).toEqual([
    [
      [true, true],
      [true, false],
      [true, true],
    ],
    4,
    1,
  ]);
});

// A dot is asked for again only when the event object in activeData is another one or the memory
// of asking was dropped. totalRechargeRed() drops it, which makes two requests; with a value it
// just sets the dot.
test('however often all are looked at, the server is asked once, and again when a panel says so', () => {
  const ask = vi.spyOn(serviceProxy, 'getTotalRechargeActivityInfo').mockImplementation(() => {});
  open(63);
  for (let i = 0; i < 3; i++) bar.init();
  expect(ask).toHaveBeenCalledTimes(1);
  bar.totalRechargeRed();
  bar.totalRechargeRed(true);
  expect([ask.mock.calls.length, bar.dot('totalRecharge_btn')!.active]).toEqual([2, true]);
  // The new day's list
  open(63);
  bar.init();
  expect(ask).toHaveBeenCalledTimes(3);
});

// No init is needed, as dot finds the button among all activities, shown or not.
test('a dot of stages to jump over stays until it was seen', () => {
  const dot = bar.dot('jumpCopy_btn')!;
  dot.active = true;
  for (let i = 0; i < 3; i++) bar.refreshJumpCopy();
  const before = dot.active;
  bar.refreshJumpCopy(true);
  expect([before, dot.active]).toEqual([true, false]);
});
