import type { Answered, Failed } from '~/net/httpUtil';
import { askNotice, channelCode } from './openApi';

/** The adapter of the mini-game platform. Elsewhere its login is over at once. */
class MiniGame {
  wxLogin(done: () => void): void {
    done();
  }

  /** The notice board, also of editions that have none of their own. */
  getNotice(reply?: Answered, failed?: Failed): void {
    askNotice(channelCode(globalThis.gameHost?.sdkConfig ?? {}, 101_329, 484), { reply, failed });
  }

  logout(): void {}
}

export type { MiniGame };
export default new MiniGame();
