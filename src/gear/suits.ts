import { slots } from '~/data/bag/formation';
import { equips } from '~/data/bag/stores';
import modelData from '~/data/modelData';
import type { EquipSuitRow } from '~/data/rows';

/** So many pieces of a suit. */
export interface SuitCount {
  suitId: number;
  num: number;
}

/** A bonus of a suit: the pieces that it needs, and its attributes. */
type Tier = EquipSuitRow['effect'][number];

const suitOf = (equipId: number): number => equips.find(equipId)?.xmlInfo.suitId ?? 0;

/** The best tier that so many reach; none below the first. */
export const tierOf = ({ suitId, num }: SuitCount): Tier | undefined =>
  modelData.getEquipSuitsById(suitId)?.effect.findLast(([pieces]) => pieces <= num);

const reachedTier = (suit: SuitCount): number => tierOf(suit)?.[0] ?? 0;

/** The suits of which a hero of the formation wears anything. */
export function wornSuits(location: number): SuitCount[] {
  const counts = new Map<number, number>();
  for (const id of slots.find(location)?.equipment ?? []) {
    const suitId = suitOf(id);
    if (suitId && modelData.getEquipSuitsById(suitId)) counts.set(suitId, (counts.get(suitId) ?? 0) + 1);
  }
  return [...counts].map(([suitId, num]) => ({ suitId, num }));
}

/** For each of a hero's six pieces, whether it belongs to a suit that works. */
export function inSuit(location: number): boolean[] {
  const working = new Set(wornSuits(location).flatMap(suit => (reachedTier(suit) ? suit.suitId : [])));
  return (slots.find(location)?.equipment ?? []).map(id => working.has(suitOf(id)));
}

/** The suits that work better than before. */
export function risenSuits(before: readonly SuitCount[], now: readonly SuitCount[]): SuitCount[] {
  return now.filter(suit => {
    const last = before.find(({ suitId }) => suitId === suit.suitId);
    return reachedTier(suit) > (last ? reachedTier(last) : 0);
  });
}
