import { type Claim, claimOf, shownOrder } from '../kit/ladder';
import { readIds } from '../kit/textLists';
import modelData from '../modelData';
import type { ActivityDiceTaskRow } from '../rows/events';

/** A tower whose floors are climbed by throws of a die: where a throw leads, what each place gives, what brings dice. */

/** The last place of a floor pays its great prize in passing; behind it a door leads to the next floor. */
export const TOP = 21;
export const DOOR = 22;
export const LAST_FLOOR = 70;
/** Places that give dice, and those that double what the next throw gives. */
export const DICE_PLACES: readonly number[] = [6, 17];
export const DOUBLE_PLACES: readonly number[] = [9, 14];

/** Where a thing lies that can be won by stopping there. */
export const hasPrize = (index: number): boolean => index > 0 && index < TOP && !DICE_PLACES.includes(index);

export interface Stand {
  floor: number;
  /** From 0 to 20: nobody stays at the top. */
  index: number;
}

/** Every place on the way: the top takes no pip, the door takes one. From the last floor it leads back to its beginning. */
export function walk({ floor, index }: Stand, pips: number): Stand[] {
  const steps: Stand[] = [];
  let at = { floor, index };
  for (let left = pips; left > 0; ) {
    const next = at.index + 1;
    at =
      next === DOOR
        ? { floor: Math.min(LAST_FLOOR, at.floor + 1), index: 0 }
        : { floor: at.floor, index: next };
    if (next !== TOP) left--;
    steps.push(at);
  }
  return steps;
}

/** What a place gives. */
export const prizeAt = ({ floor, index }: Stand): string =>
  Object.values(modelData.data?.ActivityDices ?? {}).find(
    row => row.checkId === index && row.floor[0] <= floor && floor <= row.floor[1],
  )?.rewards ?? '';

/** What brings dice: coming each day, the day's liveness, recharging. */
export const DiceTask = { LOGIN: 1, LIVENESS: 2, PAID: 3 } as const;

export type DiceStep = ActivityDiceTaskRow & { state: Claim; current: number };

/** The tasks for dice and how each stands, as lists show them. */
export const diceSteps = (log: string | undefined, recharge: number, liveness: number): DiceStep[] => {
  const taken = readIds(log);
  return shownOrder(
    Object.values(modelData.getActivityDiceTasks()).map(row => {
      const current = { [DiceTask.LIVENESS]: liveness, [DiceTask.PAID]: recharge }[row.type] ?? 1;
      const needed = row.type === DiceTask.LOGIN ? 1 : row.needCharge;
      return { ...row, current, state: claimOf(current, needed, taken.includes(row.id)) };
    }),
  );
};
