/*
 * Turns what surrounds a hero into AttrBags, one for each source: assistants, aides, bonds,
 * titles, contracts, talents, the matrix, training and sacrifices. Each getter that returns a bag
 * starts a new one, looks up rows in modelData by id or level, and adds their values. A missing
 * row or team adds nothing, so callers get an empty bag, not an error. attrSources in total.ts
 * calls these getters, and getAllAttr decides whether a bag's flat values, its percentages or both
 * count, and in which order.
 */
import { logOnce } from '~/data/kit/logOnce';
import modelData from '~/data/modelData';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type HeroContractVo from '~/data/vo/HeroContractVo';
import type HeroVo from '~/data/vo/HeroVo';
import type { MagicTrainRecord } from '~/data/vo/records';
import type TalentTreeVo from '~/data/vo/TalentTreeVo';
import type TeamVo from '~/data/vo/TeamVo';
import Lang from '~/words/Lang';
import AttrBag, { baseAttrs, isBaseAttr } from './AttrBag';
import { getHeroIntensifyModel } from './heroSources';

/** What a hero has of its companions, and of what the player has trained for all. */

type Battler = BattleHeroVo | undefined;
type Team = TeamVo | undefined;

// Assistants, aides and bonds

/** The share that one assistant gives to everyone; changed forms give more. */
export function getOneHelpAttr(hero: HeroVo): number {
  const row = getHeroIntensifyModel(hero);
  const { id, srcId } = hero.xmlInfo;
  // A hero whose srcId differs from its own id is a changed form and reads helpAllAdd2. The
  // fallback to 0 covers a missing row as well as an empty field.
  return (srcId && srcId !== id ? row?.helpAllAdd2 : row?.helpAllAdd) || 0;
}

export const getHelpAttr = (team: Team): number =>
  (team?.helpHeroVoList ?? []).reduce((sum, hero) => sum + getOneHelpAttr(hero), 0);

export function getHelpAttrObj(team: Team): AttrBag {
  const bag = new AttrBag();
  const share = getHelpAttr(team);
  if (share) bag.add('allAttr', share);
  return bag;
}

export function getAideAttr(aides: readonly HeroVo[] = []): AttrBag {
  const bag = new AttrBag();
  for (const { xmlId, awakenLevel } of aides) {
    const row = modelData.getGeneralAidePropModel(xmlId, awakenLevel);
    if (row) bag.add('allAttr', row.aideAllEffect || 0);
  }
  return bag;
}

/** Equipment bonds are for heroes that were reborn. */
const firstRebirth = 10;

/** Bonds with other heroes of the team and with equipment. */
export function getPartnerAttr(hero: Battler, team: Team): AttrBag {
  const bag = new AttrBag();
  if (!hero || !team) return bag;
  const { heroVo, equipmentVoList } = hero;
  // Companions are compared by srcId, so a changed form of the partner fulfils the bond too.
  const companions = new Set(team.getAllHeroVoList().map(({ srcId }) => srcId));
  for (const id of heroVo.xmlInfo.partner ?? []) {
    const bond = modelData.getPartnerModel(id);
    if (!bond) {
      logOnce(`partner model is null,id:${id}`);
      continue;
    }
    // Type 1 asks for a hero in the team, type 2 for a worn piece of equipment, and any other type
    // never holds. With the right piece worn, a count of 9 still fails and 10 passes.
    const holds =
      bond.type === 1
        ? companions.has(bond.partner)
        : bond.type === 2 &&
          heroVo.getCountIntensifyLevel() >= firstRebirth &&
          equipmentVoList.some(({ srcId }) => srcId === bond.partner);
    if (!holds) continue;
    // Bond values are percentages, hence addPul; getAllAttr uses them only to raise base
    // attributes, so other names are dropped.
    for (const [name, value] of Object.entries(bond.effect)) if (isBaseAttr(name)) bag.addPul(name, value);
  }
  return bag;
}

/** Battle partners give more with each of their first rebirths. */
export function getBattlePartnertAttr(hero: Battler): AttrBag {
  const bag = new AttrBag();
  hero?.fightPartner.forEach(({ srcId, reincarnateLevel }, at) => {
    // Both arrays run in step: entry `at` of battlePartnerLocation tells which of the hero's
    // fightFriend ids belongs to partner `at`.
    const id = hero.heroVo.xmlInfo.fightFriend?.[hero.battlePartnerLocation[at]!];
    const row = id ? modelData.getFightFriendById(id) : undefined;
    if (row?.partner !== srcId) return;
    // Level 0 gives baseAttr alone, level 2 gives baseAttr, attr1 and attr2, and levels above 3
    // add nothing more.
    for (const attributes of [row.baseAttr, row.attr1, row.attr2, row.attr3].slice(0, reincarnateLevel + 1))
      bag.addEach(attributes);
  });
  return bag;
}

// Titles, contracts and talents

export function getTitleAttr(team: Team): AttrBag {
  const bag = new AttrBag();
  const row = team && modelData.getTitlesById(team.title);
  for (const [name, value] of Object.entries(row?.effect ?? {})) if (isBaseAttr(name)) bag.set(name, value);
  return bag;
}

/** The title that the player wears. */
export function getPlayerTitleAttr(hero: Battler): AttrBag {
  const bag = new AttrBag();
  const id = hero?.teamVo?.playerTitle;
  const row = id ? modelData.getOneGeneralKingTitle(id) : undefined;
  if (row) bag.add('allAttr', row.attr || 0);
  return bag;
}

export function getDeedAttr(contracts: readonly HeroContractVo[] = []): AttrBag {
  const bag = new AttrBag();
  for (const { xmlId, xmlInfo, level, enhanceLevel } of contracts) {
    // Written as a negation so that an undefined level is skipped as well as 0.
    if (!(level > 0)) continue;
    if (!xmlInfo) {
      logOnce(Lang[100031] + xmlId);
      continue;
    }
    const { baseAttr, addAttr, allAdd } = xmlInfo;
    // A base of 100 with 20 per level gives 160 at level 3. The loop walks baseAttr, so a name
    // found only in addAttr gives nothing.
    for (const name in baseAttr) bag.add(name, baseAttr[name]! + (addAttr?.[name] ?? 0) * level);
    if (allAdd > 0) {
      bag.set('allAttr', allAdd);
      bag.raiseAll(allAdd);
    }
    if (enhanceLevel <= 0) continue;
    const step = modelData.getdeedEnhanceByIdAndLv(xmlId, enhanceLevel);
    if (step) bag.addEach(step.attr);
    else logOnce(`契约进阶配表不存在,xmlId:${xmlId},enhanceLv:${enhanceLevel}`);
  }
  return bag;
}

/** Talents for all heroes, or for those of one row. */
export function getTalentAttr(talents: readonly TalentTreeVo[] = [], hero?: HeroVo): AttrBag {
  const bag = new AttrBag();
  for (const { id, level } of talents) {
    const row = level ? modelData.getTalentsById(id) : undefined;
    // Without a hero only talents that have no target count.
    if (row && (!row.target || row.target === hero?.xmlInfo.type2)) bag.addEach(row.addAttr, level);
  }
  return bag;
}

// The matrix

/** What a melted stone keeps of its strength. */
const melted = 0.8;

export function getMatrixAttr(team: Team, hero: Battler): AttrBag {
  const bag = new AttrBag();
  // Array.from turns holes into undefined. The map below would skip holes, and Math.min would then
  // yield NaN instead of counting an empty place as 0.
  const stones = Array.from(team?.equipMatrixStoneVoArray ?? []);
  // Formation places count from 1, the array from 0.
  const stone = hero && stones[hero.formation - 1];
  if (stone) {
    bag.addEach(stone.xmlInfo?.prop);
    if (stone.secondaryAttr1) bag.addEach(modelData.getMatrixStoneById(stone.secondaryAttr1)?.prop, melted);
  }
  const levels = stones.map(held => held?.xmlInfo?.level ?? 0);
  // The weakest stone decides: levels 3, 5 and 4 give master level 3, and one empty place gives
  // none. With no places at all Math.min would return Infinity, hence the check.
  const level = levels.length ? Math.min(...levels) : 0;
  if (level <= 0) return bag;
  const master = modelData.getMatrixMastersById(level);
  if (master) bag.addEach(master.prop);
  else logOnce('matrix masters model is null;');
  return bag;
}

// Magic training and sacrifices

/** Attributes of points that raise both attacks. */
const twins: { [name: string]: string | undefined } = { phyAtk: 'magAtk', phyAtk_R: 'magAtk_R' };

/** The training's own percentages act on what the training itself gives. */
export function getMagicTrainAttr(training: MagicTrainRecord | undefined): AttrBag {
  const bag = new AttrBag();
  if (!training) return bag;
  const { lowLevel, middleLevel, highLevel, medal } = training;
  [lowLevel, middleLevel, highLevel].forEach((level, tier) => {
    const row = level > 0 ? modelData.getMagicTrainByTypeAndLevel(tier + 1, level) : null;
    if (!row) return;
    bag.add('phyAtk', row.atk);
    bag.add('magAtk', row.atk);
    bag.add('hpMax', row.hp);
    bag.add('phyDef', row.douDef);
    bag.add('magDef', row.douDef);
  });
  // The position in the text is the point's id less one: "2||5" means 2 of point 1 and 5 of point
  // 3. Empty parts become 0 and are skipped.
  (medal || '').split('|').forEach((count, at) => {
    const point = Number(count) ? modelData.getMagicTrainPointById(at + 1) : null;
    if (!point) return;
    const value = point.accu * Number(count);
    bag.add(point.pName, value);
    const twin = twins[point.pName];
    if (twin) bag.add(twin, value);
  });
  // Has to come last, once all values and percentages are gathered. A share of 0.05 passes 1.05, a
  // name without one passes 1. getAllAttr does not list magicTrain among the sources that raise,
  // so the shares take effect here.
  for (const name of baseAttrs) bag.add(name, 1 + (bag.addPulEffectMap[name] ?? 0), true);
  return bag;
}

export function getFeteAttr(heroLevel: number, equipLevel: number): AttrBag {
  // getAllAttr reads this bag for rates and rage only, not for base attributes.
  const bag = new AttrBag();
  bag.addEach(modelData.getFeteByTypeAndLevel(1, heroLevel)?.prop);
  bag.addEach(modelData.getFeteByTypeAndLevel(2, equipLevel)?.prop);
  return bag;
}

export function getFeteMasterAttr(heroLevel: number, equipLevel: number): AttrBag {
  const bag = new AttrBag();
  // The lower level counts: 4 and 7 look up master level 4.
  bag.addEach(modelData.getFeteMasterByLv(Math.min(heroLevel, equipLevel))?.prop);
  return bag;
}
