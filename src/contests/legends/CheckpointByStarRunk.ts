/*
 * Keeps the ranking reply from init and passes it to the rank list on start, together with the
 * player's own entry.
 */
import { Component } from '~/engine';
import type { getRankInfoBack } from '~/net/messages.generated';
import type RankList from '~/ui/kit/RankList';
import { format } from '~/words/format';
import legendData from './LegendData';

/** Who has won the most stars on the way of legends. */
export default class CheckpointByStarRunk extends Component {
  ranks!: RankList;
  private body?: getRankInfoBack;

  init(body: getRankInfoBack, _map?: unknown): void {
    this.body = body;
  }

  start(): void {
    // Without a reply the list is empty and the own rank is 0.
    const { rankList = [], myRank = 0 } = this.body ?? {};
    // The own stars are counted from the local log, not taken from the reply.
    const mine = { rank: Number(myRank), rankValue: legendData.countStar() };
    this.ranks.show(rankList, stars => format('%s星', stars), mine);
  }
}
