import modelData from './modelData';

/** Kinds of things that can be owned, given and paid. 8 is not used. */
export type ItemKind = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 9 | 10 | 11 | 12 | 13;

/** What the static rows of all kinds have in common; each kind has some of these. */
export interface ItemInfo {
  id: number;
  name: string;
  type?: number;
  desc?: string;
  star?: number;
  rarity?: number;
  borderColor?: number;
  icon?: string;
  image?: string;
  resUrl?: string;
  accesssType?: string;
}

type Row = ItemInfo | null | undefined;
const rows: Record<ItemKind, (id: number) => unknown> = {
  1: id => modelData.getItemXmlInfo(id),
  2: id => modelData.getItemXmlInfo(id),
  3: id => modelData.getEquipXmlInfo(id),
  4: id => modelData.getHeroXmlInfo(id),
  5: id => modelData.getRuneXmlInfoById(id),
  6: id => modelData.getGemXmlInfo(id),
  7: id => modelData.getHeroContractsById(id),
  9: id => modelData.getRelicById(id),
  10: id => modelData.getMatrixStoneById(id),
  11: id => modelData.getMagicXmlInfo(id),
  12: id => modelData.getDragonBallXmlInfo(id),
  13: id => modelData.getMagicWeaById(id),
};

/** First and last id of each kind. */
const ranges: readonly (readonly [first: number, last: number, kind: ItemKind])[] = [
  [1, 9_999, 4],
  [10_000, 19_999, 1],
  [20_001, 29_999, 2],
  [30_001, 39_999, 3],
  [51_001, 52_000, 7],
  [52_001, 53_000, 9],
  [53_001, 54_000, 13],
  [60_001, 65_100, 6],
  [65_101, 70_000, 10],
  [80_001, 84_999, 5],
  [85_001, 89_999, 11],
  [90_001, 91_000, 12],
  [100_001, Number.POSITIVE_INFINITY, 4],
];

/** The kind that an id belongs to; none for ids between the ranges. */
export function kindOf(id: number): ItemKind | undefined {
  return ranges.find(([first, last]) => id >= first && id <= last)?.[2];
}

/** The static row of a thing; nothing for a kind or an id that has none. */
export function infoOf(id: number, kind: number | undefined = kindOf(id)): ItemInfo | undefined {
  const find = rows[kind as ItemKind];
  return (find && (find(id) as Row)) || undefined;
}

/** The number that frames and names are coloured by: rarity and star, or border colour. */
export function gradeOf(info: ItemInfo | undefined): number {
  if (!info) return 0;
  return Math.trunc(Number(info.rarity ?? 0)) + Math.trunc(Number(info.borderColor || info.star || 0));
}

/** Path of the thing's picture. */
export function imageOf(info: ItemInfo | undefined): string {
  return info?.resUrl || info?.icon || info?.image || '';
}
