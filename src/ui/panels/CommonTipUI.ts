import { Component, type Label } from '~/engine';
import gameContext from '../gameContext';
import Lang from '../Lang';
import uiUtils from '../uiUtils';

/** A question with a title of its own. */
export default class CommonTipUI extends Component {
  desc!: Label;
  title!: Label;
  T_close!: Label;
  T_sure!: Label;
  private callback?: () => void;

  onLoad(): void {
    this.T_close.string = Lang[100982];
    this.T_sure.string = Lang[100225];
    uiUtils.getLabelColor(this.T_close, 0, 7);
    uiUtils.getLabelColor(this.T_sure, 0, 8);
    uiUtils.getLabelColor(this.title);
    uiUtils.getLabelColor(this.desc);
  }

  init(callback: (() => void) | undefined, title: string, text: string): void {
    this.callback = callback;
    this.title.string = title;
    this.desc.string = text;
  }

  sureBtn(): void {
    this.callback?.();
    this.onClose();
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
}
