import type { Component } from '~/engine';
import { good } from '~/net/good';
import type { TaskVo } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import attrData from '../attr/AttrData';
import gameRoleDataManager from '../gameRoleDataManager';
import { Claim } from '../kit/ladder';
import modelData from '../modelData';
import type { SevendayRow } from '../rows';

/** A panel that draws the tasks of some days. */
export type TaskDays = Component & { draw(): void };

/** What a task counts where the game itself knows better than the server. */
const Counted = { POWER: 11, RANK: 12, AIDES: 13 } as const;

/** The tasks of a new role's first days, and of those that follow. */
class SevenCamivalData {
  isOpen = false;
  /** The role's day, from 1 on. */
  days = 0;
  taskList: TaskVo[] = [];
  /** The open panel of the first seven days. */
  sevenUI?: TaskDays;

  /** Asks for the present day and its tasks; an open panel draws them. */
  init(panel?: TaskDays): void {
    serviceProxy.getSevenDayInfo(
      good(({ isOpen, days, taskList }) => {
        Object.assign(this, { isOpen, days, taskList });
        this.refreshDot();
        if (panel?.isValid) panel.draw();
      }),
    );
  }

  /** Tasks that have come further, or are new. */
  updataTaskList(tasks: readonly TaskVo[]): void {
    const news = new Map(tasks.map(task => [task.taskId, task]));
    this.taskList = this.taskList.map(task => news.get(task.taskId) ?? task);
    for (const { taskId } of this.taskList) news.delete(taskId);
    this.taskList.push(...news.values());
    this.refreshDot();
    if (this.sevenUI?.isValid) this.sevenUI.draw();
  }

  getDays(): number {
    return this.days;
  }
  getAllTaskList(): readonly TaskVo[] {
    return this.taskList;
  }

  doneTask(id: number): void {
    this.taskList = this.taskList.map(task =>
      task.taskId === id && task.status === Claim.Ready ? { ...task, status: Claim.Taken } : task,
    );
    this.refreshDot();
  }

  /** A reward waits, of all days or of those from one to another. */
  haveNotGet(first = 1, last = Number.POSITIVE_INFINITY): boolean {
    return this.taskList.some(({ taskId, status }) => {
      const { days = 0 } = modelData.getSevenDaysInfoById(taskId) ?? {};
      return status === Claim.Ready && days >= first && days <= last;
    });
  }

  /** How a task stands; nothing where it isn't open yet. */
  stateOf({ id, logicType, finishNum }: SevendayRow): { state: Claim; reached: number } | undefined {
    const task = this.taskList.find(({ taskId }) => taskId === id);
    if (!task) return undefined;
    const { status, curValue } = task;
    const counts =
      (logicType === Counted.POWER && curValue > 0) ||
      (logicType === Counted.AIDES && status !== Claim.Taken);
    if (!counts) return { state: status as Claim, reached: curValue };
    const reached =
      logicType === Counted.POWER
        ? gameRoleDataManager.roleVo.capacity
        : Math.trunc(100 * attrData.getHelpAttr(attrData.buildTeamVo()));
    if (status === Claim.Taken) return { state: status, reached };
    return { state: reached >= finishNum ? Claim.Ready : Claim.Below, reached };
  }

  private refreshDot(): void {
    gameContext.mainCity?.controlAllActive?.sevenDay?.();
  }
}

export type { SevenCamivalData };
export { Counted };
export default new SevenCamivalData();
