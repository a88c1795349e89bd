import { type Restored, restore } from '~/data/kit/restore';
import type { Player } from '../player';
import { refuse } from '../refusal';

/** How often a player has done something today; the server's midnight begins anew. */
export const runsToday = (me: Player, mode: string): number => me.own.runs[mode] ?? 0;

export function countRun(me: Player, mode: string, by = 1): void {
  me.own.runs[mode] = runsToday(me, mode) + by;
}

/** Turns that come back by themselves, one each `every` seconds, up to `most`. */
export interface Turns {
  mode: string;
  most: number;
  every: number;
}

export function turnsOf(me: Player, { mode, most, every }: Turns, now: number): Restored {
  const { count, since } = me.own.turns[mode] ?? { count: most, since: now };
  return restore(count, since, most, every, now);
}

/** Spends turns, or refuses when there are too few. A negative number gives some, also above the limit. */
export function spendTurns(me: Player, turns: Turns, now: number, num = 1, result?: number): void {
  const { count, since } = turnsOf(me, turns, now);
  if (count < num) refuse(result);
  me.own.turns[turns.mode] = { count: count - num, since };
}
