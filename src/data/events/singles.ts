import { Claim } from '../kit/ladder';
import { countOf } from '../kit/textLists';

/** A reward for each single recharge of one amount, as often as `times` says. */
export interface SingleStep {
  needCharge: number;
  times: number;
}

/**
 * How it stands, and how often it can still be claimed. Both logs count by amounts, "30_2|98_1": recharges made and
 * rewards taken.
 */
export function singleState(
  { needCharge, times }: SingleStep,
  paid: string | undefined,
  taken: string | undefined,
): { state: Claim; left: number } {
  const claimed = countOf(taken, needCharge);
  const left = Math.max(0, times - claimed);
  if (!left) return { state: Claim.Taken, left };
  return { state: countOf(paid, needCharge) > claimed ? Claim.Ready : Claim.Below, left };
}
