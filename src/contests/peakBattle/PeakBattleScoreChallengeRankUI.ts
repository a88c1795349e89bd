/*
 * Switches between two pages, the ranking of the score stage and the awards for its places. The
 * tab given to init is kept until start, which sets the toggles and then runs the same handler as
 * a later choice of tab. The awards page draws on what the model already holds, while the ranking
 * is asked for whenever its tab is chosen.
 */
import { Component, type Node, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import type RankAwards from '~/ui/kit/RankAwards';
import type RankList from '~/ui/kit/RankList';
import commonUtil from '~/ui/tools/commonUtil';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { awards, Kind } from './awards';
import model from './PealBattleModel';

const RANKING = 1;

/** Who leads the score stage, and what its places earn. */
export default class PeakBattleScoreChallengeRankUI extends Component {
  tabs!: ToggleGroup;
  rankingPage!: Node;
  awardPage!: Node;
  ranks!: RankList;
  awards!: RankAwards;
  private tab = RANKING;

  init(tab: number, _opener?: unknown): void {
    this.tab = tab;
  }

  start(): void {
    commonUtil.resetToggleState(2, this.tabs, this.tab);
    this.toggleClickHandle(undefined, this.tab);
  }

  toggleClickHandle(_: unknown, tab: number): void {
    this.rankingPage.active = tab === RANKING;
    this.awardPage.active = tab !== RANKING;
    // Both are 0 as long as the model holds no info. The first answer below replaces score, and
    // the second one reads it for the player's own row.
    let { score = 0, scoreRank = 0 } = model.allInfo ?? {};
    if (tab !== RANKING) {
      this.awards.show(awards(Kind.SCORE), { rank: scoreRank, value: Lang[100827] + score });
      return;
    }
    // Answered before the ranking
    act(this, {
      send: ['getTopBattlefieldInfo'],
      ok: body => {
        score = body.score;
      },
    });
    act(this, {
      send: ['getTopBattlefieldScoreRank'],
      ok: ({ rankList, myRank }) => {
        // The panel can be gone by the time the answer comes.
        if (!this.isValid) return;
        const ranked = rankList.map(one => ({
          ...one,
          name: format(Lang[102013], uiUtils.getServerInfoById(one.serverId).name, one.userName),
          rankValue: one.score,
        }));
        // A negative rank becomes 0, so -1 is passed on as 0 and 12 as 12.
        const mine = { rank: Math.max(0, myRank), rankValue: score };
        this.ranks.show(ranked, of => Lang[100827] + of, mine);
      },
    });
  }
}
