import modelData from '~/data/modelData';
import type { EquipmentRow } from '~/data/rows';
import { equipSockets } from '~/data/sockets';
import type EquipVo from '~/data/vo/EquipVo';
import { slots } from './formation';
import { copyRank, equipQuality, equipRank, isVariant, officerRank } from './orders';
import { copies, countOf, isFree } from './pieces';
import { equips } from './stores';

/** Equipment piece by piece. */
export function getAllEquipList(status?: number, star?: number, plainOnly = false, type?: number): EquipVo[] {
  return equips.list.flatMap(equip => {
    const { xmlInfo } = equip;
    if (status !== undefined && equip.status !== status) return [];
    if (star && xmlInfo.star !== star) return [];
    if (type && xmlInfo.type !== type) return [];
    return plainOnly && !equip.isPlain() ? [] : copies(equip, equip.num);
  });
}

/** Free equipment of a star, or of all with 0. */
export function listEquip(star?: number, plainOnly = false): EquipVo[] {
  return (star ?? 0) > 7 ? [] : getAllEquipList(0, star, plainOnly);
}

/** Free equipment for a place, the best first. */
export function listEquipAndRank(type: number): EquipVo[] {
  return getAllEquipList(0, undefined, false, type).sort(equipRank);
}

/** Is there better free equipment for a position than what is worn there? */
export function listEquipBest(position: number, worn?: EquipVo | 0 | null): boolean {
  return equipSockets.pool({ location: 0, position }).some(equip => !worn || equipQuality.beats(equip, worn));
}

/** All equipment of a place that an officer level may wear, the most demanding first. */
export function listSortedEquip(type?: number, officerLevel = Infinity): EquipVo[] {
  return getAllEquipList(undefined, undefined, false, type)
    .filter(equip => equip.xmlInfo.needOfficerLv <= officerLevel)
    .sort(officerRank);
}

export function sortEquipMethod(a: EquipVo, b: EquipVo): number {
  return officerRank(a, b);
}

/**
 * Ids of the free plain pieces besides the one in hand: the first few, or with 0 how many there are. `kind` is a
 * table id, or the source id that changed forms share.
 */
export function getEquipByStatus(inHand: number, kind: number, count: 0): number;
export function getEquipByStatus(inHand: number, kind: number, count: number): number[];
export function getEquipByStatus(inHand: number, kind: number, count: number): number[] | number {
  const fits = ({ id, xmlId, srcId }: EquipVo) => id === inHand || !kind || xmlId === kind || srcId === kind;
  const spare = equips.list
    .filter(equip => fits(equip) && isFree(equip) && equip.isPlain())
    .sort(copyRank)
    .map(({ id, num }) => ({ id, num: num - Number(id === inHand) }));
  if (count <= 0) return countOf(spare);
  return spare.flatMap(({ id, num }) => copies(id, num)).slice(0, count);
}

/** Free equipment that can be reborn. */
export function listEquipIsBase(): EquipVo[] {
  return equips.list.filter(equip => isFree(equip) && !equip.isBaseEquip());
}

/** The untrained pieces of a rarity from 1 to 3, or with 4 of all three. */
export function getGodEquiplistByRarity(rarity: number, list: readonly EquipVo[]): EquipVo[] {
  return list.filter(equip => {
    const { rarity: own, outOfPrint } = equip.xmlInfo;
    const fits = rarity === 4 ? own >= 1 && own <= 3 : own === rarity;
    return fits && !outOfPrint && equip.isBaseEquip();
  });
}

/** One piece of a suit; state 1 when the wearer has it on. */
export interface SuitPiece {
  xmlInfo: EquipmentRow;
  state: 0 | 1;
}

/** The suit that a piece belongs to, and how much of it its wearer has on. A piece that is only shown has the id 0. */
export function getFetter(equip: EquipVo): SuitPiece[] {
  const worn = slots.list
    .filter(slot => equip.id && slot.generalId && slot.equipment.includes(equip.id))
    .flatMap(slot => slot.equipment.map(id => equips.find(id)?.srcId));
  return modelData
    .getAllEquipBySuit(equip.xmlInfo.suitId)
    .filter(row => ((row.srcId || row.id) !== row.id) === isVariant(equip))
    .map(xmlInfo => ({ xmlInfo, state: worn.includes(xmlInfo.srcId || xmlInfo.id) ? 1 : 0 }));
}

/** How many pieces of a kind the player holds, worn ones too. */
export function findEquipNumByXmlId(xmlId: number): number {
  return countOf(equips.list.filter(equip => equip.xmlInfo.id === xmlId));
}
