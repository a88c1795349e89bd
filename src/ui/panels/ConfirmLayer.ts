import { Component, type Label, type Node, type RichText } from '~/engine';
import Lang from '~/words/Lang';
import gameContext from '../gameContext';
import uiUtils from '../uiUtils';

/** Asks before something that can't be taken back, or tells something that has to be seen. */
export default class ConfirmLayer extends Component {
  titleT!: Label;
  nameTipsRT!: RichText;
  content!: Node;
  cancelBtn!: Node;
  okBtn!: Node;
  private callback?: () => void;
  private isSure = false;

  /** A node given as content stands in the place of the message. The question goes with the node that asks it. */
  init(
    message: string,
    callback?: () => void,
    contentNode?: Node,
    title: string = Lang[100224],
    asker?: Node,
  ): void {
    asker?.once('destroyed', () => {
      if (this.isValid) gameContext.closePanel(this.node);
    });
    this.callback = callback;
    this.isSure = false;
    this.titleT.string = title;
    this.nameTipsRT.node.active = !contentNode;
    if (contentNode) this.content.addChild(contentNode);
    else uiUtils.isLinkBoldRichText(this.nameTipsRT, message);
  }

  /** Only the confirm button, in the middle. */
  showOnlyDoneBtn(): void {
    this.cancelBtn.active = false;
    this.okBtn.x = 0;
  }

  sureBtnClick(): void {
    this.isSure = true;
    this.close();
  }

  close(): void {
    if (this.isSure) this.callback?.();
    gameContext.closePanel(this.node);
  }
}
