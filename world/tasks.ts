import modelData from '~/data/modelData';
import type { AbstractItemVo, TaskVo } from '~/net/messages.generated';
import type { Player } from './player';
import { refuse } from './refusal';
import { Counts } from './tables/Tasks';
import { give } from './things';

/** Tasks: what is open, how far it has come, and the reward. */

const TYPES = { ordinary: 0, daily: 1, liveness: 2, functions: 3, promotion: 4, achievement: 5 };
const OPEN = 0;
const DONE = 1;
const CLAIMED = 2;
const NOT_YET = -2;

const rows = () => Object.values(modelData.data?.Tasks ?? {});
const rowOf = (id: number) => modelData.data?.Tasks?.[id];

/** A task as it stands when it opens. */
function open(me: Player, id: number): TaskVo {
  const task = { taskId: id, status: OPEN, curValue: 0, beginTime: me.playerCreateTime };
  const row = rowOf(id);
  if (row?.type === TYPES.functions && me.level >= row.finishNum) task.status = DONE;
  if (row?.logicType === Counts.STAGE && (me.instanceVo?.instanceCityId ?? 0) >= Number(row.logicParam))
    Object.assign(task, { status: DONE, curValue: 1 });
  return task;
}

/** Opens all tasks of a role: one of the main line, the day's, those of its title, functions and achievements. */
export function openTasks(me: Player, ordinary: number): void {
  const promotion = (modelData.data?.Titles?.[me.title + 1]?.taskCondition ?? '').split('|').map(Number);
  me.taskList = rows()
    .filter(({ id, type }) =>
      type === TYPES.ordinary ? id === ordinary : type !== TYPES.promotion || promotion.includes(id),
    )
    .map(({ id }) => open(me, id));
}

/** Functions that the role's level has opened have their gifts ready. */
export function openFunctions(me: Player): void {
  for (const task of me.taskList) {
    const row = rowOf(task.taskId);
    if (row?.type === TYPES.functions && task.status === OPEN && me.level >= row.finishNum)
      task.status = DONE;
  }
}

/** The day's tasks begin anew. */
export function renewDaily(me: Player): void {
  me.taskList = me.taskList.map(task => {
    const type = rowOf(task.taskId)?.type;
    return type === TYPES.daily || type === TYPES.liveness ? open(me, task.taskId) : task;
  });
  me.troops = 0;
}

/** Counts something that was done towards the tasks that ask for it; `reached` is for those that ask for a level. */
export function count(me: Player, logicType: number, by = 1, reached?: number): void {
  for (const task of me.taskList) {
    const row = rowOf(task.taskId);
    if (row?.logicType !== logicType || task.status !== OPEN) continue;
    const isReached = reached !== undefined && row.type !== TYPES.daily;
    task.curValue = isReached ? Math.max(task.curValue, reached) : task.curValue + by;
    if (task.curValue >= row.finishNum) task.status = DONE;
  }
}

/** Tasks that ask for a stage of the road are done once it is passed. */
export function countStage(me: Player): void {
  for (const task of me.taskList) {
    const row = rowOf(task.taskId);
    const isPassed =
      row?.logicType === Counts.STAGE && me.instanceVo!.instanceCityId >= Number(row.logicParam);
    if (isPassed && task.status === OPEN) Object.assign(task, { status: DONE, curValue: 1 });
  }
}

/** Fills the boxes of the day's liveness. */
function fillBoxes(me: Player): void {
  for (const task of me.taskList) {
    const row = rowOf(task.taskId);
    if (row?.type !== TYPES.liveness) continue;
    task.curValue = me.troops;
    if (task.status === OPEN && me.troops >= row.finishNum) task.status = DONE;
  }
}

/** Pays a finished task and opens the next of its line. */
export function claim(me: Player, id: number): { rewardList: AbstractItemVo[]; newTaskList: TaskVo[] } {
  const at = me.taskList.findIndex(task => task.taskId === id);
  const task = me.taskList[at] ?? refuse(NOT_YET);
  const row = rowOf(id) ?? refuse(NOT_YET);
  // The game judges combat power itself
  const isDone = task.status === DONE || (row.logicType === Counts.POWER && me.capacity >= row.finishNum);
  if (!isDone || task.status === CLAIMED) refuse(NOT_YET);

  task.status = CLAIMED;
  const rewardList = give(me, row.award);
  if (row.activityValue) {
    me.troops += row.activityValue;
    fillBoxes(me);
  }
  const next =
    row.type === TYPES.ordinary && rowOf(id + 1)?.type === TYPES.ordinary ? [open(me, id + 1)] : [];
  if (row.type === TYPES.ordinary || row.type === TYPES.achievement) me.taskList.splice(at, 1);
  me.taskList.push(...next);
  return { rewardList, newTaskList: next };
}
