import { Component, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import type RankList from '~/ui/kit/RankList';
import commonUtil from '~/ui/tools/commonUtil';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** Kinds of the rankings, as the server numbers them: who is asked most often to fight along, and who wins most. */
export const Ranking = { Fame: 1, Wins: 2 } as const;

/** The two rankings of the season. */
export default class GloryTeamRankUI extends Component {
  tabs!: ToggleGroup;
  ranks!: RankList;
  private type: number = Ranking.Wins;

  init(type: number = Ranking.Wins): void {
    this.type = type;
  }

  start(): void {
    this.show(this.type);
  }

  /** Wins stand on the first tab. */
  btn_ToggleHandler(_: unknown, tab: number): void {
    this.show(tab === 1 ? Ranking.Wins : Ranking.Fame);
  }

  private show(type: number): void {
    this.type = type;
    commonUtil.resetToggleState(2, this.tabs, type === Ranking.Wins ? 1 : 2);
    act(
      this,
      {
        send: ['gloryTeamRankInfo', { type }],
        ok: ({ myRank, myRankValue, rankInfo }) => {
          // The answer for a tab that was left meanwhile
          if (!this.isValid || type !== this.type) return;
          const ranked = rankInfo.map(({ serverId, capacity: power, ...one }) => ({
            ...one,
            power,
            userId: 0,
            under: uiUtils.getServerInfoById(serverId).name,
          }));
          const caption = Lang[type === Ranking.Wins ? 101444 : 101445];
          const mine = { rank: Math.max(0, myRank), rankValue: myRankValue, caption };
          this.ranks.show(ranked, times => format(Lang[101441], times), mine);
        },
      },
      type,
    );
  }
}
