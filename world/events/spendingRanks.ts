/*
 * Describes two rankings, by diamonds spent and by money paid, and leaves the ranking itself to
 * `ranksFor` and `payRanks`. The period picks one group of table rows, which become the places
 * with their needs and rewards. The handlers and the prizes at the end use the same two
 * descriptions, so they agree on the places.
 */
import { amountOf } from '~/data/kit/money';
import modelData from '~/data/modelData';
import type { SpendingRankRow } from '~/data/rows';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import type { World } from '../world';
import { paidIn, rankedSpending } from './ledger';
import { type Place, payRanks, type Ranking, ranksFor } from './ranking';
import { type Period, periodOf, runningPeriod, setOf } from './schedule';

/** Who spends most, and who pays most: two rankings of a server. */

const CONSUME = 35;
const RECHARGE = 62;

const groupOf = (rows: readonly SpendingRankRow[], period: Period): number =>
  setOf(
    period,
    rows.map(({ groupId }) => groupId),
  );

/**
 * Takes the whole table, since the group is chosen from all its rows. A `ranking` of [4, 10] gives
 * first 4 and last 10; [1] leaves last undefined.
 */
const placesOf = (rows: readonly SpendingRankRow[], period: Period): Place[] =>
  rows
    .filter(({ groupId }) => groupId === groupOf(rows, period))
    .map(({ ranking: [first = 0, last], minNeed: needs, award: rewards }) => ({
      first,
      last,
      needs,
      rewards,
    }));

/**
 * Read at each call, not at import; without data the list is empty.
 */
const consumeRows = () => Object.values(modelData.data?.ConsumeRanks ?? {});
const rechargeRows = () => Object.values(modelData.data?.RechargeRanks ?? {});

const consumeRank: Ranking = {
  type: CONSUME,
  score: rankedSpending,
  places: period => placesOf(consumeRows(), period),
  most: 120_000,
  mail: 60,
};

/** How many diamonds the first place takes just now. */
export function firstSpends(me: Player, world: World): number {
  const period = periodOf(world, CONSUME);
  if (!period) return 0;
  const [first] = ranksFor(me, consumeRank, period, world).rankList;
  // An amount below the first place's need doesn't win it: with a leader at 3000 and a need of
  // 5000, this gives 5000.
  return Math.max(first?.rankValue ?? 0, placesOf(consumeRows(), period)[0]?.needs ?? 0);
}

const rechargeRank: Ranking = {
  type: RECHARGE,
  score: paidIn,
  places: period => placesOf(rechargeRows(), period),
  // A getter, so the amount is worked out when it is read, not when the module loads.
  get most() {
    return amountOf(1200);
  },
  get step() {
    return amountOf(6);
  },
  mail: 61,
};

export const spendingRanks: Handlers = {
  getConsumeRankActivityInfo(me, _, world) {
    const period = runningPeriod(world, CONSUME);
    const { myScore: consumeSum, ...ranks } = ranksFor(me, consumeRank, period, world);
    // The group comes from the same rows and period as the places, so the two match.
    return { groupId: groupOf(consumeRows(), period), consumeSum, ...ranks };
  },

  getRechargeRankActivityInfo(me, _, world) {
    const period = runningPeriod(world, RECHARGE);
    const { myScore: rechargeSum, ...ranks } = ranksFor(me, rechargeRank, period, world);
    return { groupId: groupOf(rechargeRows(), period), rechargeSum, ...ranks };
  },
};

/** When the event is over. */
export const spendingPrizes = Object.fromEntries(
  [consumeRank, rechargeRank].map(ranking => [
    ranking.type,
    (...[world, period]: [Parameters<typeof payRanks>[0], Period]) => payRanks(world, ranking, period),
  ]),
);
