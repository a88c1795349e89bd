/*
 * Shows two rankings and two tables of awards behind one row of tabs. `choose` is the single way
 * in, for `start` as well as for the toggles: it notes the tab, swaps the two areas and either
 * shows the awards from the model data or asks for a ranking. A ranking is drawn twice, first
 * empty with the own line from the map's figures, then with the answer. Answers are checked
 * against `tab`, since the player may have moved on meanwhile.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import wildBossData from '~/data/stores/WildBossData';
import { Component, type Node, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import type RankAwards from '~/ui/kit/RankAwards';
import { type Ranked, type default as RankList, rankedPlayers } from '~/ui/kit/RankList';
import commonUtil from '~/ui/tools/commonUtil';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type CrossMineUI from './CrossMineUI';

export const Tab = { Servers: 0, Players: 1, ServerAwards: 2, PlayerAwards: 3 } as const;
const TABS = 4;
/** Types of the rewards' rows. */
const awards: Readonly<Record<number, number>> = { [Tab.ServerAwards]: 2, [Tab.PlayerAwards]: 1 };
const points = (score: number) => format(Lang[100815], score);

/** The servers and the players who dig most, and what that earns. */
export default class CrossMineScoreRankUI extends Component {
  tabs!: ToggleGroup;
  ranks!: RankList;
  ranksNode!: Node;
  awards!: RankAwards;
  awardsNode!: Node;
  private tab: number = Tab.Servers;
  private map?: CrossMineUI;

  init(tab: number = Tab.Servers, map?: CrossMineUI): void {
    Object.assign(this, { tab, map });
  }

  start(): void {
    this.choose(undefined, this.tab + 1);
  }

  choose(_: unknown, number: number): void {
    // Toggles are numbered from 1 and tabs from 0, so `start` passes 0 + 1 for the servers and
    // this line turns it back into 0.
    const tab = number - 1;
    this.tab = tab;
    commonUtil.resetToggleState(TABS, this.tabs, number);
    // The two rankings have no entry here. The types of the awards are 1 and 2, never 0, so a
    // plain truth test tells the two kinds of tab apart.
    const type = awards[tab];
    this.ranksNode.active = !type;
    this.awardsNode.active = !!type;
    if (type) this.awards.show(modelData.getMineRankAwardsByType(type));
    else if (tab === Tab.Servers) this.askServers();
    else this.askPlayers();
  }

  /** Who stands in the ranking has its figures, here and among players: those of the map may be older. */
  private showServers(ranked: Ranked[]): void {
    const { serverRank: rank = 0, serverScore: rankValue = 0 } = wildBossData.mineData;
    const own = server(uiUtils.getServerInfoById(gameRoleDataManager.serverInfo?.zoneid ?? 0).name);
    // The rows for servers carry no id, as `server` gives each the `userId` 0, so the own one is
    // found by its name.
    const listed = ranked.find(({ name }) => name === own.name);
    // The order of the spreads matters: a listed row overrides the map's rank and score, and an
    // unlisted one adds nothing. The caption comes last so that it survives both.
    this.ranks.show(ranked, points, {
      ...own,
      rank,
      rankValue,
      ...listed,
      caption: format(Lang[100821], ''),
    });
  }
  private showPlayers(ranked: Ranked[]): void {
    const { myRank: rank = 0, score: rankValue = 0 } = wildBossData.mineData;
    const listed = ranked.find(({ userId }) => userId === gameRoleDataManager.roleVo.userId);
    // `??` keeps a listed score of 0, where `||` would fall back to the map's older figure.
    const mine = { rank: listed?.rank ?? rank, rankValue: listed?.rankValue ?? rankValue };
    this.ranks.show(ranked, points, { ...mine, caption: format(Lang[100824], '') });
  }

  private askServers(): void {
    this.showServers([]);
    act(this, {
      send: ['getMineServerScoreRank'],
      ok: ({ rankList }) => {
        // The answer for a tab that was left meanwhile
        if (!this.isValid || this.tab !== Tab.Servers) return;
        this.showServers(
          rankList.map(({ rank, score, serverId }) => ({
            ...server(uiUtils.getServerInfoById(serverId).name),
            rank,
            rankValue: score,
          })),
        );
      },
    });
  }

  private askPlayers(): void {
    this.showPlayers([]);
    act(this, {
      send: ['getMineScoreRank'],
      ok: ({ rankList }) => {
        if (this.isValid && this.tab === Tab.Players) this.showPlayers(rankedPlayers(rankList));
      },
    });
  }

  afterClose(): void {
    this.map?.refreshMsg();
  }
}

/** A server, in the line of a player. */
const server = (name: string) => ({
  name,
  sign: 'sign/flag',
  userId: 0,
  head: undefined,
  vipLv: 0,
  power: undefined,
});
