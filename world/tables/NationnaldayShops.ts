import type { NationnaldayShopRow } from '~/data/rows';
import { RACE_TOKEN } from './GodsActivitys';
import { COINS, items, range, table } from './kit';

const RACE = 66;

type Offer = readonly [cost: number, times: number, gives: string];

/** What the race exchanges, by phase: its best thing first. */
const offers = (date: number): readonly Offer[] => [
  [60, 1, items([[20_171, 20_170, 20_106][date - 1]!, 10])],
  [40, 2, items([20_183, 10])],
  [20, 5, items([20_016, 3])],
  [10, 10, items([20_112, 20], [COINS, 100_000])],
  [5, 20, items([20_004, 2])],
];

/** What events exchange for their own tokens. */
export default table<NationnaldayShopRow>(
  range(1, 3).flatMap(date =>
    offers(date).map(([cost, times, itemInfo], i) => ({
      id: 1000 * RACE + 100 * date + i + 1,
      type: RACE,
      date,
      cost: items([RACE_TOKEN, cost]),
      itemInfo,
      times,
      itemshow: offers(date)
        .slice(0, 4)
        .map(([, , gives]) => gives)
        .join(','),
    })),
  ),
);
