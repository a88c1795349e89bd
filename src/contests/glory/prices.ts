import { readPrices } from '~/data/kit/prices';
import modelData from '~/data/modelData';

/** Rows of `Configs` with the rising prices of a day: looking for mates, and for rivals. */
export const Search = { Mates: 10_207, Rivals: 10_208 } as const;

/** What the next search costs after so many today: 0 is free, and the last price holds from then on. */
export function searchPrice(search: number, done: number): number {
  const prices = readPrices(modelData.getConfigById(search)?.value);
  return prices[Math.min(done, prices.length - 1)] ?? 0;
}
