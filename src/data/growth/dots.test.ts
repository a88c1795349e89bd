/*
 * Checks when stanceData lights a dot, that is, when the player could improve something in the
 * line-up. Before each test the tables, role, bag and stance are built anew so that nothing can be
 * gained: hero 1 stands in slot 0 at the player's own level, without means. A case then changes
 * one part of this state and asks stanceData again. The answers depend on all four together, so
 * what a case leaves out matters as much as what it gives.
 */
import { afterAll, beforeEach, describe, expect, test } from 'vitest';
import { equips, gems, heroes, items, magics, runes } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import RoleVo from '~/data/player/RoleVo';
import type { TablesRecord } from '~/data/rows';
import stanceData from '~/data/stanceData';
import type { StanceRecord } from '~/data/vo/records';
import ColorType from '~/ui/uiUtils/ColorType';

/**
 * Keys rows by their position, which also serves as id unless the row brings one.
 */
const listed = (rows: object[]) => Object.fromEntries(rows.map((row, at) => [at, { id: at, ...row }]));
/**
 * Keys rows by the id they bring.
 */
const keyed = (...rows: { id: number; [column: string]: unknown }[]) =>
  Object.fromEntries(rows.map(row => [row.id, row]));
/**
 * type2 runs through 1 to 3 with the id: 11 gives 1 + 2 = 3, 12 gives 1, 13 gives 2, and 14 gives
 * 3 again. Fields in `more` win over the defaults.
 */
const general = (id: number, more = {}) => ({
  id,
  name: `h${id}`,
  star: 7,
  generalRank: 7,
  type2: 1 + (id % 3),
  rarity: 0,
  ...more,
});

/** Nothing can be raised but what a case gives the means for. */
const tables = {
  Configs: {
    10037: { value: '0|0|9|9|9' },
    10043: { value: '0|0' },
    10060: { value: '0|0' },
    10061: { value: '0|9' },
  },
  FunctionOpens: keyed(...[13, 40, 46, 51].map(id => ({ id, finishNum: 1, days: 0, titles: 0 })), {
    id: 27,
    finishNum: 30,
  }),
  Generals: keyed(general(11), general(12), general(13, { generalRank: 8 }), general(14, { rarity: 2 })),
  GeneralLevels: listed([{ star: 7, level: 10, levelUpExp: 50 }]),
  PlayerLevels: listed(
    [0, 1, 2, 3, 4, 5].map(roleLevel => ({ roleLevel, skillExpend: `2_10001_${10 * roleLevel}` })),
  ),
  GeneralShields: listed([{ cost: '0' }, { cost: '0' }]),
  StarPowerNames: keyed({ id: 1 }, { id: 2 }),
  StarPowers: listed(
    [1, 2].flatMap(location =>
      [0, 1, 2].map(level => ({
        rarity: 0,
        location,
        level,
        unlock: '5_10|1_90',
        compound: `2015${location}_1`,
      })),
    ),
  ),
  Languages: { 5: { value: '英雄$$级' } },
  Equipments: keyed({ id: 31, star: 3, type: 1 }, { id: 32, star: 4, type: 1 }),
  EquipmentStrengtheningCosts: listed([0, 1, 2].map(() => ({ threeStarCost: 20 }))),
  Gems: keyed(
    { id: 60001, gemType: 1, level: 1, score: 1, attribute: '10022' },
    { id: 60009, gemType: 1, level: 9, score: 9, attribute: '10022' },
  ),
  Runes: keyed({ id: 81, star: 4, attribute: '10025' }, { id: 82, star: 5, attribute: '10025' }),
  Magics: keyed({ id: 86, type: 1, level: 1 }, { id: 87, type: 1, level: 2 }),
  GeneralAideSites: { 1: { id: 1, condition: [{ c: 1, p1: 60 }] } },
  Items: keyed({ id: 20151 }, { id: 20152 }),
};

/**
 * The record from before the tests, kept to be put back at the end; the tests themselves work on
 * new ones.
 */
const { roleVo } = gameRoleDataManager;
/**
 * Looks the record up at each call, because beforeEach replaces it.
 */
const role = (fields: object) => Object.assign(gameRoleDataManager.roleVo, fields);
/**
 * Hero 1 in slot 0 and two empty slots; `more` dresses slot 0 only.
 */
const stand = (more: Partial<StanceRecord> = {}) =>
  stanceData.initStanceList([
    { location: 0, generalId: 1, ...more },
    { location: 1, generalId: 0 },
    { location: 2, generalId: 0 },
  ]);

beforeEach(() => {
  // A copy, so that no test can change the rows of the next one.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  gameRoleDataManager.roleVo = new RoleVo();
  role({ level: 10, title: 1 });
  // Clears the bag first; the hero added below would otherwise be lost with it.
  packageData.matchLogin({});
  stanceData.initAideHeroVoList();
  heroes.add({
    id: 1,
    generalXmlId: 11,
    level: 10,
    status: 1,
    skillLevel: [1, 1],
    troopEquipLevel: [0, 0, 0, 0],
  });
  stand();
});
afterAll(() => {
  gameRoleDataManager.roleVo = roleVo;
  packageData.matchLogin({});
  stanceData.initStanceList();
});

// Slot 1 is open, but without a free hero it has nothing to offer.
test('nothing to gain, no dot', () => {
  expect([0, 1, 2].map(slot => stanceData.getOneGeneral(slot))).toEqual([false, false, false]);
  expect(stanceData.getAllStanceGeneral()).toBe(false);
});

/** Each case gives the player something, and names the test that lights for it. */
test.each<[string, () => void, () => boolean]>([
  [
    'experience for a hero below the player',
    () => role({ level: 11, generalExp: 50 }),
    () => stanceData.getOneGeneralLV(0),
  ],
  [
    'coins for a skill, at the price of the title',
    () => role({ title: 3, money: 30 }),
    () => stanceData.getOneGeneralSkill(0),
  ],
  [
    'a better hero',
    () => heroes.add({ id: 2, generalXmlId: 13, level: 1 }),
    () => stanceData.getOneGeneralBest(0),
  ],
  [
    'coins for equipment',
    () => {
      // The worn piece has three stars, so its strengthening costs 20, just the money given. Level
      // 49 is the last at which strengthening still has a dot.
      equips.add({ id: 3, equipmentId: 31, level: 1, status: 1 });
      stand({ equipment: [3] });
      role({ money: 20, level: 49 });
    },
    () => stanceData.getOneGeneralEquipMaster(0),
  ],
  [
    'equipment for an empty place',
    () => equips.add({ id: 3, equipmentId: 31, level: 1 }),
    () => stanceData.getOneGeneralEquipsJudge(0),
  ],
  [
    'a gem for an empty place',
    () => gems.add({ id: 3, xmlId: 60001, num: 1 }),
    () => stanceData.getOneGeneralGemBest(0),
  ],
  [
    'a gem that wakes a soul',
    () => {
      // The gem is already worn, so it is not the place that lights the dot but the soul still at
      // -1.
      gems.add({ id: 3, xmlId: 60009, num: 1, status: 1 });
      stand({ gem: [3], gemSoul: [-1] });
    },
    () => stanceData.getOneGeneralGemBest(0),
  ],
  [
    'a better rune',
    () => {
      // Four stars are worn and five lie free. The dot is asked for the slot and for the worn rune
      // itself.
      runes.add({ id: 3, xmlId: 81, num: 1, status: 1 });
      runes.add({ id: 4, xmlId: 82, num: 1 });
      stand({ rune: [3] });
    },
    () => stanceData.getOneGeneralRuneBest(0) && stanceData.getOnePosRuneRed(3, 0),
  ],
  [
    'better magic',
    () => {
      // Both are of type 1; the free one is a level higher.
      magics.add({ id: 3, xmlId: 86, num: 1, status: 1 });
      magics.add({ id: 4, xmlId: 87, num: 1 });
      stand({ magic: [3] });
    },
    () => stanceData.getOneMagicBest(0),
  ],
])('%s lights a dot, up to the main city', (_, give, test) => {
  // Dark before the gift, so it is the gift that lights it. The same dot must then show for the
  // slot and for the whole stance. Means are cut close: title 3 prices a skill at 10 * 3 = 30
  // coins, and that case gives 30.
  expect(test()).toBe(false);
  give();
  expect([test(), stanceData.getOneGeneral(0), stanceData.getAllStanceGeneral()]).toEqual([true, true, true]);
});

test('a free hero lights an open empty slot, never a closed one', () => {
  heroes.add({ id: 2, generalXmlId: 12, level: 1 });
  // Slots 1 and 2 are both empty and the same hero is free for both, so only the closed slot makes
  // the difference.
  expect([1, 2].map(slot => stanceData.getOneGeneral(slot))).toEqual([true, false]);
  expect(stanceData.getOneGeneralBest(2)).toBe(false);
});

test.each([
  [49, true],
  [50, false],
])('at level %i strengthening has a dot: %s', (level, has) => {
  equips.add({ id: 3, equipmentId: 31, level: 1, status: 1 });
  // Money is plentiful, which leaves the level as the only thing that decides.
  role({ level, money: 999 });
  expect(stanceData.getOneGeneralEquipIntensify([0, 3])).toBe(has);
});

test('puts on the best of each kind at once', () => {
  equips.add({ id: 3, equipmentId: 31, level: 1, status: 1 });
  stand({ equipment: [3, 0] });
  // The worn piece is the best there is, so nothing is to be put on.
  expect(stanceData.getOneGeneralEquips(0)).toEqual([]);
  equips.add({ id: 4, equipmentId: 32, level: 1 });
  // The list holds ids from the bag, not from the table: piece 4, with four stars, replaces the
  // one with three. With `true` the method only tells whether there is such a piece.
  expect([stanceData.getOneGeneralEquips(0), stanceData.getOneGeneralEquips(0, true)]).toEqual([[4], true]);
});

test.each([
  [3, false],
  [4, true],
])('%i equal gems make a better one: %s', (num, can) => {
  // One stack whose number counts: four gems make the next, three don't.
  gems.add({ id: 3, xmlId: 60001, num });
  expect(stanceData.getGeneralGemCanCompose()).toBe(can);
});

test('a shield that is free waits for its function', () => {
  // The shield costs nothing, so at level 10 only the function that opens at 30 holds it back.
  expect(stanceData.getOneGeneralShield(0)).toBe(false);
  role({ level: 30 });
  expect(stanceData.getOneGeneralShield(0)).toBe(true);
  // Slot 1 has no hero to carry a shield.
  expect(stanceData.getOneGeneralShield(1)).toBe(false);
});

describe('star power', () => {
  const hero = () => heroes.find(1)!;
  // Runs after the outer setup. Level 90 meets "1_90" and the hero's level 10 meets "5_10", so
  // both conditions of a bead hold.
  beforeEach(() => role({ level: 90 }));

  test('passes over a bead at its top', () => {
    // The first bead stands at 2, the highest level in the table. Nine of its item 20151 therefore
    // light nothing, while a single 20152 for the second bead does.
    hero().starForceBead = [2, 0];
    items.add({ itemId: 20151, num: 9 });
    expect(stanceData.getStarPowerRed(0)).toBe(false);
    items.add({ itemId: 20152, num: 1 });
    expect(stanceData.getStarPowerRed(0)).toBe(true);
  });

  test('writes its conditions into labels', () => {
    // Plain objects with the two fields that are written: the text and the node's colour.
    const labels = [0, 1].map(() => ({ string: '', node: { color: 0 } }));
    const power = { id: 1, name: '', icon: '' };
    expect(stanceData.getOneStarPowerState(hero(), power, labels, 0, 80)).toBe(false);
    // The rule "5_10" puts 10 where the words have $$, and the hero's level meets it. The rule
    // "1_90" has no words in the table, so the bare number remains, red because the level passed
    // is 80.
    expect(labels.map(({ string, node }) => [string, node.color])).toEqual([
      ['英雄10级', ColorType.TAVRIN_GREEN],
      ['90', ColorType.TAVRIN_RED],
    ]);
    // Without a level passed, the player's own 90 counts and both conditions hold.
    expect(stanceData.getOneStarPowerState(hero(), power, undefined, 0)).toBe(true);
    expect(stanceData.getOneStarPowerState(hero(), power, undefined, 9)).toBe(false);
  });
});

test('an aide is missed once its site is open', () => {
  // Free from the start, yet without effect while the site waits for level 60.
  heroes.add({ id: 2, generalXmlId: 14, level: 1 });
  expect(stanceData.getAideRed()).toBe(false);
  role({ level: 60 });
  expect(stanceData.getAideRed()).toBe(true);
  stanceData.initAideHeroVoList([2]);
  expect(stanceData.getAideRed()).toBe(false);
  // The same general once more, but awakened: the place is filled, and the dot returns for the
  // better hero.
  heroes.add({ id: 3, generalXmlId: 14, level: 1, awakenLevel: 1 });
  expect(stanceData.getAideRed()).toBe(true);
});

// The result is the level itself, not its position: in [4, 2, 6] it is 2, though that stands at
// index 1. A level of 0 counts like any other, and an empty list gives -1.
test.each([
  [[3, 0, 5], 0],
  [[4, 2, 6], 2],
  [[], -1],
])('the lowest of %j is %i', (levels, lowest) => expect(stanceData.getHeroLimitLevel(levels)).toBe(lowest));
