/** The week of the peak battle. Game and world read it off one moment, its base time. Times in seconds. */

/** How long each part of the week lasts, in their order. The last one ends with the week. */
export const parts = {
  /** The last season is settled. */
  rest: 3600,
  score: 428_400,
  last32: 47_110,
  last16: 14_410,
  last8: 14_410,
  last4: 57_610,
  last2: 28_810,
  over: 0,
} as const;

export type Part = keyof typeof parts;

/** So many players are left before each round of the knock-out. */
export const ROUNDS = [32, 16, 8, 4, 2] as const;
export type Left = (typeof ROUNDS)[number];

/** Stages of the season, as all panels and the contest hub know them. */
export const Stage = { BEFORE: 0, SCORE: 1, KNOCKOUT: 2 } as const;
/** In place of a round, once the final was fought. */
export const OVER = 1;

const names = Object.keys(parts) as Part[];

/** When a part of the week ends. */
export function endOf(groupTime: number, part: Part): number {
  const passed = names.slice(0, names.indexOf(part) + 1);
  return groupTime + passed.reduce((sum, name) => sum + parts[name], 0);
}

/** The moment at which the bouts of a round are decided; 0 when no round is left. */
export const decidedAt = (groupTime: number, left: number): number =>
  ROUNDS.includes(left as Left) ? endOf(groupTime, `last${left as Left}`) : 0;

/** Rounds are numbered from 1; 0 when none is left. */
export const roundOf = (left: number): number => ROUNDS.indexOf(left as Left) + 1;

/** The stage at a moment and, in the knock-out, how many players are left. Each limit belongs to what it begins. */
export function stageAt(groupTime: number, now: number): { status: number; peakStatus?: number } {
  if (now < endOf(groupTime, 'rest')) return { status: Stage.BEFORE };
  if (now < endOf(groupTime, 'score')) return { status: Stage.SCORE };
  const peakStatus = ROUNDS.find(left => now < decidedAt(groupTime, left)) ?? OVER;
  return { status: Stage.KNOCKOUT, peakStatus };
}
