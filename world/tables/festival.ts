import { range } from './kit';

/** What only the festival has, a line for each of its runs: coins for the fair; firecrackers and cannons for the beast. */
export const FAIR_COIN = 20_186;
export const FIRECRACKER = 20_091;
export const CANNON = 20_092;

/** Runs of the festival. */
export const runs = [1, 2] as const;
type Run = (typeof runs)[number];

/** So many of what a run needs most. */
export const supplies = (run: Run, num: number): [id: number, num: number] =>
  run === 1 ? [FAIR_COIN, 5 * num] : [FIRECRACKER, num];

/** Rows for each run. Ids are told apart in all of its tables, for players' records hold them side by side. */
export const forRuns = <R>(first: number, count: number, row: (run: Run, i: number, id: number) => R): R[] =>
  runs.flatMap(run => range(0, count - 1).map(i => row(run, i, first + 50 * (run - 1) + i)));
