import { order } from './order';

/** What has become of an offer. */
export const Sale = { Open: 0, Locked: 1, Out: 2 } as const;
export type Sale = (typeof Sale)[keyof typeof Sale];

/** What decides whether a row can be bought. */
export interface Terms<Row> {
  bought?(row: Row): number;
  /** How often it can be bought; nothing or 0 for any number of times. */
  limit?(row: Row): number | undefined;
  /** What is still missing, as players read it: "VIP5开启". */
  locked?(row: Row): string | false | undefined;
}

/** A row of the tables and how it stands. */
export type Goods<Row> = Row & {
  sale: Sale;
  /** How often it can still be bought. */
  left: number;
  /** What opens it. */
  opens?: string;
};

const bySale = order<{ sale: Sale }>({ key: ({ sale }) => sale, sign: 1 });

/** One offer: sold out counts before locked. */
export function goodsOf<Row extends object>(row: Row, { bought, limit, locked }: Terms<Row>): Goods<Row> {
  const most = limit?.(row) || Number.POSITIVE_INFINITY;
  const left = Math.max(0, most - (bought?.(row) ?? 0));
  const opens = locked?.(row) || undefined;
  return { ...row, left, opens, sale: !left ? Sale.Out : opens ? Sale.Locked : Sale.Open };
}

/** Offers as shops list them: what can be bought, what is locked, what is sold out; else in the order given. */
export const goodsList = <Row extends object>(rows: readonly Row[], terms: Terms<Row>): Goods<Row>[] =>
  rows.map(row => goodsOf(row, terms)).toSorted(bySale);
