import { Claim } from '../kit/ladder';
import { countOf, hasId } from '../kit/textLists';

/** What the record of recharging tells of gifts that pay day by day: ends as "id_end|id_end", claims as "id,id". */
export interface GiftRecord {
  resGiftEndTime?: string;
  resGiftLog?: string;
  resGiftFirstLog?: string;
}

/** What a charge of this kind is. */
export const RESOURCE_GIFT = 3;

/**
 * How a gift stands: what comes once with the purchase can still be taken when its days are over. After that it comes
 * again with the next one.
 */
export function giftState(
  id: number,
  { resGiftEndTime, resGiftLog, resGiftFirstLog }: GiftRecord,
  now: number,
): { end: number; isRunning: boolean; first: Claim; daily: Claim } {
  const end = countOf(resGiftEndTime, id);
  const isRunning = end > now;
  const taken = (log: string | undefined) => (hasId(log, id, ',') ? Claim.Taken : Claim.Ready);
  const first = end ? taken(resGiftFirstLog) : Claim.Below;
  return {
    end,
    isRunning,
    first: first === Claim.Taken && !isRunning ? Claim.Below : first,
    daily: isRunning ? taken(resGiftLog) : Claim.Below,
  };
}
