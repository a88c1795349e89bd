import { Component, type Label } from '~/engine';
import { format } from '~/ui/format';
import gameContext from '~/ui/gameContext';
import Lang from '~/ui/Lang';
import uiUtils from '~/ui/uiUtils';

/** Asks before diamonds are spent on resetting the school's skills. */
export default class reSetSurePanel extends Component {
  costLabel!: Label;
  T_title!: Label;
  T_console_btn!: Label;
  T_sure_btn!: Label;
  private callback?: () => void;

  onLoad(): void {
    this.T_title.string = Lang[100985];
    this.T_console_btn.string = Lang[100982];
    this.T_sure_btn.string = Lang[100225];
    uiUtils.getLabelColor(this.T_title);
    uiUtils.getLabelColor(this.costLabel);
    uiUtils.getLabelColor(this.T_console_btn, 0, 7);
    uiUtils.getLabelColor(this.T_sure_btn, 0, 8);
  }

  init(cost: number, callback?: () => void): void {
    this.costLabel.string = format(Lang[105130], cost);
    this.callback = callback;
  }

  sureBtn(): void {
    this.callback?.();
    this.closeBtn();
  }

  closeBtn(): void {
    gameContext.closePanel(this.node);
  }
}
