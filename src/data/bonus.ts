import { hasId } from './kit/textLists';
import type { ChargeRow } from './rows';

/** What was bought before: ids joined by ",", and those whose double of the event is used up, by "|". */
export interface ChargeLogs {
  rechargeLog?: string;
  rechargeDoubleLog?: string;
}

/** What makes the next purchase of some diamonds a double one: the event goes first, the row's own double stays. */
export function doubledBy(
  id: number,
  { rechargeLog, rechargeDoubleLog }: ChargeLogs,
  isEventOn: boolean,
): 'event' | 'first' | undefined {
  if (isEventOn && !hasId(rechargeDoubleLog, id)) return 'event';
  return hasId(rechargeLog, id, ',') ? undefined : 'first';
}

/** The diamonds that it brings on top. */
export const bonusOf = ({ firstNum, extra }: ChargeRow, isDoubled: boolean): number =>
  isDoubled ? firstNum : extra;
