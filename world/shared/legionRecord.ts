import type { CorpsFortuneBagLogVo, HeroStageVo } from '~/net/messages.generated';
import type { Giant } from './giants';

/** Monday's midnight before a moment. */
export function weekOf(at: number): number {
  const date = new Date(at * 1000);
  date.setDate(date.getDate() - ((date.getDay() + 6) % 7));
  return date.setHours(0, 0, 0, 0) / 1000;
}

/** A hero on the stage, and who has lent him. */
export type Lent = HeroStageVo & { userId: number };

/** Numbers between which a bag's first guess lies. */
export const WIDEST: [lower: number, upper: number] = [0, 100];

const boss: Giant = { life: 0, most: 0, seen: 0, damage: {} };

/** What a legion's members have done together: `legionDays.ts`. */
export const blankDays = {
  /** The midnight with which the day began, and up to when the members have done their part. */
  day: 0,
  seen: 0,
  /** Who beat each boss first. */
  firsts: [] as number[],
  /** The dungeon's stage, its boss, and who struck hardest on each. */
  stage: 1,
  boss,
  best: [] as number[],
  /** Heroes on the stage, when it paid last, and when somebody called for help. */
  lent: [] as Lent[],
  paid: 0,
  called: 0,
  /** The lucky bags of the week that begins at `week`: which one, between which numbers, its number, all guesses. */
  week: 0,
  waves: 1,
  lowerLimit: WIDEST[0],
  upperLimit: WIDEST[1],
  secret: 0,
  guesses: [] as CorpsFortuneBagLogVo[],
};
export type Days = typeof blankDays;
