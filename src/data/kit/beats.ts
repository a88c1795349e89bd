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

/** When the swinging begins, and its pace; then the end blinks. */
const SWINGS_AT = 0.8;
const STEP = 0.03;
const STEPS = 51;
const BLINKS = 3;
const BLINK = 2 / BLINKS;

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

/** A light that swings to and fro over `count` things in a row, stands on one at the end, and blinks there. */
export function swingBeats(count: number, won: number): Beat[] {
  const there = Array.from({ length: count }, (_, i) => i);
  // Beyond either end nothing is lit for a moment
  const way = [...there, undefined, ...there.toReversed(), undefined];
  const steps = Array.from({ length: STEPS }, (_, step) => ({
    time: SWINGS_AT + STEP * (step + 1),
    lit: way[step % way.length],
  }));
  const end = steps.at(-1)!.time;
  const blinks = Array.from({ length: 2 * BLINKS }, (_, i) => ({
    time: end + (BLINK * (i + 1)) / 2,
    lit: i % 2 ? won : undefined,
  }));
  return [
    { time: 0.3, lit: 0 },
    { time: 0.6, lit: 1 },
    { time: SWINGS_AT },
    ...steps,
    { time: end, lit: won },
    ...blinks,
  ];
}
