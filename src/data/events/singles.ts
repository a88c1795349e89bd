import type { getActivityDataBack } from '~/net/messages.generated';
import { Claim, type Rung, shownOrder } from '../kit/ladder';
import { addCount, countOf } from '../kit/textLists';
import modelData from '../modelData';
import type { RechargeActivityRow } from '../rows';

const SINGLE = 5;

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

type Told = Partial<Pick<getActivityDataBack, 'singleLog' | 'singleRewardLog' | 'singleModelIndex'>>;

/** The rewards that can be had by the server's record, as lists show them. */
export const singlesOf = ({ singleLog, singleRewardLog, singleModelIndex }: Told) =>
  shownOrder<Rung<RechargeActivityRow> & { left: number }>(
    modelData
      .getRechargeActivitysByType(SINGLE)
      .filter(({ index }) => index === singleModelIndex)
      .map(row => ({ ...row, ...singleState(row, singleLog, singleRewardLog) })),
  );

/** Enters a claim into the record. */
export function noteSingle(told: Told, { needCharge }: Pick<SingleStep, 'needCharge'>): void {
  told.singleRewardLog = addCount(told.singleRewardLog, needCharge);
}
