import type { Player } from '../player';
import type { Push } from '../pushes';
import type { World } from '../world';
import { altarTasks } from './altar';
import { festivalTasks } from './festival';
import { firstDays } from './firstDays';
import { holidayTasks } from './holiday';
import { mergeTasks } from './merge';
import { passTasks } from './pass';
import { puzzle } from './puzzle';
import { Status, type TaskSet, tasksOf } from './tasks';

/** All tasks of events, so that the game is told of their progress. One a line, whoever comes next. */
export const taskSets: readonly TaskSet[] = [
  firstDays,
  holidayTasks,
  mergeTasks,
  festivalTasks,
  puzzle,
  altarTasks,
  ...passTasks,
];

/** What to tell of tasks that have come further. What was claimed the game knows by the answer. */
export const taskNews = (
  before: Player,
  after: Player,
  world: World,
  sets: readonly TaskSet[] = taskSets,
): Push[] =>
  sets.flatMap(set => {
    const old = new Map(tasksOf(before, set, world).map(task => [task.taskId, task]));
    const taskList = tasksOf(after, set, world).filter(({ taskId, status, curValue }) => {
      const known = old.get(taskId);
      return known && status !== Status.CLAIMED && (known.curValue !== curValue || known.status !== status);
    });
    const { tell } = set;
    if (!taskList.length || !tell) return [];
    if (typeof tell === 'number') return { name: 'syncTriggerTask', body: { type: tell, taskList } };
    return taskList.map((taskVo): Push => ({ name: tell, body: { taskVo } }));
  });
