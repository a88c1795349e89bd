/*
 * Turns money paid into tickets, and tickets into prizes from a stock that all players share.
 * payTickets works out new tickets from the ledger; gambleActivity takes them and draws one by
 * one, entering each win through sell before the next draw asks stockLeft. Both commands go from a
 * type to its jackpot, then to the running period and the row that runOf picks for it, so odds,
 * prizes and consolations belong to the same run.
 */
import { consolations, type Jackpot, jackpots, oddsOf, PER_TICKET, prizesOf } from '~/data/events/jackpots';
import { moneyOf } from '~/data/kit/money';
import type { RandomSource } from '~/engine/random';
import type { AbstractItemVo, GodsItemVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { anyOf } from '../shared/odds';
import { giveOne, payOne } from '../things';
import type { World } from '../world';
import { paidIn } from './ledger';
import { notesOf } from './notes';
import { dayOf, type Period, periodOf, runningPeriod, setOf } from './schedule';
import { type Sold, salesLog, sell, stockLeft } from './stock';
import { draw } from './verbs';

/** Draws from prizes that all players share, the others among them: these win by the clock. */

const all = Object.values<Jackpot>(jackpots);
/** Draws of a day. */
const MOST = 300;
const TOO_MANY = -1;
const NO_TICKET = -2;

const jackpotOf = (type: number): Jackpot => all.find(one => one.type === type) ?? refuse();

/**
 * The dates of all rows go to setOf, which picks the one for this period; a date without a row
 * ends in a refusal.
 */
const runOf = ({ rows, row }: Jackpot, period: Period) =>
  row(
    setOf(
      period,
      rows().map(({ date }) => date),
    ),
  ) ?? refuse();

const leftIn = (jackpot: Jackpot, period: Period, world: World): GodsItemVo[] =>
  prizesOf(runOf(jackpot, period)).map(prize => ({
    itemId: prize.id,
    itemNum: stockLeft(world, period, prize),
  }));

/** One draw. A prize that is gone brings what a miss does. */
function drawOne(me: Player, jackpot: Jackpot, period: Period, world: World, chance?: RandomSource) {
  const run = runOf(jackpot, period);
  const hit = draw(oddsOf(run), chance);
  // An id of 0 is a miss. The stock is asked anew for each draw, as an earlier one of the same ten
  // may have taken the last piece.
  if (hit.id && stockLeft(world, period, hit)) {
    sell(world, period, hit, me);
    return giveOne(me, hit.id, hit.num);
  }
  const { id, num } = anyOf(consolations(run), chance)!;
  return giveOne(me, id, num);
}

/** For what was just paid: a ticket of each running jackpot whenever enough has come together. */
export function payTickets(me: Player, price: number, world: World): void {
  for (const { event, ticket } of all) {
    const period = periodOf(world, event, me);
    if (!period) continue;
    const paid = paidIn(me, period);
    // The payment must be in the ledger already, since the total before it is found by subtracting
    // the price. If a ticket took 100, a payment that lifts the total from 250 to 420 would give 4
    // - 2 = 2 tickets, and the remaining 20 would count towards the next.
    const [now, before] = [paid, paid - price].map(amount => Math.floor(moneyOf(amount) / PER_TICKET));
    const count = now! - before!;
    if (count > 0) giveOne(me, ticket, count);
  }
}

/** Who has won which prize, the newest first. */
export function jackpotLog(world: World, period: Period): Sold[] {
  const prizes = prizesOf(runOf(all.find(({ event }) => event === period.type)!, period));
  return salesLog(world, period, prizes).map(line => ({
    ...line,
    num: prizes.find(({ id }) => id === line.id)?.num ?? 1,
  }));
}

export const jackpotDraws: Handlers = {
  getGambleActivityInfo(me, { type }, world) {
    const jackpot = jackpotOf(type);
    const period = runningPeriod(world, jackpot.event, me);
    return { date: runOf(jackpot, period).date, jackpot: leftIn(jackpot, period, world) };
  },

  gambleActivity(me, { type, times }, world) {
    const jackpot = jackpotOf(type);
    const period = runningPeriod(world, jackpot.event, me);
    if (times !== 1 && times !== 10) refuse(NO_TICKET);
    // The notes are those of the day, not of the whole period, so the count starts again at
    // nothing each day.
    const today = notesOf(me, dayOf(world, period));
    // The limit holds for the whole request: after 290 draws ten more still pass, after 295 they
    // are refused and none is made.
    if (today.draws + times > MOST) refuse(TOO_MANY);
    payOne(me, jackpot.ticket, times, NO_TICKET);
    today.draws += times;
    const itemVoList: AbstractItemVo[] = Array.from({ length: times }, () =>
      drawOne(me, jackpot, period, world),
    );
    return { itemVoList, jackpot: leftIn(jackpot, period, world) };
  },
};
