import { untrained } from '~/data/breakUp';
import { offers } from '~/data/kit/socket';
import modelData from '~/data/modelData';
import { aideSockets, assisting, heroSockets } from '~/data/sockets';
import EquipVo from '~/data/vo/EquipVo';
import HeroVo from '~/data/vo/HeroVo';
import type ItemVo from '~/data/vo/ItemVo';
import { owner } from '~/data/vo/owner';
import type RuneVo from '~/data/vo/RuneVo';
import { reincarnationPrefix } from '~/data/vo/reincarnation';
import { getGodEquiplistByRarity, listEquip } from './equipLists';
import { standing } from './formation';
import { aideRank, equipRank, heroRank, itemRank, spareRank } from './orders';
import { countOf, isFree, pieces } from './pieces';
import { dragonBalls, equips, heroes, magicWeapons, relics, runes } from './stores';

/** Sorts heroes, equipment or items as lists show them: what is in use first, then the best. */
export function generalRank<Vo extends HeroVo | EquipVo | ItemVo>(list: Vo[]): Vo[] {
  const [first] = list;
  const rank = first instanceof HeroVo ? heroRank : first instanceof EquipVo ? equipRank : itemRank;
  return list.sort(rank as (a: Vo, b: Vo) => number);
}

export function getAllGeneralList(): HeroVo[] {
  return pieces(heroes.list);
}

/** Heroes of a list by star; with the flag 2 only those that can be used up. Piece by piece unless `distinct`. */
export function listHeroOpen(
  list: readonly HeroVo[],
  star?: number,
  compound?: number,
  distinct = false,
): HeroVo[] {
  const fitting = list.filter(
    hero => (!star || hero.xmlInfo.star === star) && (!compound || (compound === 2 && hero.isCanCompound())),
  );
  return distinct ? fitting : pieces(fitting);
}

export function listHero(status: number, star?: number, compound?: number, distinct = false): HeroVo[] {
  return listHeroOpen(listHeroUnOpen(status), star, compound, distinct);
}

export function listHeroUnOpen(status: number): HeroVo[] {
  return heroes.list.filter(hero => hero.status === status);
}

/** Free heroes that can be reborn. */
export function listHeroIsBase(): HeroVo[] {
  return heroes.list.filter(hero => isFree(hero) && !hero.isBaseHero());
}

/** The free heroes of a kind: ids, or the heroes themselves, and then also those that cannot be used up. */
export function getAllFreeGeneralByXmlId(srcId: number, asObjects: true, usableOnly?: boolean): HeroVo[];
export function getAllFreeGeneralByXmlId(srcId: number, asObjects?: false, usableOnly?: boolean): number[];
export function getAllFreeGeneralByXmlId(
  srcId: number,
  asObjects = false,
  usableOnly = false,
): (HeroVo | number)[] {
  const every = asObjects && !usableOnly;
  const free = pieces(
    heroes.list.filter(hero => isFree(hero) && hero.srcId === srcId && (every || hero.isCanCompound())),
  );
  return asObjects ? free : free.map(hero => hero.id);
}

/** How many heroes of the list (kind 1) or free pieces of equipment (kind 2) of a star can be used up. */
export function getNumByStarAndList(star: number, list: readonly HeroVo[], kind: number): number {
  if (kind === 1) return countOf(list.filter(hero => hero.xmlInfo.star === star && hero.isCanCompound()));
  if (kind !== 2) return 0;
  return countOf(
    equips.list.filter(equip => isFree(equip) && equip.xmlInfo.star === star && equip.isPlain()),
  );
}

/** The heroes that may go into a slot of the formation, the best first. */
export function listHeroStance(location: number, list: readonly HeroVo[] = listHero(0)): HeroVo[] {
  return offers(heroSockets, { location, position: 0 }, list).sort(heroRank);
}

/** Is there a hero whose kind neither stands in the formation nor assists? */
export function judgeHeroUnOn(_location?: number, list: readonly HeroVo[] = listHeroUnOpen(0)): boolean {
  const onField = new Set([...standing(), ...assisting()].map(hero => hero.srcId));
  return list.some(hero => !onField.has(hero.srcId));
}

export function getAideUseHeroList(): HeroVo[] {
  return aideSockets.pool({ location: 0, position: 0 });
}

/** The heroes for one aide site; the one that is there now always stays among them. */
export function getAideHeroList(
  site: number,
  current = 0,
  list: readonly HeroVo[] = getAideUseHeroList(),
): HeroVo[] {
  const fits = aideSockets.fits({ location: 0, position: site });
  return rankAideList(list.filter(hero => hero.id === current || fits(hero)));
}

export function getAidIsInList<Value>(value: Value, list: readonly Value[]): boolean {
  return list.includes(value);
}

export function rankAideList(list: HeroVo[]): HeroVo[] {
  return list.sort(aideRank);
}

export function getGeneralNameIn(reincarnateLevel: number): string {
  return reincarnationPrefix(reincarnateLevel);
}

/**
 * A hero's name with its advancement: of a hero by id, or of a name and levels. Mode 5 names the next step,
 * 6 the one before, 3 leaves out the reincarnation and 2 the advancement.
 */
export function getGeneralName(
  hero: number | string,
  mode?: number,
  intensifyLevel?: number,
  reincarnateLevel = 0,
): string {
  const held = intensifyLevel === undefined ? heroes.find(Number(hero)) : undefined;
  const name = intensifyLevel === undefined ? (held?.xmlInfo.name ?? '') : String(hero);
  let advanced = held?.intensifyLevel ?? intensifyLevel ?? 0;
  let reborn = held?.reincarnateLevel ?? reincarnateLevel;
  if (mode === 5 && reborn < 7) {
    advanced += 1;
    if (advanced > 9) [advanced, reborn] = [0, reborn + 1];
  }
  if (mode === 6) {
    if (advanced > 0) advanced -= 1;
    else if (reborn > 0) [advanced, reborn] = [9, reborn - 1];
  }
  const prefix = mode === 3 ? '' : reincarnationPrefix(reborn);
  return prefix + name + (mode !== 2 && advanced ? `+${advanced}` : '');
}

/** Can heroes (kind 1), equipment (2) or god equipment (9) be compounded now, and paid for? */
export function judgeEquipAndHero(kind: number): boolean {
  const money = owner.role?.()?.money ?? 0;
  const pays = (row?: { compoundExpend: number } | null) => !!row && money >= Number(row.compoundExpend);
  if (kind === 9) {
    const best = listEquip(7, true);
    const rarity = [1, 2, 3].find(each => getGodEquiplistByRarity(each, best).length >= 3);
    return rarity !== undefined && pays(modelData.getCompoundsByTypeAndStar(9, rarity));
  }
  return [2, 3, 4, 5, 6].some(star => {
    const spare = kind === 1 ? listHero(0, star, 2) : listEquip(star, true);
    return spare.length >= 5 && pays(modelData.getCompoundsById(5 * (kind - 1) + star - 1));
  });
}

interface Spare {
  id: number;
  num: number;
  status: number;
  xmlInfo: { star: number; rarity?: number; decompose?: unknown };
}

/**
 * What may be given up, the plainest first: 1 heroes, 2 equipment, 3 runes stack by stack, 4 runes of just this
 * star, 9 relics, 12 dragon balls, 13 magic weapons. The bag's own list takes on this order.
 */
export function getAllKindsByStar(kind: 1, star?: number, leaveOut?: number): HeroVo[];
export function getAllKindsByStar(kind: 2, star?: number, leaveOut?: number): EquipVo[];
export function getAllKindsByStar(kind: 3 | 4, star?: number, leaveOut?: number): RuneVo[];
export function getAllKindsByStar(kind: number, star?: number, leaveOut?: number): Spare[];
export function getAllKindsByStar(kind: number, star = 0, leaveOut?: number): Spare[] {
  const spare = <Vo extends Spare>(list: Vo[], untrained: (vo: Vo) => boolean): Vo[] =>
    list
      .sort(spareRank)
      .filter(vo => vo.id !== leaveOut && isFree(vo) && vo.xmlInfo.decompose && vo.xmlInfo.star >= star)
      .filter(untrained);
  switch (kind) {
    case 1:
      return pieces(spare(heroes.list, untrained[4]));
    case 2:
      return pieces(spare(equips.list, untrained[3]));
    case 3:
      return spare(runes.list, untrained[5]);
    case 4:
      return pieces(
        spare(runes.list, rune => !rune.enhanceLevel && !rune.enchantmentLv && rune.xmlInfo.star === star),
      );
    case 9:
      return pieces(spare(relics.list, untrained[9]));
    case 12:
      return pieces(spare(dragonBalls.list, untrained[12]));
    case 13:
      return pieces(spare(magicWeapons.list, untrained[13]));
    default:
      return [];
  }
}
