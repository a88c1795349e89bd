import { FUND_DAYS } from '~/data/events/superFunds';
import type { SuperFundRow } from '~/data/rows';
import { DIAMONDS, range, table, things } from './kit';

/** Something rare on these days, and diamonds on all others. */
const rare: readonly (readonly [day: number, itemId: number, small: number, large: number])[] = [
  [1, 20_016, 10, 30],
  [7, 20_102, 50, 150],
  [14, 20_103, 10, 35],
  [21, 20_106, 5, 15],
  [30, 20_815, 2, 6],
];
const diamonds = [300, 1000];

/** What the super funds pay: one thing a day. */
export default table<SuperFundRow>(
  diamonds.flatMap((num, fund) =>
    range(1, FUND_DAYS).map(days => {
      const [, itemId, ...counts] = rare.find(([day]) => day === days) ?? [days, DIAMONDS, num, num];
      return {
        id: 100 * (fund + 1) + days,
        type: fund + 1,
        days,
        rewards: things([2, itemId, counts[fund]!]),
        isPreView: itemId === DIAMONDS ? 0 : 1,
      };
    }),
  ),
);
