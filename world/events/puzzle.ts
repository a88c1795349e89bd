/*
 * Serves the puzzle tab of the festival as a set of tasks that lasts one day. The set says which
 * period, rows and counts hold, and both commands pass it to the shared task functions. Boxes have
 * no count of their own: theirs comes from the cards noted as taken that day.
 */
import { Tab } from '~/data/events/festival';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { PuzzleActivityTaskRow } from '~/data/rows';
import type { Handlers } from '../handler';
import { festivalWith } from './festival';
import { runOfFestival } from './festivalPoints';
import { notesOf } from './notes';
import { dayOf } from './schedule';
import { claimTask, type TaskSet, tasksOf } from './tasks';

/** The puzzle of the festival: a day's cards, and boxes for its rows and columns. */

const rows = () => Object.values(modelData.data?.PuzzleActivityTasks ?? {});

const set: TaskSet<PuzzleActivityTaskRow> = {
  period: (world, me) => {
    const festival = festivalWith(Tab.PUZZLE, world, me);
    return festival && { ...dayOf(world, festival), param: runOfFestival(festival) };
  },
  // Rows without a group hold in every run of the festival, the others only in the run that the
  // period carries as param.
  rows: ({ param }) => rows().filter(({ groupId }) => !groupId || groupId === param),
  /** A box counts the cards of its line that have been turned. */
  counts: (me, { logicType, logicParam }, _, day) => {
    if (logicType) return undefined;
    const pieces = readIds(String(logicParam));
    const { taken } = notesOf(me, day);
    // A box for pieces 1, 2 and 3 stands at 2 when the cards of 1 and 3 are taken.
    return rows().filter(({ id, num }) => pieces.includes(num) && taken.includes(id)).length;
  },
  tell: 3,
  lapses: true,
};
export const puzzle = set as unknown as TaskSet;

export const puzzling: Handlers = {
  getActivityPuzzleInfo: (me, _, world) => ({ taskList: tasksOf(me, set, world) }),
  getActivityPuzzleTaskReward: (me, { taskId }, world) => claimTask(me, set, taskId, world),
};
