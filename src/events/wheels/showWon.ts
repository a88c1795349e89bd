import globalManager from '~/data/globalManager';
import type { AbstractItemVo } from '~/net/messages.generated';

/** Shows what a draw has won, and how many thousand coins were bought with it. */
export const showWon = (won: readonly AbstractItemVo[], thousands = 1, closed?: () => void): void =>
  globalManager.receiveAndShow(Object.assign([...won], { buyCount: thousands }), false, closed);
