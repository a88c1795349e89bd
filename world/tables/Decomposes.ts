import type { DecomposeRow } from '~/data/rows';
import { COINS, items, range, table } from './kit';

/** Fees by kind of thing (heroes 4, equipment 3, runes 5, relics 9, dragon balls 12, magic weapons 13) and star. */
export default table<DecomposeRow>(
  [3, 4, 5, 9, 12, 13].flatMap(type =>
    range(2, 7).map(star => ({ id: 10 * type + star, type, star, cost: items([COINS, 1000 * 2 ** star]) })),
  ),
);
