/*
 * Shows one reward with the points reached and needed, and hands a click on to the panel, which
 * claims it.
 */
import type { Rung } from '~/data/kit/ladder';
import type { CoalitionInvadedAwardRow } from '~/data/rows';
import type RewardRow from '~/ui/kit/RewardRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type LeagueScoreRewardUI from './LeagueScoreRewardUI';

interface Rewards extends ListData<Rung<CoalitionInvadedAwardRow>> {
  total: number;
  fatherUI: LeagueScoreRewardUI;
}

/** What so many points earn. */
export default class LeagueScoreRewardItem extends viewCell {
  row!: RewardRow;
  private reward?: Rung<CoalitionInvadedAwardRow>;
  private panel?: LeagueScoreRewardUI;

  init(index: number, { array, total, fatherUI }: Rewards): void {
    const reward = array[index];
    this.node.active = !!reward;
    // Stands before the check for an empty row on purpose: such a row forgets its old reward, so
    // btn_get can't claim what is no longer shown.
    Object.assign(this, { reward, panel: fatherUI });
    if (!reward) return;
    const { needScore, award, state } = reward;
    this.row.show({ text: '积分达到', progress: [total, needScore], rewards: award, state });
  }

  btn_get(): void {
    if (this.reward) this.panel?.claim(this.reward);
  }
}
