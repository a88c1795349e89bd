/*
 * Tells players from VIP 12 on whom to write to, and shows the others a general text with a button
 * that leads to the recharge. One flag decides both, so the contact and the button don't appear
 * together. The level is read once, in start.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import rechargeInfo from '~/data/player/RechargeInfo';
import { Component, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import Lang from '~/words/Lang';

/** VIP level from which players are told whom to write to. */
const TOLD_FROM = 12;

/** Tells the best customers whom to turn to. */
export default class SvipUI extends Component {
  qq_L!: Label;
  btn_charge!: Node;

  init(_data?: unknown, _owner?: unknown): void {}

  start(): void {
    const isTold = gameRoleDataManager.roleVo.vipLv >= TOLD_FROM;
    this.qq_L.string = isTold ? `VIP客服官方账号：${config.vipContact}` : Lang[105481];
    this.btn_charge.active = !isTold && !config.isCloseCharge;
  }

  btn_goToCharge(): void {
    rechargeInfo.choseRecharge(
      () => gameContext.closePanel(this.node),
      () => gameContext.mainCity?.controlAllActive?.init?.(),
    );
  }

  /**
   * mainCity may be missing, and closing then does nothing more.
   */
  afterClose(): void {
    gameContext.mainCity?.controlAllActive?.freshSvip?.(false);
  }
}
