/*
 * Checks which tabs each hub lists for given events, role and switches, and how a hub treats its
 * page, a new day and another hub above it. The clock stands still at NOW, and pages are replaced
 * by a small one that records its closing. Config, role, stores and open events are shared by all
 * tests, so they are put back after each.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import RoleVo from '~/data/player/RoleVo';
import type { TablesRecord } from '~/data/rows';
import { tellNewDay } from '~/data/server/newDay';
import { useStores } from '~/data/stores';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import { addPrefabs, Component, director, loadLayout, Node, prefab } from '~/engine';
import gameContext from '~/ui/gameContext';
import { column } from '~/ui/kit';
import type { OpenerName } from '~/ui/openers';
import uicreator from '~/ui/uicreator';
import tabCell from '~prefabs/cell/tabCell';
import { tables } from '../../../world/tables';
import EventHub, { hubPage } from './EventHub';
import eventHubs, { type HubName } from './eventHubs';

const NOW = 1_000_000;
const { roleVo } = gameRoleDataManager;
/**
 * Gets one entry per closed page; the tests read its length as a running count.
 */
const ended: string[] = [];

class Page extends Component {
  init(): void {}
  afterClose(): void {
    ended.push('page');
  }
}
/**
 * These tabs have no condition of their own, so which are listed follows from the events that are
 * open.
 */
class Hub extends EventHub {
  readonly tabs = [5, 7, 9].map(type => ({ type, page: 'showBreakEggUI' as OpenerName }));
}

beforeAll(async () => {
  await loadLayout();
  // Cloned, so that nothing done to the data here reaches the imported tables.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  addPrefabs({ 'cell/tabCell': tabCell });
});
afterAll(() => {
  modelData.data = undefined;
});

beforeEach(() => {
  vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(NOW);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => {
  director.setScene(new Node('empty'));
  // Restoring mocks undoes only spies; these switches are assigned directly and would leak into
  // the next test.
  Object.assign(config, { isCloseCharge: false, isAudit: false });
  activeData.initDataList();
  activeData.serverData = {};
  gameRoleDataManager.roleVo = roleVo;
  ended.length = 0;
  useStores();
  vi.restoreAllMocks();
});

/**
 * Replaces the whole list of events: whatever was open before and isn't named is over. The end
 * lies 9 past the fixed clock.
 */
const open = (...types: number[]) =>
  activeData.initDataList(types.map(type => ({ type, beginTime: 0, endTime: NOW + 9, param: 0 })));

const funds = (first: number, second: number) => ({
  RechargeInfo: { superFund1EndTime: first, superFund2EndTime: second },
});
const gift = { totalSpecialId: 6101 };

// The expected string also checks the order, which is that of the hub's list and not of the
// events: 5, 7, 9 gives 7 5 9.
test.each<[HubName, events: number[], role: object, shown: string, more?: object, switches?: object]>([
  ['active', [5, 7, 9, 66], { openDays: 3 }, '7 5 9 41 40 64'],
  ['active', [], { openDays: 7 }, '12 41 40 64'],
  // One fund is over, the other was never bought; then both are over
  ['active', [], { openDays: 1 }, '41 40 64', funds(NOW - 5, 0)],
  ['active', [], { openDays: 1 }, '41 40', funds(NOW - 5, NOW)],
  ['active', [5, 9], { openDays: 9 }, '', {}, { isCloseCharge: true }],
  ['active', [5, 9], { openDays: 9 }, '41 40 64', {}, { isAudit: true }],
  ['recharge', [82, 70, 75], { openDays: 1 }, '70 82'],
  ['recharge', [61], { level: 29 }, ''],
  ['recharge', [61], { level: 30 }, '61'],
  ['recharge', [], { openDays: 14 }, '54', { HeroKingData: { getHeroKingGiftState: () => true } }],
  ['recharge', [70], {}, '', {}, { isCloseCharge: true }],
  ['shop', [81, 60], { openDays: 6 }, '60 81'],
  ['shop', [15, 8, 79], { openDays: 7 }, '15 8 41 79'],
  ['shop', [15, 8, 79], { openDays: 7 }, '8 41', {}, { isCloseCharge: true }],
])('the hub %s with events %j for a role %j: %s', (name, events, role, shown, more = {}, switches = {}) => {
  // Later objects win: a row that names only openDays keeps level 60, and one that names only
  // level keeps day 1.
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { level: 60, openDays: 1 }, role);
  Object.assign(config, switches);
  // A store that the row doesn't name is undefined, as if nothing had been told yet.
  useStores(store => (more as Record<string, object>)[store]);
  activeData.serverData = gift;
  open(...events);
  expect(eventHubs.open(name).join(' ')).toBe(shown);
});

test('a page ends with its tab and with its hub, and closing it closes the hub', () => {
  // The hub passes its panel first, so the page lands where a real one would and can be counted
  // there.
  vi.spyOn(uicreator, 'showBreakEggUI').mockImplementation(place => {
    place.addChild(prefab(Page, column({})).instantiate());
  });
  useStores(() => undefined);
  open(5, 7);
  const closed = vi.fn();
  const node = hubPage(Hub, '').instantiate();
  const hub = node.getComponent(Hub)!;
  // Comes before the node enters the scene, because start reads the type: 7 opens the second tab
  // instead of the first.
  hub.init(7, closed);
  director.scene.addChild(node);
  director.step();
  const tabs = () => hub.strip.tabs.map(({ type }) => type).join();
  expect([tabs(), hub.strip.chosen, hub.otherPanel.children.length]).toEqual(['5,7', 7, 1]);
  hub.strip.choose(5);
  expect([ended, hub.type, hub.otherPanel.children.length]).toEqual([['page'], 5, 1]);

  // The shown tab opens anew with the day; one whose event is over gives way to the first
  open(5, 9);
  tellNewDay();
  // Tab 5 stays chosen, yet its page was closed and opened again, which makes the second entry.
  expect([ended.length, tabs(), hub.type]).toEqual([2, '5,9', 5]);
  open(9);
  tellNewDay();
  // Event 5 has left the list, so the hub drops its type and the strip falls to the first tab
  // left, 9.
  expect([ended.length, tabs(), hub.type]).toEqual([3, '9', 9]);

  // Closes the page, not the hub: the hub's node must go with it, and the opener's callback must
  // run just once.
  gameContext.closePanel(hub.otherPanel.children[0]!);
  expect([node.isValid, ended.length, closed.mock.calls.length]).toEqual([false, 4, 1]);
});

test('the tabs of a hub are looked at again when another one has closed above it', () => {
  vi.spyOn(uicreator, 'showBreakEggUI').mockImplementation(() => {});
  useStores(() => undefined);
  open(5, 7);
  const [lower, upper] = [1, 2].map(() => {
    const node = hubPage(Hub, '').instantiate();
    director.scene.addChild(node);
    // Starts the lower hub before the upper one exists, so that the upper finds it as the one
    // below.
    director.step();
    return node.getComponent(Hub)!;
  });
  // Set only after both have started, so that earlier refreshes aren't counted.
  const look = vi.spyOn(lower!, 'refreshItem');
  upper!.node.destroy();
  expect(look).toHaveBeenCalledOnce();
  // The second call comes through `follow`, which a hub keeps up while another lies above it or
  // has gone.
  activeData.refreshMainCityRed();
  expect(look).toHaveBeenCalledTimes(2);
  // With no hub below, the shared reference is emptied and doesn't keep a destroyed one.
  lower!.node.destroy();
  expect(activeData.activeUI).toBeUndefined();
});
