import { daysBetween, midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { Counts } from '../tables/Tasks';
import type { World } from '../world';
import { type Period, periodOf } from './schedule';
import { claimTask, type TaskSet, tasksOf } from './tasks';

/** Tasks of a role's first days: a week of them, and another one after it. */

const CARNIVAL = 102;
const WEEK = 7;
const WEEKS = 2;

export const dayOfRole = (me: Player, world: World): number =>
  1 + daysBetween(me.playerCreateTime, world.seconds());

/** The role's first or second week. */
function weekOf(world: World, me: Player): Period | undefined {
  const week = Math.floor((dayOfRole(me, world) - 1) / WEEK);
  if (!me.playerCreateTime || week >= WEEKS) return undefined;
  const beginTime = midnight(me.playerCreateTime, week * WEEK);
  const endTime = midnight(beginTime, WEEK);
  return { type: CARNIVAL, beginTime, endTime, param: 0, name: 'first days', round: beginTime, turn: week };
}

/** Those of the days that have come, and all that the role did counts for them. */
export const firstDays: TaskSet = {
  period: weekOf,
  rows: ({ turn }, me, world) =>
    Object.values(modelData.data?.Sevendays ?? {}).filter(
      ({ days }) => days > turn * WEEK && days <= Math.min((turn + 1) * WEEK, dayOfRole(me, world)),
    ),
  span: () => ({ beginTime: 0 }),
  counts: (me, { logicType }) => (logicType === Counts.POWER ? me.capacity : undefined),
  tell: 1,
};

export const carnival: Handlers = {
  getSevenDayInfo: (me, _, world) => ({
    isOpen: !!periodOf(world, CARNIVAL, me),
    days: dayOfRole(me, world),
    taskList: tasksOf(me, firstDays, world),
  }),

  getSevenDayTaskReward: (me, { id }, world) => ({
    rewardList: claimTask(me, firstDays, id, world).itemVoList,
  }),
};
