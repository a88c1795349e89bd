import ItemXmlId from '~/data/ItemXmlId';
import type { Amount } from '~/data/kit/costs';
import type { Growth } from './step';

/** What comes back when a thing gives up its last step. */
export function returnedBy<Thing>(way: Growth<Thing>, thing: Thing): Amount[] {
  if (way.returned) return way.returned(thing);
  const kept = new Map(way.refund(way.before!(thing)).map(({ id, num }) => [id, num]));
  return way
    .refund(thing)
    .map(({ id, num }) => ({ id, num: num - (kept.get(id) ?? 0) }))
    .filter(({ num }) => num > 0);
}

/** The way back as a way of its own, each step for a diamond, until nothing is left to take back. */
export const backwards = <Thing>(way: Growth<Thing>): Growth<Thing> => ({
  level: thing => -way.level(thing),
  top: () => 0,
  price: () => ({ items: [{ id: ItemXmlId.GOLD, num: 1 }] }),
  next: thing => way.before!(thing),
  refund: () => [],
});
