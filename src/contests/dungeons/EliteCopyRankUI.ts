/*
 * Shows the ranking from the answer given to init, which has to come before start. The player's
 * own line takes its place from that answer, but its stage from the local progress.
 */
import { Component } from '~/engine';
import type { getRankInfoBack } from '~/net/messages.generated';
import type RankList from '~/ui/kit/RankList';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import elite from './EliteDungeonData';

/** Who has come farthest in the elite dungeon. */
export default class EliteCopyRankUI extends Component {
  ranks!: RankList;
  private body?: getRankInfoBack;

  init(body: getRankInfoBack): void {
    this.body = body;
  }

  start(): void {
    const { rankList = [], myRank = 0 } = this.body ?? {};
    const mine = { rank: myRank, rankValue: elite.eliteId };
    this.ranks.show(rankList, stages => format(Lang[100874], stages), mine);
  }
}
