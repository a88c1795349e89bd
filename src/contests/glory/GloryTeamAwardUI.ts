/*
 * Lists the season's rewards for one ranking beside the player's own place and score in it.
 * Opening and switching tabs take the same path, which picks the award rows by type and the
 * matching figures from the shared team data.
 */
import modelData from '~/data/modelData';
import { Component, type ToggleGroup } from '~/engine';
import type RankAwards from '~/ui/kit/RankAwards';
import commonUtil from '~/ui/tools/commonUtil';
import Lang from '~/words/Lang';
import { Ranking } from './GloryTeamRankUI';
import gloryTeamData from './gloryTeamData';

/** What the season pays by place in its two rankings. */
export default class GloryTeamAwardUI extends Component {
  tabs!: ToggleGroup;
  awards!: RankAwards;
  private type: number = Ranking.Fame;

  init(type: number = Ranking.Fame): void {
    this.type = type;
  }

  start(): void {
    this.btn_ToggleHandler(undefined, this.type);
  }

  btn_ToggleHandler(_: unknown, type: number): void {
    // The ranking's number serves as the tab's number here, so fame is tab 1; the window with the
    // rankings has wins on tab 1 instead.
    commonUtil.resetToggleState(2, this.tabs, type);
    const { fame, myFameRank, winCount, myRank } = gloryTeamData.gloryTeamInfo;
    const rows = Object.values(modelData.getAllGloryTeamRankAward() ?? {}).filter(row => row.type === type);
    const own =
      type === Ranking.Fame
        ? { rank: myFameRank, value: `${Lang[101445]}${fame}` }
        : { rank: myRank, value: `${Lang[101444]}${winCount}` };
    this.awards.show(rows, own);
  }
}
