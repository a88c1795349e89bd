import { priceOf, readPrices } from '../kit/prices';

/** Diamonds for coins or experience: each draw of a day has its price, and the first ones may be free. */

/** How many draws of a day are free. */
export const freeDraws = (cost: string | undefined): number =>
  Math.max(
    0,
    readPrices(cost).findIndex(price => price > 0),
  );

/** What so many draws cost after those that were made today. */
export function cashPrice(cost: string | undefined, made: number, count: number): number {
  const from = Math.max(made, freeDraws(cost));
  return priceOf(readPrices(cost), from, Math.max(0, made + count - from));
}
