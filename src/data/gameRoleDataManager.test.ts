/*
 * Exercises the role manager through login answers: which zones count as the player's own, when
 * charging opens, and what the platform is told. Manager, config, host, stores and clock are
 * shared by all tests, so each change is undone after every test.
 */
import { afterEach, expect, test } from 'vitest';
import config from '~/boot/config';
import { HandClock, useClock } from '~/engine/clock';
import gameRoleDataManager from './gameRoleDataManager';
import { useStores } from './stores';

/**
 * Copied before any test runs; `afterEach` writes these values back onto the same manager object.
 */
const before = { ...gameRoleDataManager };
const { evn, isCloseCharge } = config;
const server = (zoneid: number | string) => ({ zoneid, name: `s${zoneid}`, ip: '', port: 0, state: 1 });

afterEach(() => {
  Object.assign(gameRoleDataManager, before);
  Object.assign(config, { evn, isCloseCharge });
  globalThis.gameHost = undefined;
  useStores();
  useClock();
});
const enter = (body: object) =>
  gameRoleDataManager.initUser({ head: { cmd: 102, result: 1, sendTime: 0 }, body });

test('zones are the same as numbers and as text, and when merged', () => {
  enter({ subServerIds: [7, 8] });
  // The own zone is text and the other a number, so both lookups must match across types; 7 counts
  // as the same server only through `subServerIds`.
  Object.assign(gameRoleDataManager, { serverInfo: server('120'), serverList: [server('120'), server(7)] });
  expect([120, '120', '7', 9].map(zone => gameRoleDataManager.getIsSameServer(zone))).toEqual([
    true,
    true,
    true,
    false,
  ]);
  expect(['7', 120, 9].map(zone => gameRoleDataManager.getNameByServerId(zone))).toEqual([
    's7',
    's120',
    undefined,
  ]);
});

// Each row after the first breaks one condition. Level 10 and VIP 1 equal the limits, so reaching
// them is enough.
test.each([
  ['far enough', 120, { level: 10, vipLv: 1 }, 'wx', 0, true],
  ['a level too low', 120, { level: 9, vipLv: 1 }, 'wx', 0, false],
  ['a VIP level too low', 120, { level: 10, vipLv: 0 }, 'wx', 0, false],
  ['the zone of reviews', 1998, { level: 10, vipLv: 1 }, 'wx', 0, false],
  ['another platform', 120, { level: 10, vipLv: 1 }, 'qq', 0, false],
  ['the switch is off', 120, { level: 10, vipLv: 1 }, 'wx', 1, false],
])('charging opens: %s', (_, zone, role, platform, is_switch, isOpen) => {
  enter(role);
  Object.assign(gameRoleDataManager, { serverInfo: server(zone), payLevel: 10, payVipLv: 1 });
  // Starts closed, so the first row passes only if the call really opens charging.
  config.isCloseCharge = true;
  globalThis.gameHost = { sdkConfig: { platform }, is_switch };
  gameRoleDataManager.setIOSSwitch();
  expect(config.isCloseCharge).toBe(!isOpen);
});

test('one platform hears of the role at once, and of a new one a little later', () => {
  const clock = new HandClock();
  useClock(clock);
  const told: unknown[] = [];
  useStores(() => ({
    getCity: () => {},
    setOutLineEnable: () => {},
    reportInfo: (event: string) => told.push(event),
  }));
  // No host is set yet, so this entry reports nothing.
  enter({ userName: '' });
  globalThis.gameHost = { sdkConfig: { platform: 'qq' } };
  enter({ userName: '甲' });
  // Nothing is added for the named role in this time; only the nameless one that follows leads to
  // 'create', 200 later.
  clock.advance(200);
  enter({ userName: '' });
  expect(told).toEqual(['enter', 'enter']);
  clock.advance(200);
  expect(told).toEqual(['enter', 'enter', 'create']);
});
