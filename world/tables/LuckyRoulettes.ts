/*
 * Builds one table out of two prize wheels and a ladder of point rewards, told apart by type 1, 2
 * and 3. The ids of each part start in a thousand of their own, so the parts can grow without
 * meeting.
 */
import type { LuckyRouletteRow } from '~/data/rows';
import { items, table, things } from './kit';

/**
 * The weights of each wheel add up to 100, fractions such as 0.2 included; raising one means
 * lowering another to keep that sum.
 */
type Prize = readonly [id: number, count: number, weight: number];

/** Twelve places each: the wheel of fortune, and the great one. Coins for its own shop are among them. */
const normal: readonly Prize[] = [
  [10_002, 188, 3],
  [10_013, 5, 20],
  [10_001, 50_000, 15],
  [20_016, 1, 8],
  [20_112, 5, 12],
  [10_013, 10, 8],
  [20_015, 1, 8],
  [10_004, 20_000, 15],
  [20_102, 3, 8],
  [20_014, 1, 0.2],
  [20_104, 1, 2],
  [20_030, 1, 0.8],
];
const great: readonly Prize[] = [
  [10_002, 888, 3],
  [10_013, 30, 20],
  [10_001, 200_000, 12],
  [20_016, 3, 10],
  [20_112, 20, 12],
  [10_013, 60, 8],
  [20_015, 3, 10],
  [20_114, 2, 10],
  [20_102, 10, 8],
  [20_014, 1, 1],
  [20_106, 1, 4],
  [20_052, 1, 2],
];
const places = (type: number, before: number, prizes: readonly Prize[]): LuckyRouletteRow[] =>
  prizes.map(([id, count, weight], i) => ({
    id: before + i + 1,
    type,
    weight,
    reward: things([2, id, count]),
  }));

/** Rewards for points: what each asks for. */
const rewards: readonly (readonly [points: number, reward: string])[] = [
  [1000, items([20_102, 5], [10_001, 50_000])],
  [3000, items([20_016, 2], [20_112, 20])],
  [8000, items([20_015, 5], [20_114, 3])],
  [15_000, items([20_106, 2], [10_002, 300])],
  [30_000, items([20_052, 1], [20_102, 30])],
  [60_000, items([20_014, 1], [10_002, 1000])],
];

/**
 * In rows of type 3 the weight column holds the points asked for, not a chance: id 3001 carries
 * 1000.
 */
export default table<LuckyRouletteRow>([
  ...places(1, 1000, normal),
  ...places(2, 2000, great),
  ...rewards.map(([weight, reward], i) => ({ id: 3001 + i, type: 3, weight, reward })),
]);
