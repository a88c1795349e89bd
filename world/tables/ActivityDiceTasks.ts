/*
 * Lists the tasks that earn dice, each with its need and its reward. Ids count from 1 in the order
 * written, so a new entry belongs at the end.
 */
import { DiceTask } from '~/data/events/tower';
import type { ActivityDiceTaskRow } from '~/data/rows';
import { table } from './kit';

const { LOGIN, LIVENESS, PAID } = DiceTask;

/** Dice for coming, for the day's liveness and for recharging. */
export default table<ActivityDiceTaskRow>(
  (
    [
      [LOGIN, 0, 3],
      [LIVENESS, 200, 3],
      [PAID, 30, 2],
      [PAID, 98, 3],
      [PAID, 198, 5],
      [PAID, 328, 6],
      [PAID, 648, 12],
    ] as const
  ).map(([type, needCharge, rewards], i) => ({ id: i + 1, type, needCharge, rewards })),
);
