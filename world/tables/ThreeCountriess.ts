/*
 * Puts two kinds of rows into one table: type 1 is drawn by weight and has no points, type 2 opens
 * at its points and has no weight. The weights of the prizes add up to 450, so a weight of 5 is
 * one part in 90.
 */
import type { ThreeCountriesRow } from '~/data/rows';
import { items, table } from './kit';

/** Twelve prizes and how often each is drawn, then five boxes and the points that open them. */
const prizes: readonly (readonly [id: number, count: number, weight: number])[] = [
  [20_014, 1, 5],
  [20_102, 10, 50],
  [10_001, 100_000, 80],
  [20_016, 3, 40],
  [20_052, 1, 5],
  [20_112, 20, 60],
  [10_004, 50_000, 80],
  [10_002, 1888, 5],
  [20_015, 3, 40],
  [20_104, 1, 30],
  [20_106, 1, 15],
  [20_114, 2, 40],
];
/**
 * Points rise from box to box.
 */
const boxes: readonly (readonly [points: number, reward: string])[] = [
  [500, items([20_102, 10], [10_001, 50_000])],
  [1000, items([20_016, 3], [20_112, 20])],
  [2000, items([20_015, 5], [20_114, 3])],
  [3500, items([20_106, 2], [10_002, 500])],
  [5000, items([20_014, 1], [20_052, 1])],
];

/**
 * Boxes start at id 13, right after the twelve prizes; a thirteenth prize would take the same id
 * unless this start moves too.
 */
export default table<ThreeCountriesRow>([
  ...prizes.map(([id, count, weight], i) => ({
    id: i + 1,
    type: 1,
    scorc: 0,
    weight,
    reward: items([id, count]),
  })),
  ...boxes.map(([scorc, reward], i) => ({ id: 13 + i, type: 2, scorc, weight: 0, reward })),
]);
