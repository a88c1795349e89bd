import { order } from './order';
import { readIds } from './textLists';

/** What has become of a reward. */
export const Claim = { Below: 0, Ready: 1, Taken: 2 } as const;
export type Claim = (typeof Claim)[keyof typeof Claim];

/** A row of the tables and how far the player has come with it. */
export type Rung<Row> = Row & { state: Claim };

/** A reward is below its threshold, can be claimed, or is taken. */
export function claimOf(reached: number | undefined, needed: number, isTaken?: boolean): Claim {
  if (isTaken) return Claim.Taken;
  return (reached ?? 0) >= needed ? Claim.Ready : Claim.Below;
}

/** Where each state stands in a list. */
const PLACES = { [Claim.Ready]: 0, [Claim.Below]: 1, [Claim.Taken]: 2 };
const byState = order<{ state: Claim }>({ key: ({ state }) => PLACES[state], sign: 1 });
const byId = order<{ id?: number }>({ key: ({ id }) => id, sign: 1 });

/** As lists show them: what can be claimed, what lies ahead, what is taken by id; else in the order given. */
export const shownOrder = <Row extends { state: Claim; id?: number }>(rows: readonly Row[]): Row[] =>
  rows.toSorted((a, b) => byState(a, b) || (a.state === Claim.Taken ? byId(a, b) : 0));

export interface Climb<Row> {
  /** What the thresholds are compared with. */
  reached: number | undefined;
  needs: (row: Row) => number;
  /** Ids of the rows taken: a log such as "3|7", or a list. */
  taken: string | readonly number[] | undefined;
  /** What stands between the ids of the log. */
  separator?: string;
}

/** Rewards with a threshold each, over one value: copies of the rows with their states, as lists show them. */
export function ladder<Row extends { id: number }>(
  rows: readonly Row[],
  { reached, needs, taken, separator }: Climb<Row>,
): Rung<Row>[] {
  const ids = new Set(typeof taken === 'string' ? readIds(taken, separator) : taken);
  return shownOrder(rows.map(row => ({ ...row, state: claimOf(reached, needs(row), ids.has(row.id)) })));
}

/** The dot of a list. */
export const canClaim = (rungs: readonly { state: Claim }[]): boolean =>
  rungs.some(({ state }) => state === Claim.Ready);
