import type { Amount } from '../kit/costs';
import { offerState, Sale } from '../kit/offer';
import type { ShopRow } from '../rows';

// What the shops' panels and the server agree on

/** Type of the shop that takes diamonds, and of the legion's. */
export const DIAMOND_SHOP = 1;
export const LEGION_SHOP = 3;
/** Most pieces in one purchase. */
export const MOST_PIECES = 1000;

type Priced = Pick<ShopRow, 'shopType' | 'price' | 'vipCount' | 'vipCountLevel'>;

/** The amount that a row lists; the currency follows from the shop. */
export const listedPrice = ({ price }: Pick<Priced, 'price'>): number => Number(price.split('_')[1]) || 0;

/** The share of the listed price that a VIP pays, where it is less: only for diamonds. */
export function discountOf(
  { shopType, vipCount, vipCountLevel = 0 }: Priced,
  vipLv: number,
): number | undefined {
  return shopType === DIAMOND_SHOP && vipCount && vipCount !== 1 && vipLv >= vipCountLevel
    ? vipCount
    : undefined;
}

/** What one piece costs a player; whole numbers, whatever a share like 0.57 of 100 is to a computer. */
export const unitPrice = (row: Priced, vipLv: number): number =>
  Math.floor(listedPrice(row) * (discountOf(row, vipLv) ?? 1) + 1e-6);

/** The same, with the currency that the row names. */
export const pieceCost = (row: Priced, vipLv: number): Amount => ({
  id: Number.parseInt(row.price, 10),
  num: unitPrice(row, vipLv),
});

/** Whether a row is on sale on a day of the server. */
export const isOnSale = ({ id, daysStart, daysEnd }: ShopRow, day: number): boolean =>
  offerState({ id, firstDay: daysStart, lastDay: daysEnd, limit: 0 }, {}, undefined, day).sale === Sale.Open;
