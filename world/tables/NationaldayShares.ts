import type { NationaldayShareRow } from '~/data/rows';
import { COINS, DIAMONDS, items, range, table } from './kit';
import { HOLIDAY_TOKEN } from './seasons';

/** Each third one stands out. */
const BEST = 3;

/** What the holiday gives for telling friends of it, by how often that was done: three times a day. */
export default table<NationaldayShareRow>(
  range(1, 21).map(id => ({
    id,
    reward:
      id % BEST
        ? items([DIAMONDS, 20], [COINS, 20_000], [HOLIDAY_TOKEN, 2])
        : items([DIAMONDS, 100], [20_016, 1], [HOLIDAY_TOKEN, 5]),
    show: !(id % BEST),
  })),
);
