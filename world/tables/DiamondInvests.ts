import type { DiamondInvestRow } from '~/data/rows';
import { DIAMONDS, range, table, things } from './kit';

const DAYS = 10;
const SHARE = 10_000;
/** What is left of a day's share afterwards. */
const LATER = 0.7;

/** What an investment brings back, day by day: twice as much in all. */
export default table<DiamondInvestRow>(
  range(1, DAYS).map(id => ({
    id,
    nowReward: things([2, DIAMONDS, SHARE]),
    oldReward: things([2, DIAMONDS, SHARE * LATER]),
  })),
);
