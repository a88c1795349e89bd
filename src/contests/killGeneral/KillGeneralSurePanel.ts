/*
 * Names the price of a reset and how many are left, then hands a yes to the caller's callback. The
 * text is made once, in init, from the counts at that moment, so the panel closes when a new day
 * begins rather than offer them any longer.
 */
import { onNewDay } from '~/data/server/newDay';
import { Component, type RichText } from '~/engine';
import gameContext from '~/ui/gameContext';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { resetPrice } from '../resets';

/** Asks before a tower or the secret area begins anew for diamonds. */
export default class KillGeneralSurePanel extends Component {
  text!: RichText;
  private callback?: () => void;

  init(_caller: unknown, used: number, allowed: number, callback?: () => void, isSecret = false): void {
    this.callback = callback;
    const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_RED: red } = ColorType;
    const about = isSecret ? '重置本次秘境进度' : '重置本次修炼之塔进度';
    const marked = (text: string | number) => `<color=${red}>${text}</color>`;
    // The price follows from the resets already used. With 1 of 3 used, the end of the line reads
    // 2/3: those left, then those allowed.
    uiUtils.isLinkBoldRichText(
      this.text,
      `<color=${white}>是否花费${marked(resetPrice(used, isSecret))}钻石，${about}，确定吗？` +
        `(${marked(`${allowed - used}/${allowed}`)})</color>`,
    );
  }

  start(): void {
    // Yesterday's resets and price
    onNewDay(this, () => gameContext.closePanel(this.node));
  }

  sure(): void {
    this.callback?.();
    gameContext.closePanel(this.node);
  }
}
