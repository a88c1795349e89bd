import platformHelper from '~/channels/platformHelper';
import globalManager from '~/data/globalManager';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

const signOut = (): void => platformHelper.logout();

/** Signs in again on the open connection. Before the city there is nothing to go back to: the player starts over. */
function signInAgain(): void {
  const hub = gameContext.mainCity;
  if (!hub) {
    signOut();
    return;
  }
  uicreator.showWaiting();
  globalManager.reLogin(() => {
    uicreator.showToast(Lang[100231]);
    uicreator.hideWaiting();
    hub.isFighting = false;
  });
}

interface Mode {
  message: string;
  button: string;
  act(retry?: () => void): void;
}

/** What is said and done: no connection, signed in elsewhere, the login has ended, a word of the service. */
const modes: readonly Mode[] = [
  { message: Lang[100226], button: Lang[100227], act: retry => (retry ?? signInAgain)() },
  { message: Lang[100229], button: Lang[100225], act: signOut },
  { message: Lang[100230], button: Lang[100225], act: signOut },
  { message: '', button: Lang[100225], act: () => {} },
];
const ELSEWHERE = 1;

/** Tells why the game can't go on with this login. Both of its buttons do the same. */
export default class EmailTip extends Component {
  T_title!: Label;
  tipT!: Label;
  btnT!: Label;

  index = 0;
  /** The caller's own way to try again. */
  callback?: () => void;

  init(mode?: number, text?: string, callback?: () => void): void {
    this.callback = callback;
    const index = globalManager.is8001 ? ELSEWHERE : mode;
    const shown = index === undefined ? undefined : modes[index];
    if (!shown) return;
    this.index = index!;
    this.tipT.string = text || shown.message;
    this.btnT.string = shown.button;
  }

  closePanel(): void {
    this.close();
  }

  close(): void {
    const { index, callback } = this;
    this.index = 0;
    this.node.destroy();
    modes[index]!.act(callback);
  }
}
