/*
 * Checks the growth records against a small set of made-up tables, loaded afresh before each test.
 * Small builders turn plain records into value objects, and `row` packs a record, a function that
 * makes the thing and the expected values into one table line. Three tables of cases then ask for
 * level and top, for the refund, and for whether a given player can take the next step. A last
 * test makes sure that previews work on copies. The expected numbers are worked out from the
 * tables here, so a change to a row can break cases far below it.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import type { TablesRecord } from '~/data/rows';
import EquipVo from '~/data/vo/EquipVo';
import HeroContractVo from '~/data/vo/HeroContractVo';
import HeroVo from '~/data/vo/HeroVo';
import MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import RelicVo from '~/data/vo/RelicVo';
import RuneVo from '~/data/vo/RuneVo';
import TeamVo from '~/data/vo/TeamVo';
import { canGrow, type Growth, growth, type Keeper, withHero } from '.';

const { MONEY, GOLD, HERO_EXP, CONTRACTEXP } = ItemXmlId;
/**
 * Both ends are included: `levels(0, 3)` gives 0, 1, 2, 3.
 */
const levels = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, at) => from + at);
/**
 * Turns a list into a table keyed by position from 0, with the position as `id`. A row that brings
 * its own `id` keeps it, since it is spread last. Lists that start at level 0 therefore have an
 * `id` equal to the level, which the shields and emblems count on.
 */
const listed = (rows: object[]) => Object.fromEntries(rows.map((row, at) => [at, { id: at, ...row }]));

/**
 * Rows hold little more than what the cases need. Advancement rows run to 71 with and without a
 * rarity, past both 30 and 70, so those tops must come from the rule and not from the rows running
 * out. Hero 2 has no rarity and hero 3 a lower rank, for the other two branches. Shield rows 2 and
 * 3 share a level limit of 150, but only row 3 costs two items, so only that step may ask for the
 * level. Where `material` and `decompose` differ, as 3 and 2 in refining, a refund that read the
 * wrong column would show.
 */
const tables = {
  Configs: { 10043: { value: '0|0|5|9' } },
  FunctionOpens: { 27: { id: 27, finishNum: 100 } },
  Generals: {
    1: { id: 1, star: 7, rarity: 1, generalRank: 7, srcId: 0, inbornSkillId: [] },
    2: { id: 2, star: 7, generalRank: 7, inbornSkillId: [] },
    3: { id: 3, star: 6, generalRank: 6, inbornSkillId: [] },
  },
  GeneralLevels: listed(levels(0, 200).map(level => ({ star: 7, level, levelUpExp: 10 * level }))),
  PlayerLevels: listed(
    levels(0, 100).map(roleLevel => ({ roleLevel, skillExpend: `2_${MONEY}_${roleLevel}` })),
  ),
  GeneralIntensifys: listed(
    [undefined, 1].flatMap(rarity =>
      levels(0, 71).map(intensifyLevel => ({
        star: 7,
        rarity,
        intensifyLevel,
        intensifyGrow: 1,
        ratio: 1,
        intensifyLevel_2: 0,
        needItems: intensifyLevel % 10 ? `${MONEY}_5` : `${MONEY}_5,20102_1`,
        returnRewardItems: `${MONEY}_5`,
      })),
    ),
  ),
  GeneralAwakens: listed(
    [1, 2].map(grade => ({
      heroId: 1,
      grade,
      cost: `20105_${grade},20106_1`,
      consume: 2,
      needIntensifyLv: 30,
      downGain: `2_20105_${grade},4_1_1`,
    })),
  ),
  EmblemLevels: listed(levels(0, 3).map(level => ({ cost: level ? `20116_${level},${MONEY}_10` : '' }))),
  GeneralShields: listed([
    { cost: '0' },
    { cost: '0' },
    { cost: '20100_2', levelLimit: 150 },
    { cost: `${MONEY}_7,20101_1`, levelLimit: 150 },
  ]),
  StarPowers: listed(
    levels(0, 2).map(level => ({ rarity: 1, location: 2, level, unlock: '1_90|6_1', compound: '20155_4' })),
  ),
  MagicSkillLevels: { 1: { id: 1 }, 2: { id: 2, cost: '20107_1', needEnhanceLv: 42 } },
  EquipmentStrengtheningCosts: listed(levels(0, 100).map(() => ({ sevenStarCost: 100, fourStarCost: 10 }))),
  Equipments: { 31: { id: 31, star: 7, type: 1 }, 32: { id: 32, star: 4, type: 1 } },
  EquipmentStrengthenings: listed(
    [4, 7].flatMap(star =>
      levels(0, 30).map(level => ({ star, level, material: '2_20112_3', decompose: '2_20112_2' })),
    ),
  ),
  EquipBreachs: listed(
    levels(1, 3).map(grade => ({ equipId: 31, grade, cost: '20114_1', consume: 0, downGain: '3_31_1' })),
  ),
  EquipEnchantments: listed([
    { equipXmlId: 31, level: 1, needExp: 100, needMaterials: '' },
    { equipXmlId: 31, level: 2, needExp: 0, needMaterials: '20171_2' },
  ]),
  Items: {
    20174: { id: 20174, usePara: '30', useEffect: 1 },
    20001: { id: 20001, usePara: '30', useEffect: 2 },
  },
  Runes: { 80001: { id: 80001, star: 5, attribute: '10025', decompose: '2_1_1' } },
  RuneLevels: listed([
    { star: 5, level: 1, cost: 50 },
    { star: 5, level: 2, cost: 0 },
  ]),
  RuneEnhances: listed([
    { xmlId: 80001, grade: 0, consume: 2, cost: `${MONEY}_9` },
    { xmlId: 80001, grade: 1, consume: 0, cost: '' },
  ]),
  MagicWeapons: { 53001: { id: 53001, star: 6 } },
  MagicWeaponEnhances: listed(
    levels(0, 4).map(level => ({ star: 6, level, levelCostDem: 20, levelCostChip: 5 })),
  ),
  Relics: { 52001: { id: 52001, star: 5, grade: 2, expParam: 10, expParam2: 5 } },
  RelicEnhances: listed([
    { cost: '20111_1', consume: 0, downGain: '20111_1', downGainNum: 0 },
    { cost: '20111_2', consume: 1, downGain: '20111_2', downGainNum: 1 },
  ]),
  Deeds: {
    51001: { id: 51001, star: 4, maxLevel: 3, expParam: 10, expParam2: 5 },
    51002: { id: 51002, star: 5 },
  },
  DeedEnhances: listed([0, 1, 2].map(enhanceLevel => ({ xmlId: 51002, enhanceLevel, costNum: 2 }))),
  GemSouls: {
    100: { id: 100, location: 0, level: 0, nextLevelId: 101, cost: '20163_1' },
    101: { id: 101, location: 0, level: 1, nextLevelId: 0, cost: '' },
  },
};
// Each test gets its own deep copy, so nothing that a lookup or a value object writes into a row
// can reach the next test or `tables` itself. The double cast is needed because the rows carry
// only some of their fields.
beforeEach(() => modelData.addData(structuredClone(tables) as unknown as TablesRecord));

/**
 * Builds a value object and fills it from a server-like record. `init(record: never)` accepts a
 * class whatever its `init` takes, while `Parameters` still checks the record passed in against
 * that class.
 */
function of<Vo extends { init(record: never): void }>(
  Kind: new () => Vo,
  record: Parameters<Vo['init']>[0],
): Vo {
  const vo = new Kind();
  vo.init(record);
  return vo;
}
/**
 * Starts with id 9, all four emblems at 0 and four skills at 1. `more` is spread last and so wins
 * over these defaults. The id matters in the cases about spare heroes: another `hero()` with the
 * same id counts as the hero himself, so a real spare needs a different id or a larger `num`.
 */
const hero = (more = {}, generalXmlId = 1) =>
  of(HeroVo, {
    id: 9,
    generalXmlId,
    level: 1,
    troopEquipLevel: [0, 0, 0, 0],
    skillLevel: [1, 1, 1, 1],
    ...more,
  });
/**
 * Piece 31 has seven stars and piece 32 four, which leads to different tops in refining. With no
 * arguments needed, `equip` also serves directly as the `make` function of a row.
 */
const equip = (more = {}, equipmentId = 31) => of(EquipVo, { id: 9, equipmentId, level: 1, ...more });
const rune = (more = {}) => of(RuneVo, { id: 9, xmlId: 80001, level: 1, ...more });
const relic = (more = {}) => of(RelicVo, { id: 9, xmlId: 52001, level: 1, ...more });
/**
 * `num` counts the contract's own card too, so the default of 1 means that no card is spare.
 */
const deed = (xmlId: number, more = {}) => of(HeroContractVo, { xmlId, level: 1, num: 1, ...more });
const weapon = (level: number) => of(MagicWeaponVo, { id: 9, xmlId: 53001, level });
/**
 * Always the second bead, index 1. The power's id 2 has to match `location: 2` in the `StarPowers`
 * rows, or no row is found. `growth.starPower` passes the id less 2, here 0, on to the unlock
 * conditions, so the first number of the list decides whether this bead may grow.
 */
const bead = (starForceBead: number[]) => ({
  hero: hero({ starForceBead }),
  bead: 1,
  power: { id: 2, name: '', icon: '' },
});

/** A row of the tables below, with the type of its thing hidden. */
const row = <Thing>(name: string, record: Growth<Thing>, make: () => Thing, ...expected: unknown[]) =>
  [name, record, make, ...expected] as unknown as [string, Growth<unknown>, () => unknown, unknown, unknown];

describe('each thing ends where its tables or rules end', () => {
  // The last two columns are the present level and the top. Stage 6 with step 9 counts as 6 × 10 +
  // 9 = 69 of 70. Emblems at 3, 3, 3, 2 are at level 2, since the lowest one counts, and their top
  // of 3 is the last row. Four shield rows, counted from 0, end at 3. An inborn skill, slot 0, has
  // both level and top 1. Star power at 1 climbs while there is a row for the next level, and
  // stops at 2.
  test.each([
    row('a hero', growth.heroLevel, () => hero({ level: 200 }), 200, 200),
    row('an inborn skill', growth.skill, () => ({ hero: hero(), slot: 0 }), 1, 1),
    row('a magic skill', growth.magicSkill, () => hero(), 1, 2),
    row('a reborn hero', growth.advancement, () => hero({ reincarnateLevel: 6, intensifyLevel: 9 }), 69, 70),
    row('one without a rarity', growth.advancement, () => hero({ reincarnateLevel: 3 }, 2), 30, 30),
    row('one of a lower rank', growth.advancement, () => hero({ intensifyLevel: 9 }, 3), 9, 9),
    row('an awakened hero', growth.awakening, () => hero({ awakenLevel: 1 }), 1, 2),
    row('emblems', growth.emblems, () => hero({ troopEquipLevel: [3, 3, 3, 2] }), 2, 3),
    row('a shield', growth.shield, () => hero({ shieldLv: 3 }), 3, 3),
    row('star power', growth.starPower, () => bead([0, 1]), 1, 2),
    row('equipment', growth.strengthening, () => equip({ level: 7 }), 7, 101),
    row('refining from star 5', growth.refining, () => equip({ enchantLevel: 3 }), 3, 20),
    row('refining below', growth.refining, () => equip({ enchantLevel: 3 }, 32), 3, 10),
    row('a breakthrough', growth.breach, () => equip({ breachLevel: 1 }), 1, 3),
    row('an enchantment', growth.enchantment, () => equip({ enchantmentLv: 1 }), 1, 2),
    row('a rune', growth.runeLevel, () => rune(), 1, 2),
    row("a rune's grade", growth.runeGrade, () => rune({ enhanceLevel: 1 }), 1, 1),
    row('a magic weapon', growth.magicWeapon, () => weapon(4), 4, 4),
    row('a relic', growth.relicAdvance, () => relic({ enchantLevel: 1 }), 1, 2),
    row('a simple contract', growth.contract, () => deed(51001, { level: 2 }), 2, 3),
    row('a contract with grades', growth.contract, () => deed(51002, { enhanceLevel: 1 }), 1, 2),
    row('a sleeping soul', growth.gemSoul, () => ({ position: 0, id: -1 }), -1, 11),
  ])('%s', (_, record, make, level, top) => {
    // The thing is made here and not in the table, because the rows are built while the tests are
    // collected, before `beforeEach` has loaded any data for the value objects to look up.
    const thing = make();
    expect([record.level(thing), record.top(thing)]).toEqual([level, top]);
  });
});

describe('what is spent comes back', () => {
  // The sums follow from the rows. A hero at level 3 has used 10 + 20 and holds 7 more, which
  // makes 37. A skill at level 4 took 1 + 2 + 3 = 6 coins. Stage 1 with step 2 is twelve steps of
  // 5 coins, 60 in all; the extra item of the tenth step is not in `returnRewardItems` and stays
  // spent. Two steps of strengthening at 100 return 180 of 200, unless the record has a `cost` of
  // its own. Experience comes back in items worth 30, rounded down: 50 + 12 gives two of them, 100
  // + 5 gives three.
  test.each([
    row('a hero', growth.heroLevel, () => hero({ level: 3, exp: 7 }), [{ id: HERO_EXP, num: 37 }]),
    row('a skill', growth.skill, () => ({ hero: hero({ skillLevel: [1, 4] }), slot: 1 }), [
      { id: MONEY, num: 6 },
    ]),
    row('advancement', growth.advancement, () => hero({ reincarnateLevel: 1, intensifyLevel: 2 }), [
      { id: MONEY, num: 60 },
    ]),
    row('awakening', growth.awakening, () => hero({ awakenLevel: 2 }), [
      { id: 1, num: 2 },
      { id: 20105, num: 3 },
    ]),
    row('emblems', growth.emblems, () => hero({ troopEquipLevel: [2, 0, 0, 0] }), [
      { id: MONEY, num: 20 },
      { id: 20116, num: 3 },
    ]),
    row('a shield', growth.shield, () => hero({ shieldLv: 3 }), [
      { id: MONEY, num: 7 },
      { id: 20100, num: 2 },
      { id: 20101, num: 1 },
    ]),
    row('star power', growth.starPower, () => bead([0, 2]), [{ id: 20155, num: 8 }]),
    row('strengthening, less a tenth', growth.strengthening, () => equip({ level: 3 }), [
      { id: MONEY, num: 180 },
    ]),
    row('strengthening as the server counts', growth.strengthening, () => equip({ level: 3, cost: 5 }), [
      { id: MONEY, num: 5 },
    ]),
    row('refining', growth.refining, () => equip({ enchantLevel: 2 }), [{ id: 20112, num: 4 }]),
    row('a breakthrough', growth.breach, () => equip({ breachLevel: 2 }), [{ id: 31, num: 2 }]),
    row('an enchantment', growth.enchantment, () => equip({ enchantmentLv: 2, enchantmentExp: 5 }), [
      { id: 20171, num: 2 },
      { id: 20174, num: 3 },
    ]),
    row("a rune's experience, in whole items", growth.runeLevel, () => rune({ level: 2, exp: 12 }), [
      { id: 20001, num: 2 },
    ]),
    row("a rune's grade", growth.runeGrade, () => rune({ enhanceLevel: 1 }), [
      { id: MONEY, num: 9 },
      { id: 80001, num: 2 },
    ]),
    row('a magic weapon, without its diamonds', growth.magicWeapon, () => weapon(2), [
      { id: 20233, num: 10 },
    ]),
    row("a relic's levels", growth.relicLevel, () => relic({ level: 3 }), [{ id: 20110, num: 35 }]),
    row('a relic', growth.relicAdvance, () => relic({ enchantLevel: 2 }), [
      { id: 20111, num: 3 },
      { id: 52001, num: 1 },
    ]),
    row('a contract', growth.contract, () => deed(51001), []),
  ])('%s', (_, record, make, refund) => expect(record.refund(make())).toEqual(refund));
});

/** A player with these items, and spare things. */
const keeper = (items: { [id: number]: number }, more: Partial<Keeper> = {}): Keeper => ({
  level: 100,
  title: 8,
  // An item that isn't listed counts as 0, so `keeper({})` owns nothing at all.
  count: id => items[id] ?? 0,
  // No case fails for a closed function, which leaves the price, the spares and the other
  // conditions to decide.
  functionOpen: () => true,
  heroes: [],
  equips: [],
  runes: [],
  relics: [],
  dragonBalls: [],
  ...more,
});
/**
 * Plenty of each item used by the steps. A case that gets `all` and still expects `false` is
 * therefore refused for its conditions, its spares or its top, and not for its price.
 */
const all = Object.fromEntries(
  [MONEY, GOLD, HERO_EXP, CONTRACTEXP, 20100, 20101, 20102, 20105, 20106, 20107, 20111, 20112, 20114, 20116]
    .concat([20155, 20163, 20171, 20233, 20174, 20001])
    .map(id => [id, 99_999]),
);

// The cases sit in pairs on both sides of a limit where they can. A hero at 99 may follow a player
// at 100, but one at 100 may not. Leaving level 9 costs 90 experience, so 89 is too little. Three
// items worth 30 give 90 of the 100 that an enchantment needs; with 10 already there they are just
// enough.
describe('a step needs its price and its conditions', () => {
  // The player is made by a function as well, since his spare heroes and pieces need the loaded
  // tables. Spares are counted by piece: a stack of two with the hero's own id leaves one, a stack
  // of one leaves none. The contract takes 2 cards and keeps one, so `num` 2 fails and 3 passes.
  // At step 9 a rebirth takes no spare, which is why an empty list is enough there. Shield level 0
  // goes to row 1, whose cost of `'0'` means free.
  test.each([
    row(
      'a hero below the player',
      growth.heroLevel,
      () => hero({ level: 99 }),
      () => keeper(all),
      true,
    ),
    row(
      'a hero at the level of the player',
      growth.heroLevel,
      () => hero({ level: 100 }),
      () => keeper(all),
      false,
    ),
    row(
      'a hero without experience',
      growth.heroLevel,
      () => hero({ level: 9 }),
      () => keeper({ [HERO_EXP]: 89 }),
      false,
    ),
    row(
      'a skill',
      growth.skill,
      () => ({ hero: hero(), slot: 2 }),
      () => keeper(all),
      true,
    ),
    row(
      'a skill that the title keeps closed',
      growth.skill,
      () => ({ hero: hero(), slot: 3 }),
      () => keeper(all),
      false,
    ),
    row(
      'a step without a spare hero',
      growth.advancement,
      () => hero(),
      () => keeper(all),
      false,
    ),
    row(
      'a step with one',
      growth.advancement,
      () => hero(),
      () => keeper(all, { heroes: [hero({ id: 5, num: 2 })] }),
      true,
    ),
    row(
      'a step with nobody but himself',
      growth.advancement,
      () => hero(),
      () => keeper(all, { heroes: [hero()] }),
      false,
    ),
    row(
      'a step with another one of his stack',
      growth.advancement,
      () => hero(),
      () => keeper(all, { heroes: [hero({ num: 2 })] }),
      true,
    ),
    row(
      'a rebirth, which takes none',
      growth.advancement,
      () => hero({ intensifyLevel: 9 }),
      () => keeper(all),
      true,
    ),
    row(
      'the end of the third stage',
      growth.advancement,
      () => hero({ reincarnateLevel: 3 }, 2),
      () => keeper(all, { heroes: [hero({ id: 5, num: 2 })] }),
      false,
    ),
    row(
      'awakening too early',
      growth.awakening,
      () => hero(),
      () => keeper(all, { heroes: [hero({ id: 5, num: 2 })] }),
      false,
    ),
    row(
      'awakening',
      growth.awakening,
      () => hero({ reincarnateLevel: 3 }),
      () => keeper(all, { heroes: [hero({ id: 5, num: 2 })] }),
      true,
    ),
    row(
      'the lowest emblem',
      growth.emblems,
      () => hero(),
      () => keeper({ [MONEY]: 10, 20116: 1 }),
      true,
    ),
    row(
      'a free shield',
      growth.shield,
      () => hero(),
      () => keeper({}),
      true,
    ),
    row(
      'a shield for one item',
      growth.shield,
      () => hero({ shieldLv: 1 }),
      () => keeper(all),
      true,
    ),
    row(
      'a ring of the shield too early',
      growth.shield,
      () => hero({ shieldLv: 2 }),
      () => keeper(all),
      false,
    ),
    row(
      'a ring of the shield',
      growth.shield,
      () => hero({ shieldLv: 2 }),
      () => keeper(all, { level: 150 }),
      true,
    ),
    row(
      'star power behind an empty bead',
      growth.starPower,
      () => bead([0, 0]),
      () => keeper(all),
      false,
    ),
    row(
      'star power',
      growth.starPower,
      () => bead([1, 0]),
      () => keeper(all),
      true,
    ),
    row('refining with the piece itself', growth.refining, equip, () => keeper(all), false),
    row('refining', growth.refining, equip, () => keeper(all, { equips: [equip({ id: 3 })] }), true),
    row('breaking through without a spare', growth.breach, equip, () => keeper(all), false),
    row('enchanting with too little', growth.enchantment, equip, () => keeper({ 20174: 3 }), false),
    row(
      'enchanting',
      growth.enchantment,
      () => equip({ enchantmentExp: 10 }),
      () => keeper({ 20174: 3 }),
      true,
    ),
    row(
      'a rune',
      growth.runeLevel,
      () => rune(),
      () => keeper({ 20001: 2 }),
      true,
    ),
    row(
      'a full rune',
      growth.runeLevel,
      () => rune({ level: 2 }),
      () => keeper(all),
      false,
    ),
    row(
      "a rune's grade",
      growth.runeGrade,
      () => rune(),
      () => keeper(all, { runes: [rune({ id: 3, num: 2 })] }),
      true,
    ),
    row(
      'a weapon without diamonds',
      growth.magicWeapon,
      () => weapon(0),
      () => keeper({ 20233: 9 }),
      false,
    ),
    row(
      'a contract that sleeps',
      growth.contract,
      () => deed(51002, { level: 0 }),
      () => keeper({}),
      true,
    ),
    row(
      'a contract with its own card alone',
      growth.contract,
      () => deed(51002, { num: 2 }),
      () => keeper({}),
      false,
    ),
    row(
      'a contract with spare cards',
      growth.contract,
      () => deed(51002, { num: 3 }),
      () => keeper({}),
      true,
    ),
    row(
      'a soul',
      growth.gemSoul,
      () => ({ position: 0, id: 100 }),
      () => keeper(all),
      true,
    ),
    row(
      'a soul at the top',
      growth.gemSoul,
      () => ({ position: 0, id: 101 }),
      () => keeper(all),
      false,
    ),
  ] as unknown as [string, Growth<unknown>, () => unknown, () => Keeper, boolean][])(
    '%s',
    (_, record, make, me, can) => expect(canGrow(record, make(), me())).toBe(can),
  );
});

test('a preview leaves the thing itself as it is', () => {
  // Step 9 makes the next advancement a rebirth, which changes both stage and step. The emblems
  // and skills are arrays, where a shared reference would show up.
  const grown = hero({ intensifyLevel: 9, troopEquipLevel: [1, 0, 0, 0], skillLevel: [1, 1] });
  // A deep copy is needed: with a shallow one, an array changed in place would change in `before`
  // too, and the comparison below would still pass. The spread first reduces the hero to his own
  // fields.
  const before = structuredClone({ ...grown });
  // Previews can be chained, each starting from the result of the one before. Step 9 + 1 = 10
  // gives stage 1 with step 0, and then the first of the lowest emblems goes from 0 to 1.
  const next = growth.emblems.next(growth.advancement.next(grown));
  // The result isn't used: the call is here only to show that raising a skill leaves the hero's
  // own `skillLevel` alone.
  growth.skill.next({ hero: grown, slot: 1 });
  expect([next.reincarnateLevel, next.intensifyLevel, next.troopEquipLevel]).toEqual([1, 0, [1, 1, 0, 0]]);
  expect({ ...grown }).toEqual(before);

  const team = new TeamVo(1, 0);
  team.battleHeroList = TeamVo.buildNoStanceHeroVoTeamVo(grown).battleHeroList;
  // The preview must hold the grown hero while the place in the team keeps the old one. The two
  // differ in their fields, so the deep comparison below can tell them apart.
  const preview = withHero(team.battleHeroList[0]!, next);
  expect([preview.heroVo, team.battleHeroList[0]!.heroVo]).toEqual([next, grown]);
});
