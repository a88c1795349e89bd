import { Claim, type Rung, shownOrder } from '../kit/ladder';
import { readIds } from '../kit/textLists';
import modelData from '../modelData';
import type { RechargeActivityRow } from '../rows';

/** A reward for who has both recharged and spent so much. */
export interface FeedbackStep {
  id: number;
  needCharge: number;
  needConsume?: number;
}

export function feedbackState(
  { id, needCharge, needConsume = 0 }: FeedbackStep,
  { paid = 0, spent = 0, taken }: { paid?: number; spent?: number; taken: readonly number[] },
): Claim {
  if (taken.includes(id)) return Claim.Taken;
  return paid >= needCharge && spent >= needConsume ? Claim.Ready : Claim.Below;
}

/** What the server tells of it: diamonds spent, money recharged, ids of the rewards taken. */
export interface FeedbackTold {
  consumeSum?: number;
  consumeRechargeSum?: number;
  consumeLog?: string;
}

/** The rewards, as lists show them. */
export function feedbackSteps(told: FeedbackTold): Rung<RechargeActivityRow>[] {
  const figures = {
    paid: told.consumeRechargeSum,
    spent: told.consumeSum,
    taken: readIds(told.consumeLog),
  };
  return shownOrder(
    modelData.getRechargeActivitysByType(9).map(row => ({ ...row, state: feedbackState(row, figures) })),
  );
}
