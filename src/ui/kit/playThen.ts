import { Component } from '~/engine';
import gameContext from '../gameContext';

/** Awards would lie over a battle. */
function afterBattle(call: () => void): void {
  const { mainCity } = gameContext;
  if (mainCity?.whenLeft) mainCity.whenLeft(call);
  else call();
}

/** On a panel's node: what it plays at the moment, and what is given after it. */
class Plays extends Component {
  private readonly open = new Set<() => void>();
  /** Played, but not given yet: until then the page shows the prices from before. */
  private waiting = 0;

  get isBusy(): boolean {
    return this.open.size + this.waiting > 0;
  }

  begin(play: (done: () => void) => void, give: () => void): void {
    const end = () => {
      if (!this.open.delete(end)) return;
      this.waiting++;
      afterBattle(() => {
        this.waiting--;
        give();
      });
    };
    this.open.add(end);
    play(end);
  }

  onDisable(): void {
    for (const end of [...this.open]) end();
  }
}

/**
 * Plays on its page what was won, and then gives it, once, whatever ends the play: its end, a touch that cuts it short, or
 * the page that goes. Where the page has gone before the answer came, it is given at once.
 *
 *     ok: ({ index, itemVoList }) =>
 *       playThen(this, done => this.wheel.turn(index, done), () => globalManager.receiveAndShow(itemVoList)),
 */
export function playThen(panel: Component, play: (done: () => void) => void, give: () => void): void {
  if (!panel.isValid || !panel.node.live) afterBattle(give);
  else (panel.node.getComponent(Plays) ?? panel.node.addComponent(Plays)).begin(play, give);
}

/** Something plays on the page: its buttons wait, as in `check: () => (isPlaying(this) ? '' : undefined)`. */
export const isPlaying = (panel: Component): boolean => !!panel.node.getComponent(Plays)?.isBusy;
