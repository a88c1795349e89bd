/*
 * Tests bonds between heroes, the choice of assistants and the dots of hero contracts against
 * small hand-made tables. Before each test the tables, heroes, equipment, formation and assistants
 * are filled anew, so a test may change them freely. The stores are shared by the whole program,
 * so what was there before is kept at the top and put back at the end.
 */
import { afterAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { slots } from '~/data/bag/formation';
import { equips, heroes } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { TablesRecord } from '~/data/rows';
import assistantData from '~/data/stores/AssistantData';
import heroContractData from '~/data/stores/heroContractData';
import timeUtil from '~/data/timeUtil';
import { owner } from '~/data/vo/owner';
import gameContext from '~/ui/gameContext';

/**
 * Read before `beforeEach` replaces them, so that `afterAll` can put them back.
 */
const { assistants } = owner;
const { title } = gameRoleDataManager.roleVo;
const general = (id: number, partner: number[] = [], more = {}) => ({
  id,
  name: `h${id}`,
  star: 5,
  partner,
  ...more,
});
/**
 * Turns rows into a table by id, the shape in which the model data are held.
 */
const keyed = <Row extends { id: number }>(...rows: Row[]) =>
  Object.fromEntries(rows.map(row => [row.id, row]));
/**
 * Hero 11 has bonds 1, 2 and 5, which ask for hero 12, hero 13 and equipment 301. The zeros among
 * its partners are empty places. Hero 113 has 13 as its `srcId` and can stand in for it.
 */
const tables = {
  Generals: keyed(
    general(11, [1, 2, 0, 0, 5]),
    general(12, [3]),
    general(13),
    general(14),
    general(113, [], { srcId: 13 }),
  ),
  Equipments: { 301: { id: 301, type: 1 } },
  Partners: keyed(
    { id: 1, partner: 12 },
    { id: 2, partner: 13 },
    { id: 3, partner: 14 },
    { id: 5, partner: 301 },
  ),
  Configs: { 10042: { value: '1|1|9|9|9|9|9|9|9|9|9|9' }, 10307: { value: '10_2|20_5|30_5|40_5' } },
  Deeds: keyed(
    { id: 51001, group: 1, star: 4 },
    { id: 51002, group: 2, star: 5 },
    { id: 51003, group: 4, star: 5 },
  ),
  DeedEnhances: keyed({ id: 1, xmlId: 51003, enhanceLevel: 1, costNum: 2 }),
};

beforeEach(() => {
  // A fresh copy each time, so changes to rows can't leak into the next test.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  vi.spyOn(timeUtil, 'functionOpen').mockReturnValue({ isOpen: true, finishNum: 0 });
  owner.assistants = () => assistantData.helpBattleGeneralId;
  gameRoleDataManager.roleVo.title = 1;
  heroes.fill([
    { id: 1, generalXmlId: 11, status: 1 },
    { id: 2, generalXmlId: 12, status: 1 },
    { id: 3, generalXmlId: 113, status: 2 },
  ]);
  equips.fill([{ id: 9, equipmentId: 301 }]);
  // Heroes 11 and 12 stand in the formation, the first with equipment 301; 113 is only an
  // assistant.
  slots.fill([
    { location: 0, generalId: 1, equipment: [0, 9] },
    { location: 1, generalId: 2 },
  ]);
  assistantData.inithelpBattleGenera([0, 3]);
});
afterAll(() => {
  vi.restoreAllMocks();
  owner.assistants = assistants;
  gameRoleDataManager.roleVo.title = title;
  gameContext.mainCity = undefined;
  assistantData.inithelpBattleGenera([]);
  // Filling with nothing empties a store.
  for (const store of [heroes, equips, slots]) store.fill();
});

describe('bonds', () => {
  // Pairs of the one who completes a bond and the bond's id.
  const complete = () => assistantData.getAllFetter().map(({ heroVo, fetterVo }) => [heroVo.id, fetterVo.id]);

  test('are completed in the formation, from outside it, and by equipment once the hero is reborn', () => {
    // Hero 12 completes bond 1 from within the formation and 113 bond 2 from outside. Bond 3 lacks
    // hero 14, and bond 5 waits for the rebirth.
    expect(complete()).toEqual([
      [12, 1],
      [113, 2],
    ]);
    // With hero 11 reborn, the equipment it wears completes bond 5, which is listed under 11
    // itself.
    heroes.find(1)!.reincarnateLevel = 1;
    expect(complete().at(-1)).toEqual([11, 5]);
    const bonds = assistantData
      .getOneHeroAssistant(11)
      .map(({ fetterVo, isActive }) => [fetterVo.id, isActive]);
    expect(bonds).toEqual([
      [1, true],
      [2, true],
      [5, true],
    ]);
    // Hero 12 is the one whose bond asks for 14.
    expect(assistantData.getHelpHeroList(14).map(({ heroVo }) => heroVo.id)).toEqual([12]);
  });

  test('of another team come from its own heroes', () => {
    const [first, , helper] = heroes.list;
    // This team has only hero 11, helper 113 and no equipment. Bond 1 stays open although hero 12
    // stands in the player's own formation.
    const bonds = assistantData.getAllFetter([first!], [0, helper!], [[]]);
    expect(bonds.map(({ fetterVo }) => fetterVo.id)).toEqual([2]);
  });
});

test('of plain copies one is offered, of trained ones each', () => {
  // The ids run from 1 to 5: three copies of 13, then 113 and 14.
  heroes.fill([13, 13, 13, 113, 14].map((generalXmlId, at) => ({ id: at + 1, generalXmlId, level: 1 })));
  heroes.find(3)!.intensifyLevel = 1;
  const offered = assistantData.critprocessing(heroes.list, [heroes.find(5)!]);
  // The second is a plain copy of the first and drops out. The third is trained and stays, 113
  // counts as a kind of its own, and the fifth was passed as already taken.
  expect(offered.map(({ id }) => id)).toEqual([1, 3, 4]);
});

test('the dot calls while an open slot is empty and a hero is free', () => {
  // `false` is the answer that calls. Here a slot is empty, but every hero is in use, so it is
  // `true`.
  expect(assistantData.judgeAssistant()).toBe(true);
  heroes.add({ id: 4, generalXmlId: 14 });
  // Hero 4 is free and the first slot is empty, so now the dot calls.
  expect(assistantData.judgeAssistant()).toBe(false);
  // No slot is empty any more, though hero 4 is still free.
  assistantData.inithelpBattleGenera([3, 3]);
  expect(assistantData.judgeAssistant()).toBe(true);
  // The last slots open with the strength of the formation, whatever the server told of them
  assistantData.inithelpBattleGenera([3, 3, ...Array(11).fill(0)]);
  expect(assistantData.judgeAssistant()).toBe(true);
});

describe('hero contracts', () => {
  const cards = (xmlId: number, level: number, num: number, enhanceLevel = 0) => ({
    xmlId,
    level,
    num,
    enhanceLevel,
  });

  // Bond 51003 costs 2 to enhance, yet two cards light nothing and three do. Card 51002 has no
  // enhancement row, so even nine leave it dark.
  test.each([
    ['nothing held', [], []],
    ['one to activate', [cards(51001, 0, 2)], [0, 1]],
    ['one to enhance', [cards(51003, 1, 3)], [0, 4]],
    ['too few to enhance', [cards(51003, 1, 2)], []],
    ['an active one in a plain group', [cards(51002, 1, 9)], []],
  ])('lit dots with %s', (_, records, lit) => {
    heroContractData.initInfoList(records);
    // Turns the flags into the numbers of the lit groups. Group 0 is lit along with any other.
    expect(heroContractData.redList.flatMap((isLit, group) => (isLit ? group : []))).toEqual(lit);
  });

  test('list every kind, change in place and tell the city', () => {
    const refreshHeroDeed = vi.fn();
    modelData.addData({});
    heroContractData.initInfoList();
    modelData.addData(structuredClone(tables) as unknown as TablesRecord);
    gameContext.mainCity = { refreshHeroDeed };
    heroContractData.initInfoList([cards(51003, 1, 4, 1)]);
    // The one that is held comes first; the kinds without a record follow by id.
    expect(heroContractData.heroContractList.map(({ xmlId }) => xmlId)).toEqual([51003, 51001, 51002]);
    expect(heroContractData.getCanResolveList().length).toBe(3);
    // Taken before the change, so the new number on it shows that the entry was altered and not
    // replaced.
    const [plain] = heroContractData.getListByStar(1);
    heroContractData.addContractListData(cards(51001, 0, 1), undefined, true);
    expect([plain!.num, heroContractData.redList[0], refreshHeroDeed.mock.calls.length]).toEqual([
      1,
      true,
      2,
    ]);
    // Groups without a list of their own give an empty one, not `undefined`.
    expect([0, 8].map(group => heroContractData.getListByStar(group))).toEqual([[], []]);
  });
});
