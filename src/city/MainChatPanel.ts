import { stores } from '~/data/stores';
import type ChatVo from '~/data/vo/ChatVo';
import { Component, escapeMarkup, type Node, type RichText } from '~/engine';
import gameContext from '~/ui/gameContext';
import Lang from '~/ui/Lang';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';

const c = ColorType;
/** Tag and colour of each channel, from 1. */
const channels = [
  [Lang[100170], c.RICH_CHAT_YELLOW],
  [Lang[100171], c.RICH_CHAT_BLUE],
  [Lang[100172], c.RICH_CHAT_PURPLE],
  [Lang[100173], c.RICH_CHAT_GREEN],
  [Lang[100174], c.RICH_CHAT_ORANGE],
  [Lang[103017], c.RICH_CHAT_ORANGE],
] as const;

/** The two newest lines of the chat, above the city's bottom bar. */
export default class MainChatPanel extends Component {
  lines: RichText[] = [];
  hint!: Node;
  private shown: ChatVo[] = [];

  start(): void {
    this.init();
    this.schedule(this.checkMsg, 2);
  }

  /** Shows the newest messages of the chat. */
  init(): void {
    const list = stores.chatData?.chatList ?? [];
    this.shown = [...list].sort((a, b) => b.time - a.time).slice(0, this.lines.length);
    this.draw();
  }

  /** A new message goes on top. */
  private checkMsg = (): void => {
    const next = stores.chatData?.newMsgList?.shift();
    if (!next) return;
    this.shown = [next, ...this.shown].slice(0, this.lines.length);
    this.draw();
  };

  private draw(): void {
    this.hint.active = !this.shown.length;
    this.lines.forEach((line, i) => {
      const message = this.shown[i];
      line.string = message ? lineOf(message) : '';
    });
  }

  btn_chatUI(): void {
    const hub = gameContext.mainCity;
    if (hub) hub.isEndBtn = true;
    uicreator.showChatUI(1);
  }
}

/** Characters that the strip has room for. */
const LONGEST = 29;

function lineOf({ channel, name, msg }: ChatVo): string {
  const [tag, colour] = channels[channel - 1] ?? channels[0];
  const line = `${name ? `${name}：` : ''}${msg}`.replace(/\s+/g, ' ');
  const room = LONGEST - tag.length;
  // Text from other people shows its signs and never works as markup
  return `<color=${colour}>${tag}</c>${escapeMarkup(line.length > room ? `${line.slice(0, room)}…` : line)}`;
}
