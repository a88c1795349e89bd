import { Claim } from '../kit/ladder';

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
