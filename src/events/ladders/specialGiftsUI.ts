/*
 * Shows the current voucher from `activeData.serverData` and claims it. The record is shared, so
 * `start` asks for it anew and `take` changes it in place. After a claim the server is asked which
 * voucher comes next, and the city's buttons and the hub's tabs are rebuilt from that answer.
 */
import globalManager from '~/data/globalManager';
import { claimOf } from '~/data/kit/ladder';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import type { Label } from '~/engine';
import type EventHub from '~/events/hub/EventHub';
import TabPage from '~/events/hub/TabPage';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type ChargeCard from './ChargeCard';

const VOUCHER = 61;

/** The player's voucher: so many diamonds for recharging its amount. It is a day's, and stays once it is reached. */
export default class specialGiftsUI extends TabPage {
  card!: ChargeCard;
  worth!: Label;
  terms!: Label;
  protected override readonly rules = Lang[103099];

  /** The hub comes second. */
  override init(_place?: unknown, hub?: EventHub): void {
    super.init(hub);
  }

  override start(): void {
    super.start();
    activeData.askServerData();
  }

  protected draw(): void {
    this.time?.untilMidnight();
    const { totalSpecialId, totalSpecialSum: paid = 0, totalSpecialReward } = activeData.serverData;
    const row = modelData.getRechargeActivitysByType(VOUCHER).find(({ id }) => id === totalSpecialId);
    // Without a row for the current id, as before the first answer, worth, terms and card stay as
    // they were.
    if (!row) return;
    const { rewards, needCharge: needed } = row;
    const money = commonUtil.moneyTransfer;
    // The first reward's count is the headline; an empty list gives 0.
    this.worth.string = `${readItems(rewards)[0]?.num ?? 0} 钻石`;
    this.terms.string = `${Lang[100342]}${format(Lang[103103], money(paid), money(needed))}${Lang[103097]}`;
    this.card?.show({ rewards, needed, paid, state: claimOf(paid, needed, !!totalSpecialReward) });
  }

  take(): void {
    act(this, {
      send: ['getTotalRechargeActivityReward', { id: activeData.serverData.totalSpecialId ?? 0 }],
      ok: ({ itemVoList }) => {
        // Holds until the answer to the question below replaces it: if a voucher of today waits,
        // the reward flag is 0 again and the dot returns.
        activeData.serverData.totalSpecialReward = 1;
        globalManager.receiveAndShow(itemVoList);
        activeData.changeStatus(VOUCHER, false);
        // After one of an earlier day comes today's. Without it the tab is gone, and the first one opens
        activeData.askServerData(() => {
          gameContext.mainCity?.controlAllActive?.init?.();
          if (this.fatherUI?.isValid) this.fatherUI.initList();
        });
      },
      redraw: () => this.draw(),
      // After a refusal the record held here may be out of date, so it is fetched again.
      failed: () => activeData.askServerData(),
    });
  }

  go(): void {
    rechargeInfo.choseRecharge();
  }
}
