import modelData from '~/data/modelData';
import type { Label, Sprite } from '~/engine';
import type { CoalitionInvadedCoalitionVo } from '~/net/messages.generated';
import type PlaceMark from '~/ui/kit/PlaceMark';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import Lang from '~/words/Lang';
import leagueInvadeData from './leagueInvadeData';
import { Award } from './rules';

/** A league on the board: its rank, its points, and what that rank earns its players. */
export default class LeagueRankItem extends viewCell {
  place!: PlaceMark;
  emblem!: Sprite;
  who!: Label;
  score!: Label;
  rewards!: RewardStrip;

  init(index: number, { array }: ListData<CoalitionInvadedCoalitionVo>): void {
    this.show(array[index]);
  }

  show(league: CoalitionInvadedCoalitionVo | undefined): void {
    this.node.active = !!league;
    if (!league) return;
    const { id, rank, score } = league;
    // Before the first points there are no ranks, and no rewards for them
    if (rank > 0) this.place.show(rank);
    else this.place.show(0, Lang[104292]);
    this.emblem.setPicture(`league/${id}`);
    this.who.string = leagueInvadeData.getLeagueName(id);
    this.score.string = `${Lang[104306]}${score}`;
    const rows = modelData.getLeagueRankByType(Award.LeagueRank);
    this.rewards.show(rows.find(({ ranking }) => ranking === String(rank))?.award);
  }
}
