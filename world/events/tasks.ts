import type { TaskRow } from '~/data/rows';
import type { AbstractItemVo, TaskVo } from '~/net/messages.generated';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { standsAt } from '../tasks';
import type { World } from '../world';
import { doneIn, type Span } from './ledger';
import { notesOf } from './notes';
import type { Period } from './schedule';
import { claim, type Waiting, waitingIn } from './verbs';

/** Tasks of events. How far they are follows from the player's record and from the ledger: nothing is counted twice. */

/** A row of any table of tasks. */
export type EventTask = Pick<TaskRow, 'id' | 'logicType' | 'finishNum'> & Partial<TaskRow>;

export interface TaskSet<Row extends EventTask = EventTask> {
  /** The period in which they can be done, if there is one now. */
  period: (world: World, me: Player) => Period | undefined;
  /** Those that are open. */
  rows: (period: Period, me: Player, world: World) => readonly Row[];
  /** The days that count for a row, where it isn't the whole period. */
  span?: (row: Row, period: Period) => Span;
  /** What some of them count besides what all tasks do: diamonds spent, money paid; nothing for the others. */
  counts?: (me: Player, row: Row, span: Span, period: Period) => number | undefined;
  /**
   * How the game is told of progress: by the kind that `syncTriggerTask` has for them, or by a message of their own with
   * a task each. Without it, it asks.
   */
  tell?:
    | number
    | 'updateActivityPermitTask'
    | 'updateActivityPuzzleTask'
    | 'updateCrossActivityTask'
    | 'updateAlterTask';
  /** What is done and not claimed is gone with the period. */
  lapses?: boolean;
}

export const Status = { OPEN: 0, DONE: 1, CLAIMED: 2 } as const;

function follow<Row extends EventTask>(me: Player, set: TaskSet<Row>, row: Row, period: Period): TaskVo {
  const span = set.span?.(row, period) ?? period;
  const { id, logicType, finishNum } = row;
  const done =
    set.counts?.(me, row, span, period) ??
    standsAt(me, row as unknown as TaskRow) ??
    doneIn(me, span, logicType);
  const isClaimed = notesOf(me, period).taken.includes(id);
  return {
    taskId: id,
    status: isClaimed ? Status.CLAIMED : done >= finishNum ? Status.DONE : Status.OPEN,
    curValue: Math.min(done, finishNum),
    beginTime: span.beginTime,
  };
}

/** All open tasks of a set as the game is told of them. */
export function tasksOf<Row extends EventTask>(me: Player, set: TaskSet<Row>, world: World): TaskVo[] {
  const period = set.period(world, me);
  return period ? set.rows(period, me, world).map(row => follow(me, set, row, period)) : [];
}

/** The rewards of tasks that are done. */
export function unclaimedTasks(me: Player, set: TaskSet, world: World): Waiting[] {
  const period = set.lapses ? undefined : set.period(world, me);
  if (!period) return [];
  const done = set
    .rows(period, me, world)
    .filter(row => row.award && follow(me, set, row, period).status === Status.DONE);
  return waitingIn(
    me,
    period,
    done.map(({ id, award }) => ({ id, rewards: award! })),
  );
}

/** Claims the reward of a task that is done. */
export function claimTask<Row extends EventTask>(
  me: Player,
  set: TaskSet<Row>,
  id: number,
  world: World,
  { closed = -3, taken = -1, below = -2 }: { closed?: number; taken?: number; below?: number } = {},
): { itemVoList: AbstractItemVo[] } {
  const period = set.period(world, me) ?? refuse(closed);
  const row = set.rows(period, me, world).find(one => one.id === id) ?? refuse(closed);
  const { status } = follow(me, set, row, period);
  return claim(me, period, { id, rewards: row.award ?? '' }, status === Status.DONE, { taken, below });
}
