import config from '~/boot/config';
import { touch } from '~/engine';
import type { getRechargeActivityInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '~/ui/uicreator';
import { addId, readIds } from '../kit/textLists';
import timeUtil from '../timeUtil';

/** What the player has paid for, and which rewards of it are taken. Times are the server's. */
class Recharges {
  /** Charges bought, ids joined by ",". */
  rechargeLog = '';
  totalRecharge = 0;
  totalRechargeLog = '';
  firstRecharge = 0;
  firstRechargeRewardLog = 0;
  dailyRechargeRMB = 0;
  dailyRechargeLog = '';

  growthFundFlag = 0;
  /** Rewards of the growth fund that are taken, in ascending order. */
  growthFundLog: number[] = [];

  // End of each month card, and whether today's reward is taken
  monthcard1EndTime = 0;
  monthcard2EndTime = 0;
  monthcard3EndTime = 0;
  monthcard4EndTime = 0;
  monthcard1DailyFlag = 0;
  monthcard2DailyFlag = 0;
  monthcard3DailyFlag = 0;
  monthcard4DailyFlag = 0;
  /** Diamonds that won stages have laid aside, and those taken of them ever. */
  instanceGold = 0;
  instanceGoldSum = 0;
  /** Until then stages can be skipped. */
  guardianGeniusEndTime = 0;

  // The super funds, and the days taken of each
  superFund1EndTime = 0;
  superFund2EndTime = 0;
  superFund1DailyFlag = -1;
  superFund2DailyFlag = -1;
  superFund1Days = -1;
  superFund2Days = -1;

  /** Gifts bought, "id_count" joined by "|". */
  weeklyGiftLog = '';
  monthGiftLog = '';

  /** Starts anew with the server's record. */
  init(body: Partial<getRechargeActivityInfoBack>): void {
    const { growthFundLog, ...others } = this;
    const told = Object.keys(others) as (keyof typeof others & keyof typeof body)[];
    Object.assign(this, Object.fromEntries(told.map(name => [name, body[name] ?? this[name]])));
    this.growthFundLog = [];
    for (const id of readIds(body.growthFundLog, ',')) this.insertGrowLog(id);
  }

  initAccumulate({
    totalRecharge,
    totalRechargeLog,
  }: {
    totalRecharge: number;
    totalRechargeLog: string;
  }): void {
    Object.assign(this, { totalRecharge, totalRechargeLog });
  }

  addItem(id: number): void {
    this.rechargeLog = addId(this.rechargeLog, id, ',');
  }

  isBuyGrow(): number {
    return this.growthFundFlag;
  }

  buyGrow(): void {
    this.growthFundFlag = 1;
  }

  getGrowBuyed(): number[] {
    return this.growthFundLog;
  }

  insertGrowLog(id: number): void {
    const next = this.growthFundLog.findIndex(taken => taken >= id);
    this.growthFundLog.splice(next < 0 ? this.growthFundLog.length : next, 0, id);
  }

  /** Seconds for which stages can still be skipped. */
  getJumpCopyTime(): number {
    return Math.max(0, this.guardianGeniusEndTime - timeUtil.getCurTime());
  }

  /** Opens the offer for the first payment, or the shop for later ones; neither while paying is closed. */
  choseRecharge(onOpened?: () => void, onClosed?: () => void, onlyFirst = false, preferGift = false): void {
    if (config.isCloseCharge) return;
    serviceProxy.getRechargeActivityInfo(
      touch.answering(({ head, body }) => {
        if (head.result !== 1 || (onlyFirst && body.first === 1)) return;
        const isFirst = body.first !== 1 && !config.isAudit;
        if (isFirst || (preferGift && body.firstRechargeGiftOpen > 0))
          uicreator.showFirstRechargeUI(onClosed, onOpened);
        else uicreator.showRechargeUI(onClosed, onOpened);
      }),
    );
  }
}

export type { Recharges as RechargeInfo };
export default new Recharges();
