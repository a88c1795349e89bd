import { midnight } from '~/data/kit/days';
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
/** So many of the world's people are as new as a newcomer: the weakest of his server. */
const COMPANY = 9;
/** What the keenest of them does, beside what the first place asks for. */
const KEENEST = 1.25;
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

/** Who takes part in a day: roles of the same age, and the world's people who are no further than they. */
function rivals(players: readonly Player[], { beginTime, round, turn }: Period, world: World): Player[] {
  const opened = midnight(beginTime, -turn);
  // Opened by hand it is for all roles
  const isPlanned = round - turn === opened;
  const roles = players.filter(
    one => one.own.login && (!isPlanned || midnight(world.opened(one)) === opened),
  );
  const folk = players.filter(({ own }) => !own.login).sort((a, b) => a.capacity - b.capacity);
  return [...roles, ...folk.slice(0, COMPANY)];
}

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
    most: KEENEST * rowsOf(day)[0]!.minValue,
    step: logicType === SPENDING ? 10 : 1,
    stands,
    among: rivals,
    mail: 62,
  };
}

/** The places of a day as a player sees them: who has none of his own counts as unranked. */
function openRank(me: Player, asked: number, world: World) {
  const period = periodOf(world, CONTESTS, me) ?? refuse(CLOSED);
  const days = 1 + dayOf(world, period).turn;
  const type = asked || days;
  if (!(type >= 1 && type <= days) || !rowsOf(type).length) refuse(CLOSED);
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
  if (!rowsOf(1 + day.turn).length) return;
  const ranking = rankingOf(1 + day.turn);
  const ours = rivals(world.players(), day, world).filter(({ own }) => own.login && ranking.stands);
  for (const { userId } of ours)
    world.edit(userId, me => {
      kept(me, day).score = ranking.score(me, day);
    });
  payRanks(world, ranking, day);
}
