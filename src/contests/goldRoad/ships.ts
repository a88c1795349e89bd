import { readItems } from '~/data/kit/textLists';
import type { GoldenRoadRow } from '~/data/rows';
import type { GoldenRoadShipVo } from '~/net/messages.generated';

/** Numbers above this one mean a work in the double hours. */
const MARK = 1000;
/** The player's own ship lies here on the first page. */
export const OWN_PLACE = 5;
export const MOST_PLUNDERS = 3;

export const shipNames = ['', '绿色商船', '蓝色商船', '紫色商船', '黄色商船', '橙色商船'];

/** A number with the mark of the double hours, and without it. */
export const marked = (value: number, isDouble: boolean): number => value + (isDouble ? MARK : 0);
export const unmarked = (value: number): { value: number; isDouble: boolean } =>
  value > MARK ? { value: value - MARK, isDouble: true } : { value, isDouble: false };

export const shipName = (shipId: number): string => shipNames[unmarked(shipId).value] ?? '';

/** What a ship pays: to its owner after so many plunders, or to who plunders it for the n-th time. */
export function payOf(
  row: GoldenRoadRow,
  isDouble: boolean,
  who: 'reward' | 'plunder',
  plunders: number,
): string {
  const [box, rewards] = isDouble ? [row.boxId2, row.reward2] : [row.boxId1, row.reward1];
  return [box, rewards[Math.min(plunders, MOST_PLUNDERS)]?.[who]].filter(Boolean).join(',');
}

/** Diamonds that "10002_50" asks for; 0 for nothing. */
export const priceIn = (cost: string): number => readItems(cost)[0]?.num ?? 0;

/**
 * The order of the sea map: players before others, those at sea before those at home, the next to come home in front.
 * The own ship's place stays free.
 */
export function shipsInOrder(
  ships: readonly GoldenRoadShipVo[],
  now: number,
): (GoldenRoadShipVo | undefined)[] {
  const rank = ({ playerVo, endTime }: GoldenRoadShipVo) =>
    ((playerVo?.userId ?? 0) > 0 ? 0 : 2) + (endTime >= now ? 0 : 1);
  const ordered: (GoldenRoadShipVo | undefined)[] = ships.toSorted(
    (a, b) => rank(a) - rank(b) || a.endTime - b.endTime,
  );
  if (ordered.length > OWN_PLACE) ordered.splice(OWN_PLACE, 0, undefined);
  return ordered;
}
