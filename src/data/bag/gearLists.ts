import { attrLines, upward } from '~/data/attr/lines';
import { magicFits } from '~/data/sockets';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type MagicVo from '~/data/vo/MagicVo';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import type RelicVo from '~/data/vo/RelicVo';
import { copyRank, dragonBallQuality, dragonBallRank, magicRank, magicWeaponRank, relicRank } from './orders';
import { countOf, isFree, pieces } from './pieces';
import { dragonBalls, magics, magicWeapons, relics } from './stores';

// Relics

/** Sorts the bag's own relics; unless told otherwise, those bound to the hero come before those of others. */
export function rankListReliceList(noPreference = false, hero?: number): RelicVo[] {
  return relics.list.sort(relicRank(noPreference ? undefined : hero));
}

export function openReliceList(list: readonly RelicVo[]): RelicVo[] {
  return pieces(list);
}

/** The free relics of a kind that can serve as material, in the order in which they are used up. */
export function getAllFreeReliceByXmlId(srcId: number): RelicVo[] {
  const found = relics.list.filter(relic => relic.srcId === srcId && isFree(relic) && relic.canDo());
  return pieces(found.reverse().sort(copyRank));
}

/** How many stacks of a kind the player holds. */
export function findReliceNumByXmlId(srcId: number): number {
  return relics.list.filter(relic => relic.srcId === srcId).length;
}

// Magic

/** A free magic of the type above a level. */
export function getSameFreeMagic(type: number, level: number): MagicVo | false {
  return (
    magics.list.find(magic => isFree(magic) && magic.xmlInfo.type === type && magic.xmlInfo.level > level) ??
    false
  );
}

type MagicPlaces = readonly (MagicVo | 0 | undefined)[] | { [place: number]: MagicVo | 0 | undefined };

/** Is there magic for a place of a hero? Or, as a list, which? Status 2 stands for any. */
export function getCanUseMagic(worn: MagicPlaces, place: number, asList?: false): boolean;
export function getCanUseMagic(
  worn: MagicPlaces,
  place: number,
  asList: true,
  expanded?: boolean,
  status?: number,
): MagicVo[];
export function getCanUseMagic(
  worn: MagicPlaces,
  place: number,
  asList = false,
  expanded = false,
  status = 0,
): MagicVo[] | boolean {
  const fits = magicFits(Array.from({ length: 4, ...worn }), place);
  const offered = magics.list.filter(magic => (status === 2 || magic.status === status) && fits(magic));
  if (!asList) return offered.length > 0;
  return rankMagicList(expanded ? pieces(offered) : offered);
}

export function rankMagicList(list: MagicVo[]): MagicVo[] {
  return list.sort(magicRank);
}

export function getMagicNumByxmlId(xmlId: number): number {
  return countOf(magics.list.filter(magic => magic.xmlId === xmlId && isFree(magic)));
}

// Dragon balls

/** Those that pets wear. */
export function getEquipDragonBall(): DragonBallVo[] {
  return dragonBalls.list.filter(ball => ball.status === 1);
}

/** Those that one pet wears, by the ids of its places. */
export function getOneEquipDragonBall(ids?: readonly number[]): DragonBallVo[] {
  return (ids ?? []).flatMap(id => dragonBalls.find(id) ?? []);
}

export function rankList(list: DragonBallVo[]): DragonBallVo[] {
  return list.sort(dragonBallRank);
}

/** All of them piece by piece, each shown with the count 1. */
export function breakUpList(): DragonBallVo[] {
  for (const ball of dragonBalls.list) ball.showNum = 1;
  return pieces(dragonBalls.list);
}

/** Where the best free one stands that may take the place of the one in a socket; -1 when none is better. */
export function getCanUseSameDragonBall(
  socket: { data: DragonBallVo },
  list: readonly DragonBallVo[],
): number {
  let best = socket.data;
  for (const ball of list) {
    const fits = isFree(ball) && ball.xmlInfo.type === socket.data.xmlInfo.type;
    if (fits && dragonBallQuality.beats(ball, best)) best = ball;
  }
  return best === socket.data ? -1 : list.indexOf(best);
}

export function deleteHadWear<Vo extends { status: number }>(list: readonly Vo[]): Vo[] {
  return list.filter(vo => vo.status <= 0);
}

/** The free equals of a dragon ball that can be used up for it. */
export function getCanCostDragonBallList(ball: DragonBallVo): DragonBallVo[] {
  return pieces(
    dragonBalls.list.filter(
      other => other.id !== ball.id && other.xmlId === ball.xmlId && isFree(other) && !other.enhanceLevel,
    ),
  );
}

/** Attributes as names and values to show; rates as whole percentages, rounded up. */
export function attrBreak(attributes: { readonly [attribute: string]: number }): {
  name: string[];
  num: (number | string)[];
} {
  const lines = attrLines(attributes, { rate: upward });
  return { name: lines.map(({ name }) => name), num: lines.map(({ value }) => value) };
}

// Magic weapons

/** Status -1 stands for any. Those that were enhanced are listed only when asked for. */
export function getMagicWeaponList(status = -1, withEnhanced = false, expanded = false): MagicWeaponVo[] {
  const list = magicWeapons.list.filter(
    weapon => (status === -1 || weapon.status === status) && (withEnhanced || !weapon.enhanceLevel),
  );
  return listMagicWeaponList(expanded ? pieces(list) : list);
}

/** Those that can be reborn. */
export function getMagicWeaponListJJ(): MagicWeaponVo[] {
  return listMagicWeaponList(magicWeapons.list.filter(weapon => isFree(weapon) && weapon.enhanceLevel > 0));
}

export function listMagicWeaponList(list: MagicWeaponVo[]): MagicWeaponVo[] {
  return list.sort(magicWeaponRank);
}

export function openMagicWeaponList(list: readonly MagicWeaponVo[]): MagicWeaponVo[] {
  return pieces(list);
}
