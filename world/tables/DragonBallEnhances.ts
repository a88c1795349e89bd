/*
 * Gives each dragon ball its levels 1 to 20. The attributes come from the ball's own function in
 * balls, called with a strength that reaches eleven times the base at level 20.
 */
import type { DragonBallEnhanceRow } from '~/data/rows';
import DragonBalls, { balls } from './DragonBalls';
import { COINS, items, range, table, worth } from './kit';

/**
 * The same item that a decomposed ball gives back.
 */
const BREATH = 20184;

/** Levels 1 to 20 of every ball. */
export default table<DragonBallEnhanceRow>(
  Object.values(DragonBalls).flatMap(({ id, star, type }) =>
    range(1, 20).map(level => ({
      id: 100 * id + level,
      xmlId: id,
      enhanceLevel: level,
      attr: balls[type - 1][1](worth(star) * (1 + level / 2)),
      cost: items([COINS, 20_000 * level], [BREATH, 2 * level]),
      needSameNum: level % 5 === 0 ? 2 : 1,
    })),
  ),
);
