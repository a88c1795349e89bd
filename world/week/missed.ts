import { midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { TaskVo } from '~/net/messages.generated';
import { puzzle } from '../events/puzzle';
import { taskSets } from '../events/taskSets';
import { Status, tasksOf } from '../events/tasks';
import { goalsOf } from '../events/titleGoals';
import type { Player } from '../player';
import type { World } from '../world';

/** What events and the road of kings ask of a player, and what of it he didn't reach. */

interface Asked extends TaskVo {
  says: string;
  needs: number;
  /** The event had begun before he did. */
  isLate: boolean;
}

/** All that is asked of him now. The player of these weeks doesn't puzzle. */
function asked(me: Player, world: World): Map<string, Asked> {
  const all = new Map<string, Asked>();
  for (const [i, set] of taskSets.entries()) {
    const period = set !== puzzle && set.period(world, me);
    if (!period) continue;
    const rows = new Map(set.rows(period, me, world).map(row => [row.id, row]));
    const isLate = period.beginTime < midnight(me.playerCreateTime);
    for (const task of tasksOf(me, set, world)) {
      const { describe: says = '', finishNum: needs } = rows.get(task.taskId)!;
      all.set(`${i} ${period.round} ${task.taskId}`, { ...task, says, needs, isLate });
    }
  }
  for (const task of goalsOf(me)) {
    const needs = modelData.getTimeLimitTaskById(task.taskId)!.finishNum;
    all.set(`title ${task.taskId}`, { ...task, says: `title ${needs}`, needs, isLate: false });
  }
  return all;
}

/** Notes what ends undone while the player is away. */
export class Missed {
  private last = new Map<string, Asked>();
  private readonly found: Asked[] = [];

  /** He leaves. */
  leave(me: Player, world: World): void {
    this.last = asked(me, world);
  }

  /** He is back, or the last day is over. */
  back(me: Player, world: World): void {
    const now = asked(me, world);
    for (const [key, task] of this.last)
      if (task.status === Status.OPEN && !now.has(key)) this.found.push(task);
  }

  /** A line each, with the furthest that he came, and on how many days it was so. */
  lines(isLate: boolean): string[] {
    const all = this.found.filter(task => task.isLate === isLate);
    return [...new Set(all.map(({ says }) => says))].map(says => {
      const tasks = all.filter(task => task.says === says);
      const most = Math.max(...tasks.map(({ curValue }) => curValue));
      return `${says} (${most}/${tasks[0]!.needs})${tasks.length > 1 ? ` x${tasks.length}` : ''}`;
    });
  }
}
