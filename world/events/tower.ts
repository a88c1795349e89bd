/*
 * Moves a player up a tower by dice and pays prizes on the way. Position and dice are kept in the
 * notes of the period, while claimed tasks are split between those notes and the notes of the day.
 * Tasks bring in dice, a throw uses one, and some places give dice back. The task log sent to the
 * game joins both lists, and the same log decides what can still be claimed.
 */
import { DICE_PLACES, DiceTask, DOUBLE_PLACES, diceSteps, prizeAt, TOP, walk } from '~/data/events/tower';
import { Claim } from '~/data/kit/ladder';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { give } from '../things';
import type { World } from '../world';
import { paidIn } from './ledger';
import { notesOf } from './notes';
import { dayOf, type Period, periodOf, runningPeriod } from './schedule';

/** A tower that is climbed by throws of a die. */

const TOWER = 18;
/** Dice that a place with dice gives. */
const FOUND = 1;

const notes = (me: Player, period: Period) => notesOf(me, period, () => ({ floor: 1, index: 0, dice: 0 }));

/** Recharges are rewarded once a period, the rest each day anew. */
function tasksOf(me: Player, period: Period, world: World) {
  // Both lists end up in one log without a mark of where an id came from, so ids of paid and daily
  // tasks must not overlap.
  const taken = [...notes(me, period).taken, ...notesOf(me, dayOf(world, period)).taken];
  return { log: taken.join('|'), recharge: paidIn(me, period) };
}

/** What the record of all events tells, which lights the dot. */
export function diceOf(me: Player, world: World) {
  const period = periodOf(world, TOWER, me);
  const { log, recharge } = period ? tasksOf(me, period, world) : { log: '', recharge: 0 };
  return { diceRecharge: recharge, diceRewardLog: log };
}

export const towerClimbing: Handlers = {
  getActivityDiceInfo(me, _, world) {
    const period = runningPeriod(world, TOWER, me);
    const { floor, index, dice } = notes(me, period);
    const { log, recharge } = tasksOf(me, period, world);
    return { floor, index, totalRecharge: recharge, diceTimes: dice, rewardLog: log };
  },

  activityDice(me, _, world) {
    const kept = notes(me, runningPeriod(world, TOWER, me));
    if (kept.dice < 1) refuse(-2);
    const randomNum = 1 + Math.floor(6 * Math.random());
    // The place left behind decides the doubling, not the one reached, so it is read before the
    // new position is written below. It doubles prizes and found dice alike.
    const times = DOUBLE_PLACES.includes(kept.index) ? 2 : 1;
    // Of the places walked over, only the top and the last one give prizes.
    const steps = walk(kept, randomNum);
    const end = steps.at(-1)!;
    const found = DICE_PLACES.includes(end.index) ? FOUND * times : 0;
    // The top is never the end
    const itemVoList = [...steps.filter(({ index }) => index === TOP), end].flatMap(step =>
      give(me, prizeAt(step), times),
    );
    kept.draws++;
    // `end` overwrites the position and the dice are set last. With 3 dice, a throw from a double
    // place to one with dice leaves 3 - 1 + 2 = 4.
    Object.assign(kept, end, { dice: kept.dice - 1 + found });
    return { diceTimes: kept.dice, randomNum, ...end, itemVoList };
  },

  getActivityDiceReward(me, { id }, world) {
    const period = runningPeriod(world, TOWER, me);
    const { log, recharge } = tasksOf(me, period, world);
    const task = diceSteps(log, recharge, me.troops).find(one => one.id === id) ?? refuse();
    if (task.state !== Claim.Ready) refuse(task.state === Claim.Taken ? -1 : -2);
    const isOnce = task.type === DiceTask.PAID;
    // Must match where `tasksOf` looks: paid tasks in the period, the others in the day.
    notesOf(me, isOnce ? period : dayOf(world, period)).taken.push(id);
    // Dice go to the notes of the period even for a daily task, so they outlast the day. They are
    // the whole reward, hence the empty item list.
    notes(me, period).dice += task.rewards;
    return { itemVoList: [] };
  },
};
