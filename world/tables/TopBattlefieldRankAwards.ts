/*
 * Joins three sorts of awards in one table: types 1 and 2 go by the place reached, type 3 by the
 * number of battles fought in a day. Rows for places have no `needTimes`, and rows for battles
 * have an empty `ranking`.
 */
import type { TopBattlefieldRankAwardRow } from '~/data/rows';
import { COINS, DIAMONDS, items, table } from './kit';

const TICKET = 20_016;
/**
 * What the `stones` column of the places counts.
 */
const BREACH = 20_102;

/** What the places of the score stage earn, then those of the knock-out. */
const places: [type: number, ranking: string, diamonds: number, tickets: number, stones: number][] = [
  [1, '1', 800, 10, 60],
  [1, '2', 600, 8, 50],
  [1, '3', 500, 7, 45],
  [1, '4:10', 400, 6, 40],
  [1, '11:32', 300, 5, 30],
  [1, '33:100', 150, 3, 20],
  [1, '101:-', 80, 1, 10],
  [2, '1', 2000, 20, 120],
  [2, '2', 1500, 15, 100],
  [2, '3:4', 1000, 12, 80],
  [2, '5:8', 700, 9, 60],
  [2, '9:16', 500, 7, 45],
  [2, '17:32', 300, 5, 30],
];

/** Battles of a day, and what they bring. */
const tasks: [needTimes: number, id: number, count: number][] = [
  [1, COINS, 50_000],
  [3, BREACH, 5],
  [5, DIAMONDS, 50],
  [8, TICKET, 2],
  [12, DIAMONDS, 100],
];

/**
 * Places take ids 1 to 13 and battles 101 to 105, so up to a hundred places fit before the two
 * would meet. A ranking is one place or a span such as `4:10`, and `101:-` has no end.
 */
export default table<TopBattlefieldRankAwardRow>([
  ...places.map(([type, ranking, diamonds, tickets, stones], i) => ({
    id: i + 1,
    type,
    ranking,
    award: items([DIAMONDS, diamonds], [TICKET, tickets], [BREACH, stones]),
  })),
  ...tasks.map(([needTimes, id, count], i) => ({
    id: 101 + i,
    type: 3,
    ranking: '',
    award: items([id, count]),
    needTimes,
  })),
]);
