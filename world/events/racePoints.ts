import modelData from '~/data/modelData';
import type { Player } from '../player';
import { doneIn } from './ledger';
import { type Period, setOf } from './schedule';

/** What lets a hero's things grow, as the ledger counts it; each theme of the gods race rewards one of them. */
export const Grown = { ENCHANTED: 1001, ENGRAVED: 1002, PATTERN: 1003 } as const;

const POINTS = 10;
const themes: { readonly [theme: number]: number } = {
  1: Grown.ENCHANTED,
  2: Grown.ENGRAVED,
  3: Grown.PATTERN,
};

/** The phase in which a race is: which rows of its tables hold. */
export const phaseOfRace = (period: Period): number =>
  setOf(
    period,
    Object.values(modelData.data?.GodsActivitys ?? {}).map(({ date }) => date),
  );

/** Points of a player in a race. */
export function racePoints(me: Player, period: Period): number {
  const [row] = modelData.getGodsActivityByType(1, phaseOfRace(period));
  return POINTS * doneIn(me, period, themes[row?.activityType ?? 1]!);
}
