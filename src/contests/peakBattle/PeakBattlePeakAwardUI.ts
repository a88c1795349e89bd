import { Component } from '~/engine';
import type RankAwards from '~/ui/kit/RankAwards';
import { awards, Kind } from './awards';

/** What the places of the knock-out earn. */
export default class PeakBattlePeakAwardUI extends Component {
  awards!: RankAwards;

  init(_: undefined, _hub?: unknown): void {}

  start(): void {
    this.awards.show(awards(Kind.KNOCKOUT));
  }
}
