/*
 * Lists what can be bought with event tokens, as one block of rows for the holiday and one for
 * each of the three race phases. Both blocks take their offers from short lists, and a row's id
 * comes from its type and its place there. Every row also repeats the first four goods of its list
 * in itemshow.
 */
import type { NationnaldayShopRow } from '~/data/rows';
import { RACE_TOKEN } from './GodsActivitys';
import { COINS, items, range, table } from './kit';
import { HOLIDAY_TOKEN } from './seasons';

/**
 * Serves as the row type and as the thousands of the id: the third offer of phase 2 gets 66203.
 */
const RACE = 66;
const HOLIDAY = 78;

/**
 * Reordering a list of offers changes ids and what itemshow displays.
 */
type Offer = readonly [cost: number, times: number, gives: string];

/** What the race exchanges, by phase: its best thing first. */
const offers = (date: number): readonly Offer[] => [
  [60, 1, items([[20_171, 20_170, 20_106][date - 1]!, 10])],
  [40, 2, items([20_183, 10])],
  [20, 5, items([20_016, 3])],
  [10, 10, items([20_112, 20], [COINS, 100_000])],
  [5, 20, items([20_004, 2])],
];

/** What the holiday exchanges: its best thing first. */
const holidayOffers: readonly Offer[] = [
  [120, 1, items([20_926, 1])],
  [80, 1, items([20_923, 1])],
  [50, 2, items([20_924, 1])],
  [30, 3, items([20_921, 1])],
  [20, 5, items([20_016, 3])],
  [10, 10, items([20_235, 2])],
  [5, 20, items([COINS, 100_000])],
];

/** What events exchange for their own tokens. */
export default table<NationnaldayShopRow>([
  ...holidayOffers.map(([cost, times, itemInfo], i) => ({
    id: 1000 * HOLIDAY + i + 1,
    type: HOLIDAY,
    date: 0,
    cost: items([HOLIDAY_TOKEN, cost]),
    itemInfo,
    times,
    itemshow: holidayOffers
      .slice(0, 4)
      .map(([, , gives]) => gives)
      .join(','),
  })),
  ...range(1, 3).flatMap(date =>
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
]);
