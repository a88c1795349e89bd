/*
 * Lets players who have paid enough claim tasks, and turns each claimed task into one spin of a
 * prize wheel. Spins aren't counted anywhere: they follow from two lists in the notes of the
 * period, the tasks taken and the places won. Claiming a task adds to the first list and spinning
 * adds to the second, so an entry must be pushed exactly once for the balance to hold.
 */
import { tasksIn, wheelPrizes, wheels } from '~/data/events/thanks';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { giveOne } from '../things';
import type { World } from '../world';
import { paidIn } from './ledger';
import { notesOf } from './notes';
import { type Period, periodOf, runningPeriod, setOf } from './schedule';
import { drawLeft } from './verbs';

/** A wheel of eight prizes for who recharges, each won once a period. */

const EVENT = 68;
const ALL_WON = -2;
const NO_COUPON = -3;

const notes = (me: Player, period: Period) => notesOf(me, period, () => ({ won: [] as number[] }));
export const wheelIn = (period: Period) => {
  const id = setOf(
    period,
    wheels().map(row => row.id),
  );
  return wheels().find(row => row.id === id) ?? refuse();
};

/**
 * Three tasks taken and two prizes won leave one coupon.
 */
const couponsOf = (me: Player, period: Period): number => {
  const { taken, won } = notes(me, period);
  return taken.length - won.length;
};

/** Tells the game that it can ask for the wheel. */
export const thanksOf = (me: Player, world: World): { specialTurnCanOpen?: boolean } =>
  periodOf(world, EVENT, me) ? { specialTurnCanOpen: true } : {};

export const thanks: Handlers = {
  activitySpecialTurnInfo(me, _, world) {
    const period = runningPeriod(world, EVENT, me);
    const { taken, won } = notes(me, period);
    return {
      date: wheelIn(period).id,
      times: couponsOf(me, period),
      money: paidIn(me, period),
      task: taken.join('|'),
      turn: won.join('|'),
    };
  },

  activitySpecialTurn(me, _, world) {
    const period = runningPeriod(world, EVENT, me, -1);
    const { won } = notes(me, period);
    if (couponsOf(me, period) <= 0) refuse(NO_COUPON);
    // A prize row's id is the item it gives, while the draw leaves out rows by id. The place on
    // the wheel therefore takes over as id and the item moves to `thing`, so two prizes of the
    // same item stay apart. The list `won` holds these places, counted from 0, and relies on the
    // order of the rows staying the same during a period.
    const prizes = wheelPrizes(wheelIn(period)).map((prize, place) => ({
      ...prize,
      thing: prize.id,
      id: place,
    }));
    // Nothing is left once all places are in `won`. The refusal comes before the push, so no
    // coupon is used up.
    const { id: index, thing, num } = drawLeft(prizes, won) ?? refuse(ALL_WON);
    won.push(index);
    return { index, itemVoList: [giveOne(me, thing, num)] };
  },

  activitySpecialTurnTask(me, { id }, world) {
    const period = runningPeriod(world, EVENT, me);
    const { taken } = notes(me, period);
    const row = tasksIn(wheelIn(period)).find(one => one.id === id) ?? refuse();
    if (taken.includes(id)) refuse(-1);
    if (paidIn(me, period) < row.parm) refuse(-2);
    // This entry is itself the reward: it raises the coupons by one, which is why the answer is
    // empty.
    taken.push(id);
    return {};
  },
};
