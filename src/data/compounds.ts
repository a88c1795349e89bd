import { type ItemInfo, infoOf } from './itemKinds';

/**
 * What `compoundSend` joins, by its `type`: the panels send and the local world answers by this table. These take four
 * equal things (`star` is their id) and make one of the next level.
 */
export const fourToOne = {
  /** Gems, stones of the formation, magic. `all` is the `num` that asks for as many as can be made, `most` at once. */
  4: { all: 2, most: Number.POSITIVE_INFINITY },
  10: { all: 50, most: 50 },
  11: { all: 2, most: Number.POSITIVE_INFINITY },
} as const;
export type FourToOne = keyof typeof fourToOne;

/** So many make one. */
export const FOUR = 4;

type Levelled = ItemInfo & { level: number };

/** What four of a thing become; nothing at the top of its kind. */
export function joined(id: number): Levelled | undefined {
  const from = infoOf(id) as Levelled | undefined;
  const next = infoOf(id + 1) as Levelled | undefined;
  return from && next?.level === from.level + 1 ? next : undefined;
}

export const joinRequest = (type: FourToOne, id: number, all: boolean) =>
  ['compoundSend', { action: 1, type, star: id, num: all ? fourToOne[type].all : 1 }] as const;
