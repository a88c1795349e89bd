/*
 * Computes bonuses and costs for 90 levels in each of three types; each third level also gives
 * points, 30 × (1 + 2 + 3) = 180 in all.
 */
import type { MagicTrainRow } from '~/data/rows';
import { COINS, items, neat, range, table } from './kit';

const BOOK = 20161;

/** Research of the school of magic: three tiers, whole bonus by level. */
export default table<MagicTrainRow>(
  [1, 2, 3].flatMap(type =>
    range(1, 90).map(level => {
      // Attack, health and defence all scale from this number.
      const value = neat(20 * type * level ** 1.4, 3);
      return {
        id: 100 * type + level,
        type,
        level,
        atk: value,
        hp: 10 * value,
        douDef: neat(value / 3, 3),
        costItem: items([BOOK, type * (2 + level)], [COINS, 10_000 * type * level]),
        ...(level % 3 === 0 && { point: type }),
      };
    }),
  ),
);
