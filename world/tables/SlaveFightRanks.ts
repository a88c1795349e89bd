import type { SlaveFightRankRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

const SCORE = 20_266;
const RANKS = 20;

/** What the lords with the highest scores get at the end of a season, by their ranks. */
export default table<SlaveFightRankRow>(
  Array.from({ length: RANKS }, (_, i) => ({
    id: i + 1,
    award: items(
      [DIAMONDS, i ? 1000 - 40 * i : 1500],
      [SCORE, i ? 2000 - 80 * i : 3000],
      [20_016, i < 3 ? 10 : 5],
    ),
  })),
);
