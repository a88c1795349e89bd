import type { RevoltBossAwardRow } from '~/data/rows';
import { COINS, DIAMONDS, items, table } from './kit';

const FEATS = 10_005;

/** Boxes for the bosses that all have killed together. */
export default table<RevoltBossAwardRow>(
  [5, 15, 30, 50, 75, 100].map((num, i) => ({
    id: i + 1,
    num,
    award: items(
      [FEATS, 100 * (i + 1)],
      [DIAMONDS, 20 * (i + 1)],
      [COINS, 50_000 * (i + 1)],
      [20_016, i - 1],
    ),
  })),
);
