import { hasId, readIds } from '~/data/kit/textLists';

/** A reward for reaching an amount; the server keeps the ids of those that were claimed. */
interface Step {
  id: number;
  needCharge: number;
}

/** A step was reached and not claimed. */
export const canClaim = (steps: readonly Step[], sum = 0, log?: string, separator = '|'): boolean =>
  steps.some(({ id, needCharge }) => needCharge <= sum && !hasId(log, id, separator));

/** More steps were reached than claims are noted. */
export const hasMoreThanClaimed = (reached: readonly Step[], log?: string): boolean =>
  reached.length > readIds(log).length;

export const reached = (steps: readonly Step[], sum = 0): Step[] =>
  steps.filter(({ needCharge }) => needCharge <= sum);

/** The steps up to the first that is still too far. */
export function reachedInTurn(steps: readonly Step[], sum = 0): Step[] {
  const next = steps.findIndex(({ needCharge }) => !(needCharge <= sum));
  return next < 0 ? [...steps] : steps.slice(0, next);
}
