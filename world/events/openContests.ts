import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { contestOf } from '../tables/OpenRankNamess';
import type { World } from '../world';
import { doneIn, spentIn } from './ledger';
import { type Place, payRanks, type Ranking, ranksFor } from './ranking';
import { dayOf, type Period, periodOf } from './schedule';

/** The contests of a new server: on each of its first fourteen days who did most of one thing. */

export const CONTESTS = 16;
const CLOSED = -3;
/** Beyond the last place of its own, everybody who reaches the least amount has the same prize. */
const REST = 999;

const rowsOf = (day: number) => modelData.getOpenRankInfoByDay(day);

const placesOf = (day: number): Place[] => {
  const last = Math.max(...rowsOf(day).map(({ rank }) => rank));
  return rowsOf(day).map(({ rank, minValue: needs, award: rewards }) =>
    rank > 0 ? { first: rank, needs, rewards } : { first: last + 1, last: REST, needs, rewards },
  );
};

/** The ranking of a day, from 1. */
function rankingOf(day: number): Ranking {
  const { counts, most, step } = contestOf(day);
  return {
    type: CONTESTS,
    score: (me, period) => (counts === 'spent' ? spentIn(me, period) : doneIn(me, period, counts)),
    places: () => placesOf(day),
    most,
    step,
    mail: 62,
  };
}

/** The places of a day as a player sees them: who has none of his own counts as unranked. */
function openRank(me: Player, asked: number, world: World) {
  const period = periodOf(world, CONTESTS) ?? refuse(CLOSED);
  const days = 1 + dayOf(world, period).turn;
  const type = asked || days;
  if (!(type >= 1 && type <= days)) refuse(CLOSED);
  const { myScore, myRank, rankList } = ranksFor(me, rankingOf(type), dayOf(world, period, type - 1), world);
  const last = Math.max(...rowsOf(type).map(({ rank }) => rank));
  const told = (rank: number) => (rank > last ? 0 : rank);
  return {
    days,
    type,
    myRankVo: { rank: told(myRank), rankValue: myScore, userId: me.userId, name: me.userName },
    rankList: rankList.map(entry => ({ ...entry, rank: told(entry.rank) })),
  };
}

export const openContests: Handlers = {
  getOpenRank: (me, { type }, world) => openRank(me, type, world),
};

/** When a day is over. */
export const contestPrizes = (world: World, day: Period): void =>
  payRanks(world, rankingOf(1 + day.turn), day);
