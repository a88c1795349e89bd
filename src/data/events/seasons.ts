import { Claim, type Rung, shownOrder } from '../kit/ladder';
import type { SeasonRow } from '../rows';
import { eventDay, type Span } from './spans';

/** A week of rewards: the holiday and others like it. Their rows share a shape, and are claimed by their kind. */

export const LAST_DAY = 7;

/** The day of the holiday, from 1. One that is opened for longer stays at its last day. */
export const holidayDay = (event: Span, now: number): number => Math.min(LAST_DAY, eventDay(event, now));

/** Kinds of rows. */
export const Season = { LOGIN: 1, RANKS: 2, GIFTS: 3, TASKS: 4, PAID: 5 } as const;

/** Their tasks that count diamonds spent, and money paid in hundredths. */
export const moneyTasks = {
  holiday: { spending: 78_003, paying: 78_006 },
  merge: { spending: 76_003, paying: 76_006 },
} as const;

/** Rewards for what was recharged, as ladders have them. */
export const seasonSteps = (rows: readonly SeasonRow[]) =>
  rows.map(({ id, param, reward }) => ({ id, needCharge: param, rewards: reward }));

/** Gifts for money, as shops have them; `param1` of each is there for all players together. */
export const seasonGifts = (rows: readonly SeasonRow[]) =>
  rows.map(({ id, param, param1, chargeType2, reward }) => ({
    id,
    money: param,
    charge: chargeType2,
    price: '',
    things: reward,
    limit: 0,
    stock: param1,
  }));

/** How many login rewards were claimed, and when today's was: 0 while it waits. */
export interface Logins {
  sevenDays?: number;
  sevenDaysTime?: number;
}

/** Days on which the player was there, the present one counted. */
export const daysLoggedIn = ({ sevenDays = 0, sevenDaysTime }: Logins): number =>
  sevenDays + Number(sevenDaysTime === 0);

/** A reward a day, one after the other, as lists show them. */
export const loginSteps = <Row extends { id: number }>(rows: readonly Row[], told: Logins): Rung<Row>[] => {
  const { sevenDays = 0 } = told;
  const state = (i: number) =>
    i < sevenDays ? Claim.Taken : i < daysLoggedIn(told) ? Claim.Ready : Claim.Below;
  return shownOrder(rows.map((row, i) => ({ ...row, state: state(i) })));
};
