import type { Player } from '../player';
import { sharedIn } from '../shared/phases';
import type { World } from '../world';
import type { Period } from './schedule';

/** What most events note of a player. */
const common = () => ({
  /** Ids of the rewards that were claimed, in their order. */
  taken: [] as number[],
  /** How often what was bought, by the ids of its rows. */
  bought: {} as Record<number, number>,
  /** Draws made. */
  draws: 0,
});

export type Notes = { round: number } & ReturnType<typeof common>;

/**
 * What a player did in a period of an event; the next one begins at nothing. `blank` names what the event notes besides:
 * `notesOf(me, period, () => ({ chosen: [] as number[] })).chosen`.
 */
export function notesOf<T extends object = object>(
  me: Player,
  { name, round }: Pick<Period, 'name' | 'round'>,
  blank?: () => T,
): Notes & T {
  const { events } = me.own;
  const kept = events[name]?.round === round ? events[name] : undefined;
  const fresh = { round, ...common(), ...blank?.() };
  const isWhole = kept && Object.keys(fresh).every(key => key in kept);
  if (isWhole) return kept as Notes & T;
  const notes = { ...fresh, ...kept };
  // Who only looks, as at another player, leaves the record alone
  if (!Object.isFrozen(events)) events[name] = notes;
  return (Object.isFrozen(events) ? notes : events[name]) as Notes & T;
}

/**
 * What all players share in a period, such as a treasure that everybody feeds; `what` tells several of them apart. A
 * refusal doesn't undo changes there, and `world.save()` keeps them.
 */
export const sharedOf = <T extends object>(
  world: World,
  { name, round }: Pick<Period, 'name' | 'round'>,
  what: string,
  blank: () => T,
): T => sharedIn(world, { mode: `${name} ${what}`, round }, blank);
