import config from '~/boot/config';
import rechargeInfo from '~/data/player/RechargeInfo';
import { Component } from '~/engine';
import uicreator from '~/ui/uicreator';

/** Diamonds are short: offers a way to more, over the panel that asked for them. */
export default class rechargeTipUI extends Component {
  private caller?: { closeBtn(): void };

  init(caller: { closeBtn(): void }): void {
    this.caller = caller;
  }

  lookVipLv(): void {
    this.caller?.closeBtn();
    uicreator.showVipUI();
  }

  rechargeBtn(): void {
    this.caller?.closeBtn();
    if (!config.isCloseCharge) rechargeInfo.choseRecharge();
  }

  onclose(): void {
    this.node.destroy();
  }
}
