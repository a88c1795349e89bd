/*
 * Fetches today's recharge total from the server on each draw and fills one reward card from it.
 * The answer is kept in `told` and also handed to `activeData`; its `dailyModelId` picks the row
 * with the prize and the amount needed. `take` claims by that same id, so it relies on an earlier
 * answer, and a finished claim draws again, which asks the server once more.
 */
import globalManager from '~/data/globalManager';
import { claimOf } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import TabPage from '~/events/hub/TabPage';
import type { getTotalRechargeActivityInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type ChargeCard from './ChargeCard';
import { Refused } from './claimReward';

const TODAY = 3;

/** One reward for what is recharged today; each day has its own. */
export default class TodaySpecial extends TabPage {
  card!: ChargeCard;
  private told?: getTotalRechargeActivityInfoBack;

  override init(): void {}

  /** Asks anew: the day may be another one. */
  protected draw(): void {
    this.time?.untilMidnight();
    serviceProxy.getTotalRechargeActivityInfo({ type: TODAY }, ({ head: { result }, body }) => {
      if (result !== 1) uicreator.showToast(result === Refused.CLOSED ? Lang[100077] : Lang[100348]);
      // The page may be closed before the answer comes: a refusal still shows its toast, but the
      // card is left alone.
      if (result !== 1 || !this.isValid) return;
      this.told = body;
      activeData.initTodaySpecial(body);
      const row = modelData.getRechargeActivitysByType(TODAY).find(({ id }) => id === body.dailyModelId);
      if (!row) return;
      const { rewards, needCharge: needed } = row;
      this.card.show({
        rewards,
        needed,
        paid: body.total,
        state: claimOf(body.total, needed, !!body.dailyFlag),
      });
    });
  }

  take(): void {
    act(this, {
      send: ['getTotalRechargeActivityReward', { id: this.told?.dailyModelId ?? 0 }],
      ok: ({ itemVoList }) => globalManager.receiveAndShow(itemVoList),
      failed: () => this.isValid && this.draw(),
      redraw: () => this.draw(),
    });
  }

  go(): void {
    rechargeInfo.choseRecharge();
  }
}
