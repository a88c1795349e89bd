/*
 * Lets a player pay diamonds for a roll that gives back at least its price, along with a thing
 * from boughtWith. No price is stored: rollsOf reads the rolls made from the notes and the money
 * paid from the ledger, and rollsLeft and nextRoll derive from these whether a roll remains and
 * what it costs.
 */
import { boughtWith } from '~/data/draws';
import { nextRoll, rollsLeft } from '~/data/events/luckyRolls';
import type { RandomSource } from '~/engine/random';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { DIAMONDS } from '../tables/kit';
import { giveOne, payOne } from '../things';
import type { World } from '../world';
import { paidIn } from './ledger';
import { notesOf } from './notes';
import { periodOf, runningPeriod } from './schedule';

/** Rolls for diamonds, each dearer than the one before. */

const EVENT = 7;
const NONE_LEFT = -1;

/** Rolls made, and what was paid for more of them. */
export function rollsOf(me: Player, world: World): { mamonCount?: number; mamonRecharge?: number } {
  const period = periodOf(world, EVENT, me);
  return period ? { mamonCount: notesOf(me, period).draws, mamonRecharge: paidIn(me, period) } : {};
}

/** At least the price comes back; the more it is, the rarer. */
const rolled = (cost: number, most: number, chance: RandomSource = Math.random): number =>
  cost + Math.floor(chance() ** 2 * (most - cost + 1));

export const luckyRolls: Handlers = {
  getMamonActivityInfo(me, _, world) {
    runningPeriod(world, EVENT, me);
    const { mamonCount: count, mamonRecharge: recharge } = rollsOf(me, world);
    return { count, recharge };
  },

  mamonActivity(me, _, world) {
    const period = runningPeriod(world, EVENT, me);
    // Read before the count goes up, so limit, cost and highest reward are those of the present
    // roll.
    const state = rollsOf(me, world);
    if (!rollsLeft(state)) refuse(NONE_LEFT);
    const { cost, maxReward } = nextRoll(state)!;
    payOne(me, DIAMONDS, cost);
    notesOf(me, period).draws++;
    const { id, num } = boughtWith(1);
    giveOne(me, id, num);
    // With a cost of 100, a maxReward of 200 and a chance of 0.5, the square 0.25 times 101 gives
    // 25, so 125 come back.
    return { itemVoList: [giveOne(me, DIAMONDS, rolled(cost, maxReward))] };
  },
};
