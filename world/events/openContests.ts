import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import type { World } from '../world';
import { contests } from './contestKinds';
import { notesOf } from './notes';
import { type Place, payRanks, type Ranking, ranksFor } from './ranking';
import { dayOf, type Period, periodOf } from './schedule';

/** The contests of a new server: on each of its first fourteen days who did most of one thing. */

export const CONTESTS = 16;
const CLOSED = -3;
const SPENDING = 7;
/** Beyond the last place of its own, everybody who reaches the least amount has the same prize. */
const REST = 999;

const rowsOf = (day: number) => modelData.getOpenRankInfoByDay(day);

/** The last place that one player holds alone. */
const lastPlace = (day: number): number => Math.max(...rowsOf(day).map(({ rank }) => rank));

const placesOf = (day: number): Place[] => {
  const last = lastPlace(day);
  return rowsOf(day).map(({ rank, minValue: needs, award: rewards }) =>
    rank > 0 ? { first: rank, needs, rewards } : { first: last + 1, last: REST, needs, rewards },
  );
};

/** What a player had when the day was over. */
const kept = (me: Player, { name, turn, round }: Period) =>
  notesOf(me, { name: `${name} ${turn}`, round }, () => ({ score: -1 }));

/** The ranking of a day, from 1. A past one stays as it ended. */
function rankingOf(day: number): Ranking {
  const { logicType } = rowsOf(day)[0]!;
  const { score, stands } = contests[logicType]!;
  return {
    type: CONTESTS,
    score: (me, period) => {
      const ended = stands && me.own.login ? kept(me, period).score : -1;
      return ended >= 0 ? ended : score(me, period);
    },
    places: () => placesOf(day),
    most: 2 * rowsOf(day)[0]!.minValue,
    step: logicType === SPENDING ? 10 : 1,
    stands,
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
  const last = lastPlace(type);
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
export function contestPrizes(world: World, day: Period): void {
  const ranking = rankingOf(1 + day.turn);
  const ours = world.players().filter(({ own }) => own.login && ranking.stands);
  for (const { userId } of ours)
    world.edit(userId, me => {
      kept(me, day).score = ranking.score(me, day);
    });
  payRanks(world, ranking, day);
}
