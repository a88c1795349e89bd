/** Answers a number from 0 up to, but not including, 1. */
export type RandomSource = () => number;

let current: RandomSource = Math.random;

/** The game's one source of chance, so that tests and replays can settle it. */
export function random(): number {
  return current();
}

/** Puts another source behind `random`; without one real chance is back. */
export function useRandom(source: RandomSource = Math.random): void {
  current = source;
}

/** A source that gives the same row of numbers for the same seed (mulberry32). */
export function seeded(seed: number): RandomSource {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
