/*
 * Draws one chat message as a single row: channel tag, VIP level, sender's name, go button and
 * text. The short parts are filled first and measured, and the text from textOf gets whatever
 * width they leave. The message is kept for goWay, which hands it to goToCall.
 */
import { Call, channels, PLAIN } from '~/data/talk';
import type ChatVo from '~/data/vo/ChatVo';
import { Component, type Digits, escapeMarkup, type Label, type Node, type RichText } from '~/engine';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import chatData from './chatData';
import { goToCall, isCall } from './goToCall';

/** Between the parts of a line. */
export const GAP = 4;

const c = ColorType;
/** Tag and colour of each channel. */
const tags: Record<number, readonly [tag: string, colour: number]> = {
  [channels.world]: [Lang[100170], c.CHAT_YELLOW],
  [channels.system]: [Lang[100171], c.CHAT_BLUE],
  [channels.private]: [Lang[100172], c.CHAT_PURPLE],
  [channels.legion]: [Lang[100173], c.CHAT_GREEN],
  [channels.tasks]: [Lang[100174], c.CHAT_ORANGE],
  [channels.servers]: [Lang[103017], c.CHAT_ORANGE],
};

const typed = (text: string): string => `<color=${c.RICH_CHAT_YELLOW}>${escapeMarkup(text)}</c>`;

/**
 * Raids, and lines without a sender whose tpId isn't PLAIN, are put together by checkMsg. The rest
 * is raw text, which typed escapes so that markup in it shows as plain letters. Line breaks go in
 * both cases, as the row has just one line.
 */
function textOf({ userId, type, tpId, msg }: ChatVo): string {
  const isTemplate = type === Call.Raid || (!userId && tpId !== PLAIN);
  const text = isTemplate ? chatData.checkMsg(tpId, msg) : typed(userId ? ` ：${msg}` : msg);
  return text.replace(/[\r\n]/g, '');
}

/** One line of the chat in the city. */
export default class ChatItemPanel extends Component {
  statusT!: Label;
  vip!: Digits;
  nameT!: RichText;
  richTextT!: RichText;
  goBtn!: Node;
  goBtnT!: Label;
  message?: ChatVo;

  init(message: ChatVo | undefined): void {
    this.message = message;
    this.node.active = !!message;
    if (!message) return;
    const { channel, userId, vipLv, name, type } = message;
    // A channel without a tag of its own is shown as world.
    const [tag, colour] = tags[channel] ?? tags[channels.world]!;
    this.statusT.string = tag;
    this.statusT.node.color = colour;
    this.vip.text = userId ? `v${vipLv}` : '';
    this.nameT.string = userId ? `<color=${c.RICH_CHAT_BLUE}><u>${escapeMarkup(name)}</u></c>` : '';
    this.goBtn.active = isCall(message);
    this.goBtnT.string = Lang[type === Call.Raid ? 100166 : 100167];
    const others = [this.statusT.node, this.vip.node, this.nameT.node, this.goBtn].filter(
      ({ active }) => active,
    );
    // A part of width 0 takes no gap either: widths of 60, 0, 100 and 50 give 64 + 0 + 104 + 54 =
    // 222, which leaves 378 for the text in a row of 600.
    const taken = others.reduce((sum, { width }) => sum + (width && width + GAP), 0);
    this.richTextT.maxLines = 1;
    this.richTextT.maxWidth = this.node.width - taken;
    uiUtils.isLinkBoldRichText(this.richTextT, textOf(message));
  }

  goWay(): void {
    if (this.message) goToCall(this, this.message);
  }
}
