/*
 * Checks the look-ups through `modelData`, the way callers reach them, against a small set of
 * tables. Before each test the fixture is loaded anew and the answers of `game` are put back, so
 * tests may replace either and run in any order. The first groups are tables of cases: a name, a
 * question and the expected answer. Later groups cover what needs several steps, such as new
 * tables, another channel or claimed boxes.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import modelData from '../modelData';
import type { TablesRecord } from '../rows';
import { game, useGame } from './game';

/** Rows of a fixture: only the columns that count. */
const table = (rows: Record<string | number, object>) =>
  Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id: Number(id), ...row }]));

/**
 * A function, so that each load gets fresh rows that no earlier test has touched. Several rows
 * exist to be left out: function 9 has no `show`, hero 1000 and equipment 32100 and 33000 must
 * stay out of the catalogue, and `keys` among the equipment isn't a row at all. Function 7 shares
 * its id with task 7 on purpose.
 */
const fixture = () =>
  ({
    FunctionOpens: table({
      7: { finishNum: 30, show: 1 },
      8: { finishNum: 10, show: 1 },
      9: { finishNum: 20 },
    }),
    Tasks: table({ 7: { type: 0 }, 1001: { type: 0 } }),
    Generals: table({
      1: { star: 7, spsort: 1, daysStart: 1, daysEnd: 5 },
      2: { star: 7, spsort: 9, daysStart: 1, daysEnd: 9 },
      3: { star: 2, spsort: 1, daysStart: 6, daysEnd: 9 },
      1000: { star: 7 },
    }),
    Equipments: {
      ...table({ 32099: { star: 5 }, 32100: { star: 5 }, 33000: { star: 5 }, 33001: { star: 5, suitId: 4 } }),
      keys: 'id',
    },
    GeneralIntensifys: table({
      1: { star: 7, intensifyLevel: 0 },
      2: { star: 7, intensifyLevel: 0, rarity: 2 },
      3: { star: 7, intensifyLevel: 1, returnRewardItems: '10001_5,20102_1' },
      4: { star: 7, intensifyLevel: 2, rarity: 0, returnRewardItems: '10001_7,' },
    }),
    EquipBreachs: table({
      1: { equipId: 30701, grade: 1, downGain: '2_20114_4,3_30701_1' },
      2: { equipId: 30701, grade: 2, downGain: '2_20114_8,3_30701_1' },
    }),
    EquipEnchantments: table({
      1: { equipXmlId: 30701, level: 1, needExp: 1234, needMaterials: '' },
      2: { equipXmlId: 30701, level: 2, needExp: 0, needMaterials: '2_20171_3' },
    }),
    Items: table({ 20174: { usePara: '10' }, 20175: { usePara: '100' }, 20176: { usePara: '1000' } }),
    MagicWeapons: table({ 53001: { star: 8 }, 53002: { star: 4 }, 53003: { star: 6 } }),
    MagicWeaponEnhances: table({ 1: { star: 7, level: 0 }, 2: { star: 7, level: 1 } }),
    MatrixStones: table({
      1: { title: 'b', level: 1, change: 1000 },
      2: { title: 'a', level: 1, change: 250 },
    }),
    CityRanks: table({ 1: { type: 1 }, 2: { type: 2 }, 3: { type: 3 }, 4: { type: 2 } }),
    OnhookMaps: table({ 10101: {}, 10102: {}, 10104: {} }),
    Charges: table({
      1: { channel: 'default', buyType: 1 },
      2: { channel: 'shop', buyType: 1, quickParam: 16 },
      3: { channel: 'shop', buyType: 2 },
    }),
    RechargeActivitys: table({
      1: { type: 5 },
      2: { type: 5, channel: 'shop' },
      3: { type: 5, channel: 'other' },
      4: { type: 90, needCharge: 60 },
    }),
    FieldGuides: table({
      100: { type: 1, needNum: 1 },
      101: { type: 1, needNum: 2 },
      106: { type: 1, needNum: 24 },
      111: { type: 2, needNum: 6 },
      112: { type: 2, needNum: 12 },
    }),
    PlayerLevels: table({
      1: { roleLevel: 1, skillExpend: '2_10001_50' },
      2: { roleLevel: 2, skillExpend: '2_10001_70' },
    }),
    Shops: table({ 1: { shopType: 2 }, 2: { shopType: 1 }, 3: { shopType: 2 } }),
    CorpsBosss: table({ 1: {}, 2: {} }),
    EquipmentStrengtheningCosts: table({
      1: { twoStarCost: 1 },
      2: { twoStarCost: 2 },
      3: { twoStarCost: 4 },
    }),
  }) as unknown as TablesRecord;

/**
 * Copied while the file loads, before any test calls `useGame`; taken later, it could hold the
 * answers of another test.
 */
const before = { ...game };
// Both steps are needed: one test loads empty tables, and others change the day, the channel or
// the collection.
beforeEach(() => {
  modelData.addData(fixture());
  useGame(before);
});
afterAll(() => {
  modelData.data = undefined;
});

/**
 * Takes unknown because some members return a row, a list or null depending on their arguments;
 * the cast holds only for lists.
 */
const ids = (rows: unknown) => (rows as { id: number }[]).map(row => row.id);
/**
 * The question is a function because the cases are listed while tests are being collected, when
 * `beforeEach` hasn't loaded the tables yet.
 */
type Case = [what: string, ask: () => unknown, answer: unknown];

describe('look-ups', () => {
  // A number and its text find the same row. Key -1 and a missing table give an empty record
  // through `byKey`, but a missing table gives undefined through `direct`. The name 'constructor'
  // must not reach what objects inherit.
  it.each<Case>([
    ['a row by number', () => modelData.getItemXmlInfo(20174)?.usePara, '10'],
    ['a row by text', () => modelData.getItemXmlInfo('20174')?.usePara, '10'],
    ['no row', () => modelData.getItemXmlInfo(1), undefined],
    ['the key -1', () => modelData.getItemXmlInfo(-1), {}],
    ['the key "-1"', () => modelData.getItemXmlInfo('-1'), {}],
    ['no table', () => modelData.getSkillXmlInfo(1), {}],
    ['no table, taken directly', () => modelData.getRelicById(1), undefined],
    ['a name that every object has', () => modelData.getItemXmlInfo('constructor'), undefined],
  ])('answer %s', (_, ask, answer) => expect(ask()).toEqual(answer));

  // Pins down each value that stands for "none", since callers test for it. Most of these tables
  // aren't in the fixture, so a missing table must answer like one without a match. `CorpsBosss`
  // has rows 1 and 2, and the unknown id 5 gives both.
  it.each<Case>([
    ['undefined', () => modelData.getGeneralLevelModel(7, 1), undefined],
    ['null', () => modelData.getCompoundsByTypeAndStar(1, 2), null],
    ['false', () => modelData.getPetLevelByStarAndLevel(7, 1), false],
    ['true', () => modelData.getInstancesConditionByChapterId(1), true],
    ['0', () => modelData.getMaxPointByType(1), 0],
    ['an empty list', () => modelData.getInstancesList(1), []],
    ['all rows', () => ids(modelData.getCorpsBosssByParam(5)), [1, 2]],
    ['an empty list for a title', () => modelData.getTitleGiftsByTitleId(1), []],
  ])('without a match answer %s', (_, ask, answer) => expect(ask()).toEqual(answer));

  // Some cases fix a limit. City ranks have types 1, 2, 3, 2, so asking for 2 stops at the 3 and
  // never reaches row 4. Maps 10101 and 10102 count, 10104 doesn't, as 10103 is missing. A rise
  // from 10 to 30 opens the function at 30 but not the one at 10, which was open before. Level 0
  // of a weapon is a real level, unlike a level left out.
  it.each<Case>([
    ['heroes without a rarity', () => modelData.getGeneralIntensifysByStarAndLevel(7, 0, 0)?.id, 1],
    ['rows that write it as 0', () => modelData.getGeneralIntensifysByStarAndLevel(7, 2)?.id, 4],
    ['heroes with one', () => modelData.getGeneralIntensifysByStarAndLevel(7, 0, 2)?.id, 2],
    ['a rarity without a row', () => modelData.getGeneralIntensifysByStarAndLevel(7, 0, 3), undefined],
    ['a text where the number counts', () => modelData.getEquipBreachModel('30701', '1')?.id, 1],
    ['a text where the type counts', () => modelData.getBreachByEquipId('30701' as never, 1), false],
    [
      'the next grade',
      () => modelData.getBreachByEquipId(30701, 1, true),
      expect.objectContaining({ id: 2 }),
    ],
    [
      'the grade before',
      () => modelData.getBreachByEquipId(30701, 2, false, true),
      expect.objectContaining({ id: 1 }),
    ],
    [
      'one level of a weapon',
      () => modelData.getMagicWeaByStarAndLevel(7, 0),
      expect.objectContaining({ id: 1 }),
    ],
    ['all levels of a weapon', () => ids(modelData.getMagicWeaByStarAndLevel(7)), [1, 2]],
    ['shops of a type', () => ids(modelData.getAllShopItemsByType(2)), [1, 3]],
    ['all shops', () => ids(modelData.getAllShopItemsByType()), [1, 2, 3]],
    ['the first shop of a type', () => modelData.getAllShopItemsByType(9, true), null],
    ['ranks up to the first greater type', () => ids(modelData.getCityRanksByType(2)), [2]],
    ['maps up to the first gap', () => modelData.getOnhookMapCountByMapId(101), 2],
    ['pieces of a suit', () => ids(modelData.getAllEquipBySuit(4)), [33001]],
    ['functions in order of level', () => ids(modelData.getAllFunctionOpenByShow()), [8, 7]],
    ['functions opened by a rise', () => ids(modelData.getFunctionOpenByLevel(10, 30)), [7]],
    ['stones by title', () => [...modelData.getMatrixStoneSep()], ['b', 'a']],
  ])('find %s', (_, ask, answer) => expect(ask()).toEqual(answer));

  // Strengthening from 1 to 3 adds the 2 and 4 of rows 2 and 3. Skills up to level 3 add 50 and
  // 70, the rows below it. Advancement adds 5 and 7 of item 10001, and the comma at the end of a
  // list adds nothing. Enchantment turns 1234 and the 100 at hand into 1334 experience: one item
  // of 1000, three of 100, three of 10; the remaining 4 is dropped, just as 9 alone gives no item.
  it.each<Case>([
    ['a rate of success', () => modelData.getStoneSuccessRate(1), '12.50'],
    [
      'the same with an agent',
      () => modelData.getStoneSuccessRate(1, { xmlInfo: { usePara: '5' } }),
      '17.50',
    ],
    ['coins for strengthening', () => modelData.getCostByNTAndStar(1, 3, 2), 6],
    ['coins for a star without a column', () => modelData.getCostByNTAndStar(1, 3, 8), 0],
    ['coins for skills', () => modelData.getGeneralLvCost(3), 120],
    [
      'what advancement took',
      () => modelData.getIntensifyLvCost(7, 2).dic,
      { 10001: { id: 10001, num: 12 }, 20102: { id: 20102, num: 1 } },
    ],
    [
      'what breakthroughs took',
      () => modelData.getEquipBreachCost(30701, 2).dic,
      { 20114: { id: 20114, num: 12 }, 30701: { id: 30701, num: 2 } },
    ],
    [
      'what enchantment took, largest items first',
      () => modelData.getEquipEnchantmentCost(30701, 2, 100).dic,
      {
        20171: { id: 20171, num: 3 },
        20174: { id: 20174, num: 3 },
        20175: { id: 20175, num: 3 },
        20176: { id: 20176, num: 1 },
      },
    ],
    ['experience too small for an item', () => modelData.getEquipEnchantmentCost(1, 1, 9).dic, {}],
  ])('work out %s', (_, ask, answer) => expect(ask()).toEqual(answer));
});

describe('game functions among the tasks', () => {
  // Id 7 is in both tables: the task has type 0 and the function asks for level 30, so type 3 and
  // order 30 prove that the function won.
  it('take the place of a task with their id, and read as tasks of type 3', () => {
    const row = { id: 7, type: 3, activityValue: 0, order: 30 };
    expect(modelData.getTasksById(7)).toMatchObject(row);
    // The same object, not an equal copy, whichever member is asked.
    expect(modelData.getFunctionOpen(7)).toBe(modelData.getTasksById(7));
    expect(modelData.getTasksById(5)).toBeUndefined();
    // Key -1 gives an empty record, so only the added columns remain. `toEqual` treats an
    // undefined `order` like an absent one.
    expect(modelData.getTasksById(-1)).toEqual({ type: 3, activityValue: 0, order: undefined });
  });

  // Comparing as text also checks the order of keys. The last load passes in data that already has
  // the functions among its tasks, so doing the merge twice must change nothing.
  it('are the same whether tables come as a record or as text', () => {
    const first = JSON.stringify(modelData.data);
    modelData.addData(JSON.stringify(fixture()));
    expect(JSON.stringify(modelData.data)).toBe(first);
    modelData.addData(modelData.data!);
    expect(JSON.stringify(modelData.data)).toBe(first);
  });
});

describe('new tables', () => {
  it('replace what was found in the old ones', () => {
    // Asks once before the tables change; without this call, an answer kept from the old tables
    // couldn't show up below.
    expect(modelData.getAllEquipBySuit(4)).toHaveLength(1);
    modelData.addData('{}');
    expect(modelData.getAllEquipBySuit(4)).toEqual([]);
    expect(modelData.getMaxPlayerLevel()).toBe(0);
  });
});

describe('the catalogue', () => {
  // Reduces each bucket to the count in its head followed by the ids of its rows: [2, 32099,
  // 33001] means two pieces, and [0] an empty bucket.
  const shape = (buckets: ReturnType<typeof modelData.getEquipsOrHerosByType>) =>
    buckets.map(([head, ...rows]) => [head.ba?.len, ...rows.map(({ vo }) => vo?.xmlInfo.id)]);

  it('deals by stars, highest first, and leaves hidden ids out', () => {
    // Day 5 lies before hero 3's first day, 6. Kind 2 then lists hero 2 alone, while kind 3 lists
    // all three, with hero 2 (`spsort` 9) ahead of hero 1 (`spsort` 1) and the two-star hero 3 in
    // the last bucket.
    useGame({ openDays: 5 });
    expect(shape(modelData.getEquipsOrHerosByType(1))).toEqual([[0], [0], [2, 32099, 33001], [0], [0], [0]]);
    expect(shape(modelData.getEquipsOrHerosByType(2))).toEqual([[1, 2], [0], [0], [0], [0], [0]]);
    expect(shape(modelData.getEquipsOrHerosByType(3))).toEqual([[2, 2, 1], [0], [0], [0], [0], [1, 3]]);
    expect(ids(modelData.getAllHeroInfo().map(({ xmlInfo }) => xmlInfo))).toEqual([1, 2, 3]);
  });

  it('has three grades of magic weapons, and says so when there is no such catalogue', () => {
    const weapons = modelData.getRelicsByType(4)?.map(([, ...rows]) => rows.map(({ vo }) => vo?.xmlInfo.id));
    // The weapons have 8, 6 and 4 stars in this order, though the table lists 8, 4, 6.
    expect(weapons).toEqual([[53001], [53003], [53002]]);
    const noCatalogue = vi.fn();
    useGame({ noCatalogue });
    expect(modelData.getRelicsByType(1)).toBeUndefined();
    expect(noCatalogue).toHaveBeenCalledTimes(1);
  });
});

describe('charges', () => {
  it('are those of the channel, or the default ones where it has none', () => {
    // For 'shop', the default charge 1 drops out entirely instead of being added. Recharge
    // activities work otherwise: row 1, which names no channel, stays beside the channel's own row
    // 2, and only row 3 of another channel goes.
    useGame({ channel: 'shop', rechargeLevel: 'shop' });
    expect(ids(modelData.getChargesByType(1))).toEqual([2]);
    expect(modelData.getQuickCharges('16')?.id).toBe(2);
    expect(ids(modelData.getRechargeActivitysByType(5))).toEqual([1, 2]);
    expect(Object.keys(modelData.getAllTotalRecharge())).toEqual(['4']);
    // No charge names this channel, so the default row 1 serves. Quick parameter 16 belongs to a
    // 'shop' row and is no longer found.
    useGame({ channel: 'elsewhere', rechargeLevel: 'default' });
    expect(ids(modelData.getChargesByType(1))).toEqual([1]);
    expect(modelData.getQuickCharges(16)).toBeNull();
    expect(ids(modelData.getRechargeActivitysByType(5))).toEqual([1]);
  });
});

describe('reward boxes of the collection', () => {
  // Each case gives the claimed boxes, then the expected state, box and claim. Box 111 belongs to
  // equipment, so the heroes still begin at 100. After 100, which needs 1, comes 101, which needs
  // 2 and has heroes 1 and 2. Box 106 ends the chain, so nothing is left to claim.
  it.each([
    ['begin with the first', [111], 2, 100, false],
    ['go on by need', [100], 2, 101, true],
    ['end with the last', [100, 106], 1, 106, false],
  ])('%s', (_, fieldGuideLogList, state, id, claimable) => {
    // The last one is not listed
    const owned = id === 100 ? [1000] : [1, 2, 1000];
    // Spreads the saved collection first, so the lists that this test doesn't name stay empty.
    useGame({ collection: { ...before.collection, fieldGuideLogList, generalLogList: owned } });
    expect(modelData.getFieldGuideByType(2)).toMatchObject({ state, fieldInfo: { id } });
    expect(modelData.getFieldGuideByType(2, true)).toBe(claimable);
  });
});
