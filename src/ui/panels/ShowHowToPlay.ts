import { Component, type Label, type Node } from '~/engine';
import gameContext from '../gameContext';
import uiUtils from '../uiUtils';

/** Height of the frame that also holds the buttons. */
const WITH_BUTTONS = 350;
/** Room that the buttons need below the text. */
const BUTTONS = 150;

/** The rules of a function, in a frame as high as its text. */
export default class ShowHowToPlay extends Component {
  bg_main!: Node;
  /** The text's ground, and the field within. */
  bg_content!: Node;
  bg_info!: Node;
  /** Title and cross. */
  topInfo!: Node;
  content!: Label;
  btnNode!: Node;
  msg = '';
  callback?: () => void;

  /** With a callback the player is asked to confirm. */
  init(msg: string, callback?: () => void): void {
    this.msg = msg;
    this.callback = callback;
  }

  onLoad(): void {
    uiUtils.getLabelColor(this.content, 0, 8, 0);
  }

  start(): void {
    this.content.string = this.msg;
    this.btnNode.active = !!this.callback;
    this.fit(this.content.node.height);
  }

  protected fit(text: number): void {
    const { bg_main, bg_content, bg_info, topInfo, btnNode } = this;
    bg_content.height = text + 100;
    bg_info.height = bg_content.height - 60;
    bg_main.height = this.callback ? Math.max(WITH_BUTTONS, text + BUTTONS + 100) : bg_content.height + 110;
    topInfo.y = bg_main.height / 2 - 31;
    btnNode.y = 70 - bg_main.height / 2;
    // The buttons take the lower part
    if (this.callback) bg_content.y = bg_info.y = this.content.node.y = BUTTONS / 4;
  }

  surebtn(): void {
    this.callback?.();
    this.closeBtn();
  }

  closeBtn(): void {
    gameContext.closePanel(this.node);
  }
}
