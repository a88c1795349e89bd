/*
 * Checks the value objects against a handful of table rows: how far things can grow, what they
 * give back, when they show a dot, and how another player's team is rebuilt. The rows go into the
 * shared modelData before each test, because the objects look them up there while they are filled
 * and questioned. Objects are made through of(), or for whole teams through TeamVo. Expected
 * limits and refunds follow from the rows, so a changed row changes them too.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import modelData from '~/data/modelData';
import type { TablesRecord } from '~/data/rows';
import EquipVo from './EquipVo';
import FightBeastVo from './FightBeastVo';
import HeroContractVo from './HeroContractVo';
import HeroVo from './HeroVo';
import MagicWeaponVo from './MagicWeaponVo';
import RelicVo from './RelicVo';
import RuneVo from './RuneVo';
import type { TeamRecord } from './records';
import { conditionHolds } from './starPowerConditions';
import TeamVo from './TeamVo';

/**
 * Keys are just the places in the list, counted from 1: the emblem of id 0 sits under key 1.
 */
const rows = <Row extends object>(list: Row[]) => Object.fromEntries(list.map((row, at) => [at + 1, row]));
/**
 * The ends of these tables matter: emblems stop at 5, rune levels at 4 and breakthroughs at 3, and
 * the tests below expect growth to stop there.
 */
const tables = {
  Generals: {
    7: { id: 7, name: '甲', star: 7, rarity: 1, srcId: 0 },
    6: { id: 6, name: '乙', star: 6, srcId: 7 },
  },
  Configs: { 10043: { value: '1|1|20|40|60|80' } },
  EmblemLevels: rows([0, 1, 2, 3, 4, 5].map(id => ({ id, cost: id ? '20001_1,10001_100' : '' }))),
  PlayerLevels: rows([1, 2, 3].map(roleLevel => ({ roleLevel, skillExpend: '1_10001_50' }))),
  GeneralLevels: rows([1, 2].map(level => ({ star: 7, level, levelUpExp: 1000 }))),
  StarPowers: rows([
    { rarity: 1, location: 1, level: 0, unlock: '1_30|5_2|6_1' },
    { rarity: 1, location: 2, level: 0, unlock: '6_1' },
  ]),
  GeneralShields: { 2: { id: 2, heroId: 8 }, 3: { id: 3, heroId: 12 } },
  Equipments: { 31: { id: 31, star: 4, srcId: 0 } },
  EquipmentStrengtheningCosts: rows([1, 2, 3].map(id => ({ id, fourStarCost: 111 }))),
  EquipBreachs: rows([1, 2, 3].map(grade => ({ equipId: 31, grade, downGain: '2_10001_7' }))),
  EquipLVMasters: rows([1, 2, 3].map(level => ({ id: level, level, equipLevel: level * 10 }))),
  Runes: { 80001: { id: 80001, star: 5, attribute: '10025' } },
  RuneLevels: rows([1, 2, 3, 4].map(level => ({ star: 5, level }))),
  Relics: {
    1: { id: 1, name: '丙', star: 5, fetterHero: 7 },
    2: { id: 2, name: '丁', star: 5, fetterHero: 0 },
  },
  MatrixStones: { 65101: { id: 65101 } },
  MagicWeapons: { 53001: { id: 53001, star: 5 } },
  MagicWeaponEnhances: rows([0, 1, 2].map(level => ({ star: 5, level, levelCostChip: 10 + level }))),
  MagicWeaponClears: rows([{ name: 'crtRat', star: 5, max: 12 }]),
  Deeds: { 51001: { id: 51001, star: 5 }, 51002: { id: 51002, star: 3 } },
  DeedEnhances: rows([0, 1].map(enhanceLevel => ({ xmlId: 51001, enhanceLevel, costNum: 2 }))),
  Pets: { 11: { id: 11, typeId: 1, evoLevel: 0 }, 12: { id: 12, typeId: 1, evoLevel: 1 } },
};

// Each test gets a fresh clone, so a change that one makes to a row can't reach the next.
beforeEach(() => modelData.addData(structuredClone(tables) as unknown as TablesRecord));

/** A value object from a record. */
function of<Vo extends { init(record: never): void }>(
  Kind: new () => Vo,
  record: Parameters<Vo['init']>[0],
): Vo {
  const vo = new Kind();
  vo.init(record);
  return vo;
}

describe('a hero', () => {
  // A later field wins over the defaults, so a test names only what differs from a level 1 hero.
  const hero = (record = {}) => of(HeroVo, { generalXmlId: 7, level: 1, ...record });

  test('is fresh until anything has grown', () => {
    // Skills at 1 and emblems at 0 are the starting values and don't count as growth.
    expect(hero({ skillLevel: [1, 1], troopEquipLevel: [0, 0] }).isBaseHero()).toBe(true);
    // Each entry changes one thing alone, so a check that forgets one of them fails here.
    for (const grown of [
      { level: 2 },
      { exp: 1 },
      { skillLevel: [1, 2] },
      { troopEquipLevel: [1, 0] },
      { starForceBead: [0, 1] },
    ]) {
      expect(hero(grown).isBaseHero()).toBe(false);
    }
  });

  test('shows its reincarnation and advancement', () => {
    const grown = hero({ reincarnateLevel: 2, intensifyLevel: 3 });
    // The name shows advancement within the present rebirth, +3, while the count runs over all of
    // them: 2 × 10 + 3 = 23.
    expect([grown.getShowName(), grown.getCountIntensifyLevel()]).toEqual(['神·甲+3', 23]);
  });

  test('uses the skills that the title allows', () => {
    // Of the six thresholds in the configuration, 1, 1, 20, 40, 60 and 80, title 40 reaches the
    // first four. The last two skills count as 0 but keep their places.
    expect(hero({ skillLevel: [5, 4, 3, 2, 1, 1] }).getSkillLevelArray(40)).toEqual([5, 4, 3, 2, 0, 0]);
  });

  test.each([
    [[3, 1, 1, 5], 1],
    [[5, 5, 5, 5], -1],
    [[], -1],
  ])('with troop gear %j raises place %i next', (troopEquipLevel, place) => {
    // The lowest place is next, and the first of equals wins: in 3, 1, 1, 5 that is index 1. With
    // all at 5, the last emblem of the table, or with no places at all, the answer is -1.
    expect(hero({ troopEquipLevel }).getTroopEquipLevel()).toBe(place);
  });

  test('opens star power by its conditions, and only at star 7', () => {
    const strong = hero({ level: 2, starForceBead: [1, 0] });
    // Place 0 asks for player level 30, hero level 2 and a bead before it. The last always holds
    // for the first place, so only the player's level decides between 30 and 29.
    expect([strong.getThisStarPowerState(0, 30), strong.getThisStarPowerState(0, 29)]).toEqual([true, false]);
    // Place 1 waits for the bead at index 0, which is 1 and so enough. Place 2 has no row in the
    // tables and stays shut even at player level 99.
    expect([strong.getThisStarPowerState(1, 1), strong.getThisStarPowerState(2, 99)]).toEqual([true, false]);
    expect(of(HeroVo, { generalXmlId: 6, level: 2 }).getThisStarPowerState(0, 99)).toBe(false);
  });

  // Each row gives a rule, fields that just meet it and fields that miss it, mostly by one. The
  // shield is compared by the heroId of its row: shield 3 gives 12 and holds, shield 2 gives 8 and
  // doesn't.
  test.each<[condition: string, value: string, met: object, missed: object]>([
    [
      'advancement over all rebirths',
      '2_23',
      { reincarnateLevel: 2, intensifyLevel: 3 },
      { intensifyLevel: 9 },
    ],
    ['awakening', '3_4', { awakenLevel: 4 }, { awakenLevel: 3 }],
    ['the lowest emblem', '4_2', { troopEquipLevel: [2, 9] }, { troopEquipLevel: [9, 1] }],
    ['its level', '5_60', { level: 60 }, { level: 59 }],
    ['the bead before', '6_3', { starForceBead: [3, 0] }, { starForceBead: [2, 9] }],
    ['the stage of its shield', '7_12', { shieldLv: 3 }, { shieldLv: 2 }],
  ])('a bead can wait for %s', (_, rule, met, missed) => {
    // The index 0 for the bead before matters to rule 6 alone, and the player's level of 99 to
    // none of these rules.
    expect([met, missed].map(fields => conditionHolds(rule, hero(fields), 0, 99))).toEqual([true, false]);
    // The first bead has none before it; a rule that nobody knows never holds
    expect([conditionHolds('6_3', hero(), -1, 1), conditionHolds('8_0', hero(), 0, 99)]).toEqual([
      true,
      false,
    ]);
  });

  test('gives back all that was spent, one entry an item', () => {
    expect(hero().getAllCostList()).toEqual([]);
    const grown = hero({ level: 3, exp: 5, skillLevel: [3, 1], troopEquipLevel: [2, 1] });
    // Skill levels above 1 cost 2 × 50, and emblems 2 + 1 = 3 steps of 100, both in item 10001 and
    // so added into one entry. Experience is the 1000 of each of two levels plus the 5 left over.
    // The three emblem steps also took one 20001 each.
    expect(grown.getAllCostList()).toEqual([
      { id: 10001, num: 2 * 50 + 3 * 100 },
      { id: 10004, num: 2005 },
      { id: 20001, num: 3 },
    ]);
  });

  test('keeps lists that an update does not carry, and shares none with its copy', () => {
    const kept = hero({ skillLevel: [4], troopEquipLevel: [1] });
    // The empty skill list and the absent emblem list both count as not sent, while the level is
    // taken over.
    kept.updateData({ generalXmlId: 7, skillLevel: [], level: 9 });
    const copy = kept.copy();
    // Writing into the copy's list would show up in the original if the two shared it.
    copy.skillLevel[0] = 8;
    expect([kept.skillLevel, kept.LV, copy.isBaseHero(), copy.xmlInfo]).toEqual([
      [4],
      9,
      false,
      kept.xmlInfo,
    ]);
  });
});

describe('equipment', () => {
  test.each([
    [0, 3, true],
    [2, 3, true],
    [3, 3, false],
    [9, 0, false],
  ])('at breakthrough %i can reach %i', (breachLevel, most, can) => {
    const equip = of(EquipVo, { equipmentId: 31, breachLevel });
    // The tables hold grades 1 to 3. From 9 no further grade is found, so the most comes out as 0
    // and no step is offered.
    expect([equip.getMaxBreachLv(), equip.canBreach()]).toEqual([most, can]);
  });

  test('gives back 90 % of its strengthening, or what the server counted', () => {
    const costs = (record: object) => of(EquipVo, { equipmentId: 31, ...record }).getAllCostList();
    expect(costs({ level: 1 })).toEqual([]);
    // Two steps from level 1 to 3 cost 2 × 111 = 222; 90 % of that is 199.8, rounded down to 199.
    expect(costs({ level: 3 })).toEqual([{ id: 10001, num: 199 }]);
    // The server's 5000 counts in full, without the cut to 90 %, and two breakthroughs add 2 × 7.
    expect(costs({ level: 3, cost: 5000, breachLevel: 2 })).toEqual([{ id: 10001, num: 5014 }]);
  });
});

test('a rune grows as far as the tables go; an update without a count keeps it', () => {
  const rune = of(RuneVo, { xmlId: 80001, level: 2, num: 3 });
  // A num of 0 is falsy in updateData, so the 3 from init has to survive.
  rune.updateData({ xmlId: 80001, level: 2, num: 0 });
  // Level rows run to 4, so level 2 can rise. There are no enhancement rows, so the limit is the
  // rune's own 0 and canEnhance is false.
  expect([rune.num, rune.getMaxLv(), rune.canLevelUp(), rune.canEnhance()]).toEqual([3, 4, true, false]);
  // A level beyond the last row must not count as able to rise.
  expect(of(RuneVo, { xmlId: 80001, level: 9 }).canLevelUp()).toBe(false);
});

test('of equal relics the one bound to the hero is better', () => {
  const bound = of(RelicVo, { xmlId: 1, enchantLevel: 3 });
  const free = of(RelicVo, { xmlId: 2, enchantLevel: 3 });
  // The question is whether the relic passed in beats the one asked. Both are of star 5 and
  // enchantment 3, so the tie is broken by fetterHero 7, which helps for hero 7 and not for hero
  // 8.
  expect([
    free.judgeOtherBetter(bound, 7),
    bound.judgeOtherBetter(free, 7),
    free.judgeOtherBetter(bound, 8),
  ]).toEqual([true, false, false]);
  expect([bound.getName(), bound.getOwner()]).toEqual(['丙+3', '']);
});

test('a magic weapon reads its wash places and gives back its chips', () => {
  const weapon = of(MagicWeaponVo, {
    xmlId: 53001,
    level: 2,
    magicWeaponPropAttr: 'crtRat:3:7,,phyAtk:1:90,no:1:1',
  });
  // An empty place stays as 0, so later ones keep their index, but the unknown attribute at the
  // end is dropped. The colour is one above the middle number. crtRat is a rate and gets a percent
  // sign, phyAtk is a plain number, and without a row for its maximum it shows 0%.
  expect(weapon.propAttr).toEqual([
    { value: '暴击+7%', color: 4, maxValue: '12%', FightNum: ['crtRat', 7] },
    0,
    { value: '攻击+90', color: 2, maxValue: '0%', FightNum: ['phyAtk', 90] },
  ]);
  // Reaching level 2 used the rows of levels 0 and 1: 10 + 11 = 21 chips.
  expect(weapon.getAllCostList()).toEqual([{ id: 20233, num: 21 }]);
  // At level 0 the entry is still there with a count of 0, unlike the empty lists of a fresh hero
  // or piece of equipment.
  expect(of(MagicWeaponVo, { xmlId: 53001 }).getAllCostList()).toEqual([{ id: 20233, num: 0 }]);
});

// Contract 51001 has steps that cost 2 copies, and the dot needs 3, one more than the cost.
// Contract 51002 has no steps, so there a second copy is one too many. The top is reached at
// enhanceLevel 1, the last row.
test.each([
  ['not activated', { xmlId: 51002, level: 0, num: 1 }, 3, false],
  ['a plain one with a copy too many', { xmlId: 51002, level: 1, num: 2 }, -1, false],
  ['a plain one', { xmlId: 51002, level: 1, num: 1 }, 0, false],
  ['copies for the next step', { xmlId: 51001, level: 1, num: 3 }, 5, false],
  ['too few copies', { xmlId: 51001, level: 1, num: 2 }, 0, false],
  ['at the top', { xmlId: 51001, level: 1, num: 1, enhanceLevel: 1 }, 0, true],
])('the dot of a contract: %s', (_, record, isRed, isMax) => {
  expect(of(HeroContractVo, record)).toMatchObject({ isRed, isMax });
});

test('a pet takes on the form of its evolution', () => {
  // The record's petId 1 names the kind, which is typeId in the table, and not a row.
  const pet = of(FightBeastVo, { petId: 1, level: 5 });
  pet.updateData({ petId: 1, level: 6, evoLevel: 1 });
  // Kind 1 with evolution 1 leads to row 12. id keeps the kind, while petId and xmlInfo move on to
  // the new form.
  expect(pet).toMatchObject({ id: 1, petId: 12, level: 6, xmlInfo: { id: 12 } });
});

test("another player's team is built whole", () => {
  // All pieces share one table row, as only their levels count for the master level.
  const worn = (level: number) => ({ equipmentId: 31, level });
  const record = {
    teamId: 9,
    lv: 80,
    battleGeneralObjList: [
      {
        generalVo: { id: 5, generalXmlId: 7 },
        location: 2,
        formation: 5,
        equipmentVoList: [25, 40, 22, 30, 31, 29].map(worn),
        relic: { id: 3, xmlId: 1 },
      },
      { generalVo: { id: 6, generalXmlId: 6 }, location: 3, formation: 1, equipmentVoList: [worn(90)] },
    ],
    helpGeneralVoList: [{ id: 8, generalXmlId: 6 }],
    matrixStoneList: [{ id: 4, xmlId: 65101 }],
    matrixStonePositionId: [0, 4],
  } as unknown as TeamRecord;
  const team = TeamVo.coverTeamObj2TeamVo(record);
  const [first, second] = team.battleHeroList;
  // Cell 5 of the grid becomes 4, because getFromationByHero counts from 0.
  expect([team.getLocatonByHeroId(5), team.getFromationByHero(first!.heroVo), team.lv]).toEqual([2, 4, 80]);
  // An assistant belongs to the team but has no cell.
  expect(team.getFromationByHero(team.helpHeroVoList[0]!)).toBe(-1);
  // The weakest of the six pieces decides: 22 passes 20 but not 30, which is master level 2. The
  // second hero wears a single piece, and however high its level, an incomplete set gives 0.
  expect([first!.getEquipMasterLv(), second!.getEquipMasterLv()]).toEqual([2, 0]);
  expect(first!.relic?.getName()).toBe('丙');
  // Position id 0 matches no stone, but its place is kept as undefined so that stone 4 stays at
  // index 1.
  expect(team.equipMatrixStoneVoArray.map(stone => stone?.id)).toEqual([undefined, 4]);
  // Fighting heroes come first in their order, then the assistants.
  expect(team.getAllHeroVoList().map(hero => hero.id)).toEqual([5, 6, 8]);
});

test('partners whom the page does not know leave their places to nobody else', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const generalVo = { id: 5, generalXmlId: 7 };
  // The partners get ids 8 and 9; the first points to hero 404, for which the tables have no row.
  const fightPartner = [404, 6].map((generalXmlId, i) => ({ id: i + 8, generalXmlId }));
  const record = { battleGeneralObjList: [{ generalVo, fightPartner, battlePartnerLocation: [1, 4] }] };
  const [hero] = TeamVo.coverTeamObj2TeamVo(record as unknown as TeamRecord).battleHeroList;
  // Partner 8 goes together with its location 1. If only the hero were dropped, partner 9 would
  // slide from location 4 to 1.
  expect([hero!.fightPartner.map(({ id }) => id), hero!.battlePartnerLocation]).toEqual([[9], [4]]);
});
