import { canClaim, ladder, type Rung } from '~/data/kit/ladder';
import { order, up } from '~/data/kit/order';
import modelData from '~/data/modelData';
import type { CoalitionInvadedAwardRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import type { CoalitionInvadedCoalitionVo, getCoalitionInvadedInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import Lang from '~/words/Lang';
import { returningTurns } from '../returningTurns';
import { Award, leagueName, PER_PAGE } from './rules';

const CLOSED = -100;
const refusals: { readonly [result: number]: string | undefined } = {
  [CLOSED]: Lang[101925],
  [-101]: Lang[104310],
  [-10]: Lang[104310],
};

export const raidReturns = { most: 10_240, every: 10_241 };

/** The invasion of the leagues, as the server told it last. */
class LeagueInvadeData {
  leagueData?: getCoalitionInvadedInfoBack;
  /** Somebody has beaten the player, or a mate asks for help. */
  myEnemyRed = false;
  leagueEnemyRed = false;

  get leagueList(): readonly CoalitionInvadedCoalitionVo[] {
    return this.leagueData?.coalitionList ?? [];
  }
  get myleague(): CoalitionInvadedCoalitionVo | undefined {
    return this.leagueList.find(({ id }) => this.isMyLeague(id));
  }
  isMyLeague(id: number): boolean {
    return id === this.leagueData?.myCoalitionId;
  }

  invadedInfo(known?: () => void): void {
    serviceProxy.getCoalitionInvadedInfo(({ head, body }) => {
      if (head.result !== 1) return;
      this.leagueData = body;
      known?.();
    });
  }

  /** Asks for all of it. Tells what keeps the player out, '' for nothing; `seen` runs when his enemies are known, too. */
  initData(known?: (message: string) => void, seen?: () => void): void {
    serviceProxy.getCoalitionInvadedInfo(({ head, body }) => {
      const refusal = refusals[head.result];
      if (head.result !== 1) {
        if (refusal) known?.(refusal);
        return;
      }
      this.leagueData = body;
      if (this.functionOpen()) this.getEnemyInfo(seen);
      else this.myEnemyRed = this.leagueEnemyRed = false;
      known?.('');
    });
  }

  getEnemyInfo(seen?: () => void): void {
    serviceProxy.getCoalitionInvadedEnemy({ type: 0 }, ({ head, body }) => {
      if (head.result !== 1) return;
      this.myEnemyRed = body.enemyList.length > 0;
      serviceProxy.getCoalitionInvadedEnemy({ type: 1 }, reply => {
        if (reply.head.result !== 1) return;
        this.leagueEnemyRed = reply.body.enemyList.length > 0;
        seen?.();
      });
    });
  }

  /** A raid is on. */
  functionOpen(): boolean {
    const { beginTime = 0, endTime = 0 } = this.leagueData ?? {};
    const now = timeUtil.getCurTime();
    return beginTime <= now && now < endTime;
  }

  turns() {
    return returningTurns(this.leagueData ?? {}, raidReturns);
  }

  /** Rewards for the points of the player, or of his league: what can be claimed stands in front. */
  rewards(type: number): Rung<CoalitionInvadedAwardRow>[] {
    return ladder(modelData.getLeagueRankByType(type), {
      reached: this.reached(type),
      needs: row => row.needScore,
      taken: this.leagueData?.rewardLog,
    });
  }
  /** The most points so far: what was claimable once stays so. */
  reached(type: number): number {
    return (type === Award.PlayerScore ? this.leagueData?.maxScore : this.myleague?.maxScore) ?? 0;
  }
  get myScoreRed(): boolean {
    return canClaim(this.rewards(Award.PlayerScore));
  }
  get leagueScoreRed(): boolean {
    return canClaim(this.rewards(Award.LeagueScore));
  }
  get scoreRed(): boolean {
    return this.myScoreRed || this.leagueScoreRed;
  }
  get enemyRed(): boolean {
    return this.myEnemyRed || this.leagueEnemyRed;
  }

  /** Six players stand on a page. */
  getLeaguePage(count: number): number {
    return Math.max(1, Math.ceil(count / PER_PAGE));
  }

  /** By rank; while one has none yet, by number. */
  getLeagueRank(list: readonly CoalitionInvadedCoalitionVo[]): CoalitionInvadedCoalitionVo[] {
    const isRanked = list.every(({ rank }) => rank > 0);
    return list.toSorted(isRanked ? byRank : byId);
  }

  /** Every server with its league. */
  getAllLeagueInfo(): { serverId: number; leagueId: number }[] {
    return this.leagueList.flatMap(({ id, serverIds }) =>
      serverIds.map(serverId => ({ serverId, leagueId: id })),
    );
  }

  getLeagueName(id: number): string {
    return leagueName(id);
  }
}

const byRank = order<CoalitionInvadedCoalitionVo>(up(({ rank }) => rank));
const byId = order<CoalitionInvadedCoalitionVo>(up(({ id }) => id));

export default new LeagueInvadeData();
