import type { RankVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Player } from '../player';
import { sendLetter } from '../shared/letters';
import { chanceOf, moments } from '../shared/moments';
import type { World } from '../world';
import type { Period } from './schedule';

/**
 * Rankings of events: who pays or spends most. The others take part by the clock, one's own deed moves one's place, and
 * when the period is over the prizes come by letter, also to who is away.
 */

/** The prize of one place, or of all from one to another. */
export interface Place {
  first: number;
  last?: number;
  /** The least that gets it. Who has less takes the next place that he does reach. */
  needs: number;
  rewards: string;
}

export interface Ranking {
  /** Type of the event. */
  type: number;
  score: (me: Player, period: Period) => number;
  /** What is added to that, also for the others, such as what was given by players. */
  more?: (player: Player, period: Period, world: World) => number;
  places: (period: Period) => readonly Place[];
  /** What the keenest of the others has in the end, in steps of so much. */
  most: number;
  step?: number;
  /** What the others have follows from their records, too, instead of from the clock. */
  stands?: boolean;
  /** Everybody takes part, not the player's own server alone. */
  isOpenToAll?: boolean;
  /** Who of a server takes part, where not all do. */
  among?: (players: readonly Player[], period: Period, world: World) => readonly Player[];
  /** The row of `Mails` that brings the prize: its value is the place. */
  mail: number;
}

interface Entry {
  player: Player;
  score: number;
}

const MOST_RANKS = 50;
/** How often each of the others does something for it. */
const OFTEN = 8 * 3600;

/** What one of the world's people has by now. Few are keen. */
function scoreOfOther({ userId }: Player, { most, step = 10 }: Ranking, period: Period, now: number): number {
  const { name, round, beginTime, endTime } = period;
  const id = `${name} ${round} ${userId}`;
  const share = (most * chanceOf(id)() ** 3 * OFTEN) / (endTime - beginTime);
  return moments(id, OFTEN, beginTime, Math.min(now, endTime)).reduce(
    (sum, { chance }) => sum + step * Math.round((share * (0.5 + chance())) / step),
    0,
  );
}

/** Who stands where: with the places that ask for more than anybody has left empty. */
export function placed<E extends { score: number }>(
  entries: readonly E[],
  places: readonly Place[],
): (E & { rank: number })[] {
  const needs = places
    .flatMap(({ first, last = first, needs }) =>
      Array.from({ length: last - first + 1 }, (_, i) => ({ rank: first + i, needs })),
    )
    .sort((a, b) => a.rank - b.rank);
  let next = 0;
  return entries
    .toSorted((a, b) => b.score - a.score)
    .flatMap(entry => {
      while (next < needs.length && needs[next]!.needs > entry.score) next++;
      return next < needs.length ? { ...entry, rank: needs[next++]!.rank } : [];
    });
}

function standings(world: World, ranking: Ranking, period: Period, zone: number, me?: Player) {
  const now = world.seconds();
  const players = world
    .players()
    // A record that is being changed is newer
    .map(player => (player.userId === me?.userId ? me : player))
    .filter(({ userName, own }) => userName && (ranking.isOpenToAll || own.zone === zone));
  const entries = (ranking.among?.(players, period, world) ?? players)
    .map(
      (player): Entry => ({
        player,
        score:
          (player.own.login || ranking.stands
            ? ranking.score(player, period)
            : scoreOfOther(player, ranking, period, now)) + (ranking.more?.(player, period, world) ?? 0),
      }),
    )
    .filter(({ score }) => score > 0);
  return placed(entries, ranking.places(period));
}

/** The ranking as a player sees it. */
export function ranksFor(
  me: Player,
  ranking: Ranking,
  period: Period,
  world: World,
): { myScore: number; myRank: number; rankList: RankVo[] } {
  const all = standings(world, ranking, period, me.own.zone, me);
  return {
    myScore: ranking.score(me, period) + (ranking.more?.(me, period, world) ?? 0),
    myRank: all.find(({ player }) => player.userId === me.userId)?.rank ?? 0,
    rankList: all
      .slice(0, MOST_RANKS)
      .map(({ player, score, rank }) => ({ ...cardOf('RankVo', player, world), rank, rankValue: score })),
  };
}

/** Who holds the first place of a ranking for all servers. */
export const firstOf = (world: World, ranking: Ranking, period: Period): Player | undefined =>
  standings(world, ranking, period, 0).find(({ rank }) => rank === 1)?.player;

/** Sends the prizes of a period that is over. */
export function payRanks(world: World, ranking: Ranking, period: Period): void {
  const places = ranking.places(period);
  const players = world.players().filter(({ own }) => own.login);
  const zones = ranking.isOpenToAll ? [0] : [...new Set(players.map(({ own }) => own.zone))];
  for (const zone of zones)
    for (const { player, rank } of standings(world, ranking, period, zone)) {
      if (!player.own.login) continue;
      const { rewards } = places.find(({ first, last = first }) => rank >= first && rank <= last)!;
      sendLetter(world, player.userId, {
        mail: ranking.mail,
        values: [rank],
        rewards,
        time: Math.min(period.endTime, world.seconds()),
      });
    }
}
