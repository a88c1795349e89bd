import type { TalentRewardRow } from '~/data/rows';
import { range, table } from './kit';

/** What a shot multiplies, how often it does, and the heroes that stand for it. The same in all groups of rewards. */
const patterns: readonly (readonly [multiple: number, weight: number, heroIdList: number[]])[] = [
  [3, 45, [13, 20, 4]],
  [6, 10, [4, 5, 11]],
  [8, 8, [1, 2, 3]],
  [10, 8, [2, 3, 18]],
  [15, 8, [6, 7, 10]],
  [20, 6, [10, 12, 14]],
  [25, 5, [17, 19, 21]],
  [60, 4, [21, 21, 23]],
  [80, 3, [15, 15, 16]],
  [100, 2, [9, 9, 24]],
  [120, 1, [22, 22, 22]],
];

export default table<TalentRewardRow>(
  range(1, 5).flatMap(date =>
    patterns.map(([multiple, weight, heroIdList], i) => ({
      id: 100 * date + i + 1,
      date,
      heroIdList,
      multiple,
      weight,
    })),
  ),
);
