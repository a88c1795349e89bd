import modelData from '../modelData';
import type { ChargeRow } from '../rows';

/** A chain of offers: one step after the other, each bought once or gone after some hours. */

const SUPER_RECHARGE = 4;
const LAST = 10;
const HOUR = 3600;

/** Where a player stands on it, and until when; step 0 is its end. */
export interface ChainStep {
  step: number;
  end: number;
}

/** What is sold on a step. */
export const stepOffer = (step: number): ChargeRow | undefined =>
  modelData.getChargesByType(SUPER_RECHARGE).findLast(({ type2 }) => type2 === step);

/** The next step, from some moment on. */
export function nextStep(step: number, from: number): ChainStep {
  const next = step > 0 && step < LAST ? step + 1 : 0;
  return { step: next, end: next && from + HOUR * (stepOffer(next)?.timeLimit ?? 0) };
}

/** A step that has run out gives way to the next, and that one too while nobody was there. */
export function stepNow({ step, end }: ChainStep, now: number): ChainStep {
  let chain: ChainStep = { step, end };
  while (chain.step > 0 && chain.end <= now) chain = nextStep(chain.step, chain.end);
  return chain;
}
