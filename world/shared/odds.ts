import type { RandomSource } from '~/engine/random';

/** Grades and their shares, as the rules of a draw tell them. */
export type Odds = readonly (readonly [grade: number, share: number])[];

/** One of a list, each with its share. */
export function oneOf(odds: Odds, chance: RandomSource = Math.random): number {
  let left = chance() * odds.reduce((sum, [, share]) => sum + share, 0);
  for (const [what, share] of odds) {
    left -= share;
    if (left < 0) return what;
  }
  return odds.at(-1)![0];
}

/** One of a list, whichever; none of an empty one. */
export const anyOf = <T>(list: readonly T[], chance: RandomSource = Math.random): T | undefined =>
  list[Math.floor(chance() * list.length)];
