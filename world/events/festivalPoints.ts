import modelData from '~/data/modelData';
import type { Player } from '../player';
import { notesOf } from './notes';
import { type Period, setOf } from './schedule';

/** The run of the festival's tables that a period has. */
export const runOfFestival = (period: Period): number =>
  period.param ||
  setOf(
    period,
    Object.values(modelData.data?.CrossActivitys ?? {}).map(({ id }) => id),
  );

/** Points of a player in the festival: those of the tasks that he has claimed. */
export const festivalPoints = (me: Player, period: Period): number =>
  notesOf(me, period).taken.reduce(
    (sum, id) => sum + (modelData.getCrossActivityPriceTask(id)?.score ?? 0),
    0,
  );
