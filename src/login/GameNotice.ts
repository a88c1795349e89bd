import { Component, isValid, type Label, type Node, type ScrollView, storage } from '~/engine';
import gameContext from '~/ui/gameContext';
import Lang from '~/words/Lang';

/** Seconds between two sections of the agreement. */
const STEP = 0.02;
const LOWEST = 200;

/** The scene that waits for the player's consent. */
interface Asking {
  node: Node;
  agree(): void;
  checkAgree(): boolean;
}

/** Shows the notice of the day or, without a text, the user agreement. */
export default class GameNotice extends Component {
  title!: Label;
  message!: Label;
  /** The text's ground, and what scrolls over it. */
  ground!: Node;
  scrollView!: ScrollView;
  agreement!: Node;
  sections: Node[] = [];
  T_sure!: Label;
  private isAgreement = false;
  private loginScene?: Asking;

  init(text?: string, loginScene?: Asking | false): void {
    this.loginScene = loginScene || undefined;
    this.isAgreement = !text;
    this.title.string = text ? '公告' : '用户协议';
    this.T_sure.string = text ? Lang[100140] : Lang[106000];
    this.message.node.active = !!text;
    this.agreement.active = !text;
    if (text) this.tell(text);
    else this.showSections();
  }

  /** Short notices have a low frame. */
  private tell(text: string): void {
    const { message, ground, scrollView } = this;
    message.string = text;
    const spare = Math.min(scrollView.node.height - message.node.height, ground.height - LOWEST);
    if (spare <= 0) return;
    ground.height -= spare;
    scrollView.node.height -= spare;
  }

  /** The sections come up one after the other. */
  private showSections(): void {
    let shown = 0;
    for (const section of this.sections) section.active = false;
    this.schedule(() => (this.sections[shown++]!.active = true), STEP, this.sections.length - 1, STEP);
  }

  sure(): void {
    if (this.isAgreement) this.agree();
    gameContext.closePanel(this.node);
  }

  private agree(): void {
    storage.set('agreementLeft', '1');
    const scene = this.loginScene;
    if (scene && isValid(scene.node)) {
      scene.agree();
      scene.checkAgree();
    }
  }
}
