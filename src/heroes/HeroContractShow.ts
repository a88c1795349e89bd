/*
 * Shows a contract's picture with one of two badges, which hops once and fades; closing destroys
 * the node.
 */
import type HeroContractVo from '~/data/vo/HeroContractVo';
import { Component, delay, fadeOut, moveBy, type Node, type Sprite, sequence } from '~/engine';
import uiUtils from '~/ui/uiUtils';

/** A contract that was won, or raised. */
export default class HeroContractShow extends Component {
  heroPicture!: Sprite;
  iconWin!: Node;
  iconUp!: Node;
  private contract!: HeroContractVo;

  init(contract: HeroContractVo): void {
    this.contract = contract;
  }

  start(): void {
    const { level, enhanceLevel, xmlInfo } = this.contract;
    // Only level 1 without any enhancement counts as won; everything else is a raise.
    const isNew = level === 1 && !enhanceLevel;
    uiUtils.loadItemIcon(`Face/${xmlInfo.face}`, this.heroPicture);
    this.iconWin.active = isNew;
    this.iconUp.active = !isNew;
    const badge = isNew ? this.iconWin : this.iconUp;
    // Up 120 and back in 0.4 seconds, 0.3 at rest, then 1.2 of fading: 1.9 in all.
    badge.runAction(sequence(moveBy(0.2, 0, 120), moveBy(0.2, 0, -120), delay(0.3), fadeOut(1.2)));
  }

  closeBtn(): void {
    this.node.destroy();
  }
}
