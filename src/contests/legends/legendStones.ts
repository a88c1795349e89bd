/**
 * How the stones of the way lie: for each stage, counted from the last one of the difficulty, the stones in the
 * upper line and in the lower one, and which of these carries the stage.
 */
export type Stones = readonly [upper: number, lower: number, marked: number];

const written = [
  '122 321 122 321 343 342 343 322 343 342 321 322 344 343 344 321 122 121 322 121',
  '121 322 344 321 322 121 122 341 322 343 342 321 322 321 122 321 122 321 322 121',
  '121 122 121 342 344 342 321 322 121 344 341 322 321 122 321 322 321 322 321 343',
];

const ways = written.map(way => way.split(' ').map(row => [...row].map(Number) as unknown as Stones));

/** The stones of a row of the map, from 0 at its top. */
export const stonesOf = (difficulty: number, row: number): Stones => ways[difficulty - 1]?.[row] ?? [1, 2, 1];
