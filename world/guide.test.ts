/*
 * Lets a `Walker` play the first guide as a new role and looks at the main task he ends on, his
 * title and his failures. Refused commands and lost battles don't throw but gather in `failures`,
 * so `stand` equals a lone task id only when nothing went wrong.
 */
import { beforeEach, expect, it } from 'vitest';
import { newPlayer } from './accounts';
import { followGuide, steps, Walker } from './guide';
import { HOME } from './servers';
import { desk } from './testing';

const here = desk();
let walker: Walker;
const begin = () => {
  walker = new Walker(here.world, newPlayer(here.world, 'new', HOME).userId);
};
beforeEach(begin);

/** The task of the main line, and all that went wrong. */
const stand = () => [
  walker.me.taskList.find(({ taskId }) => taskId > 1000 && taskId < 2000)?.taskId,
  ...walker.failures,
];
const promotion = () =>
  walker.me.taskList.flatMap(({ taskId, status }) => (taskId > 42_000 ? [[taskId, status]] : []));

it('leads a newcomer who only does what the hand shows through the first ten stages', () => {
  for (let newcomer = 0; newcomer < 5; newcomer++) {
    begin();
    // The upper bound is left out: the last step done is 1012, which wins stage 10.
    followGuide(walker, 1013);
    expect([stand(), walker.me.title, walker.me.instanceVo!.instanceCityId]).toEqual([[1013], 2, 400_110]);
  }
});

it('knows what was done ahead of a task', () => {
  // Tasks 1004 and 1005 are done before 1003, and no reward is taken until all ten are done.
  for (const ahead of [1001, 1002, 1004, 1005, 1003, 1006, 1007, 1008, 1009, 1010]) steps[ahead](walker);
  for (let taskId = 1001; taskId <= 1010; taskId++) walker.ask('getTaskReward', { taskId });
  expect(stand()).toEqual([1011]);
});

it('opens the tasks of a title with it, and the next title once they are claimed', () => {
  followGuide(walker, 1011);
  expect(promotion()).toEqual([]);
  walker.ask('promoteTitle');
  expect(promotion()).toEqual([
    [42_001, 1],
    [42_002, 0],
    [42_003, 0],
  ]);
  walker.ask('promoteTitle');
  // The title's tasks are not claimed yet, so the second promotion is refused.
  expect(walker.failures).toEqual([['promoteTitle', undefined, -1]]);
  // This step skips its own first promotion because the title is there, claims the three tasks and
  // promotes once more.
  steps[1011](walker);
  expect([walker.me.title, promotion().length]).toEqual([2, 3]);
});
