import { DAILY_AMOUNTS, dailySteps } from '~/data/events/dailyRecharge';
import { eventDay } from '~/data/events/spans';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { getActivityData2Back } from '~/net/messages.generated';
import type { Player } from '../player';
import { refuse } from '../refusal';
import type { World } from '../world';
import { paidByDay } from './ledger';
import { notesOf } from './notes';
import { type Period, periodOf, runningPeriod } from './schedule';
import { claim, type Waiting, waitingIn } from './verbs';

/** Rewards for recharging so much on several days. */

export const DAILY = 75;

/** What was recharged on each day of an event: "1_50|3_120". */
export const dailySumOf = (me: Player, period: Period): string =>
  paidByDay(me, period)
    .map(({ day, price }) => `${eventDay(period, day)}_${price}`)
    .join('|');

/** The daily recharge, as the game asks for it. */
export function dailyOf(me: Player, world: World): Partial<getActivityData2Back> {
  const period = periodOf(world, DAILY, me);
  return period
    ? {
        dailyRechargeIndex: 1,
        dailyRechargeSum: dailySumOf(me, period),
        dailyRechargeLog: notesOf(me, period).taken.join('|'),
      }
    : {};
}

/** All rewards of an event with their states, whether taken or not. */
function stepsIn(me: Player, period: Period) {
  const days = dailySumOf(me, period);
  return DAILY_AMOUNTS.flatMap(amount =>
    dailySteps(modelData.getRechargeActivitysByType(DAILY), amount, { days, taken: [] }),
  );
}

export const unclaimedDaily = (me: Player, period: Period): Waiting[] =>
  waitingIn(
    me,
    period,
    stepsIn(me, period).filter(({ state }) => state === Claim.Ready),
  );

export function claimDaily(me: Player, id: number, world: World) {
  const period = runningPeriod(world, DAILY, me);
  const step = stepsIn(me, period).find(one => one.id === id) ?? refuse();
  return claim(me, period, step, step.state === Claim.Ready);
}
