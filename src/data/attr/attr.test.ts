/*
 * Checks how a hero's attributes are gathered from their sources, multiplied into a total, weighed
 * into power and written out as text. Small tables go into the shared model data, and one team
 * record is turned into a team with a single hero. The sources are first checked one by one; the
 * total then combines those same numbers, and power is computed from the total. A changed number
 * in the tables or the record therefore has to be followed through all three. Smaller groups cover
 * equipment, matrix stones, pets and the rounding of panels.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import attrData, { AttrBag } from '~/data/attr/AttrData';
import modelData from '~/data/modelData';
import type { TablesRecord } from '~/data/rows';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type EquipVo from '~/data/vo/EquipVo';
import type { TeamRecord } from '~/data/vo/records';
import TeamVo from '~/data/vo/TeamVo';
import { attrLines, cut, decimals, upward } from './lines';
import { attrSources } from './total';

/**
 * For tables whose ids are referred to from elsewhere: a row is filed under its own id.
 */
const keyed = (...rows: { id: number; [column: string]: unknown }[]) =>
  Object.fromEntries(rows.map(row => [row.id, row]));
/**
 * For tables searched by their columns: rows are numbered from 1 in the order given, so the order
 * decides the id.
 */
const listed = <Row extends object>(...rows: Row[]) =>
  Object.fromEntries(rows.map((row, at) => [at + 1, { id: at + 1, ...row }]));

/** Small round numbers, so that every step can be followed by hand. */
const tables = {
  Configs: { 10043: { value: '0|0|9|0' }, 10045: { value: '1|0.1|0.5|1|1|1|10' } },
  Generals: keyed(
    {
      id: 1,
      star: 7,
      type2: 1,
      phyAtk: 100,
      phyDef: 40,
      hpMax: 1000,
      phyAtkGrow: 10,
      hitRat: 0.9,
      crtRat: 0.1,
      rage: 25,
      inbornSkillId: [501, 502, 501, 504],
      partner: [1, 2, 3],
      fightFriend: [0, 601],
    },
    ...[2, 3, 4].map(id => ({ id, star: 7, type2: 2 })),
  ),
  GeneralIntensifys: listed(
    { star: 7, intensifyLevel: 10, intensifyGrow: 2, ratio: 1.5, intensifyLevel_2: 1 },
    {
      star: 7,
      intensifyLevel: 0,
      intensifyGrow: 1,
      ratio: 1,
      intensifyLevel_2: 0,
      helpAllAdd: 0.1,
      helpAllAdd2: 9,
    },
  ),
  GeneralAwakens: listed({ heroId: 1, grade: 1, type: '10022,10037', value: '50,0.05', allEffect: 0.1 }),
  Skills: keyed(
    { id: 501, occasion: 'out_battle', attribute: 10022, initAttrValue: 10, value: 5 },
    { id: 502, occasion: 'in_battle', attribute: 10022, initAttrValue: 99, value: 99 },
    { id: 504, occasion: 'out_battle', attribute: 10039, initAttrValue: 500, value: 1 },
  ),
  EmblemLevels: { 0: {}, 1: { phyAtk: 30, magAtk: 30 } },
  StarPowers: listed(
    { rarity: 0, location: 1, level: 0, unlock: '1_80' },
    { rarity: 0, location: 1, level: 1, attr: { phyAtk: 50 }, allEffect: 0.1 },
  ),
  GeneralShields: { 3: { maxValue: 500 } },
  GeneralAideProps: listed({ heroId: 4, awakenLv: 0, aideAllEffect: 0.05 }),
  Partners: keyed(
    { id: 1, type: 1, partner: 2, effect: { phyAtk: 0.05, crtRat: 9 } },
    { id: 2, type: 2, partner: 31, effect: { phyAtk: 0.05 } },
    { id: 3, type: 1, partner: 3, effect: { phyAtk: 9 } },
  ),
  FightFriends: keyed({
    id: 601,
    partner: 3,
    baseAttr: { phyAtk_R: 0.1 },
    attr1: { phyAtk_R: 0.1 },
    attr2: { phyAtk_R: 9 },
    attr3: { phyAtk_R: 9 },
  }),
  Equipments: keyed({ id: 31, star: 5, type: 1, phyAtk: 10, phyAtkEg: 2, suitId: 9 }),
  EquipmentStrengthenings: listed(
    { star: 5, level: 1, ratio: 2, allAttr: 0.1 },
    { star: 5, level: 0, ratio: 1, allAttr: 0 },
  ),
  EquipBreachs: listed({ equipId: 31, grade: 2, type: '10022', value: '7', allEffect: 0.01 }),
  EquipEnchantments: listed({ equipXmlId: 31, level: 4, prop: { phyAtk: 3 } }),
  EquipSuits: keyed({
    id: 9,
    effect: [
      [1, { phyAtk: 0.1, crtRat: 0.01 }],
      [4, { phyAtk: 0.2 }],
    ],
  }),
  EquipLVMasters: {
    0: { level: 0, equipLevel: 0, effect: {} },
    1: { level: 1, equipLevel: 5, effect: { phyAtk: 100 } },
  },
  EquipEnchantMasters: { 0: { level: 0, equipLevel: 0, effect: {} } },
  EquipEnchantmentMasters: listed({ level: 4, prop: { phyAtk: 1000 } }),
  Titles: { 5: { effect: { phyAtk: 5, crtRat: 9 } } },
  Gems: keyed({ id: 60001, gemType: 1, attribute: '10022,10021', value: '10,5', allProp: 0.1 }),
  GemSouls: keyed({ id: 7, prop: { phyAtk: 2, phyAtk_R: 0.2 } }),
  Runes: keyed({
    id: 80001,
    star: 5,
    attribute: '10022,10036',
    initValue: '0.05,0.01',
    grow: '0.01,0',
    allAttrBase: 0.01,
    allAttrGrow: 0.01,
  }),
  RuneEnhances: listed({ xmlId: 80001, grade: 1, value: '0.08,0.01', allAttr: 0.02 }),
  Relics: keyed({
    id: 52001,
    star: 5,
    allAdd: 0.005,
    baseProp: { phyAtk: 1 },
    growProp: { phyAtk: 1 },
    fetterHero: 1,
    partnerProp: { phyAtk: 1 },
    partnerGrowProp: { phyAtk: 1 },
  }),
  MagicWeapons: keyed({ id: 53001, star: 5 }),
  MagicWeaponEnhances: listed({ star: 5, level: 0, phyAtk: 2, phyMagDef: 1, hpMax: 10, propAttrNum: 1 }),
  Magics: keyed({ id: 85001, type: 1, attr: { phyAtk: 3, phyAtk_R: 0.1 } }),
  Pets: keyed(
    { id: 11, typeId: 11, evoLevel: 0, phyAtk: 1, phyAtkGrowth: 2 },
    { id: 12, typeId: 12, evoLevel: 0 },
  ),
  PetIntensifys: listed({ petId: 11, intensifyLevel: 2, phyAtk: 1, allRate: 0.05 }),
  PetPartners: keyed(
    { id: 1, partner: [11], phyAtk: '0|1|2' },
    { id: 2, partner: [11, 12], phyAtk: '5|6|7' },
  ),
  DragonBalls: keyed({ id: 90001, attr: { phyAtk_R: 0.1 } }),
  MatrixStones: keyed(
    { id: 65101, level: 3, prop: { phyAtk: 1, phyAtk_R: 0.1 } },
    { id: 65102, level: 5, prop: { phyAtk: 5 } },
  ),
  MatrixMasters: { 3: { prop: { hpMax: 300 } } },
  Talents: keyed(
    { id: 1, target: 0, addAttr: { phyAtk: 1.5 } },
    { id: 2, target: 2, addAttr: { phyAtk: 99 } },
  ),
  PlayerTitles: keyed({ id: 8, attr: 0.1 }),
  Deeds: keyed({ id: 51001, star: 5, baseAttr: { phyAtk: 5 }, addAttr: { phyAtk: 10 }, allAdd: 0.1 }),
  MagicTrains: listed({ type: 1, level: 1, atk: 10, hp: 100, douDef: 1 }),
  MagicTrainPoints: keyed({ id: 2, pName: 'phyAtk', accu: 5 }, { id: 3, pName: 'phyAtk_R', accu: 0.25 }),
  Fetes: listed({ type: 1, lv: 1, prop: { crtRat: 0.01, rage: 1 } }),
  FeteMasters: listed({ lv: 1, prop: { phyAtk_R: 0.3 } }),
};

/**
 * One hero at level 11, so ten levels of growth count, with something from nearly every source.
 * Several entries must add nothing: the third skill place is closed despite its level 8, the
 * second talent does not reach this hero, and the second wash of the magic weapon is not open yet.
 * The effects of 9 and 99 in the tables work the same way: if one leaks into a sum, the result is
 * far off.
 */
const record = {
  teamId: 1,
  lv: 80,
  title: 5,
  playerTitle: 8,
  heroFeteLv: 1,
  equipFeteLv: 2,
  battleGeneralObjList: [
    {
      location: 0,
      formation: 2,
      generalVo: {
        id: 1,
        generalXmlId: 1,
        level: 11,
        reincarnateLevel: 1,
        awakenLevel: 1,
        skillLevel: [3, 2, 8, 1],
        troopEquipLevel: [1, 0, 0, 0],
        starForceBead: [1, 1],
        shieldLv: 3,
      },
      equipmentVoList: [{ id: 1, equipmentId: 31, level: 6, enchantLevel: 1 }],
      runeVoList: [{ id: 1, xmlId: 80001, level: 2, enhanceLevel: 1 }],
      gemVoList: [{ id: 1, xmlId: 60001 }],
      relic: { id: 1, xmlId: 52001, level: 2, enchantLevel: 10 },
      magicWeapon: { id: 1, xmlId: 53001, magicWeaponPropAttr: 'phyAtk_R:1:20,phyAtk_R:1:50' },
      magicList: [{ id: 1, xmlId: 85001 }],
      gemSoulArray: [7, -1, 0],
      fightPartner: [{ id: 3, generalXmlId: 3, reincarnateLevel: 1 }],
      battlePartnerLocation: [1],
    },
  ],
  helpGeneralVoList: [{ id: 2, generalXmlId: 2 }],
  aideHeroVoList: [{ id: 4, generalXmlId: 4 }],
  talentList: [
    { talentId: 1, level: 2 },
    { talentId: 2, level: 2 },
  ],
  deedList: [{ xmlId: 51001, level: 2 }],
  petList: [{ petId: 11, level: 10, intensifyLevel: 2 }],
  petPartnerIds: [1],
  dragonBallList: [{ id: 1, xmlId: 90001 }],
  matrixStoneList: [{ id: 6, xmlId: 65101, secondaryAttr1: 65102 }],
  matrixStonePositionId: [0, 6],
  magicTrainInfo: { lowLevel: 1, middleLevel: 0, highLevel: 0, point: 0, medal: '|2|1' },
} as unknown as TeamRecord;

let team: TeamVo;
let hero: BattleHeroVo;
beforeEach(() => {
  // Cases below delete the weights and change the hero's star, so they get a copy of the tables
  // and a team built anew. Without the copy a change could reach the cases after it.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  team = TeamVo.coverTeamObj2TeamVo(record);
  hero = team.battleHeroList[0]!;
});

// The bond's row reads 5|6|7 for stars 0, 1 and 2. Stars 1 and 2 count as 1 and give 6; a pet with
// 2 stars beside one with 0 still gives 5.
test.each([
  [[0, 0], 5],
  [[0, 2], 5],
  [[2, 0], 5],
  [[1, 2], 6],
])('a bond of pets with stars %j gives %i, by the lower one', (stars, attack) => {
  const petList = stars.map((intensifyLevel, i) => ({ petId: 11 + i, level: 1, intensifyLevel }));
  const { petVoList } = TeamVo.coverTeamObj2TeamVo({ petList } as TeamRecord);
  expect(attrData.getPetPartnerAttr(petVoList, [2]).phyAtk).toBe(attack);
});

// Flat attack and share are kept apart here, since the total uses them in different steps. A share
// may come from attack alone or from an effect on all attributes: the rune's 0.2 is 0.15 of the
// first and 0.05 of the second.
test.each([
  // source, attack, percentage on it
  ['basic', 100, 0],
  ['level', 100, 0], // 10 × 10 levels
  ['intensify', 200, 0.5], // 100 × 2; 1.5 ^ 1 - 1
  ['help', 0, 0.1],
  ['awaken', 50, 0.1],
  ['equipment', 40, 0.2], // (10 + 2 × 5) × 2; refining and suit 0.1 each
  ['bond', 0, 0.1], // one hero and one piece; the partner in battle is no companion
  ['skill', 20, 0], // 10 + 2 × 5; the same skill in a place that is still closed adds nothing
  ['title', 5, 0],
  ['gem', 10, 0.1],
  ['rune', 0, 0.2], // 0.05 + 2 × 0.01 + 0.08; for all 0.01 + 2 × 0.01 + 0.02
  ['troop', 30, 0],
  ['relic', 5, 0.05], // 1 + 2 × 1, for its own hero 1 + 1 × 1 more
  ['contract', 25, 0.1], // 5 + 2 × 10
  ['pet', 15, 0.05], // 10 × 1 + 1 × 2 by level, 1 by star, 2 by its bond
  ['matrix', 5, 0.1], // 1 + 0.8 × 5
  ['talent', 3, 0],
  ['battlePartner', 0, 0.2],
  ['starBead', 50, 0.1],
  ['aide', 0, 0.05],
  ['magic', 3, 0.1],
  ['dragonBall', 0, 0.1],
  ['gemSoul', 2, 0.2],
  ['magicWeapon', 2, 0.2], // one wash place is open
  ['playerTitle', 0, 0.1],
  ['magicTrain', 25, 0.25], // (10 + 2 × 5) × 1.25
  ['fete', 0, 0],
  ['feteMaster', 0, 0.3],
] as const)('%s gives %d and %d', (name, flat, share) => {
  const bag = attrSources(hero, team)[name];
  expect(bag.phyAtk).toBeCloseTo(flat, 9);
  expect(bag.phyAtk_R).toBeCloseTo(share, 9);
  // A source records its share in this map too, and the two must agree exactly, not just nearly.
  // Where there is no share the map may lack the name.
  expect(bag.addPulEffectMap.phyAtk ?? 0).toBe(bag.phyAtk_R);
});

// The weapon has 5 stars. It serves the hero of 7 stars, but gives nothing once the hero's row
// says 6.
test('a magic weapon serves no hero who could not take it up', () => {
  const attack = () => attrData.getMagicWeaponAttr(hero).phyAtk;
  expect(attack()).toBe(2);
  hero.heroVo.xmlInfo.star = 6;
  expect(attack()).toBe(0);
});

// Shares within one step are added together, while the steps multiply each other. The place of a
// flat number matters as well: awakening's 50 comes after the factor 1.5, and counted before it
// would make 675 instead of 650. The hero's own 100 is not listed, because advancement's 200 is
// already that 100 × 2.
test('a total grows in seven steps', () => {
  let attack = 100 + 200 + 20 + 30 + 50; // level, advancement, skills, emblems, star power: 400
  attack *= 1.5; // 600
  attack += 50; // awakening: 650
  attack *= 1 + 0.1 + 0.1 + 0.2; // bonds, awakening, partners: 910
  attack += 40 + 5 + 10 + 15 + 5 + 5 + 3 + 3 + 2 + 2; // what is worn: 1000
  attack *= 1 + 0.1 + 0.05 + 0.05 + 0.3; // assistants, pets, aides, sacrifices: 1500
  attack *= 1.2; // runes: 1800
  attack *= 1 + 0.2 + 0.05; // equipment and relic: 2250
  attack *= 1 + 5 * 0.1 + 0.2 + 0.2 + 0.1; // gems, matrix, star power, magic, balls; souls, weapon; title: 4500
  attack *= 1.1; // contracts: 4950
  // Training's own share of 0.25 is already inside its 25 and raises nothing else.
  attack += 25 + 25; // contracts and training: 5000
  expect(attack).toBeCloseTo(5000, 9);

  const total = attrData.getAllAttr(hero, team);
  expect(total.phyAtk).toBeCloseTo(5000, 9);
  // Rates are plain sums that none of the steps multiply. The 9s in the rows of the bond and the
  // title stay out.
  expect(total.crtRat).toBeCloseTo(0.1 + 0.05 + 0.01 + 0.01, 9);
  expect(total.atcRat).toBeCloseTo(0.02, 9);
  expect(total.hitRat).toBeCloseTo(0.9 + 0.05, 9);
  expect(total.rage).toBe(25 + 5 + 1);
  // The shares are used up in the total and come back empty, so they cannot be applied a second
  // time.
  expect([total.phyAtk_R, total.allAttr, total.addPulEffectMap]).toEqual([0, 0, {}]);
});

describe('power', () => {
  test('weighs attack, life, defence, rates and skills', () => {
    const { phyAtk, hpMax, phyDef, magDef } = attrData.getAllAttr(hero, team);
    const strength = phyAtk + (hpMax + 500) * 0.1 + (phyDef + magDef) * 0.5; // with the shield
    // Levels of the four skill places. The third counts 0 although the record says 8, because the
    // place is closed; the second counts although its skill adds no attributes outside battle.
    const skills = 3 + 2 + 0 + 1;
    // Accuracy 0.95 - 1, criticals 0.17 + 0.02
    expect(attrData.getCountPower(team)).toBe(Math.floor(strength * (1 - 0.05 + 0.19) + skills * 10));
    // With one hero in the team, its power and the team's are the same number.
    expect([team.countPower, hero.power]).toEqual([hero.power, team.countPower]);
  });

  test('is 0 without heroes, and without weights', () => {
    expect(attrData.getCountPower(new TeamVo(1, 1))).toBe(0);
    const told = vi.spyOn(console, 'error').mockImplementation(() => {});
    // This row holds the weights. Without it power falls to 0 and an error is logged, but nothing
    // is thrown.
    delete modelData.data!.Configs![10045];
    expect(attrData.getPower(team, hero)).toBe(0);
    expect(told).toHaveBeenCalled();
  });

  // 10 × 1 + 1 × 2 by level and 1 by star make 13. The pet's share of 0.05 and the 2 from its bond
  // are left out.
  test('of a pet counts no rates', () => {
    expect(attrData.getPetPower(team.petVoList[0]!)).toBe(13);
  });
});

describe('equipment', () => {
  const piece = (more: object) => TeamVo.buildPreviewEquipTeamVo({ equipmentId: 31, level: 1, ...more });
  // Replaces all that the hero wears, so the piece from the record no longer counts.
  const wear = (...pieces: EquipVo[]) => Object.assign(hero, { equipmentVoList: pieces });

  // At level 1 no growth counts yet, so the row's 10 stands alone; breaking through adds 7 and
  // enchanting 3.
  test.each([
    ['fresh', {}, 10, 0],
    ['broken through', { breachLevel: 2 }, 17, 0.01],
    ['enchanted', { enchantmentLv: 4 }, 13, 0],
  ])('that is %s', (_, more, attack, share) => {
    const bag = attrData.getEquipBaseAttr([piece(more)]);
    expect([bag.phyAtk, bag.allAttr]).toEqual([attack, share]);
  });

  // A breakthrough is an addition, so without its row the 10 remains. Refining multiplies the
  // whole piece, so without its row nothing is left.
  test.each([
    ['breakthrough', { breachLevel: 9 }, 10],
    ['refining', { enchantLevel: 9 }, 0],
  ])('without a row for its %s says so and counts without it', (_, more, attack) => {
    const told = vi.spyOn(console, 'error').mockImplementation(() => {});
    expect(attrData.getEquipBaseAttr([piece(more)]).phyAtk).toBe(attack);
    expect(told).toHaveBeenCalled();
  });

  test('has masters when all six pieces are worn, and suits by their number', () => {
    // One such piece gives 10 + 2 × 4 by level and 3 by enchanting, 21 in all.
    const grown = piece({ level: 5, enchantmentLv: 4 });
    wear(...Array(5).fill(grown));
    // Five pieces reach the suit's steps at 1 and 4, and both count. The share is written as a sum
    // because the comparison is exact and 0.1 + 0.2 is not quite 0.3 in binary.
    expect(attrData.getEquipAttr(hero)).toMatchObject({ phyAtk: 5 * 21, phyAtk_R: 0.1 + 0.2 });
    wear(...Array(6).fill(grown));
    // The sixth piece brings both masters at once: 100 for level 5 and 1000 for enchanting 4.
    expect(attrData.getEquipAttr(hero).phyAtk).toBe(6 * 21 + 100 + 1000);
    wear(grown, grown, grown);
    expect(attrData.getEquipAttr(hero).phyAtk_R).toBe(0.1);
  });

  test('names its main attribute', () => {
    const refined = piece({ level: 6, enchantLevel: 1 });
    expect(attrData.getEquipAttNameAndNum(refined)).toEqual({ attrName: '攻击：', attrNum: 40 });
    // A type without a main attribute gives an empty object, so name and number may both be
    // missing.
    expect(attrData.getEquipAttNameAndNumByLv({ ...refined.xmlInfo, type: 9 }, 1, 0)).toEqual({});
  });
});

test('a full matrix has a master of its lowest stone', () => {
  const stone = team.equipMatrixStoneVoArray[1]!;
  // Inherits everything from the real stone and differs only in its row, so the stone itself stays
  // at level 3.
  const better = Object.assign(Object.create(stone), { xmlInfo: modelData.getMatrixStoneById(65102) });
  team.equipMatrixStoneVoArray = [better, stone, better];
  // The lowest level is 3, whose master gives 300 life; level 5 has no master in these tables.
  // With one of the three places empty there is no master at all.
  expect(attrData.getMatrixAttr(team, hero).hpMax).toBe(300);
  team.equipMatrixStoneVoArray[2] = undefined;
  expect(attrData.getMatrixAttr(team, hero).hpMax).toBe(0);
});

test("a pet's level counts in tens", () => {
  const pet = Object.assign(team.petVoList[0]!, { level: 25 });
  // A ten that has begun counts in full: level 25 makes 3 of them, while level 10 makes 1.
  expect(attrData.getPetVoLevelUpAttr(pet).phyAtk).toBe(25 * 1 + 3 * 2);
});

describe('a record in words', () => {
  const bag = (fields: object) => {
    const made = new AttrBag();
    for (const [name, value] of Object.entries(fields)) made.add(name, value);
    return made;
  };

  // Of the two attacks only the higher is shown, under one name. Rates get one decimal and flat
  // numbers are rounded. A share for all attributes is told once as itself and again for each of
  // the four it raises.
  test.each([
    [{ phyAtk: 120, magAtk: 80 }, ['攻击：120']],
    [{ hitRat: 0.05, rage: 3.5 }, ['命中：5.0%', '怒气：4']],
    [{ evdRat: 0.0145 }, ['闪避：1.5%']], // 1.45 is a little less in binary
    [{ phyAtk_R: 0.1 }, ['攻击：10.0%']],
    [{ allAttr: 0.05 }, ['全属性：5.0%', '攻击：5.0%', '物防：5.0%', '法防：5.0%', '血量：5.0%']],
  ])('%j', (fields, lines) => {
    expect(attrData.converAttr2DescStr(bag(fields))).toEqual(lines);
  });

  test('leaves percentages out on request, and comes in columns', () => {
    const both = bag({ hpMax: 7, phyAtk_R: 0.1 });
    expect(attrData.converAttr2DescStr(both, true)).toEqual(['血量：7']);
    // A flat number is split into name and value, while a percentage stays one text in a column of
    // its own.
    expect(attrData.converAttr2StrArray(both)).toEqual([['血量', '7'], ['攻击10.0%']]);
  });

  // An attribute can be asked for by its number, by that number as text, or by its field name; one
  // without a name gives undefined.
  test.each([
    [10041, '血量'],
    ['10041', '血量'],
    ['hpMax', '血量'],
    ['crtDmg', undefined],
  ])('the name of %s', (key, name) => expect(attrData.getAttrName(key)).toBe(name));
});

// Cutting and rounding up both forgive tiny errors: 12.999 is cut to 13 but 12.5 to 12, and 0.07 ×
// 100, slightly above 7 in binary, stays 7% while 7.1 becomes 8%. A name that is no attribute gets
// no line.
test.each([
  [{ phyAtk: 12.5, crtRat: 0.155 }, {}, [12.5, '15.5%']],
  [{ phyAtk: 12.999, crtRat: 0.07 }, { flat: cut, rate: upward }, [13, '7%']],
  [{ phyAtk: 12.5, crtRat: 0.071 }, { flat: cut, rate: upward }, [12, '8%']],
  [{ nothing: 5, crtRat: 0.29 }, { rate: decimals(0) }, ['29%']],
])('%j is written as each panel rounds', (attributes, rounding, values) => {
  expect(attrLines(attributes, rounding).map(({ value }) => value)).toEqual(values);
});
