/*
 * Draws one task as a row with its text, progress and rewards, and answers the two buttons of that
 * row. init keeps the task and the panel that holds the list, and both button handlers work from
 * what it kept. One handler leads the player to where the task is done, the other claims the
 * reward and tells the panel when that is through.
 */
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import packageData from '~/data/packageData';
import taskData, { UNCOUNTED } from '~/data/stores/TaskData';
import tasksJump from '~/data/TasksJump';
import type TaskVo from '~/data/vo/TaskVo';
import gameContext from '~/ui/gameContext';
import type RewardRow from '~/ui/kit/RewardRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type NewOfficer from './NewOfficer';

/** Asks for a rune of six stars, which come from one place only. */
const RUNE_TASK = 42_073;
const POWER = 11;
const LEVEL = 15;

/** A task that leads to the next title. */
export default class NewOfficerItem extends viewCell {
  row!: RewardRow;
  private task?: TaskVo;
  private fatherUI?: NewOfficer;

  init(index: number, { array, fatherUI }: ListData<TaskVo> & { fatherUI: NewOfficer }): void {
    const task = array[index];
    this.node.active = !!task;
    // Stored before the early return, so a cell without a task forgets its former one and both
    // buttons do nothing.
    Object.assign(this, { task, fatherUI });
    const progress = task && taskData.judgeTaskState(task.taskId);
    if (!task || !progress) return;
    const { logicType, describe, award } = task.xmlInfo;
    const state = taskData.stateOf(task);
    const count = `${progress.taskCount}/${progress.finishNum}`;
    // With 3 of 5 done, a POWER task tells 3/5, a LEVEL task adds a word after it, and other
    // counted tasks tell (3/5). Uncounted ones get one of two fixed texts, depending on whether
    // the state is still Below.
    const [text, told] =
      logicType === POWER
        ? [Lang[103119], count]
        : logicType === LEVEL
          ? [Lang[103120], `${count}${Lang[101100]}`]
          : [
              describe,
              UNCOUNTED.has(logicType) ? Lang[state === Claim.Below ? 100191 : 100190] : `(${count})`,
            ];
    this.row.show({ text, progress: told, rewards: award, state });
  }

  /** What can be pressed: the way to the task, or its reward. */
  get goButton() {
    return this.row.goButton;
  }
  get claimButton() {
    return this.row.claimButton;
  }

  goAwayBtn(): void {
    const { task, fatherUI } = this;
    if (!task || !fatherUI) return;
    // Without such a rune the player gets a toast and the panel stays open; with one, this task
    // jumps like the others.
    if (task.taskId === RUNE_TASK && !packageData.getRuneListStarSix()) {
      uicreator.showToast(Lang[105296]);
      return;
    }
    const { logicType, logicParam } = task.xmlInfo;
    // Closing is passed as a callback, so the panel stays until taskJump calls it.
    tasksJump.taskJump(logicType, logicParam, () => gameContext.closePanel(fatherUI.node));
  }

  getAwardBtn(): void {
    const { task, fatherUI } = this;
    if (task) globalManager.getTaskReward(task.taskId, () => fatherUI?.taskClaimed());
  }
}
