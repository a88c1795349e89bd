/*
 * Fills one list cell with a task's progress, rewards and state, and hands a press of its button
 * to the panel's claim.
 */
import { format } from '~/ui/format';
import type RewardRow from '~/ui/kit/RewardRow';
import Lang from '~/ui/Lang';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type PeakBattleScoreChallengeTaskUI from './PeakBattleScoreChallengeTaskUI';
import type { Task } from './PealBattleModel';

interface Tasks extends ListData<Task> {
  fatherUI: PeakBattleScoreChallengeTaskUI;
  /** Challenges of the day. */
  reached?: number;
}

/** A task of the day. */
export default class PeakBattleScoreChallengeTaskItem extends viewCell {
  row!: RewardRow;
  private take = () => {};

  init(index: number, { array, fatherUI, reached = 0 }: Tasks): void {
    const task = array[index];
    this.node.active = !!task;
    if (!task) return;
    const { id, needTimes = 0, award: rewards, state } = task;
    // The progress isn't capped: 7 challenges for a task that needs 5 give [7, 5].
    this.row.show({ text: format(Lang[102040], reached), progress: [reached, needTimes], rewards, state });
    // Bound to the id of the task shown, and bound anew whenever init brings another task.
    this.take = () => fatherUI.claim(id);
  }

  btn_getAward(): void {
    this.take();
  }
}
