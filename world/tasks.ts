import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { TaskRow } from '~/data/rows';
import type { AbstractItemVo, TaskVo } from '~/net/messages.generated';
import { noteDone } from './events/ledger';
import { periodOf } from './events/schedule';
import type { Player } from './player';
import { refuse } from './refusal';
import { gainExp, legionOf } from './shared/legions';
import { Counts } from './tables/Tasks';
import { give } from './things';
import type { World } from './world';

/** Tasks: what is open, how far it has come, and the reward. */

const TYPES = { ordinary: 0, daily: 1, liveness: 2, functions: 3, promotion: 4, achievement: 5 };
const OPEN = 0;
const DONE = 1;
const CLAIMED = 2;
const NOT_YET = -2;
/** While it runs, the boxes of the day's liveness hold one reward more. */
const FULLER_BOXES = 56;
/** Below this level the day's tasks bring liveness alone. */
const THINGS_FROM = 70;

const rows = () => Object.values(modelData.data?.Tasks ?? {});
const rowOf = (id: number) => modelData.data?.Tasks?.[id];

/** What can be read off a player's record; all else is counted when it happens. */
const standing: { [logicType: number]: ((me: Player, row: TaskRow) => number) | undefined } = {
  [Counts.HERO_LEVEL]: me => Math.max(0, ...me.generalList.map(hero => hero.level)),
  [Counts.WEAR]: me => me.stanceList.flatMap(slot => slot.equipment.filter(Boolean)).length,
  [Counts.DEPLOY]: me => me.stanceList.filter(slot => slot.generalId).length,
  [Counts.TITLE]: me => me.title,
  [Counts.STAGE]: (me, row) => Number((me.instanceVo?.instanceCityId ?? 0) >= Number(row.logicParam)),
  [Counts.BEST_RUNE]: me =>
    Math.max(0, ...me.runeList.map(rune => modelData.getRuneXmlInfoById(rune.xmlId)?.star ?? 0)),
};

/** The same for tasks of other tables. */
export const standsAt = (me: Player, row: TaskRow): number | undefined => standing[row.logicType]?.(me, row);

/** How far a task has come by all that the player ever did. */
function reached(me: Player, row: TaskRow): number {
  if (row.type === TYPES.functions) return me.level >= row.finishNum ? row.finishNum : 0;
  const done = standsAt(me, row) ?? me.own.done[row.logicType] ?? 0;
  return Math.min(done, row.finishNum);
}

/** Whether a task only comes on when `count` is told of what it asks for. */
export function needsCount({ type, logicType }: TaskRow): boolean {
  if (type === TYPES.daily) return true;
  const isRead = type === TYPES.liveness || type === TYPES.functions || logicType === Counts.POWER;
  return !isRead && !standing[logicType];
}

/** Brings a task up to what was done. What is done stays so, and the day's tasks count the day alone. */
function follow(me: Player, task: TaskVo): void {
  const row = rowOf(task.taskId);
  if (row?.type === TYPES.liveness) task.curValue = me.troops;
  if (!row || task.status !== OPEN) return;
  if (row.type !== TYPES.daily && row.type !== TYPES.liveness)
    task.curValue = Math.max(task.curValue, reached(me, row));
  if (task.curValue >= row.finishNum) task.status = DONE;
}

/** All tasks follow what has happened. */
export function followTasks(me: Player): void {
  for (const task of me.taskList) follow(me, task);
}

function open(me: Player, id: number): TaskVo {
  const task = { taskId: id, status: OPEN, curValue: 0, beginTime: me.playerCreateTime };
  follow(me, task);
  return task;
}

/** Opens all tasks of a role: one of the main line, the day's, those of its title, functions and achievements. */
export function openTasks(me: Player, ordinary: number): void {
  me.taskList = rows()
    .filter(({ id, type }) => (type === TYPES.ordinary ? id === ordinary : type !== TYPES.promotion))
    .map(({ id }) => open(me, id));
  openPromotion(me);
}

/** The tasks of the present title take the place of the last one's. */
export function openPromotion(me: Player): TaskVo[] {
  const tasks = readIds(modelData.getTitlesById(me.title)?.taskCondition).map(id => open(me, id));
  me.taskList = [...me.taskList.filter(({ taskId }) => rowOf(taskId)?.type !== TYPES.promotion), ...tasks];
  return tasks;
}

/** All that the present title asks for is done and claimed. */
export const hasPromotion = (me: Player): boolean =>
  me.taskList.every(({ taskId, status }) => rowOf(taskId)?.type !== TYPES.promotion || status === CLAIMED);

/** The day's tasks begin anew. */
export function renewDaily(me: Player): void {
  me.troops = 0;
  me.taskList = me.taskList.map(task => {
    const type = rowOf(task.taskId)?.type;
    return type === TYPES.daily || type === TYPES.liveness ? open(me, task.taskId) : task;
  });
}

/** Counts something that was done; tasks that open later know it, too, and so do events. */
export function count(me: Player, logicType: number, by = 1): void {
  me.own.done[logicType] = (me.own.done[logicType] ?? 0) + by;
  noteDone(me, logicType, by);
  for (const task of me.taskList) {
    const row = rowOf(task.taskId);
    if (row?.type === TYPES.daily && row.logicType === logicType && task.status === OPEN) task.curValue += by;
  }
}

/** What a task gives at the time. */
function awardOf(me: Player, { type, award }: TaskRow, world: World): string {
  if (type === TYPES.daily && me.level < THINGS_FROM) return '';
  const isFull = type !== TYPES.liveness || !!periodOf(world, FULLER_BOXES);
  return isFull ? award : award.split(',').slice(0, -1).join();
}

/** Pays a finished task and opens the next of its line. */
export function claim(
  me: Player,
  id: number,
  world: World,
): { rewardList: AbstractItemVo[]; newTaskList: TaskVo[] } {
  const at = me.taskList.findIndex(task => task.taskId === id);
  const task = me.taskList[at] ?? refuse(NOT_YET);
  const row = rowOf(id) ?? refuse(NOT_YET);
  // The game judges combat power itself
  const isDone = task.status === DONE || (row.logicType === Counts.POWER && me.capacity >= row.finishNum);
  if (!isDone || task.status === CLAIMED) refuse(NOT_YET);

  task.status = CLAIMED;
  const rewardList = give(me, awardOf(me, row, world));
  me.troops += row.activityValue;
  const legion = legionOf(world, me);
  if (legion) gainExp(world, legion, row.activityValue);
  const next =
    row.type === TYPES.ordinary && rowOf(id + 1)?.type === TYPES.ordinary ? [open(me, id + 1)] : [];
  if (row.type === TYPES.ordinary || row.type === TYPES.achievement) me.taskList.splice(at, 1);
  me.taskList.push(...next);
  return { rewardList, newTaskList: next };
}
