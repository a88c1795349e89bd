/*
 * Switches between three tabs: rewards by rank, the leagues in order, and the best players. The
 * first two are drawn from data at hand, while the third waits for the server and falls back to
 * the tab before if it is refused. `index` holds the tab that is shown or asked for, which is how
 * a late answer is told from a wanted one. init has to come before start, as start opens the tab
 * it has set.
 */
import modelData from '~/data/modelData';
import { Component, type Node, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import type RankAwards from '~/ui/kit/RankAwards';
import { type default as RankList, rankedPlayers } from '~/ui/kit/RankList';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import Lang from '~/words/Lang';
import type LeagueRankItem from './LeagueRankItem';
import leagueInvadeData from './leagueInvadeData';
import { closesWithRaid } from './raid';
import { Award } from './rules';

export const Tab = { Rewards: 1, Leagues: 2, Players: 3 } as const;
const TABS = 3;

/** What ranks earn when the raid is over, and how leagues and players stand. */
export default class LeagueRankRewardUI extends Component {
  tabs!: ToggleGroup;
  pages: Node[] = [];
  awards!: RankAwards;
  leagues!: tableView<LeagueRankItem>;
  own!: LeagueRankItem;
  players!: RankList;
  index: number = Tab.Rewards;

  init(tab: number = Tab.Rewards): void {
    this.index = tab;
  }

  start(): void {
    closesWithRaid(this);
    this.toggleHandler(undefined, this.index);
  }

  /** The players come with the server's answer: a refused tab isn't left open. */
  toggleHandler(_: unknown, tab: number): void {
    if (tab === Tab.Players) this.askPlayers();
    else this.show(tab);
  }

  private show(tab: number): void {
    this.index = tab;
    commonUtil.resetToggleState(TABS, this.tabs, tab);
    // Tabs count from 1 and pages from 0, so tab 2 opens pages[1].
    this.pages.forEach((page, i) => {
      page.active = i + 1 === tab;
    });
    if (tab === Tab.Rewards)
      this.awards.show(modelData.getLeagueRankByType(Award.PlayerRank), {
        rank: leagueInvadeData.leagueData?.rank,
      });
    if (tab === Tab.Leagues) {
      // This is a sorted copy: leagueList keeps its order, on which the cells of the raid panel
      // rely by index.
      const array = leagueInvadeData.getLeagueRank(leagueInvadeData.leagueList);
      this.leagues.renew({ array });
      this.own.show(leagueInvadeData.myleague);
    }
  }

  private askPlayers(): void {
    const before = this.index;
    // Set before the answer is there. Whoever goes to tab 2 meanwhile changes it to 2, and the
    // answer for tab 3 is dropped.
    this.index = Tab.Players;
    const back = () => {
      if (this.isValid && this.index === Tab.Players) this.show(before);
    };
    act(this, {
      send: ['getCoalitionInvadedRankInfo', { type: 1 }],
      ok: ({ personRankList, myRank, myScore }) => {
        // The answer for a tab that was left meanwhile
        if (!this.isValid || this.index !== Tab.Players) return;
        this.show(Tab.Players);
        // A negative rank is shown as 0, so -1 becomes 0.
        const mine = { rank: Math.max(0, myRank), rankValue: myScore };
        this.players.show(rankedPlayers(personRankList), points => `${Lang[104306]}${points}`, mine);
      },
      failed: back,
    });
  }
}
