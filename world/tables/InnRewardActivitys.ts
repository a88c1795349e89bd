import type { InnRewardActivityRow } from '~/data/rows';
import { COINS, DIAMONDS, items, table } from './kit';

/** Draws that each reward asks for. */
const needs = [10, 30, 50, 100, 200, 300];

/** Events for draws, and what they give besides diamonds: tokens for the next heroes, coins for the next gear. */
const rebates: readonly (readonly [
  type: number,
  doing: string,
  gift: (needed: number) => [number, number],
])[] = [
  [45, '召唤英雄', needed => [20_016, needed / 10]],
  [46, '寻宝', needed => [COINS, 5000 * needed]],
];

/** Rewards for drawing heroes and equipment. */
export default table<InnRewardActivityRow>(
  rebates.flatMap(([type, doing, gift]) =>
    needs.map((needTimes, i) => ({
      id: 100 * type + i + 1,
      type,
      needTimes,
      des: `${doing}${needTimes}次`,
      rewards: items([DIAMONDS, 5 * needTimes], gift(needTimes)),
    })),
  ),
);
