import type { GambleRow } from '~/data/rows';
import { items, table } from './kit';

/** A prize: thing and count, how often it is there for all players together, and its chance in a hundredth of a percent. */
type Prize = readonly [id: number, count: number, stock: number, weight: number];

export const runs = (prizes: readonly (readonly Prize[])[], rest: string) =>
  table<GambleRow>(
    prizes.map((list, i) => ({
      id: i + 1,
      date: i + 1,
      bigShow: list.map(([id, count]) => items([id, count])).join('|'),
      stock: list.map(prize => prize[2]),
      weight: list.map(prize => prize[3]),
      rest,
    })),
  );

/** Prizes of the jackpot: eight places. */
export default runs(
  [
    [
      [22, 1, 1, 5],
      [31_701, 1, 2, 10],
      [10_002, 8888, 3, 20],
      [20_014, 1, 10, 50],
      [20_052, 1, 10, 65],
      [20_106, 2, 60, 350],
      [20_016, 10, 100, 500],
      [20_102, 20, 200, 1000],
    ],
    [
      [24, 1, 1, 5],
      [80_707, 1, 2, 10],
      [10_002, 8888, 3, 20],
      [20_014, 1, 10, 50],
      [60_009, 1, 10, 65],
      [20_115, 5, 60, 350],
      [20_015, 10, 100, 500],
      [20_155, 50, 200, 1000],
    ],
  ],
  items([10_001, 20_000], [10_004, 10_000], [20_112, 5], [20_104, 1]),
);
