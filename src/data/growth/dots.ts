/*
 * Each check here answers yes or no in one of two ways: it asks a growth record, through
 * isWorthTap or canGrow with the player as keeper, or it asks a set of sockets, through canImprove
 * or offers. getOneGeneral joins many of these for one slot, and getAllStanceGeneral runs it over
 * the five slots and adds the assistant and the aides. The list of free heroes is built once there
 * and handed down. getOneStarPowerState also writes to the labels it is given.
 */
import { aides, heroAt, slots } from '~/data/bag/formation';
import { getAideHeroList, getAideUseHeroList, listHeroUnOpen } from '~/data/bag/heroLists';
import { aideQuality, heroQuality, runeQuality } from '~/data/bag/orders';
import { isFree } from '~/data/bag/pieces';
import { equips, gems, runes } from '~/data/bag/stores';
import { heroCondition, heroConditions } from '~/data/growth/conditions';
import { bestOffer, canImprove, offers, type Sockets } from '~/data/kit/socket';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { GeneralAideSiteRow, StarPowerNameRow } from '~/data/rows';
import { equipSockets, gemSockets, heroSockets, magicSockets, runeSockets } from '~/data/sockets';
import { stores } from '~/data/stores';
import type HeroVo from '~/data/vo/HeroVo';
import { owner } from '~/data/vo/owner';
import { lowestLevel } from '~/data/vo/starPowerConditions';
import ColorType from '~/ui/uiUtils/ColorType';
import { canGrow, growth, isWorthTap } from '.';
import { wakingGem } from './gear';
import { player } from './player';
import type { Growth } from './step';

/**
 * The red dots of the formation: can something be raised, or worn that is better? They only look. Each takes a slot
 * of the formation, 0 to 4.
 */

/** Four gems of a kind make one of the next step. */
const composed = 4;
/**
 * Together with gemSteps this bounds the ids that getGeneralGemCanCompose counts: 60_001 to
 * 60_009, then the same nine from 61_001, 62_001 and 63_001.
 */
const gemKinds = 4;
const gemSteps = 9;

/** A label as far as conditions are written into it. */
interface Written {
  string: string;
  node: { color: number };
}

/** Does a hero of the formation grow by one of these? */
const grows =
  (record: Growth<HeroVo>) =>
  (location: number): boolean => {
    const hero = heroAt(location);
    return !!hero && isWorthTap(record, hero, player);
  };

/**
 * Stops at the first position that can improve; with no positions the answer is false.
 */
const anyPosition = <Piece>(sockets: Sockets<Piece>, location: number): boolean => {
  const { positions } = sockets;
  for (let position = 0; position < positions; position++)
    if (canImprove(sockets, { location, position })) return true;
  return false;
};

/**
 * Each entry is held against the player's stock on its own, and a list that reads as empty passes.
 */
const enough = (list: string | undefined): boolean =>
  readItems(list).every(({ id, num }) => player.count(id) >= num);

// The whole formation

export function getOneGeneral(location: number, free: readonly HeroVo[] = listHeroUnOpen(0)): boolean {
  if (!heroSockets.isOpen({ location, position: 0 })) return false;
  // An empty slot lights only for a hero to put in. Returning here keeps the gem, rune and
  // equipment checks below from lighting a slot without a hero.
  if (!heroAt(location)) return offers(heroSockets, { location, position: 0 }, free).length > 0;
  return (
    getOneGeneralBest(location, free) ||
    getOneGeneralLV(location) ||
    getOneGeneralSkill(location) ||
    getOneGeneralAdvance(location, free) ||
    getOneGeneralGad(location) ||
    getOneGeneralAwake(location) ||
    getOneGeneralGemBest(location) ||
    getOneGeneralEquipMaster(location) ||
    getOneGeneralRuneBest(location) ||
    getOneGeneralEquipsJudge(location) ||
    getOneMagicBest(location)
  );
}

/** The dot of the main city's hero button. */
export function getAllStanceGeneral(): boolean {
  const free = listHeroUnOpen(0);
  // Only an explicit false from judgeAssistant lights the dot; while AssistantData is absent the
  // comparison is with undefined and stays dark.
  return (
    [0, 1, 2, 3, 4].some(location => getOneGeneral(location, free)) ||
    stores.AssistantData?.judgeAssistant() === false ||
    getAideRed()
  );
}

// Heroes

export function getOneGeneralBest(location: number, free: readonly HeroVo[] = listHeroUnOpen(0)): boolean {
  const hero = heroAt(location);
  const better = hero ? free.filter(other => heroQuality.beats(other, hero)) : [];
  return better.length > 0 && offers(heroSockets, { location, position: 0 }, better).length > 0;
}

/**
 * This and the next three read growth while the module loads, so growth must be set up before
 * then. The functions further down read it only when called.
 */
export const getOneGeneralLV = grows(growth.heroLevel);
export const getOneGeneralGad = grows(growth.emblems);
export const getOneGeneralAwake = grows(growth.awakening);
export const getOneGeneralShield = grows(growth.shield);

export function getOneGeneralSkill(location: number): boolean {
  const hero = heroAt(location);
  if (!hero) return false;
  // Only the index counts, and index 0 is passed over: skill levels [3, 1, 0] ask about slots 1
  // and 2. The magic skill is asked for separately below.
  const canLearn = hero.skillLevel.some(
    (_, slot) => slot > 0 && isWorthTap(growth.skill, { hero, slot }, player),
  );
  return canLearn || canGrow(growth.magicSkill, hero, player);
}

export function getOneGeneralAdvance(location: number, free: readonly HeroVo[] = player.heroes): boolean {
  const hero = heroAt(location);
  const keeper = free === player.heroes ? player : Object.create(player, { heroes: { value: free } });
  return !!hero && isWorthTap(growth.advancement, hero, keeper);
}

// Equipment

export function getOneGeneralEquipIntensify(ids: readonly number[]): boolean {
  // Ids that match no piece count as nothing to strengthen.
  return ids.some(id => {
    const equip = equips.find(id);
    return !!equip && isWorthTap(growth.strengthening, equip, player);
  });
}

export const getOneGeneralEquipMaster = (location: number): boolean =>
  getOneGeneralEquipIntensify(slots.find(location)?.equipment ?? []);

/** Only for a hero who wears all pieces. */
export function getOneGeneralEquipRefine(ids: readonly number[]): boolean {
  // Ids without a piece drop out here, so the lengths differ below and the answer is false: three
  // pieces found for four ids is not a full set.
  const worn = ids.flatMap(id => equips.find(id) ?? []);
  return worn.length === ids.length && worn.some(equip => canGrow(growth.refining, equip, player));
}

export const getOneGeneralEquipsJudge = (location: number): boolean => anyPosition(equipSockets, location);

/** The ids of the pieces to put on, or only whether there are any. */
export function getOneGeneralEquips(location: number, judgeOnly: true): boolean;
export function getOneGeneralEquips(location: number, judgeOnly?: false): number[];
export function getOneGeneralEquips(location: number, judgeOnly = false): boolean | number[] {
  if (judgeOnly) return getOneGeneralEquipsJudge(location);
  // Positions without an offer give 0 and are filtered out, so an index in the result is not a
  // position: offers 31, none, 33 become [31, 33].
  return Array.from(
    { length: equipSockets.positions },
    (_, position) => bestOffer(equipSockets, { location, position })?.id ?? 0,
  ).filter(Boolean);
}

// Gems and their souls

export const getOneGeneralGemBest = (location: number): boolean =>
  anyPosition(gemSockets, location) || getGeneralGemSoulUp(location);

export function getGeneralGemSoulUp(location: number): boolean {
  // The index is the place, counted from 0, while gem types count from 1. For [-1, 5] the first
  // place asks whether gem type 1 can wake its soul, the second whether soul 5 can grow.
  return (slots.find(location)?.gemSoul ?? []).some((id, position) =>
    id > -1 ? canGrow(growth.gemSoul, { id, position }, player) : getGemSoulActive(position + 1),
  );
}

/** Can the soul of a gem type be woken? */
export const getGemSoulActive = (gemType: number): boolean =>
  player.functionOpen(51) &&
  gems.list.some(({ xmlInfo }) => xmlInfo.gemType === gemType && xmlInfo.level >= wakingGem);

export function getGemSoulItemRedShow(location: number, position: number): boolean {
  const id = slots.find(location)?.gemSoul[position] ?? -1;
  return id > -1 && enough(modelData.getGemSoulById(id)?.cost);
}

export function getGeneralGemCanCompose(): boolean {
  const held = new Map<number, number>();
  return gems.list.some(gem => {
    const place = gem.xmlId - 60_001;
    // The lower bound is needed because a negative remainder in JavaScript is also below gemSteps.
    // Id 61_009 gives place 1008, remainder 8, and counts; 61_010 gives remainder 9 and does not.
    const isPart = place >= 0 && place < 1000 * gemKinds && place % 1000 < gemSteps;
    if (!isPart || !isFree(gem)) return false;
    // Stacks of the same id add up across the list: 3 and then 1 reach 4, and the search ends
    // there.
    const num = (held.get(gem.xmlId) ?? 0) + gem.num;
    held.set(gem.xmlId, num);
    return num >= composed;
  });
}

// Runes and magic

export const getOneGeneralRuneBest = (location: number): boolean => anyPosition(runeSockets, location);

/** Is there a better rune for a place, or a first one? `exact`: of the same attribute. */
export function getOnePosRuneRed(id: number, location: number, exact = true, freeOnly = true): boolean {
  const worn = runes.find(id);
  const position = slots.find(location)?.rune.indexOf(id) ?? -1;
  const pool = freeOnly ? runes.list.filter(isFree) : runes.list;
  // The chosen function is called without its object, so neither may rely on this. Both take the
  // candidate first and the worn rune second.
  const isBetter = exact ? runeSockets.isBetter : runeQuality.beats;
  return offers(runeSockets, { location, position }, pool).some(
    rune => !worn || (isFree(rune) && isBetter(rune, worn)),
  );
}

export const getOneMagicBest = (location: number): boolean => anyPosition(magicSockets, location);

/** Talents and matrix stones. */
export function getDoubtfulRed(): boolean {
  // A missing row counts as level 0 and lets every level through; a player exactly at finishNum
  // passes too.
  if (player.level < (modelData.getFunctionOpen(32)?.finishNum ?? 0)) return false;
  return !!stores.TalentTreeData?.getAllTalentsRed() || !!stores.LawMasterData?.getAllStoneRed();
}

// Aides

type Aides = readonly (HeroVo | 0 | -1 | undefined)[];
type Sites = { [id: string]: GeneralAideSiteRow };

export function getAideRed(): boolean {
  if (!player.functionOpen(40)) return false;
  const candidates = getAideUseHeroList();
  const sites = modelData.getGeneralAideSiteById() ?? {};
  // Object keys are strings, hence Number. Sites count from 1, the aides from index 0.
  return (
    candidates.length > 0 &&
    Object.keys(sites).some(id => getOneAideBest(candidates, sites, Number(id), aides))
  );
}

export function getOneAideBest(candidates: HeroVo[], sites: Sites, site: number, list: Aides): boolean {
  const entry = list[site - 1];
  // The entries 0, -1 and undefined all become no aide. Only then must the site have a row and be
  // open; a site with an aide skips that check.
  const aide = typeof entry === 'object' ? entry : undefined;
  const row = sites[site];
  if (!aide && !(row && owner.formation?.aideIsOpen(row).status)) return false;
  return getAideBestHero(site, aide, candidates);
}

export function getAideBestHero(site: number, aide: HeroVo | 0 | undefined, candidates: HeroVo[]): boolean {
  const offered = getAideHeroList(site - 1, aide ? aide.id : 0, candidates);
  // At an empty site any offered hero is enough.
  return offered.some(hero => !aide || betterHero(aide, hero));
}

export const betterHero = (aide: HeroVo, candidate: HeroVo): boolean => aideQuality.beats(candidate, aide);

// Star power

export function getStarPowerRed(location: number): boolean {
  const hero = heroAt(location);
  if (!hero) return false;
  const powers = Object.values(modelData.getAllStarPowerNames() ?? {});
  // The bead is the power's index in the order of Object.values, so that order must match the
  // beads.
  return powers.some((power, bead) => isWorthTap(growth.starPower, { hero, bead, power }, player));
}

/** Do all conditions of a bead's level hold? Writes each into its label. */
export function getOneStarPowerState(
  hero: HeroVo,
  power: StarPowerNameRow,
  labels: readonly Written[] | undefined,
  level: number,
  roleLevel = 0,
): boolean {
  const row = modelData.getStarPowerByRLL(hero.xmlInfo.rarity ?? 0, power.id, level);
  if (!row) return false;
  // Power ids count from 1 and beads from 0, so id 3 looks back to bead 1, and id 1 gives -1. A
  // roleLevel of 0 stands for the player's own level.
  const conditions = heroConditions(row.unlock, hero, power.id - 2, roleLevel || player.level);
  conditions.forEach(({ text, holds }, at) => {
    // Conditions beyond the labels are not written but still count in the result; with no
    // conditions at all the result is true.
    const label = labels?.[at];
    if (!label) return;
    label.string = text;
    label.node.color = holds ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
  });
  return conditions.every(({ holds }) => holds);
}

/** One condition in words, and whether it holds. `power` is a star power's row or the index of the bead before. */
export function getUnLockIfStr(
  condition: string,
  hero: HeroVo,
  power: { id: number } | number,
  roleLevel = 0,
): { str: string; state: boolean } {
  const previous = typeof power === 'number' ? power : power.id - 2;
  const { text, holds } = heroCondition(condition, hero, previous, roleLevel || player.level);
  return { str: text, state: holds };
}

export const getHeroLimitLevel = (levels: readonly number[]): number => lowestLevel(levels);
