import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type RankAwards from '~/ui/kit/RankAwards';

/** What the best lords get at the end of the season. */
export default class CatchLoserAwardUI extends Component {
  awards!: RankAwards;

  start(): void {
    const rows = Object.values(modelData.getSlaveFightRank() ?? {});
    this.awards.show(rows.map(({ award }, i) => ({ ranking: i + 1, award })));
  }
}
