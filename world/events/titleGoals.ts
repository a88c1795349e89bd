import modelData from '~/data/modelData';
import type { TimeLimitTaskRow } from '~/data/rows';
import type { TaskVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { give } from '../things';
import { Status } from './tasks';

/** Titles to reach in time, one after the other. They begin with the first title. */

const rowOf = (id: number): TimeLimitTaskRow | undefined => modelData.getTimeLimitTaskById(id);

/** A goal that was reached in time can be claimed for ever; one that wasn't gives way to the next. */
export function followGoal(me: Player, now: number): void {
  const { goal } = me.own;
  if (!me.title || goal.isReached) return;
  // Who had titles before there were goals begins with the next one
  while (!goal.since && (rowOf(goal.id)?.finishNum ?? Number.POSITIVE_INFINITY) <= me.title) goal.id++;
  const row = rowOf(goal.id);
  if (!row) return;
  goal.since ||= now;
  if (now >= goal.since + row.timeLimit) {
    Object.assign(goal, { id: goal.id + 1, since: now });
    followGoal(me, now);
  } else if (me.title >= row.finishNum) goal.isReached = true;
}

/** The present one, as the game is told of it; none after the last. */
export function goalsOf({ title, own: { goal } }: Player): TaskVo[] {
  if (!goal.since || !rowOf(goal.id)) return [];
  const status = goal.isReached ? Status.DONE : Status.OPEN;
  return [{ taskId: goal.id, status, curValue: title, beginTime: goal.since }];
}

export const titleGoals: Handlers = {
  getTimeLimitTaskReward(me, { taskId }, world) {
    const { goal } = me.own;
    const row = rowOf(taskId);
    if (!row || taskId !== goal.id || !goal.isReached) refuse();
    const rewardList = give(me, row!.award);
    Object.assign(goal, { id: goal.id + 1, since: world.seconds(), isReached: false });
    followGoal(me, world.seconds());
    return { rewardList, newTaskList: goalsOf(me) };
  },
};
