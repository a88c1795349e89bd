import { type Climb, ladder, type Rung } from '../kit/ladder';
import { amountOf } from '../kit/money';

/** Amounts to recharge on a day. Each has rewards for the first, the second and each further day on which it was reached. */
export const DAILY_AMOUNTS = [30, 98, 398, 998] as const;

/** A reward for the day of that number on which so much was recharged. */
export interface DailyStep {
  id: number;
  needCharge: number;
  times: number;
}

/** What was recharged on a day of the event. */
interface Day {
  day: number;
  sum: number;
}

/** The days of a log such as "1_50|3_120". */
export const readDays = (log = ''): Day[] =>
  log
    .split('|')
    .filter(Boolean)
    .map(piece => {
      const [day = 0, sum = 0] = piece.split('_').map(Number);
      return { day, sum };
    })
    .sort((a, b) => a.day - b.day);

/**
 * The rewards of one amount with their states, as lists show them, and how much was recharged towards each. What was
 * recharged today counts for the next one, until it is enough.
 */
export function dailySteps<Step extends DailyStep>(
  steps: readonly Step[],
  money: number,
  { days, taken, today }: { days?: string; taken: Climb<Step>['taken']; today?: number },
): (Rung<Step> & { progress: number })[] {
  const amount = amountOf(money);
  const all = readDays(days);
  const counting = all.filter(({ sum }) => sum >= amount);
  const soFar = all.find(({ day, sum }) => day === today && sum < amount)?.sum ?? 0;
  return ladder(
    steps.filter(({ needCharge }) => needCharge === amount),
    { reached: counting.length, needs: ({ times }) => times, taken },
  ).map(step => ({
    ...step,
    progress: counting[step.times - 1]?.sum ?? (step.times === counting.length + 1 ? soFar : 0),
  }));
}
