/*
 * Joins the server's record of a recharge wheel with the model tables. The record's `date` picks
 * the wheel, whose row supplies the prizes and, through `taskType`, the tasks; `money`, `task` and
 * `turn` then tell what is reached, claimed and won.
 */
import type { activitySpecialTurnInfoBack } from '~/net/messages.generated';
import type { Amount } from '../kit/costs';
import { Claim, claimOf } from '../kit/ladder';
import { hasId, readItems } from '../kit/textLists';
import modelData from '../modelData';
import type { SpecialTurnRow, SpecialTurnTaskRow } from '../rows';
import { chances } from './odds';

/** A wheel for recharging: eight prizes, each won once. Each period has others, and tasks of its own. */

type Told = Partial<activitySpecialTurnInfoBack>;

export const wheels = (): SpecialTurnRow[] => Object.values(modelData.getAllSpecialTurn() ?? {});
const wheelOf = ({ date }: Told) => wheels().find(({ id }) => id === date);

/** The prizes with their chances in percent. */
export function wheelPrizes(
  row: SpecialTurnRow | undefined,
): (Amount & { weight: number; chance: number })[] {
  // Weights pair with rewards by position, and a reward without one counts 0. Weights 1 and 3
  // become chances of 25 and 75.
  const weights = (row?.weight ?? '').split('_').map(Number);
  return chances(readItems(row?.reward).map((thing, i) => ({ ...thing, weight: weights[i] ?? 0 })));
}

/**
 * Sorting is done on the array that `filter` creates, so the model's table keeps its order.
 */
export const tasksIn = (row: SpecialTurnRow | undefined): SpecialTurnTaskRow[] =>
  Object.values(modelData.getAllSpecialTurnTask() ?? {})
    .filter(({ type }) => type === row?.taskType)
    .sort((a, b) => a.order - b.order);

export const prizesTold = (told: Told) => wheelPrizes(wheelOf(told));
export const tasksTold = (told: Told): (SpecialTurnTaskRow & { state: Claim })[] =>
  tasksIn(wheelOf(told)).map(row => ({
    ...row,
    state: claimOf(told.money ?? 0, row.parm, hasId(told.task, row.id)),
  }));
/**
 * `turn` lists the places already won.
 */
export const isWon = ({ turn }: Told, place: number): boolean => hasId(turn, place);
export const hasCoupon = (told: Told): boolean => tasksTold(told).some(({ state }) => state === Claim.Ready);
