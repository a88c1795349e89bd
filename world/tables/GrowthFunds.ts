import type { GrowthFundRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

/** What comes back at every tenth level from 20 on: several times the price in all. */
const diamonds = [200, 300, 400, 500, 600, 800, 1000];

export default table<GrowthFundRow>(
  diamonds.map((num, i) => ({ id: i + 1, needLevel: 20 + 10 * i, rewards: items([DIAMONDS, num]) })),
);
