/*
 * Shows the diamonds laid aside and the one action that fits the player's VIP level. The amount
 * lives in rechargeInfo.instanceGold: ask loads it and redraws, and draw only reads it. Claiming
 * doesn't subtract anything locally but asks again, so the figure shown afterwards is the
 * server's.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import rechargeInfo from '~/data/player/RechargeInfo';
import welfareData from '~/data/stores/welfareData';
import type { Button, Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import TabPage from '../hub/TabPage';

/**
 * The lowest VIP level that may claim; level 1 still sees the charge button.
 */
const FROM_VIP = 2;

/** Diamonds that won stages have laid aside: VIPs take them, others see what waits for them. */
export default class BottomLine extends TabPage {
  gold!: Label;
  claimButton!: Button;
  chargeButton!: Node;

  override start(): void {
    welfareData.goldCall.see();
    super.start();
    this.ask();
  }

  protected draw(): void {
    const canTake = gameRoleDataManager.roleVo.vipLv >= FROM_VIP;
    this.gold.string = convertMoneyNum2Str(rechargeInfo.instanceGold);
    this.claimButton.node.active = canTake;
    // At an amount of 0 the button stays visible to VIPs but can't be pressed.
    this.claimButton.interactable = rechargeInfo.instanceGold > 0;
    // Where charging is closed, players below that level get neither button.
    this.chargeButton.active = !canTake && !config.isCloseCharge;
  }

  private ask(): void {
    act(this, {
      send: ['getRechargeActivityInfo'],
      ok: body => {
        rechargeInfo.init(body);
        welfareData.refresh_17();
      },
      redraw: () => this.draw(),
      toasts: { other: Lang[100348] },
    });
  }

  claim(): void {
    act(this, {
      send: ['getInstanceGoldReward'],
      ok: ({ itemVoList }) => globalManager.receiveAndShow(itemVoList),
      redraw: () => this.ask(),
      toasts: { [-2]: Lang[100359] },
    });
  }

  charge(): void {
    rechargeInfo.choseRecharge();
  }
}
