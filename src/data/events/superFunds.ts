import type { getRechargeActivityInfoBack } from '~/net/messages.generated';
import { Claim } from '../kit/ladder';
import { amountOf } from '../kit/money';

/** Two funds for money, each paying for thirty days, one claim a day. */
export type Fund = 1 | 2;
export const FUND_DAYS = 30;
/** Kind of the charges for them, and their prices. */
export const FUND_CHARGES = 20;
const prices: { readonly [fund in Fund]: number } = { 1: 98, 2: 328 };
export const fundPrice = (fund: Fund): number => amountOf(prices[fund]);

type Told = Partial<Pick<getRechargeActivityInfoBack, `superFund${Fund}${'EndTime' | 'Days' | 'DailyFlag'}`>>;

/** How a fund stands: whether it was ever bought, whether it still pays, how many days are taken. */
export function fundState(told: Told | undefined, fund: Fund, now: number) {
  const end = told?.[`superFund${fund}EndTime`] ?? 0;
  const days = Math.max(0, told?.[`superFund${fund}Days`] ?? 0);
  const isRunning = end > now;
  const isTakenToday = told?.[`superFund${fund}DailyFlag`] === 1;
  return { end, days, isBought: end > 0, isRunning, pays: isRunning && !isTakenToday && days < FUND_DAYS };
}

/** What has become of a day's reward: they are taken one after the other. */
export const fundDay = ({ days, pays }: ReturnType<typeof fundState>, day: number): Claim =>
  day <= days ? Claim.Taken : day === days + 1 && pays ? Claim.Ready : Claim.Below;
