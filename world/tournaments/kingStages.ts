import { DAY } from '~/data/kit/days';
import { roundAt } from '../shared/phases';

/**
 * The stages of a season of the king of heroes. In 1 the groups meet for the first time, in 28 their winners, 31 follows
 * the final. The bouts of a stage are decided when it ends.
 */

/** So many are left in each group, and how often they fight before half of them go. */
const levels = [
  { left: 64, rounds: 5 },
  { left: 32, rounds: 5 },
  { left: 16, rounds: 5 },
  { left: 8, rounds: 4 },
  { left: 4, rounds: 4 },
  { left: 2, rounds: 4 },
] as const;

export const GROUPS = 8;
export const PER_GROUP = levels[0].left;

/** The rounds within the groups, from stage 1 on. */
export const rounds = levels.flatMap(({ left, rounds }) =>
  Array.from({ length: rounds }, (_, i) => ({ left, round: i + 1, isLast: i === rounds - 1 })),
);

export const Stage = { QUARTERS: rounds.length + 1, SEMIS: 29, FINAL: 30, OVER: 31 } as const;

const HOUR = 3600;
/** Until the groups are drawn. */
const PAUSE = 600;
/** Hours of a day at which bouts are decided. */
const HOURS = [12, 16, 20];
/** Ends of the stages from 1 on, from the season's first midnight: three bouts a day, then the finals. */
const ends = [
  ...rounds.map((_, i) => (1 + Math.floor(i / HOURS.length)) * DAY + HOURS[i % HOURS.length] * HOUR),
  10 * DAY + 12 * HOUR,
  10 * DAY + 20 * HOUR,
  11 * DAY + 20 * HOUR,
];

/** The stages and their seconds; the last one lasts until the next season. */
export const lengths: Record<string, number> = Object.fromEntries(
  [PAUSE, ...ends, 0].map((end, stage, all) => [stage, Math.max(0, end - (stage ? all[stage - 1] : 0))]),
);

/** From a season's first midnight to its king. */
export const UNTIL_KING = ends.at(-1)!;

/** A season begins with each half of a month. */
export function seasonAt(at: number): { since: number; until: number } {
  const date = new Date(at * 1000);
  const starts = [-1, 0, 1].flatMap(month =>
    [1, 16].map(day => new Date(date.getFullYear(), date.getMonth() + month, day).getTime() / 1000),
  );
  return roundAt(at, starts);
}

/** The bouts that are decided when a stage ends. */
export function boutsOf(stage: number): string {
  const group = rounds[stage - 1];
  if (!group) return ['四分之一决赛', '半决赛', '决赛', '冠军'][stage - Stage.QUARTERS] ?? '';
  const { left, round } = group;
  return `${left > 2 ? `${left}进${left / 2}` : '小组决赛'} 第${round}轮`;
}
