/*
 * Passes the answer of the ranking request to the shared list, with 星 after each star count and
 * the player's own line made from `myRank` and `maxStar`.
 */
import { Component } from '~/engine';
import type { getRankInfoBack } from '~/net/messages.generated';
import type RankList from '~/ui/kit/RankList';
import { format } from '~/words/format';
import type SecretUI from './SecretUI';

/** Who has gathered most stars in a run. */
export default class SecretRankUI extends Component {
  ranks!: RankList;

  init({ rankList, myRank }: getRankInfoBack, maxStar: number, _area?: SecretUI): void {
    this.ranks.show(rankList, stars => format('%s星', stars), { rank: myRank, rankValue: maxStar });
  }
}
