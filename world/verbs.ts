import { current, isDraft } from 'immer';
import { fight, type Side, sideOf } from './battle';
import type { Player } from './player';
import { Refusal, refuse } from './refusal';

/** What many commands have in common. */

/** As many levels as a role has. */
const MOST_STEPS = 200;

/** Upgrade: takes steps until one is refused. Answers how many there were; refuses when not even one was possible. */
export function climb(steps: number, step: () => void): number {
  if (!(steps >= 1 && steps <= MOST_STEPS)) refuse();
  for (let taken = 0; taken < steps; taken++) {
    try {
      step();
    } catch (error) {
      if (taken && error instanceof Refusal) return taken;
      throw error;
    }
  }
  return steps;
}

/** A player's formation, also while the record is being changed. */
export const sideNow = (one: Player | Side): Side =>
  'own' in one ? sideOf(isDraft(one) ? current(one) : one) : one;

/** A battle as it is kept: it can be shown again, whatever becomes of the two. */
export interface Bout {
  sides: [Side, Side];
  seed: number;
}

export const boutOf = (
  attacker: Player,
  defender: Player,
  seed = Math.floor(2 ** 31 * Math.random()),
): Bout => ({
  sides: [sideNow(attacker), sideNow(defender)],
  seed,
});

/** The record of a kept battle: always the same. */
export const fought = ({ sides, seed }: Bout, fightType: number): ReturnType<typeof fight> =>
  fight(fightType, ...sides, seed);

/**
 * Fight: a player's formation against another's, or against foes made for the occasion. The record is the reply
 * itself or its `fightData`; `fightResult.winResult` 0 is a victory.
 */
export function battle(me: Player | Side, foe: Player | Side, fightType: number): ReturnType<typeof fight> {
  return fight(fightType, sideNow(me), sideNow(foe), Math.random);
}
