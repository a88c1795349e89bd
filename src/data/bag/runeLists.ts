import type RuneVo from '~/data/vo/RuneVo';
import { runeQuality } from './orders';
import { copies, isFree } from './pieces';
import { runes } from './stores';

/** One piece of a list, told apart from its equals by a key. */
export interface Tagged<Vo> {
  vo: Vo;
  logo: string;
}

/** A list piece by piece, or each stack once when `distinct`; tagged pieces carry a key of their own. */
export function apartRune<Vo extends { num: number }>(
  list: readonly (Vo | undefined)[],
  tagged: true,
  distinct?: boolean,
): Tagged<Vo>[];
export function apartRune<Vo extends { num: number }>(
  list: readonly (Vo | undefined)[],
  tagged?: false,
  distinct?: boolean,
): Vo[];
export function apartRune<Vo extends { num: number }>(
  list: readonly (Vo | undefined)[],
  tagged = false,
  distinct = false,
): (Vo | Tagged<Vo>)[] {
  const apart = list.flatMap((vo, at) => {
    if (!vo || vo.num <= 0) return [];
    if (distinct) return { vo, logo: `${at}` };
    return copies(vo, vo.num).map((_, copy) => ({ vo, logo: `${at}_${copy}` }));
  });
  return tagged ? apart : apart.map(({ vo }) => vo);
}

/** The free runes that beat one of this star and these levels; with an id, only those of that rune's attribute. */
export function getRuneListBest(
  list: readonly RuneVo[],
  star: number,
  enhanceLevel: number,
  LV: number,
  id = 0,
): RuneVo[] {
  const attribute = runes.find(id)?.xmlInfo.attribute;
  const held = { xmlInfo: { star }, enhanceLevel, LV } as RuneVo;
  return list.filter(
    rune =>
      isFree(rune) &&
      (attribute === undefined || rune.xmlInfo.attribute === attribute) &&
      runeQuality.beats(rune, held),
  );
}

export function getRuneListStarSix(): boolean {
  return runes.list.some(rune => rune.xmlInfo.star === 6);
}
