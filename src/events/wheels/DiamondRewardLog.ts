/*
 * Draws the wins already held, then follows the store before asking it to load, so that what the
 * load changes can reach the log.
 */
import { Component } from '~/engine';
import type { GameLog } from '~/ui/kit/GameLog';
import diamondCarnivalData from './diamondCarnivalData';

/** What others have won, the newest first. */
export default class DiamondRewardLog extends Component {
  log!: GameLog;

  init(_page?: Component): void {}

  start(): void {
    const draw = () => this.log.show(diamondCarnivalData.wins);
    draw();
    diamondCarnivalData.follow(this, draw);
    diamondCarnivalData.load();
  }
}
