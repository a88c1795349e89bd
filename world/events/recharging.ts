/*
 * Tells players what they have recharged in single amounts and what they get back for paying and
 * spending, and hands out the rewards of both. What was taken is kept in the notes of the event's
 * period: singles as a count for each amount in `bought`, feedback as a list in `taken`. The same
 * record that is sent as text also decides whether a single reward is ready. Rewards that are
 * ready but not taken are listed as waiting, with a way to mark a single one as taken.
 */
import { feedbackState, feedbackSteps } from '~/data/events/feedback';
import { singleState } from '~/data/events/singles';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { give } from '../things';
import type { World } from '../world';
import { singlesIn } from './ledger';
import { notesOf } from './notes';
import { type Period, periodOf, runningPeriod, setOf } from './schedule';
import { feedbackOf } from './told';
import { claim, type Waiting, waitingIn } from './verbs';

/** Events of recharging whose rewards ask for more than one amount. */

const SINGLE = 5;
const FEEDBACK = 9;
/**
 * Writes pairs as text, amount before count: [[6, 2], [30, 1]] becomes "6_2|30_1", and no pairs
 * give an empty text.
 */
const counts = (entries: Iterable<readonly [unknown, number]>): string =>
  [...entries].map(entry => entry.join('_')).join('|');

/** Recharges of one amount at a time, and the rewards taken for them, by amounts. */
export function singlesOf(me: Player, world: World) {
  const period = periodOf(world, SINGLE, me);
  const rows = modelData.getRechargeActivitysByType(SINGLE);
  // A closed event still gets an answer, with empty logs and set 1, so this can be part of a
  // shared record. Claims must ask runningPeriod first.
  return {
    singleLog: period ? counts(singlesIn(me, period)) : '',
    singleRewardLog: period ? counts(Object.entries(notesOf(me, period).bought)) : '',
    singleModelIndex: period
      ? setOf(
          period,
          rows.map(({ index }) => index),
        )
      : 1,
  };
}

export const recharging: Handlers = {
  getActivityRechargeSingleReward(me, { id }, world) {
    const { bought } = notesOf(me, runningPeriod(world, SINGLE, me));
    const { singleLog, singleRewardLog, singleModelIndex } = singlesOf(me, world);
    // An id alone isn't enough: the row must also belong to the set whose turn it is.
    const row = modelData
      .getRechargeActivitysByType(SINGLE)
      .find(one => one.id === id && one.index === singleModelIndex);
    if (!row) return refuse();
    const { state } = singleState(row, singleLog, singleRewardLog);
    // -1 says that the reward was taken already, -2 that it isn't reached for any other reason.
    if (state !== Claim.Ready) refuse(state === Claim.Taken ? -1 : -2);
    // Counted by amount and not by row id, as one amount can be paid and rewarded several times.
    // unclaimedSingles subtracts this same count.
    bought[row.needCharge] = (bought[row.needCharge] ?? 0) + 1;
    return { itemVoList: give(me, row.rewards) };
  },

  getConsumeActivityInfo(me, _, world) {
    const { consumeSum, consumeRechargeSum } = feedbackOf(me, world);
    const { taken } = notesOf(me, runningPeriod(world, FEEDBACK, me));
    return { total: consumeSum, consumeRechargeSum, totalLog: taken.join('|') };
  },

  getConsumeActivityReward(me, { id }, world) {
    const period = runningPeriod(world, FEEDBACK, me);
    const row = modelData.getRechargeActivitysByType(FEEDBACK).find(one => one.id === id) ?? refuse();
    const { consumeSum: spent, consumeRechargeSum: paid } = feedbackOf(me, world);
    // Both sums count here, paid and spent, together with what this period's notes say was taken.
    const state = feedbackState(row, { paid, spent, taken: notesOf(me, period).taken });
    return claim(me, period, row, state === Claim.Ready);
  },
};

/** Each amount as often as it was paid and can be had. */
export function unclaimedSingles(me: Player, period: Period, world: World): Waiting[] {
  const paid = singlesIn(me, period);
  const { bought } = notesOf(me, period);
  const { singleModelIndex } = singlesOf(me, world);
  const rows = modelData.getRechargeActivitysByType(SINGLE).filter(({ index }) => index === singleModelIndex);
  return rows.flatMap(({ needCharge, times, rewards }) => {
    const taken = bought[needCharge] ?? 0;
    const take = () => {
      // Reads the count anew, since all entries of an amount share this one function: taking two
      // of them must add 2.
      bought[needCharge] = (bought[needCharge] ?? 0) + 1;
    };
    // One entry for each reward still due. With times 3, 5 payments and 1 taken, that is min(3, 5)
    // - 1 = 2. An amount never paid counts as 0, and Array.from makes an empty list of a negative
    // length.
    return Array.from({ length: Math.min(times, paid.get(needCharge) ?? 0) - taken }, () => ({
      until: period.endTime,
      rewards,
      take,
    }));
  });
}

export const unclaimedFeedback = (me: Player, period: Period, world: World): Waiting[] =>
  waitingIn(
    me,
    period,
    feedbackSteps(rechargingOf(me, world)).filter(({ state }) => state === Claim.Ready),
  );

/** What the dots of all these read. */
export function rechargingOf(me: Player, world: World) {
  // This period is only for the feedback log. singlesOf looks up its own, so either event can be
  // closed while the other is told.
  const period = periodOf(world, FEEDBACK, me);
  return {
    ...singlesOf(me, world),
    ...feedbackOf(me, world),
    consumeLog: period ? notesOf(me, period).taken.join('|') : '',
  };
}
