/*
 * The three ways to donate to a legion, one paid in coins and two in diamonds; the dearest has vip
 * 3.
 */
import type { CorpsDonateRow } from '~/data/rows';
import { COINS, DIAMONDS, table } from './kit';

export default table<CorpsDonateRow>([
  { id: 1, vip: 0, exp: 10, grade: 2, contribution: 50, cost: `2_${COINS}_20000` },
  { id: 2, vip: 0, exp: 50, grade: 5, contribution: 150, cost: `2_${DIAMONDS}_50` },
  { id: 3, vip: 3, exp: 200, grade: 10, contribution: 500, cost: `2_${DIAMONDS}_200` },
]);
