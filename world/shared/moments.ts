import { type RandomSource, seeded } from '~/engine/random';

/** Chance that a name decides: the same row of numbers whenever somebody asks, also after a restart. */
export function chanceOf(name: string): RandomSource {
  let seed = 0;
  for (const sign of name) seed = Math.imul(seed ^ sign.codePointAt(0)!, 0x01000193) + 1;
  return seeded(seed);
}

/**
 * When others do something after `from` and up to `to`: once in each span of `every` seconds, at a moment that the name
 * decides. `chance` settles what they do. Nobody has to be there for it, and no timer runs.
 */
export function moments(name: string, every: number, from: number, to: number) {
  const found: { at: number; chance: RandomSource }[] = [];
  for (let span = Math.floor(from / every); span * every <= to; span++) {
    const chance = chanceOf(`${name} ${span}`);
    const at = Math.floor((span + chance()) * every);
    if (at > from && at <= to) found.push({ at, chance });
  }
  return found;
}

/** What somebody does by himself at a moment. */
export interface Doing {
  at: number;
  does: () => void;
}

export const inOrder = (doings: readonly Doing[]): Doing[] => doings.toSorted((a, b) => a.at - b.at);
