import type { ScoreArenaScoreRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

const scores = [30, 100, 200, 300, 500, 800, 1200, 1800, 2500, 3500];

/** What points of a season give, each once. */
export default table<ScoreArenaScoreRow>(
  scores.map((needScore, i) => ({
    id: i + 1,
    needScore,
    rewards: items([DIAMONDS, 20 + 10 * i], [10_020, 50 + 50 * i], [20_112, 2 + 2 * i]),
  })),
);
