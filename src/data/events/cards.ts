import type { getRechargeActivityInfoBack } from '~/net/messages.generated';

/** Cards that pay a reward each day: 1 and 3 last a month, 2 and 4 for life. */
export type Card = 1 | 2 | 3 | 4;
type Told = Partial<getRechargeActivityInfoBack> | undefined;

/** Stands for the end of a card that has none. */
const FOR_LIFE = 1;

/** When a card ends; 0 for one that isn't held or has run out. */
export function cardEnd(told: Told, card: Card, now: number): number {
  const end = told?.[`monthcard${card}EndTime`] ?? 0;
  if (end === FOR_LIFE) return Number.POSITIVE_INFINITY;
  return end > now ? end : 0;
}

/** Today's reward of a card waits. */
export const cardPays = (told: Told, card: Card, now: number): boolean =>
  cardEnd(told, card, now) > 0 && !told?.[`monthcard${card}DailyFlag`];
