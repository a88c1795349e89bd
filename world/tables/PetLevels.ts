import type { PetLevelRow } from '~/data/rows';
import { neat, range, table } from './kit';

/** Experience from the level below, by quality grade. */
export default table<PetLevelRow>(
  [4, 5, 6, 7].flatMap(star =>
    range(1, 200).map(level => ({
      id: 1000 * star + level,
      star,
      level,
      levelUpExp: level === 1 ? 0 : neat(20 * (star - 3) * level ** 1.6),
    })),
  ),
);
