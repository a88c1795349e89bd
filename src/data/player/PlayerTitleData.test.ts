/*
 * Checks the dots and texts that the shared title data derives from tables, bag and heroes. Each
 * test starts from the same small tables and a stock that just pays for the first hero fete, and
 * the cases then change one thing. As the stores are shared by the whole program, they are emptied
 * at the end.
 */
import { afterAll, beforeEach, describe, expect, test } from 'vitest';
import Lang from '~/words/Lang';
import { equips, heroes } from '../bag/stores';
import modelData from '../modelData';
import packageData from '../packageData';
import type { TablesRecord } from '../rows';
import { useStores } from '../stores';
import playerTitleData from './PlayerTitleData';

beforeEach(() => {
  modelData.addData({
    Generals: {
      11: { id: 11, star: 7, rarity: 1 },
      12: { id: 12, star: 7, rarity: 2 },
      13: { id: 13, star: 7 },
    },
    Items: { 20001: { id: 20001 } },
    Fetes: {
      1: { id: 1, type: 1, lv: 1, cost: '2_20001_5', cost2: '1_2,2_1' },
      2: { id: 2, type: 1, lv: 2, cost: '2_20001_50', cost2: '1_2' },
      30: { id: 30, type: 1, lv: 31, cost: '', cost2: '' },
    },
    ActivityElevens: { 1: { id: 1 }, 2: { id: 2 }, 3: { id: 3, isBigBox: 1 } },
  } as unknown as TablesRecord);
  equips.fill();
  packageData.initItemList([{ itemId: 20001, num: 5 }]);
  // Two copies of hero 11 and one of 12 match the '1_2,2_1' of the first fete: two of rarity 1,
  // one of rarity 2. Removing id 3 takes the only hero of rarity 2. Equipment has no fete row
  // here, so only the hero fete can light the dot.
  heroes.fill([11, 11, 12, 13].map((generalXmlId, at) => ({ id: at + 1, generalXmlId })));
  playerTitleData.initFeteMsg(0, 0);
});
afterAll(() => {
  for (const store of [equips, heroes]) store.fill();
  packageData.initItemList();
  Object.assign(playerTitleData, { heroFeteLv: 0, equipFeteLv: 0, doubleElevenData: {} });
});

describe('a fete can be raised', () => {
  test.each([
    ['with its items and heroes', () => {}, true],
    ['not without the items', () => packageData.initItemList([{ itemId: 20001, num: 4 }]), false],
    ['not without one rarity', () => heroes.remove(3), false],
    ['not with heroes in use', () => heroes.add({ id: 1, generalXmlId: 11, status: 1 }), false],
    ['at the price of its next level', () => playerTitleData.initFeteMsg(1, 0), false],
    ['not beyond the top', () => playerTitleData.initFeteMsg(30, 30), false],
  ])('%s', (_, change, isLit) => {
    change();
    expect(playerTitleData.refreshMainFairyDeadRed()).toBe(isLit);
  });
});

test('attributes are named, rates with their decimals', () => {
  const attributes = { phyAtk: 120, hitRat: 0.155, unknown: 3 };
  const name = [Lang[100019], Lang[100023]];
  // `unknown` gets no line at all. The rate 0.155 becomes 15.5% with the one decimal that is the
  // default, and 16% with none.
  expect(playerTitleData.attrBreak(attributes)).toEqual({ name, num: [120, '15.5%'] });
  expect(playerTitleData.attrBreak(attributes, 0).num).toEqual([120, '16%']);
});

test('the double eleven calls from the first sign-in of the day until it was seen, while something shown can be bought', () => {
  let isFirst = false;
  // The stub reads `isFirst` when it is called, so changing the variable later is enough to change
  // the answer.
  useStores(name => (name === 'TaskData' ? { judgeIsFirstInGame: () => isFirst } : undefined));
  const lit = (info?: { id: number; canGet: number; people: number }[]) => {
    playerTitleData.doubleElevenData = info ? { info } : {};
    return playerTitleData.setDoubleElevenMainRed();
  };
  const entry = (id: number, canGet: number) => ({ id, canGet, people: 0 });
  const goods = [entry(1, 1), entry(2, 0)];
  expect(lit(goods)).toBe(false);
  isFirst = true;
  // Nothing loaded gives no dot. Nor does entry 3, though it can be bought: its row has `isBigBox`
  // and isn't among those shown. Entry 2 is shown and its `canGet` isn't 1, so it lights the dot.
  expect([lit(), lit([entry(1, 1), entry(3, 0)]), lit(goods)]).toEqual([false, false, true]);
  // The line was lost
  isFirst = false;
  expect(lit(goods)).toBe(true);
  playerTitleData.seeGroups();
  expect(lit(goods)).toBe(false);
  useStores();
});
