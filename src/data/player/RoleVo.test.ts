/*
 * Drives a fresh role through logins, currency changes and level changes, and checks both its
 * fields and the displays it redraws. The main city and the stores are replaced by mocks: `city`
 * records redraws, `spent` records which store was told of spent diamonds. Both are cleared after
 * each test, along with the global state that the role reads.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import type { loginBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import Lang from '~/words/Lang';
import ItemXmlId from '../ItemXmlId';
import modelData from '../modelData';
import type { TablesRecord } from '../rows';
import { useStores } from '../stores';
import activeData from '../stores/activeData';
import RoleVo from './RoleVo';

const { dic } = activeData;
const names = ['Money', 'Gold', 'Lv'].map(name => `refreshRole${name}`);
const city = Object.fromEntries(
  [...names, 'refreshCapacity', 'refreshVip', 'refreshGeneralRed'].map(name => [name, vi.fn()]),
);
const spent = vi.fn();
let role: RoleVo;

/** The displays that were refreshed since the last question. */
function refreshed(): string[] {
  // The names come in the order of the keys of `city`, not in that of the calls, so expected lists
  // must follow that order. Asking also clears the counts.
  const called = Object.keys(city).filter(name => city[name]!.mock.calls.length);
  for (const display of Object.values(city)) display.mockClear();
  return called;
}

beforeEach(() => {
  role = new RoleVo();
  gameContext.mainCity = city;
  // Every store name gets a stub that reports its own name, so a call shows which store was meant.
  useStores(name => ({ updateConsumeTotal: (amount: number) => spent(name, amount) }));
});
afterEach(() => {
  useStores();
  activeData.dic = dic;
  gameContext.mainCity = undefined;
  config.isAudit = false;
  spent.mockClear();
  refreshed();
});

describe('a login', () => {
  test('overwrites what the platform knows; where the server has nothing, the role keeps its own', () => {
    role.setPlatformInfo({ coins: 900, level: 7, corpsName: '旧', corpsId: 4, bindCode: 'b' });
    // Coins and title take the 0, so the 900 is gone, while the empty legion fields count as
    // nothing told and keep '旧' and 4. `lastGold` starts at the 50 diamonds, so that they don't
    // count as a change later.
    role.setPlayerInfo({ coins: 0, diamond: 50, title: 0, level: 8, corpsName: '', corpsId: 0 });
    expect(role).toMatchObject({ money: 0, gold: 50, lastGold: 50, title: 0, level: 8 });
    expect(role).toMatchObject({ corpsName: '旧', corpsId: 4, bindCode: 'b' });
  });

  test('tells "none" in the ways that panels ask for', () => {
    const none = { headIcon: 0, faithWingFlag: 0, slaveHaveSos: 0, playerCreateTime: 0 };
    role.setPlayerInfo({ ...none, playerLog: { realNameReward: false } } as Partial<loginBack>);
    expect(role).toMatchObject({ headIcon: 38, faithWingFlag: -1, slaveHaveSos: -1, playerCreateTime: '0' });
    expect([role.realNameReward, role.corpsName, role.faithWingInfo]).toEqual([false, Lang[100112], 0]);
  });

  test('brings a later state in place, down to 0, and redraws only what differs', () => {
    role.setPlayerInfo({ coins: 5, diamond: 50, prestige: 3, capacity: 10, vipLv: 2, corpsId: 4, title: 3 });
    // Unlike a first login, this takes 0 for prestige and legion as well. Coins and VIP level are
    // equal in both replies, so their displays stay untouched; only diamonds (50 to 0) and
    // capacity (10 to 12) are redrawn.
    role.matchLogin({ coins: 5, diamond: 0, prestige: 0, capacity: 12, vipLv: 2, corpsId: 0, title: 4 });
    expect(role).toMatchObject({ money: 5, gold: 0, prestige: 0, capacity: 12, corpsId: 0, title: 4 });
    expect(refreshed()).toEqual(['refreshRoleGold', 'refreshCapacity']);
  });

  test.each([
    [true, 0],
    [false, 1],
  ])(
    'where the opening story is skipped (%s) no first battle is left, nor comes back later',
    (skips, left) => {
      config.isExploitMode = skips;
      role.setPlayerInfo({ firstBattle: 1 });
      role.matchLogin({ firstBattle: 1 });
      // `afterEach` doesn't reset this flag, so it is cleared here, before the check that could
      // fail.
      config.isExploitMode = false;
      expect(role.firstBattle).toBe(left);
    },
  );
});

describe('currencies', () => {
  test('change one by one; ids that are none are passed over', () => {
    role.syncPlayerAttr([
      { itemId: ItemXmlId.LIVENESS, num: 4 },
      { itemId: 20001, num: 9 },
      { itemId: ItemXmlId.SUPERSTONE, num: 6 },
    ]);
    // Item 20001 is no currency and is skipped without stopping the loop, so the stone after it
    // still arrives. Neither of the two currencies has a display to redraw.
    expect([role.troops, role.superStone, refreshed()]).toEqual([4, 6, []]);
    role.syncPlayerAttr([{ itemId: ItemXmlId.HERO_EXP, num: 4 }]);
    expect([role.generalExp, refreshed()]).toEqual([4, ['refreshGeneralRed']]);
  });

  test('diamonds that go are told once to each open spending event', () => {
    // Of the open types only 66 is among the spending activities. Type 9 isn't one, and 58 and 76
    // aren't open, so a single store is told.
    activeData.initDataList([66, 9].map(type => ({ type, beginTime: 0, endTime: 0, param: 0 })));
    role.setPlayerInfo({ diamond: 100 });
    // From 100, the drop to 70 tells 30. The rise to 170 tells nothing but moves the mark, the
    // repeated 170 is no change, and 150 tells 20.
    for (const num of [70, 170, 170, 150]) role.syncPlayerAttr([{ itemId: ItemXmlId.GOLD, num }]);
    expect(spent.mock.calls).toEqual([
      ['TheGodsRaceData', 30],
      ['TheGodsRaceData', 20],
    ]);
  });
});

test('the emblem bag grows with the VIP level', () => {
  modelData.addData({
    Configs: { 10164: { value: '30' } },
    Vips: { 0: { emblemBackpack: 0 }, 3: { emblemBackpack: 15 } },
  } as unknown as TablesRecord);
  expect(role.getVipEmblemBackpack()).toBe(30);
  // The first question has already cached the row of VIP level 0; the new level must replace it to
  // give 30 + 15 = 45. Power 0 equals the present capacity, so only the VIP display is redrawn.
  role.syncPlayerInfo({ level: 2, power: 0, vipLv: 3 });
  expect([role.getVipEmblemBackpack(), refreshed()]).toEqual([45, ['refreshVip']]);
});
