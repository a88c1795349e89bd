/*
 * Shows a title and a text and runs a callback if the player confirms; closing through `onClose`
 * alone drops the question without calling it.
 */
import { Component, type Label } from '~/engine';
import gameContext from '../gameContext';
import uiUtils from '../uiUtils';

/** A question with a title of its own. */
export default class CommonTipUI extends Component {
  desc!: Label;
  title!: Label;
  private callback?: () => void;

  onLoad(): void {
    uiUtils.getLabelColor(this.title);
    uiUtils.getLabelColor(this.desc);
  }

  init(callback: (() => void) | undefined, title: string, text: string): void {
    this.callback = callback;
    this.title.string = title;
    this.desc.string = text;
  }

  sureBtn(): void {
    // Runs while the panel is still open, before `onClose`.
    this.callback?.();
    this.onClose();
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
}
