/*
 * Fills one list cell with a step of the season's points: the text, the progress towards it, its
 * rewards and its state. The claim itself is left to the panel that comes with the list data.
 */
import type { Rung } from '~/data/kit/ladder';
import type { ScoreArenaScoreRow } from '~/data/rows';
import { format } from '~/ui/format';
import type RewardRow from '~/ui/kit/RewardRow';
import Lang from '~/ui/Lang';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { type default as IntegralArenaAwardUI, Tab } from './IntegralArenaAwardUI';
import integralArenaData from './integralArenaData';

/** What points of the season give. */
export default class IntegralArenaAwardItem_jf extends viewCell {
  row!: RewardRow;
  private panel?: IntegralArenaAwardUI;
  private score?: Rung<ScoreArenaScoreRow>;

  init(
    index: number,
    { array, listUI }: ListData<Rung<ScoreArenaScoreRow>> & { listUI: IntegralArenaAwardUI },
  ): void {
    const score = array[index];
    this.node.active = !!score;
    // An empty cell drops its old step here, which makes getAwardBtn do nothing.
    Object.assign(this, { score, panel: listUI });
    if (!score) return;
    const { needScore, rewards, state } = score;
    // The present score against the needed one, as a pair.
    const progress = [integralArenaData.score, needScore] as const;
    this.row.show({ text: format(Lang[101549], needScore), progress, rewards, state });
  }

  getAwardBtn(): void {
    if (this.score) this.panel?.claim(Tab.Score, this.score);
  }
}
