/*
 * Makes a reward row for each of places 1 to 10, with amounts that shrink as the place number
 * grows.
 */
import type { WorldBossRankAwardRow } from '~/data/rows';
import { DIAMONDS, items, range, table } from './kit';

const SOULS = 10_009;
/**
 * Amounts count down from this: place 1 gets 1100 of `SOULS` and 200 diamonds, place 10 gets 200
 * and 20.
 */
const PLACES = 10;

/** What the first ten earn besides. */
export default table<WorldBossRankAwardRow>(
  range(1, PLACES).map(id => ({
    id,
    award: items(
      [SOULS, 100 * (PLACES + 2 - id)],
      [DIAMONDS, 20 * (PLACES + 1 - id)],
      [20_016, id > 3 ? 1 : 5 - id],
    ),
    fixReward: '',
  })),
);
