import type { RandomSource } from '~/engine/random';
import type { Player } from '../player';
import { keepNewest } from '../shared/logs';
import { moments } from '../shared/moments';
import { somebody } from '../shared/people';
import type { World } from '../world';
import { sharedOf } from './notes';
import type { Period } from './schedule';

/** The log that all players of an event read: who won what. The others win something by the clock, too. */

export interface Line {
  name: string;
  time: number;
  id: number;
  num: number;
}

/** What the others win, and once in how many seconds. */
interface Others {
  every: number;
  wins: (chance: RandomSource) => { id: number; num: number };
}

const MOST_LINES = 50;
const linesOf = (world: World, period: Period) =>
  sharedOf(world, period, 'log', () => ({ lines: [] as Line[] })).lines;

/** Enters what a player has won. */
export function tellAll(
  world: World,
  period: Period,
  me: Player,
  won: readonly { id: number; num: number }[],
): void {
  for (const { id, num } of won)
    keepNewest(linesOf(world, period), { name: me.userName, time: world.seconds(), id, num }, MOST_LINES);
  world.save();
}

/** The newest lines, the last one first. */
export function sharedLog(world: World, period: Period, { every, wins }: Others): Line[] {
  const now = Math.min(world.seconds(), period.endTime);
  // Who looks on the first day reads of those before
  const others = moments(`${period.name} log`, every, now - MOST_LINES * every, now);
  return [
    ...others.map(({ at, chance }) => ({ name: somebody(world, chance), time: at, ...wins(chance) })),
    ...linesOf(world, period),
  ]
    .sort((a, b) => b.time - a.time)
    .slice(0, MOST_LINES);
}
