import { condition, heroConditions } from '~/data/growth/conditions';
import ItemXmlId from '~/data/ItemXmlId';
import { amountsOf, Costs } from '~/data/kit/costs';
import { readItems } from '~/data/kit/textLists';
import { store } from '~/data/lookups/store';
import modelData from '~/data/modelData';
import type { GeneralIntensifyRow, StarPowerNameRow } from '~/data/rows';
import type HeroVo from '~/data/vo/HeroVo';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { copyRank } from '../bag/orders';
import { countOf, isFree, pieces } from '../bag/pieces';
import type { Growth } from './step';

/** How heroes grow. */

const { MONEY, HERO_EXP } = ItemXmlId;

/** A copy with other fields. */
const changed = (hero: HeroVo, fields: Partial<HeroVo>): HeroVo => Object.assign(hero.copy(), fields);

/** A list with one more at a place. */
const raised = (levels: readonly number[], place: number): number[] =>
  levels.map((level, at) => (at === place ? level + 1 : level));

const topLevel = 200;

export const heroLevel: Growth<HeroVo> = {
  level: hero => hero.LV,
  top: () => topLevel,
  price(hero) {
    const row = modelData.getGeneralLevelModel(hero.xmlInfo.star, hero.LV);
    return row && { items: [{ id: HERO_EXP, num: row.levelUpExp }] };
  },
  gates: (hero, me) => [condition(hero.LV < me.level, Lang[101378])],
  next: hero => changed(hero, { LV: hero.LV + 1, exp: 0 }),
  refund: hero =>
    new Costs().add(HERO_EXP, modelData.getGeneralExpCost(hero.xmlInfo.star, hero.LV) + hero.exp).list(),
};

// Skills

export interface HeroSkill {
  hero: HeroVo;
  slot: number;
}

/** Coins for a skill from a level on. */
const skillCoins = (level: number): number =>
  Number(modelData.getLvUpXmlInfo(level)?.skillExpend.split('_')[2]) || 0;

const skillLevel = ({ hero, slot }: HeroSkill): number => hero.skillLevel[slot] || 1;

/** A skill of a hero. The first one is inborn: it never grows. Titles open skills, and bound their levels. */
export const skill: Growth<HeroSkill> = {
  level: skillLevel,
  top: ({ slot }) => (slot ? modelData.getMaxPlayerLevel() : 1),
  price: thing => ({ items: [{ id: MONEY, num: skillCoins(skillLevel(thing)) }] }),
  gates: (thing, me) => [
    condition(skillLevel(thing) < me.title, Lang[101386]),
    condition(!!thing.hero.getSkillLevelArray(me.title)[thing.slot], Lang[101384]),
  ],
  // Worth it only for those who can pay for the highest level that their title allows
  isWorth: (_, me) => me.count(MONEY) >= skillCoins(me.title),
  next: ({ hero, slot }) => ({ hero: changed(hero, { skillLevel: raised(hero.skillLevel, slot) }), slot }),
  refund: thing => new Costs().add(MONEY, modelData.getGeneralLvCost(skillLevel(thing))).list(),
};

const magicRebirth = 4;

/** Heroes with a rarity learn a magic skill with their fourth rebirth. */
export const hasMagicSkill = ({ xmlInfo, reincarnateLevel }: HeroVo): boolean =>
  (xmlInfo.rarity ?? 0) >= 1 && reincarnateLevel >= magicRebirth;

export const magicSkill: Growth<HeroVo> = {
  level: hero => hero.magicSkillLv || 1,
  top: () => store.rows('MagicSkillLevels').length,
  price(hero) {
    const row = modelData.getMagicSkillLevel((hero.magicSkillLv || 1) + 1);
    return row && { items: readItems(row.cost) };
  },
  gates(hero) {
    const needed = modelData.getMagicSkillLevel((hero.magicSkillLv || 1) + 1)?.needEnhanceLv ?? 0;
    return [condition(hasMagicSkill(hero) && hero.getCountIntensifyLevel() >= needed, Lang[105368])];
  },
  next: hero => changed(hero, { magicSkillLv: (hero.magicSkillLv || 1) + 1 }),
  refund: hero => amountsOf(modelData.getMagicSkillCost(hero.magicSkillLv)),
};

// Advancement and awakening

const bestRank = 7;
const lastStep = 9;

/** The row of a hero's next advancement, which tells its price. */
const nextIntensify = ({ xmlInfo }: HeroVo, level: number): GeneralIntensifyRow | undefined =>
  modelData.getGeneralIntensifysByStarAndLevel(xmlInfo.star, level + 1, xmlInfo.rarity);

/** Could be used up for the next step of a hero of this star. */
const isMaterial =
  (star: number) =>
  (spare: HeroVo): boolean =>
    isFree(spare) && spare.xmlInfo.star === star && spare.isCanCompound();

/** Heroes one by one. Of a stack only the hero himself is none that could be used up for him. */
function piecesBut(hero: HeroVo, list: readonly HeroVo[]): HeroVo[] {
  const found = pieces(list);
  const own = found.findIndex(({ id }) => id === hero.id);
  return own < 0 ? found : found.toSpliced(own, 1);
}

/** The heroes that could be used up for a step of a hero. */
export const materialsFor = (hero: HeroVo, list: readonly HeroVo[]): HeroVo[] =>
  piecesBut(hero, list.filter(isMaterial(hero.xmlInfo.star)));

const advancedTo = (hero: HeroVo, level: number): HeroVo =>
  changed(hero, { reincarnateLevel: Math.floor(level / 10), intensifyLevel: level % 10 });

/** Ten steps a stage; the tenth is a rebirth, which takes items alone. The others take coins and a spare hero. */
export const advancement: Growth<HeroVo> = {
  level: hero => hero.getCountIntensifyLevel(),
  /** Only the best heroes are reborn, and without a rarity only three times. The last stage has no steps. */
  top: ({ xmlInfo }) => (xmlInfo.generalRank < bestRank ? lastStep : xmlInfo.rarity ? 70 : 30),
  price(hero) {
    const row = nextIntensify(hero, hero.getCountIntensifyLevel());
    if (!row) return undefined;
    const items = readItems(row.needItems);
    // A second item stands in for the spare hero
    return { items, spares: hero.intensifyLevel === lastStep || items.length > 1 ? 0 : 1 };
  },
  spares(hero, me) {
    const found = me.heroes.filter(isMaterial(hero.xmlInfo.star));
    return countOf(found) - (found.some(({ id }) => id === hero.id) ? 1 : 0);
  },
  isWorth: (hero, me) => me.level >= 10 && hero.xmlInfo.star >= 7 && hero.getCountIntensifyLevel() > 0,
  next: hero => advancedTo(hero, hero.getCountIntensifyLevel() + 1),
  before: hero => advancedTo(hero, hero.getCountIntensifyLevel() - 1),
  refund: ({ xmlInfo: { star, rarity }, ...hero }) =>
    amountsOf(modelData.getIntensifyLvCost(star, 10 * hero.reincarnateLevel + hero.intensifyLevel, rarity)),
};

/** Names of the stages that awakening asks for. */
const stages: { [stage: number]: string | undefined } = {
  3: Lang[101361],
  4: Lang[105356],
  5: Lang[105357],
  6: Lang[105358],
};

/** Copies of a hero that could be used up for its awakening, in that order. */
export function copiesFor(hero: HeroVo, list: readonly HeroVo[]): HeroVo[] {
  const found = piecesBut(
    hero,
    list.filter(spare => isFree(spare) && spare.srcId === hero.srcId && spare.isCanCompound()),
  );
  return found.sort(copyRank);
}

const awakenings = (hero: HeroVo) => modelData.getAllGeneralAwakens(hero.xmlId);

export const awakening: Growth<HeroVo> = {
  level: hero => hero.awakenLevel,
  top: hero => awakenings(hero).length,
  price(hero) {
    const row = awakenings(hero)[hero.awakenLevel];
    return row && { items: readItems(row.cost), spares: row.consume };
  },
  gates(hero) {
    const needed = awakenings(hero)[hero.awakenLevel]?.needIntensifyLv ?? 0;
    const stage = stages[Math.floor(needed / 10)] ?? Lang[105359];
    return [condition(hero.getCountIntensifyLevel() >= needed, format(Lang[105493], stage))];
  },
  spares: (hero, me) => copiesFor(hero, me.heroes).length,
  isWorth: (hero, me) => me.level >= 80 && hero.xmlInfo.generalRank >= bestRank,
  next: hero => changed(hero, { awakenLevel: hero.awakenLevel + 1 }),
  before: hero => changed(hero, { awakenLevel: hero.awakenLevel - 1 }),
  refund: hero => amountsOf(modelData.getHeroAwakenCost(hero.xmlId, hero.awakenLevel)),
};

// Emblems, shield and star power

/** The four emblems of a hero's troops: always the lowest is raised next. */
export const emblems: Growth<HeroVo> = {
  level: hero => Math.min(...hero.troopEquipLevel),
  top: () => modelData.getLastEmblemLevel(),
  price(hero) {
    const level = hero.troopEquipLevel[hero.getTroopEquipLevel()];
    const row = level === undefined ? undefined : modelData.getEmblemLevelsByLevel(level + 1);
    return row && { items: readItems(row.cost) };
  },
  isWorth: (_, me) => me.level >= 70,
  next: hero => changed(hero, { troopEquipLevel: raised(hero.troopEquipLevel, hero.getTroopEquipLevel()) }),
  refund: hero =>
    amountsOf(
      ...hero.troopEquipLevel.flatMap(level => (level > 0 ? modelData.getEmblemLevelsCost(level) : [])),
    ),
};

const shieldFunction = 27;

export const shield: Growth<HeroVo> = {
  level: hero => hero.shieldLv,
  top: () => store.rows('GeneralShields').length - 1,
  price(hero) {
    const row = modelData.getGeneralShieldsById(hero.shieldLv + 1);
    return row && { items: row.cost === '0' ? [] : readItems(row.cost) };
  },
  /** Only the steps that complete a ring, with two items to pay, ask for a level. */
  gates(hero, me) {
    const row = modelData.getGeneralShieldsById(hero.shieldLv + 1);
    const needed = row && readItems(row.cost).length > 1 ? row.levelLimit : 0;
    const opened = modelData.getFunctionOpen(shieldFunction)?.finishNum ?? 0;
    return [condition(me.level >= Math.max(needed, opened), Lang[101378])];
  },
  next: hero => changed(hero, { shieldLv: hero.shieldLv + 1 }),
  refund: hero => amountsOf(modelData.getShieldLevelsCost(hero.shieldLv)),
};

export interface HeroBead {
  hero: HeroVo;
  /** Index of the bead, from 0. */
  bead: number;
  power: StarPowerNameRow;
}

const beadLevel = ({ hero, bead }: HeroBead): number => hero.starForceBead[bead] ?? 0;
const beadRow = ({ hero, power }: HeroBead, level: number) =>
  modelData.getStarPowerByRLL(hero.xmlInfo.rarity ?? 0, power.id, level);

/** A bead of star power. Its present row tells the price and the conditions of the next level. */
export const starPower: Growth<HeroBead> = {
  level: beadLevel,
  top(thing) {
    let level = beadLevel(thing);
    while (beadRow(thing, level + 1)) level++;
    return level;
  },
  price(thing) {
    const level = beadLevel(thing);
    const row = beadRow(thing, level + 1) && beadRow(thing, level);
    return row ? { items: readItems(row.compound) } : undefined;
  },
  gates(thing, me) {
    const row = beadRow(thing, beadLevel(thing));
    return row ? heroConditions(row.unlock, thing.hero, thing.power.id - 2, me.level) : [];
  },
  isWorth: ({ hero }) => hero.xmlInfo.star >= 7,
  next: thing => ({
    ...thing,
    hero: changed(thing.hero, { starForceBead: raised(thing.hero.starForceBead, thing.bead) }),
  }),
  refund: thing =>
    amountsOf(modelData.getStarPowerCost(thing.hero.xmlInfo.rarity ?? 0, thing.power.id, beadLevel(thing))),
};
