/*
 * Tells how many of an id the player holds by choosing a counter for its kind, each of which reads
 * the store where that kind is kept. Whether the number should be shown is a separate question
 * that doesn't change the count.
 */
import ItemXmlId from '~/data/ItemXmlId';
import { type ItemInfo, infoOf, kindOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import heroContractData from '~/data/stores/heroContractData';
import lawMasterData from '~/data/stores/LawMasterData';

/** Ids whose number is told elsewhere on the screen, or never. */
const untold = new Set<number>([
  ItemXmlId.MONEY,
  ItemXmlId.EXP,
  ItemXmlId.HERO_EXP,
  ItemXmlId.FEATS,
  ItemXmlId.HONOR,
  ItemXmlId.SLAVELUCKY,
  ItemXmlId.SLAVEBUF1,
  ItemXmlId.SLAVEBUF2,
  ItemXmlId.SLAVEBUF3,
  ItemXmlId.SLAVEBUF4,
]);
export const isNoShowHaveCount = (id: number): boolean => untold.has(id);

/**
 * One id may lie in several entries, so their numbers are added; without a match the sum is 0.
 */
const pieces = (list: readonly { xmlId: number; num: number }[], id: number) =>
  list.reduce((sum, vo) => sum + (vo.xmlId === id ? vo.num : 0), 0);

type Row = ItemInfo & { srcId?: number };
/** Emblem fragments lie in a bag of their own. */
const bag = (id: number) => packageData.getItemNumByXmlId(id) || pieces(packageData.gadList, id);

/** How much of a kind the player holds. */
const counts: Record<number, (id: number, row?: Row) => number> = {
  1: bag,
  2: bag,
  3: id => packageData.findEquipNumByXmlId(id),
  4: id => pieces(packageData.generalList, id),
  5: id => pieces(packageData.runeList, id),
  6: id => pieces(packageData.gemList, id),
  7: id => heroContractData.heroContractList.dic.get(id)?.num ?? 0,
  // Relics are matched by source, not by their own id, so those that share one count together. A
  // row without a source falls back to the id.
  9: (id, row) => {
    const source = row?.srcId ?? id;
    return packageData.relicList.reduce((sum, vo) => sum + (vo.srcId === source ? vo.num : 0), 0);
  },
  10: id => lawMasterData.getNumByStatusAndxmlId(id),
  11: id => pieces(packageData.magicList, id),
  12: id => pieces(packageData.dragonBallList, id),
  13: id => pieces(packageData.magicWeaponList, id),
};

/**
 * The defaults build on each other: the kind is settled first, then used to find the row. An id of
 * unknown kind is looked for in the bag as kind 1, and a kind without a counter, such as 8, gives
 * 0.
 */
export function ownedOf(id: number, kind: number = kindOf(id) ?? 1, row = infoOf(id, kind)): number {
  return counts[kind]?.(id, row) || 0;
}
