import { Component } from '~/engine';
import { act } from '~/ui/kit/act';
import type { GameLog } from '~/ui/kit/GameLog';
import type CrossMineUI from './CrossMineUI';

/** What has happened to the player in the mines, the newest first. */
export default class CrossMineLogUI extends Component {
  log!: GameLog;
  private map?: CrossMineUI;

  init(map?: CrossMineUI): void {
    this.map = map;
  }

  start(): void {
    act(this, {
      send: ['getMineLogInfo'],
      ok: ({ logs }) => {
        if (this.isValid) this.log.show(logs.toSorted((a, b) => b.time - a.time));
      },
    });
  }

  afterClose(): void {
    this.map?.refreshMsg();
  }
}
