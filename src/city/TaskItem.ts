/*
 * Draws one row of a task list and passes on its two actions, claiming the reward and going to the
 * task's place. init picks the task by index and keeps it with the panel, and claim and go work on
 * what was kept last.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { Claim } from '~/data/kit/ladder';
import taskData, { UNCOUNTED } from '~/data/stores/TaskData';
import tasksJump from '~/data/TasksJump';
import type TaskVo from '~/data/vo/TaskVo';
import type RewardRow from '~/ui/kit/RewardRow';
import { thingsOf } from '~/ui/kit/things';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import Lang from '~/words/Lang';
import type TaskUI from './TaskUI';

/** Before, the day's tasks bring liveness alone. */
const THINGS_FROM = 70;

/** One task of the day, or an achievement. */
export default class TaskItem extends viewCell {
  row!: RewardRow;
  private task?: TaskVo;
  private listUI?: TaskUI;

  init(index: number, { array, listUI }: ListData<TaskVo> & { listUI: TaskUI }): void {
    const task = array[index];
    this.node.active = !!task;
    // Stored before the early return, so a row past the end drops its former task and both actions
    // do nothing.
    Object.assign(this, { task, listUI });
    if (!task) return;
    const { describe, award, activityValue } = task.xmlInfo;
    // A task without activityValue shows its award at any level. With a value of 10, level 69
    // shows only the 10 liveness, level 70 the liveness first and the award after it.
    const isPaid = !activityValue || gameRoleDataManager.roleVo.level >= THINGS_FROM;
    const liveness = activityValue ? [{ id: ItemXmlId.LIVENESS, count: activityValue }] : [];
    const rewards = [...liveness, ...(isPaid ? thingsOf(award) : [])];
    this.row.show({
      text: describe,
      progress: this.progressOf(task),
      rewards,
      state: taskData.stateOf(task),
    });
  }

  private progressOf({ taskId, status, xmlInfo }: TaskVo): string {
    if (status === Claim.Taken) return Lang[100190];
    const state = taskData.judgeTaskState(taskId);
    // Empty for tasks that are not counted or have no state, else such as (2/5).
    return state && !UNCOUNTED.has(xmlInfo.logicType) ? `(${state.taskCount}/${state.finishNum})` : '';
  }

  claim(): void {
    if (this.task) globalManager.getTaskReward(this.task.taskId);
  }

  /** Leads to where it is done. */
  go(): void {
    if (!this.task) return;
    const { logicType, logicParam } = this.task.xmlInfo;
    tasksJump.taskJump(logicType, logicParam, () => this.listUI?.onClose());
  }
}
