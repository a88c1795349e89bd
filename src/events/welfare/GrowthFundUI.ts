/*
 * Shows the growth fund: its price, what it pays back in all, and a row for each level that pays.
 * `draw` reads the player's level and VIP level along with the purchase and claim records in
 * `rechargeInfo`. Buying and claiming first write to those records, refresh the welfare store and
 * then draw again, so the page follows from the shared data alone.
 */
import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { ladder } from '~/data/kit/ladder';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import type { GrowthFundRow } from '~/data/rows';
import welfareData from '~/data/stores/welfareData';
import type { Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import { writePrice } from '~/ui/kit/costs';
import type { RewardList } from '~/ui/kit/rewardList';
import { showInPlace } from '~/ui/list/inPlace';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';
import { claimReward, unlessBought } from '../ladders/claimReward';

/** `Configs`: the VIP level from which the fund is sold, and its price. */
const FROM_VIP = 10094;
const PRICE = 10095;

/**
 * The answers that refuse a purchase. `BOUGHT` also corrects the local record, while the other two
 * only bring a toast.
 */
const Refused = { BOUGHT: -1, LOW_VIP: -3, TOO_DEAR: -1000 } as const;

/** Diamonds that come back many times over while the player grows. */
export default class GrowthFundUI extends TabPage {
  price!: Label;
  total!: Label;
  vip!: Label;
  buyButton!: Node;
  chargeButton!: Node;
  bought!: Node;
  list!: RewardList;

  protected draw(): void {
    const { level, vipLv } = gameRoleDataManager.roleVo;
    const isBought = rechargeInfo.isBuyGrow() === 1;
    const rows = modelData.getAllGrowthFunds();
    // Only the first item of each row is counted, and a row without one adds 0.
    const sum = rows.reduce((total, { rewards }) => total + (readItems(rewards)[0]?.num ?? 0), 0);
    const price = configured(PRICE);
    // The text stays the price either way; only the cost handed over drops to 0 once the fund is
    // bought.
    writePrice(this.price, isBought ? 0 : price, String(price));
    this.total.string = String(sum);
    const isSold = vipLv >= configured(FROM_VIP);
    this.vip.string = isSold ? '' : `VIP${configured(FROM_VIP)}可购买`;
    this.bought.active = isBought;
    // Exactly one of the three nodes is active: the mark once bought, otherwise the buy button
    // from the needed VIP level on, and below it the button that leads to a recharge.
    this.buyButton.active = !isBought && isSold;
    this.chargeButton.active = !isBought && !isSold;

    const taken = rechargeInfo.getGrowBuyed();
    // The states go by level alone, so a row can be ready before the fund is bought; `isIdle` sets
    // those rows apart.
    const rungs = ladder(rows, { reached: level, needs: ({ needLevel }) => needLevel, taken });
    showInPlace(
      this.list,
      rungs.map(({ id, needLevel, rewards, state }) => ({
        id,
        text: `${Lang[100476]}${needLevel}${Lang[100477]}`,
        rewards,
        state,
        isIdle: !isBought,
        claim: () => this.claim(id),
      })),
    );
  }

  buy(): void {
    // Shared by a purchase that succeeds and one the server says was made before, as both must
    // leave the same local record.
    const done = () => {
      rechargeInfo.buyGrow();
      welfareData.refresh_4();
    };
    act(this, {
      check: () => (gameRoleDataManager.roleVo.gold < configured(PRICE) ? Lang[100324] : undefined),
      send: ['buyGrowthFund'],
      ok: () => {
        done();
        uicreator.showToast(Lang[100405]);
      },
      // Bought by a press whose answer was lost
      failed: result => {
        if (result !== Refused.BOUGHT) return;
        done();
        // The page may have been closed before the answer came, but the record is corrected all
        // the same.
        if (this.isValid) this.draw();
      },
      redraw: () => this.draw(),
      toasts: {
        [Refused.TOO_DEAR]: Lang[100324],
        [Refused.BOUGHT]: Lang[100481],
        [Refused.LOW_VIP]: Lang[100482],
      },
    });
  }

  charge(): void {
    rechargeInfo.choseRecharge();
  }

  private claim(id: GrowthFundRow['id']): void {
    const taken = () => {
      rechargeInfo.insertGrowLog(id);
      welfareData.refresh_4();
    };
    // Without the fund a press only explains itself, and no request goes out.
    if (!rechargeInfo.isBuyGrow()) uicreator.showToast(Lang[100479]);
    else claimReward(this, ['getGrowthFundReward', { id }], id, taken, () => this.draw(), unlessBought);
  }
}
