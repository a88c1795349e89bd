/** A moment of a light that runs round: what is lit from then on, nothing, or everything. */
export interface Beat {
  /** Seconds from the beginning. */
  time: number;
  lit?: number | 'all';
}

/** So many steps, one after `every` seconds each. */
export interface Pace {
  every: number;
  steps: number;
}

/** A light that runs on from place to place round `count` of them, ever at the next pace. */
export function runBeats(count: number, paces: readonly Pace[], from = 0): Beat[] {
  const beats: Beat[] = [];
  let time = 0;
  for (const { every, steps } of paces) {
    for (let step = 0; step < steps; step++) {
      time += every;
      beats.push({ time, lit: (from + beats.length) % count });
    }
  }
  return beats;
}

/** Steps from one place on until the light stands on another; a full round to the same one. */
export const stepsTo = (count: number, from: number, to: number): number => ((to - from + count) % count) + 1;
