/*
 * Works out what a hero has without its gear: the row's own attributes, level growth,
 * intensifying, awakening, skills, troop gear, star beads and talent. The functions read the
 * hero's levels, find the matching row in modelData and return a new bag for that one source, so
 * the sources stay apart until a caller adds them up. Without a hero the exported attribute
 * functions that allow for one give an empty bag.
 */
import { logOnce } from '~/data/kit/logOnce';
import { perRow } from '~/data/kit/perRow';
import modelData from '~/data/modelData';
import type { GeneralAwakenRow, GeneralIntensifyRow } from '~/data/rows';
import type HeroVo from '~/data/vo/HeroVo';
import AttrBag, { allAttrs, attrOfId, baseAttrs, isBaseAttr, isRateProp } from './AttrBag';
import { attrPairs } from './tableLists';

/** What a hero has of its own growth. */

type Hero = HeroVo | undefined;

/** The attributes of the hero's row. */
export function getBasicAttr(hero: Hero): AttrBag {
  const bag = new AttrBag();
  for (const name of allAttrs) {
    const value = hero?.xmlInfo[name];
    if (value !== undefined) bag.set(name, value);
  }
  return bag;
}

export function getLevelAttr(hero: Hero): AttrBag {
  const bag = new AttrBag();
  if (!hero) return bag;
  // Level 1 adds nothing, since the row's own value already stands for it in getBasicAttr. Growth
  // 12 at level 10 gives 108.
  for (const name of baseAttrs) bag.set(name, (hero.xmlInfo[`${name}Grow`] ?? 0) * (hero.LV - 1));
  return bag;
}

export function getHeroIntensifyModel(hero: HeroVo): GeneralIntensifyRow | undefined {
  const { star, rarity } = hero.xmlInfo;
  const level = hero.getCountIntensifyLevel();
  const row = modelData.getGeneralIntensifysByStarAndLevel(star, level, rarity);
  if (!row) logOnce(`hero intensify model is null,star:${star},id:${level}`);
  return row;
}

/**
 * The result is what comes on top of the whole, hence the minus 1: ratio 1.1 with intensifyLevel_2
 * at 3 gives 1.331 - 1 = 0.331. Without a row or a second level it is 0.
 */
const allAdd = (row: GeneralIntensifyRow | undefined): number =>
  row && row.intensifyLevel_2 > 0 ? row.ratio ** row.intensifyLevel_2 - 1 : 0;

/** The share that rebirths add to everything. */
export const getIntensifyAllAdd = (hero: HeroVo): number => allAdd(getHeroIntensifyModel(hero));

export function getIntensifyAttr(hero: Hero): AttrBag {
  const bag = new AttrBag();
  const row = hero && getHeroIntensifyModel(hero);
  if (!row) return bag;
  // Reckoned from the row's value at level 1, so level growth isn't multiplied. A base of 200 with
  // intensifyGrow 0.5 gives 100.
  for (const name of baseAttrs) bag.set(name, (hero.xmlInfo[name] ?? 0) * row.intensifyGrow);
  // The share is noted as allAttr and also handed to raiseAll for this bag. The base attributes
  // have to be in before that call.
  const share = allAdd(row);
  bag.set('allAttr', share);
  if (share > 0) bag.raiseAll(share);
  return bag;
}

export const getHeroAwakenModel = (hero: HeroVo): GeneralAwakenRow | undefined =>
  modelData.getHeroAwakensByXmlIdAndLevel(hero.xmlId, hero.awakenLevel);

const awakened = perRow((row: GeneralAwakenRow) => attrPairs(row.type, row.value));

export function getAwakenAttr(hero: Hero): AttrBag {
  const bag = new AttrBag();
  const row = hero && getHeroAwakenModel(hero);
  if (!row) return bag;
  for (const [name, value] of awakened(row)) bag.set(name, value);
  const share = row.allEffect || 0;
  bag.set('allAttr', share);
  bag.raiseAll(share);
  return bag;
}

/** What a hero's skills add outside battles, at these levels; one that raises an attack raises both. */
export function skillAttrs(hero: HeroVo, levels: readonly number[]): AttrBag {
  const bag = new AttrBag();
  const skills = hero.xmlInfo.inbornSkillId ?? [];
  levels.forEach((level, slot) => {
    // Levels and skill ids belong together by position. A level of 0 or a slot without a skill
    // adds nothing.
    const id = skills[slot];
    if (!level || !id) return;
    const skill = modelData.getSkillXmlInfo(id);
    if (!skill) logOnce(`skill model is null,id:${id}`);
    // This also ends the step for a skill without a row, as undefined isn't 'out_battle' either.
    if (skill?.occasion !== 'out_battle') return;
    const name = attrOfId(skill.attribute);
    // Level 1 gives initAttrValue alone: with 100 at first and 30 a level, level 4 gives 190. For
    // a rate that amount is in ten-thousandths, so 190 becomes 0.019.
    const amount = (level - 1) * skill.value + skill.initAttrValue;
    if (name === 'phyAtk' || name === 'magAtk') {
      bag.add('phyAtk', amount);
      bag.add('magAtk', amount);
    } else if (name && isBaseAttr(name)) bag.add(name, amount);
    else if (name && isRateProp(name)) bag.add(name, amount / 10_000);
  });
  return bag;
}

/** The skills that an officer title lets work. */
export const getSkillAttr = (hero: Hero, title = 0): AttrBag =>
  hero ? skillAttrs(hero, hero.getSkillLevelArray(title)) : new AttrBag();

/** What each place of the troop gear raises. */
const troopPlaces = [['phyAtk', 'magAtk'], ['hpMax'], ['phyDef'], ['magDef']] as const;

export function getTroopAttr(hero: Hero): AttrBag {
  const bag = new AttrBag();
  troopPlaces.forEach((names, place) => {
    const level = hero?.troopEquipLevel[place];
    const row = level ? modelData.getEmblemLevelsByLevel(level) : undefined;
    // One row serves every place by level; the place decides which of its columns count. The first
    // place takes both attacks.
    if (row) for (const name of names) bag.set(name, row[name] ?? 0);
  });
  return bag;
}

/** The beads of star power that are unlocked for a player of this level. */
export function geStarForceBeadAttr(roleLevel: number, hero: Hero): AttrBag {
  const bag = new AttrBag();
  hero?.starForceBead.forEach((level, bead) => {
    if (!hero.getThisStarPowerState(bead, roleLevel)) return;
    // Beads are counted from 0 in the hero but from 1 in the table.
    const row = modelData.getStarPowerByRLL(hero.xmlInfo.rarity ?? 0, bead + 1, level);
    if (!row) return;
    bag.addEach(row.attr);
    bag.add('allAttr', row.allEffect || 0);
  });
  return bag;
}

/** Talent levels as they once were; the totals don't count them. */
export function getGeneralTalentAttr(hero: Hero): AttrBag {
  const bag = new AttrBag();
  const row = hero && modelData.getGeneralTalentsById(hero.talentLevel);
  if (!row) return bag;
  // A share of the row's own values, without level growth: 200 with talentGrow 0.1 gives 20.
  for (const name of baseAttrs) bag.set(name, (hero.xmlInfo[name] ?? 0) * (row.talentGrow ?? 0));
  if (row.rage) bag.set('rage', row.rage);
  return bag;
}
