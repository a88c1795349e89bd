/*
 * Counts down on screen, then closes itself before it has the panel that opened it send the
 * activation.
 */
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { glide, play } from '~/ui/motion/feel';
import type MoneyWingsClickAwakeUI from './MoneyWingsClickAwakeUI';

const FROM = 4;

/** Counts down before the wings shine. */
export default class MoneyWingsTimeDownUI extends Component {
  number!: Label;
  private panel?: MoneyWingsClickAwakeUI;
  private left = FROM;

  init(_record: unknown, panel?: unknown): void {
    this.panel = panel as MoneyWingsClickAwakeUI | undefined;
  }

  start(): void {
    this.schedule(this.count, 1);
  }

  /**
   * From 4, the first three calls show 3, 2 and 1, a second apart; the fourth closes without
   * drawing a 0.
   */
  private count = (): void => {
    this.left--;
    if (!this.left) {
      this.btn_close();
      return;
    }
    this.number.string = String(this.left);
    play('tick');
    glide(this.number.node, 0.5, share => {
      this.number.node.scale = 1.6 - 0.6 * share;
    });
  };

  btn_close(): void {
    const { panel } = this;
    gameContext.closePanel(this.node);
    // The opener may have been closed during the count-down, and then nothing is sent.
    if (panel?.isValid) panel.btn_jifa();
  }
}
