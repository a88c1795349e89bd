import type { getWelfareRecordBack } from '~/net/messages.generated';

/** What the player took and bought of welfare. */
class WelfareData {
  /** Zero gifts that were bought, by their ids. */
  zeroGiftLogs: readonly number[] = [];

  /** Starts anew with the server's record. */
  initFirst({ zeroGiftLogs = [] }: Partial<getWelfareRecordBack>): void {
    this.zeroGiftLogs = zeroGiftLogs;
  }
}

export default new WelfareData();
