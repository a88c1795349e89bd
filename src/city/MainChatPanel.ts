import { stores } from '~/data/stores';
import type ChatVo from '~/data/vo/ChatVo';
import { Component, type Node } from '~/engine';
import type ChatItemPanel from '~/social/ChatItemPanel';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';

/** The two newest lines of the chat, above the city's bottom bar. */
export default class MainChatPanel extends Component {
  lines: ChatItemPanel[] = [];
  hint!: Node;
  private shown: ChatVo[] = [];

  start(): void {
    this.init();
    this.schedule(this.checkMsg, 2);
  }

  /** Shows the newest messages of the chat, without those of blocked players: none of them waits any more. */
  init(): void {
    const { chatData, friendData } = stores;
    const heard = (chatData?.chatList ?? []).filter(
      ({ userId }) => !friendData?.judgeIdIsInfriendBlackList(userId) && !chatData?.isMuted?.(userId),
    );
    this.shown = heard
      .reverse()
      .sort((a, b) => b.time - a.time)
      .slice(0, this.lines.length);
    chatData?.newMsgList?.splice(0);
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
    this.lines.forEach((line, i) => void line.init(this.shown[i]));
  }

  btn_chatUI(): void {
    const hub = gameContext.mainCity;
    if (hub) hub.isEndBtn = true;
    uicreator.showChatUI(1);
  }
}
