import type { Amount } from './costs';
import { order } from './order';
import { countOf, hasId } from './textLists';

/**
 * What has become of an offer, in the order in which shops list them: `Bought` as often as the player may, `Out` for
 * everybody.
 */
export const Sale = { Open: 0, Ahead: 1, Locked: 2, Dear: 3, Out: 4, Bought: 5 } as const;
export type Sale = (typeof Sale)[keyof typeof Sale];

/** What an offer asks for; the tables have other names for some of it. */
export interface OfferRow {
  id: number;
  /** Levels from which it can be bought. */
  vip?: number;
  level?: number;
  /** The server's days of its sale, both included. */
  firstDay?: number;
  lastDay?: number;
  /** How often it can be bought: once by itself, 0 for any number of times. */
  limit?: number;
  /** How many are left for all players together. */
  inStock?: number;
  /** What is paid for it. */
  asks?: readonly Amount[];
}

/** Of the player, what offers ask for. */
export interface Buyer {
  vipLv?: number;
  level?: number;
  /** Whether he has that much. Without it every price counts as paid, and the order doesn't change while he buys. */
  has?(amounts: readonly Amount[]): boolean;
}

export interface OfferState {
  sale: Sale;
  /** How often it can still be bought. */
  left: number;
  /** What is missing while it is locked or lies ahead: VIP 5, level 30, day 3. */
  lock?: readonly [by: 'vip' | 'level' | 'day', needs: number];
}

/** Ids of what was bought, each once a purchase, or as texts: "3|7", with counts "3_1|7_5". */
export type Bought = string | readonly number[] | undefined;

const timesOf = (id: number, bought: Bought): number => {
  if (typeof bought === 'string') return hasId(bought, id) ? 1 : countOf(bought, id);
  return bought?.filter(each => each === id).length ?? 0;
};

/**
 * How an offer stands for a player on a day of the server: `{ ...row, ...offerState(row, roleVo, log, openDays) }`.
 * The common stock counts first, then what is bought, the day, the levels and the price.
 */
export function offerState(
  { id, vip = 0, level = 0, firstDay = 0, lastDay, limit = 1, inStock, asks }: OfferRow,
  buyer: Buyer,
  bought: Bought,
  day: number,
): OfferState {
  const own = limit ? Math.max(0, limit - timesOf(id, bought)) : Number.POSITIVE_INFINITY;
  const left = Math.min(own, Math.max(0, inStock ?? own));
  const isGone = inStock !== undefined && inStock <= 0;
  if (!own && !isGone) return { sale: Sale.Bought, left };
  if (isGone || day > (lastDay ?? day)) return { sale: Sale.Out, left: 0 };
  if (day < firstDay) return { sale: Sale.Ahead, left, lock: ['day', firstDay] };
  if ((buyer.vipLv ?? 0) < vip) return { sale: Sale.Locked, left, lock: ['vip', vip] };
  if ((buyer.level ?? 0) < level) return { sale: Sale.Locked, left, lock: ['level', level] };
  return { sale: asks && buyer.has?.(asks) === false ? Sale.Dear : Sale.Open, left };
}

/** A row of the tables and how it stands. */
export type Offer<Row> = Row & OfferState;

/** Offers as shops list them: by state, else in the order given. */
export const shopOrder: <Row extends OfferState>(offers: readonly Row[]) => Row[] = offers =>
  offers.toSorted(bySale);
const bySale = order<OfferState>({ key: ({ sale }) => sale, sign: 1 });
