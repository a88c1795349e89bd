import type { MamonActivityRow } from '~/data/rows';
import { table } from './kit';

/** Rolls for diamonds, one after the other: cost, the most that it brings, and what must have been paid. */
const rolls = [
  [100, 288, 0],
  [200, 588, 0],
  [300, 888, 30],
  [500, 1588, 98],
  [800, 2588, 198],
  [1500, 4888, 328],
  [3000, 9888, 648],
  [5000, 18_888, 1000],
  [10_000, 38_888, 2000],
  [20_000, 88_888, 5000],
] as const;

export default table<MamonActivityRow>(
  rolls.map(([cost, maxReward, needCharge], i) => ({ id: i + 1, cost, maxReward, needCharge })),
);
