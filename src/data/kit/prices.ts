/**
 * The price of the purchase that follows after `bought` others. Beyond the list's end, and where it has no
 * price, the last one holds.
 */
export function priceAfter(prices: readonly number[], bought: number): number {
  return prices[bought] || prices.at(-1) || 0;
}

/** The price of so many purchases after those already made. */
export function priceOf(prices: readonly number[], bought: number, count: number): number {
  let sum = 0;
  for (let at = 0; at < count; at++) sum += priceAfter(prices, bought + at);
  return sum;
}

/** Reads "20,20,30"; a price that can't be read counts as none. */
export const readPrices = (list: string | number | undefined): number[] =>
  String(list ?? '')
    .split(',')
    .map(price => Number(price) || 0);
