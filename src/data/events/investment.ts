import { Claim } from '../kit/ladder';
import type { DiamondInvestRow } from '../rows';

/** Diamonds that come back day by day, less for who takes a day's share later. */

/** On the role: the present day, 0 before, and "0|2|1|0": what became of each day from position 1 on. */
export interface Invested {
  diamondInvestDay: number;
  diamondInvestlog: string;
}

const Mark = { LATE: 1 };

/** How a day stands, and its reward: in full before and on the day itself. */
export function investedDay(
  { diamondInvestDay: today, diamondInvestlog: log }: Invested,
  { id: day, nowReward, oldReward }: DiamondInvestRow,
) {
  const mark = log.split('|')[day];
  const isTaken = Number(mark) > 0;
  const isDue = mark !== undefined && today >= day;
  const isLate = isTaken ? Number(mark) === Mark.LATE : today > day;
  return {
    state: isTaken ? Claim.Taken : isDue ? Claim.Ready : Claim.Below,
    rewards: isLate ? oldReward : nowReward,
    isLate,
  };
}

/** The log with a day's share taken: today's is worth more. */
export function takeDay({ diamondInvestDay: today, diamondInvestlog: log }: Invested, day: number): string {
  const marks = log.split('|');
  marks[day] = day === today ? '2' : '1';
  return marks.join('|');
}
