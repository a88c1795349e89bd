import { daysBetween, midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { AltarLevelRow, AltarTaskRow } from '~/data/rows';
import type { TaskVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { countRun, runsToday } from '../shared/runs';
import { LEVELS } from '../tables/AltarLevels';
import { GROUPS } from '../tables/AltarTasks';
import { DIAMONDS } from '../tables/kit';
import { give, payOne } from '../things';
import type { World } from '../world';
import { notesOf } from './notes';
import type { Period } from './schedule';
import { Status, type TaskSet, tasksOf } from './tasks';

/** The altar of a role: a month's building, by the tasks of each day. */

/** Day of the role's server from which on it stands there. */
const OPENS = 8;
const CASTS = 'altar cast';
const THEME_VIP = 8;
const CLOSED = -1;
const NOT_DONE = -2;
const NO_CASTS = -2;
const SAME = -2;
const NO_VIP = -3;
const CHANGED = -4;
const SHORT = -2;

const isOpen = (me: Player, world: World, days = 0): boolean => world.day(me) - days >= OPENS;

/** The group of a day by its midnight. */
const groupOf = (day: number): number => 1 + (Math.abs(daysBetween(0, day)) % GROUPS);

/** A day's building; two days in a row have notes apart, since the last one can still be made up for. */
function dayOf(world: World, back = 0): Period {
  const beginTime = midnight(world.seconds(), -back);
  const turn = Math.abs(daysBetween(0, beginTime));
  const name = `altar ${turn % 2}`;
  return { name, type: 0, param: 0, beginTime, endTime: midnight(beginTime, 1), round: beginTime, turn };
}

const rowsOf = (period: Period): AltarTaskRow[] =>
  Object.values(modelData.data?.AltarTasks ?? {}).filter(({ index }) => index === groupOf(period.beginTime));

/** The day's tasks. */
export const altarTasks: TaskSet = {
  period: (world, me) => (isOpen(me, world) ? dayOf(world) : undefined),
  rows: rowsOf,
  tell: 'updateAlterTask',
};

export const monthOf = (at: number): number => {
  const date = new Date(at * 1000);
  return new Date(date.getFullYear(), date.getMonth(), 1).getTime() / 1000;
};

/** The altar as it stands; another month begins at its foot. */
function altarOf({ own: { altar } }: Player, world: World): Player['own']['altar'] {
  const month = monthOf(world.seconds());
  return altar.month === month
    ? altar
    : { month, type: altar.type, level: 1, exp: 0, boxes: [], isChanged: false };
}

/** The last level keeps the boxes and casts of the one before it. */
const levelRow = ({ type, level }: Pick<AltarLevelRow, 'type' | 'level'>): AltarLevelRow =>
  Object.values(modelData.data?.AltarLevels ?? {}).find(
    row => row.type === type && row.level === Math.min(level, LEVELS - 1),
  )!;

/** What yesterday was left undone, and what of it was bought back. */
function missed(me: Player, world: World): TaskVo[] {
  const yesterday = dayOf(world, 1);
  if (!isOpen(me, world, 1) || yesterday.beginTime < monthOf(world.seconds())) return [];
  const { taken, bought } = notesOf(me, yesterday);
  return rowsOf(yesterday)
    .filter(({ id }) => !taken.includes(id))
    .map(({ id }) => ({
      taskId: id,
      status: bought[id] ? Status.CLAIMED : Status.OPEN,
      curValue: 0,
      beginTime: yesterday.beginTime,
    }));
}

/** Changes the altar, also where a new month has begun meanwhile. */
function build(me: Player, world: World, change: Partial<Player['own']['altar']>): void {
  me.own.altar = { ...altarOf(me, world), ...change };
}

const mustBeOpen = (me: Player, world: World): void => {
  if (!isOpen(me, world)) refuse(CLOSED);
};

export const altar: Handlers = {
  getAltarInfo(me, _, world) {
    const { type, level, exp, boxes, isChanged } = altarOf(me, world);
    return {
      ...{ type, level, exp },
      box1: Number(boxes.includes(0)),
      box2: Number(boxes.includes(1)),
      sacrifice: runsToday(me, CASTS),
      changeFlag: Number(isChanged),
      isOpen: isOpen(me, world),
      taskIndex: groupOf(midnight(world.seconds())),
      taskList: [...tasksOf(me, altarTasks, world), ...missed(me, world)],
    };
  },

  castAltarDaily(me, _, world) {
    mustBeOpen(me, world);
    const row = levelRow(altarOf(me, world));
    if (runsToday(me, CASTS) >= row.castValue) refuse(NO_CASTS);
    countRun(me, CASTS);
    return { itemVoList: give(me, row.castRewards) };
  },

  changeAltarType(me, { type }, world) {
    mustBeOpen(me, world);
    const now = altarOf(me, world);
    if (!modelData.data?.Altars?.[type]) refuse(UNKNOWN);
    if (me.vipLv < THEME_VIP) refuse(NO_VIP);
    if (now.type === type) refuse(SAME);
    if (now.isChanged) refuse(CHANGED);
    build(me, world, { type, isChanged: true });
    return undefined;
  },

  getAltarTaskReward(me, { taskId }, world) {
    const task = tasksOf(me, altarTasks, world).find(one => one.taskId === taskId) ?? refuse(UNKNOWN);
    if (task.status !== Status.DONE) refuse(NOT_DONE);
    notesOf(me, dayOf(world)).taken.push(taskId);
    build(me, world, { exp: altarOf(me, world).exp + valueOf(taskId) });
    return undefined;
  },
  recoverAltarTask(me, { taskId }, world) {
    const task = missed(me, world).find(one => one.taskId === taskId) ?? refuse(UNKNOWN);
    if (task.status === Status.CLAIMED) refuse(UNKNOWN);
    payOne(me, DIAMONDS, modelData.data!.AltarTasks![taskId]!.recover, SHORT);
    notesOf(me, dayOf(world, 1)).bought[taskId] = 1;
    build(me, world, { exp: altarOf(me, world).exp + valueOf(taskId) });
    return undefined;
  },

  /** Box 0 or 1 of the level. With both taken the altar rises; what is left over stays. */
  getAltarBoxReward(me, { type: box }, world) {
    mustBeOpen(me, world);
    const now = altarOf(me, world);
    const row = levelRow(now);
    const need = [row.box1Exp, row.box2Exp][box] ?? refuse(UNKNOWN);
    if (now.boxes.includes(box) || now.exp < need) refuse();
    const boxes = [...now.boxes, box];
    const rises = boxes.length === 2 && now.level < LEVELS;
    build(
      me,
      world,
      rises ? { level: now.level + 1, exp: Math.max(0, now.exp - row.box2Exp), boxes: [] } : { boxes },
    );
    return { itemVoList: give(me, [row.box1Reward, row.box2Reward][box]!) };
  },
};

const valueOf = (taskId: number): number => modelData.data?.AltarTasks?.[taskId]?.castValue ?? 0;
