/** A moment of a light that runs round: what is lit from then on, nothing, or everything. */
export interface Beat {
  /** Seconds from the beginning. */
  time: number;
  lit?: number | 'all';
  /** Now it has shown the result of that number, from 0. */
  shown?: number;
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

/** How a light runs to its results: first a few slow steps, then quick ones, then the pace at which it looks for each. */
const START = { every: 0.4, steps: 4 };
const QUICK = 0.03;
const ROUNDS = 4;
const SEEK = 0.08;
/** It blinks so many times at each, for a second. */
const BLINKS_THERE = 3;

/**
 * A light that runs round `count` places and on from result to result; it blinks at each. A result that is no place has
 * nothing to play.
 */
export function resultBeats(count: number, results: readonly number[]): Beat[] {
  if (!results.every(place => place >= 0 && place < count)) return [];
  const beats = runBeats(count, [START, { every: QUICK, steps: ROUNDS * count - START.steps }]);
  let from = 0;
  results.forEach((place, shown) => {
    const start = beats.at(-1)!.time;
    const way = runBeats(count, [{ every: SEEK, steps: stepsTo(count, from, place) }], from);
    beats.push(...way.map(beat => ({ ...beat, time: start + beat.time })));
    const there = beats.at(-1)!.time;
    for (let half = 1; half < 2 * BLINKS_THERE; half++)
      beats.push({ time: there + half / (2 * BLINKS_THERE), lit: half % 2 ? undefined : place });
    beats.push({ time: there + 1, shown });
    from = (place + 1) % count;
  });
  return beats;
}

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

/** All places are lit for a moment; then a light passes each once, and runs on to the one that was won. There it stays. */
const ALL_LIT = 0.3;
const LAP = 0.12;
const ON = 0.13;
const THERE = 0.4;

/** The light of a wheel with `count` places. A prize that is no place has nothing to play. */
export function lapBeats(count: number, won: number): Beat[] {
  if (!(won >= 0 && won < count)) return [];
  const way = runBeats(count, [
    { every: LAP, steps: count },
    { every: ON, steps: won + 1 },
  ]);
  const beats: Beat[] = [
    { time: 0, lit: 'all' },
    ...way.map(beat => ({ ...beat, time: beat.time + ALL_LIT })),
  ];
  return [...beats, { time: beats.at(-1)!.time + THERE, lit: won }];
}
