import type { GeneralLevelRow } from '~/data/rows';
import { neat, range, stars, table } from './kit';

const HERO_LEVELS = 200;

/** Hero experience from each level to the next; the id is level + 200 × (star − 2). */
export default table<GeneralLevelRow>(
  stars.flatMap(star =>
    range(1, HERO_LEVELS).map(level => ({
      id: level + HERO_LEVELS * (star - 2),
      star,
      level,
      levelUpExp: neat((8 + 1.3 * star) * level ** 2.5),
      tpMax: 100 + 10 * level,
    })),
  ),
);
