import { midnight } from '~/data/kit/days';
import { moneyOf } from '~/data/kit/money';
import { addId, hasId } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { RechargeActivityRow } from '~/data/rows';
import { type Handlers, instead } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { give } from '../things';
import type { World } from '../world';
import { claimStep } from './ladders';
import { pagesIn, paidByDay, paidIn } from './ledger';
import { notesOf } from './notes';
import { dayOf, type Period, periodOf, runningPeriod } from './schedule';
import { claim, type Waiting, waitingIn } from './verbs';

/** Rewards of recharging that come one at a time: the day's, the player's own voucher, boxes for days, and for ever. */

const TODAY = 3;
const VOUCHER = 61;
const OVERFLOW = 73;
const TAKEN = -1;
const BELOW = -2;

const rowsOf = (type: number) => modelData.getRechargeActivitysByType(type);

/** The day's special: its row, and how far the player is. */
function specialOf(me: Player, period: Period, world: World) {
  const day = dayOf(world, period);
  const rows = rowsOf(TODAY);
  const row = rows[(period.turn + day.turn) % rows.length] ?? refuse();
  return { day, row, paid: paidIn(me, day), isTaken: notesOf(me, day).taken.length > 0 };
}

export function todaysSpecial(me: Player, world: World) {
  const { row, paid, isTaken } = specialOf(me, runningPeriod(world, TODAY, me), world);
  return { dailyModelId: row.id, total: paid, dailyFlag: Number(isTaken) };
}

export function unclaimedSpecial(me: Player, period: Period, world: World): Waiting[] {
  const { day, row, paid } = specialOf(me, period, world);
  return paid >= row.needCharge ? waitingIn(me, day, [row]) : [];
}

/** Money paid before the day for each better voucher: about VIP levels 2, 4 and 6. */
const REGULARS = [300, 2000, 10_000];

/** The voucher of the present day, or an earlier one that was reached and waits. */
function voucher(me: Player, period: Period, world: World) {
  const rows = rowsOf(VOUCHER);
  const today = midnight(world.seconds());
  const notes = notesOf(me, period, () => ({ day: 0 }));
  const rowOn = (day: number): RechargeActivityRow => {
    const before = me.own.recharge.totalRecharge - paidIn(me, { beginTime: day });
    return rows[REGULARS.filter(sum => sum <= moneyOf(before)).length] ?? refuse();
  };
  const days = paidByDay(me, period).filter(one => one.day > notes.day);
  const { day, price } = days.find(one => one.price >= rowOn(one.day).needCharge) ?? {
    day: today,
    price: paidIn(me, { beginTime: today }),
  };
  return { notes, day, row: rowOn(day), paid: price, isTaken: notes.day === day };
}

/** The same for the record of events. */
export function voucherOf(me: Player, world: World) {
  const period = periodOf(world, VOUCHER, me);
  if (!period) return { totalSpecialId: 0 };
  const { row, paid, isTaken } = voucher(me, period, world);
  return { totalSpecialId: row.id, totalSpecialSum: paid, totalSpecialReward: Number(isTaken) };
}

/** Days with a recharge, beside their sum: as many as have a box. */
const MOST_DAYS = 3;
const boxesIn = (period: Period) => ({ ...period, name: `${period.name} boxes` });
const daysPaid = (me: Player, period: Period): number =>
  Math.min(MOST_DAYS, pagesIn(me, period).filter(({ paid }) => paid.length).length);

export function boxesOf(me: Player, world: World) {
  const period = periodOf(world, OVERFLOW, me);
  return {
    superTotalDays: period ? daysPaid(me, period) : 0,
    superTotalDaysLog: period ? notesOf(me, boxesIn(period)).taken.join('|') : '',
  };
}

export const unclaimedDays = (me: Player, period: Period): Waiting[] =>
  waitingIn(
    me,
    boxesIn(period),
    Object.values(modelData.data?.SuperRechargeDays ?? {}).filter(({ days }) => days <= daysPaid(me, period)),
  );

export const singleRewards: Handlers = {
  /** The id alone tells what is meant: ladders, the day's special, the voucher, or rewards for all that was ever paid. */
  getTotalRechargeActivityReward: instead((me, body, world) => {
    const step = claimStep('getTotalRechargeActivityReward', me, body, world);
    if (step) return step;
    const { id } = body;
    const isOf = (type: number) => rowsOf(type).some(row => row.id === id);
    if (isOf(TODAY)) {
      const { day, row, paid } = specialOf(me, runningPeriod(world, TODAY, me), world);
      if (row.id !== id) refuse(-3);
      return claim(me, day, row, paid >= row.needCharge);
    }
    if (isOf(VOUCHER)) {
      const { notes, day, row, paid, isTaken } = voucher(me, runningPeriod(world, VOUCHER, me), world);
      if (isTaken) refuse(TAKEN);
      if (row.id !== id || paid < row.needCharge) refuse(BELOW);
      notes.day = day;
      return { itemVoList: give(me, row.rewards) };
    }
    const { recharge } = me.own;
    const row = modelData.getAllTotalRecharge()[id] ?? refuse();
    if (hasId(recharge.totalRechargeLog, id, ',')) refuse(TAKEN);
    if (recharge.totalRecharge < row.needCharge) refuse(BELOW);
    recharge.totalRechargeLog = addId(recharge.totalRechargeLog, id, ',');
    return { itemVoList: give(me, row.rewards) };
  }),

  /** Named by its days. */
  getSuperTotalDaysReward(me, { id: days }, world) {
    const period = runningPeriod(world, OVERFLOW, me);
    const row = modelData.getSuperReward(0, days) ?? refuse();
    return claim(me, boxesIn(period), row, daysPaid(me, period) >= days);
  },
};
