import type { updateConsumeActivity } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { readIds } from '../kit/textLists';
import { stores, write } from '../stores';

/** How far the player is in the event that rewards spending. */
class ConsumeData {
  /** Diamonds spent. */
  total = 0;
  consumeRechargeSum = 0;
  /** Rewards already claimed, in ascending order. */
  totalLog: number[] = [];

  /** Asks the server, then has the panel draw its list. */
  init(panel?: { initList(): void }): void {
    serviceProxy.getConsumeActivityInfo(({ head, body }) => {
      if (head.result !== 1) return;
      write(stores.activeData, { consumeLog: body.totalLog });
      this.updateTotal({ consumeSum: body.total, consumeRechargeSum: body.consumeRechargeSum });
      this.totalLog = [];
      for (const id of readIds(body.totalLog)) this.addTotalLog(id);
      panel?.initList();
    });
  }

  updateTotal({ consumeSum, consumeRechargeSum }: updateConsumeActivity): void {
    this.total = consumeSum;
    this.consumeRechargeSum = consumeRechargeSum;
    write(stores.activeData, { consumeSum, consumeRechargeSum });
    stores.activeData?.refresh_8?.();
  }

  getTotal(): number {
    return this.total;
  }

  getTotalLog(): number[] {
    return this.totalLog;
  }

  addTotalLog(id: number): void {
    const next = this.totalLog.findIndex(claimed => claimed > id);
    this.totalLog.splice(next < 0 ? this.totalLog.length : next, 0, id);
  }
}

export type { ConsumeData };
export default new ConsumeData();
