/*
 * Turns recharges into hammers and hammers into prizes. The number of hammers is not stored: it
 * follows from the ledger's sums for each day less the draws in the period's notes, so each broken
 * egg has to be counted there. What an egg holds is drawn only when it is broken, from how many of
 * its set are still whole.
 */
import { Egg, GREAT_PRIZE, hammers, hammersFor, newEggs } from '~/data/events/eggs';
import type { RandomSource } from '~/engine/random';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { anyOf } from '../shared/odds';
import { COINS, DIAMONDS, HERO_EXP } from '../tables/kit';
import { giveOne } from '../things';
import type { World } from '../world';
import { paidByDay, paidIn, todayOf } from './ledger';
import { notesOf } from './notes';
import { type Period, periodOf, runningPeriod } from './schedule';

/** Golden eggs, in sets of three: one of them holds the great prize. */

const EGGS = 53;

/** What the others hold. */
const small: readonly (readonly [id: number, num: number])[] = [
  [DIAMONDS, 60],
  [20_016, 1],
  [20_112, 10],
  [COINS, 200_000],
  [HERO_EXP, 100_000],
];

const notes = (me: Player, period: Period) => notesOf(me, period, () => ({ eggs: newEggs() }));

/** Hammers earned with each day's recharges, but for those that were used. */
const held = (me: Player, period: Period): number =>
  paidByDay(me, period).reduce((sum, { price }) => sum + hammersFor(price), 0) - notes(me, period).draws;

export function eggsOf(me: Player, world: World) {
  const period = periodOf(world, EGGS, me);
  return {
    hasBreakEggNum: period ? held(me, period) : 0,
    canGetBreakEggNum: period ? hammers.aDay - hammersFor(paidIn(me, todayOf(me))) : 0,
    breakEggList: period ? [...notes(me, period).eggs] : newEggs(),
  };
}

/** What an egg holds while so many of its set are whole. */
export function eggPrize(whole: number, chance: RandomSource = Math.random): readonly [number, number] {
  // With three whole eggs the chance is 1/3, then 1/2, then certain, so each place in the set is
  // equally good: 2/3 * 1/2 is 1/3 again.
  if (chance() * whole < 1) return [DIAMONDS, GREAT_PRIZE];
  return anyOf(small, chance)!;
}

export const eggBreaking: Handlers = {
  breakEgg(me, { location }, world) {
    const period = runningPeriod(world, EGGS, me);
    const kept = notes(me, period);
    // A place outside the set is undefined and is refused here, too.
    if (kept.eggs[location] !== Egg.WHOLE) refuse();
    if (held(me, period) <= 0) refuse(-2);
    const [id, num] = eggPrize(kept.eggs.filter(egg => egg === Egg.WHOLE).length);
    kept.draws++;
    kept.eggs[location] = Egg.BROKEN;
    // The number alone marks the great prize, so no lesser prize may have the same one.
    if (num === GREAT_PRIZE) kept.eggs = newEggs();
    return { itemVoList: [giveOne(me, id, num)] };
  },
};
