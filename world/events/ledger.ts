import { midnight } from '~/data/kit/days';
import type { CommandName } from '~/net/cmdConfig';
import type { Player } from '../player';

/** What a player paid, spent and did, a page a day. Events only read it: whatever is noted once moves them all. */

/** Kinds of payments that events tell apart (`buyType` of `Charges`). */
export const Paid = { DIAMONDS: 1, CARD: 2 } as const;

interface Payment {
  price: number;
  /** `buyType` of what was bought. */
  kind: number;
}

export interface Page {
  /** The midnight with which the day began. */
  day: number;
  paid: Payment[];
  /** Diamonds spent, by the command that took them. */
  spent: Record<string, number>;
  /** What was done, by what tasks count. */
  done: Record<number, number>;
  /** The player was there. */
  isThere: boolean;
}

/** Some days of a period, or all since one. */
export type Span = { beginTime: number; endTime?: number };

const KEPT = 100;
/** Until the command is named that took them. */
const UNNAMED = '';

/** Begins the page of a day. Nothing is written before something happens on it. */
export function turnPage({ own }: Player, now: number): void {
  own.today = midnight(now);
  const first = midnight(now, -KEPT);
  if (own.ledger.some(({ day }) => day < first)) own.ledger = own.ledger.filter(({ day }) => day >= first);
}

function pageOf({ own }: Player): Page {
  const found = own.ledger.findLast(({ day }) => day === own.today);
  if (found) return found;
  own.ledger.push({ day: own.today, paid: [], spent: {}, done: {}, isThere: false });
  return own.ledger.at(-1)!;
}

export const noteThere = (me: Player): void => {
  pageOf(me).isThere = true;
};

export const notePayment = (me: Player, payment: Payment): void => {
  pageOf(me).paid.push(payment);
};

export function noteDone(me: Player, what: number, by = 1): void {
  const { done } = pageOf(me);
  done[what] = (done[what] ?? 0) + by;
}

/** Diamonds were taken; `nameSpent` says by which command. */
export function noteSpent(me: Player, diamonds: number): void {
  if (!diamonds) return;
  const { spent } = pageOf(me);
  spent[UNNAMED] = (spent[UNNAMED] ?? 0) + diamonds;
}

export function nameSpent(me: Player, command: CommandName): void {
  const spent = me.own.ledger.findLast(({ day }) => day === me.own.today)?.spent;
  const unnamed = spent?.[UNNAMED];
  if (!unnamed) return;
  delete spent[UNNAMED];
  spent[command] = (spent[command] ?? 0) + unnamed;
}

/** The days of a period on which something was noted. */
export function pagesIn({ own }: Player, { beginTime, endTime = Number.POSITIVE_INFINITY }: Span): Page[] {
  const first = midnight(beginTime);
  return own.ledger.filter(({ day }) => day >= first && day < endTime);
}

/** The present day as a span. */
export const todayOf = ({ own }: Player): Span => ({ beginTime: own.today });

const sum = <T>(list: readonly T[], of: (one: T) => number): number =>
  list.reduce((all, one) => all + of(one), 0);

const sumOf = (payments: readonly Payment[]): number => sum(payments, ({ price }) => price);

const paymentsIn = (me: Player, span: Span): Payment[] => pagesIn(me, span).flatMap(({ paid }) => paid);

/** Money paid, whatever for. */
export const paidIn = (me: Player, span: Span): number => sumOf(paymentsIn(me, span));

/** The same for each day on which something was paid, by its midnight. */
export const paidByDay = (me: Player, span: Span): { day: number; price: number }[] =>
  pagesIn(me, span)
    .filter(({ paid }) => paid.length)
    .map(({ day, paid }) => ({ day, price: sumOf(paid) }));

/** How often each amount was paid at once. Only diamonds count as single recharges. */
export function singlesIn(me: Player, span: Span): Map<number, number> {
  const times = new Map<number, number>();
  for (const { price, kind } of paymentsIn(me, span))
    if (kind === Paid.DIAMONDS) times.set(price, (times.get(price) ?? 0) + 1);
  return times;
}

/** Diamonds spent, but for what some commands took. */
export const spentIn = (me: Player, span: Span, without: readonly CommandName[] = []): number =>
  sum(pagesIn(me, span), ({ spent }) =>
    sum(Object.entries(spent), ([command, num]) => (without.includes(command as CommandName) ? 0 : num)),
  );

/** What counts in rankings: draws of lucky numbers, whose price always comes back, don't. */
export const rankedSpending = (me: Player, span: Span): number => spentIn(me, span, ['mamonActivity']);

/** How often something was done that tasks count. */
export const doneIn = (me: Player, span: Span, what: number): number =>
  sum(pagesIn(me, span), ({ done }) => done[what] ?? 0);

/** On how many days the player was there. */
export const daysThere = (me: Player, span: Span): number =>
  pagesIn(me, span).filter(({ isThere }) => isThere).length;
