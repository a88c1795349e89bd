import { canRise, danOf, dans } from '~/contests/integral/dans';
import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { ladderOf, overtake, placeOn } from '../shared/ladders';
import { readers, sendLetter, sendUnclaimed } from '../shared/letters';
import { note } from '../shared/logs';
import { strongest } from '../shared/people';
import { type Mode, type Phase, phaseOf, seasonTimes, startingAt } from '../shared/phases';
import { spendTurns, turnsOf } from '../shared/runs';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { give } from '../things';
import { contestTurns } from '../turns';
import { battle } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

const FUNCTION = 30;
const MONDAY = 1;
const HOUR = 3600;
/** Until Sunday at 21:00. */
const SEASON = (6 * 24 + 11) * HOUR;
const Letters = { SEASON: 30, UNCLAIMED: 33, FALLEN: 34 };
const LOG = 4;
const Lines = { won: 4001, lost: 4002, held: 4003, beaten: 4004 };
/** Rivals that are offered at once, in the player's dan and in the one above. */
const RIVALS = 5;
const RISE_RIVALS = 3;
/** What a fight gives: points of the season and things. */
const gains = {
  rise: { points: 30, things: '10020_80' },
  won: { points: 20, things: '10020_50' },
  lost: { points: 5, things: '10020_15' },
};

/** A contest of all servers in dans, a week long. */
export const integralArena: Mode = {
  name: 'integralArena',
  round: startingAt(() => ['10:00'], MONDAY),
  phases: () => ({ season: SEASON, settling: 0 }),
  begins: {
    settling(world, phase) {
      const places = placesOf(world);
      for (const id of readers(world)) {
        const place = placeOn(places, id);
        const dan = danOf(place)?.dan;
        if (dan)
          sendLetter(world, id, { mail: Letters.SEASON, values: [dan.name, place], rewards: dan.danRewards });
        const left = world.edit(id, me => takeAll(me, phase, place));
        sendUnclaimed(world, id, { mail: Letters.UNCLAIMED, time: phase.since }, left);
      }
    },
  },
};

/**
 * At first the world's people stand there, from the strongest on top down to those who may only just enter: as many as
 * the dans hold.
 */
export const placesOf = (world: World): number[] =>
  ladderOf(world, integralArena.name, () => {
    const people = strongest(world, { folk: true }).filter(one => functionOpen(one, FUNCTION));
    const room = Math.min(people.length, dans().at(-1)?.memberNum ?? 0);
    return Array.from({ length: room }, (_, place) => people[Math.floor((place * people.length) / room)]);
  });

/** The same with the player, if he is one of those: a sample account comes with a place of its own. */
export function contestLadder(world: World, { userId, own }: Player): number[] {
  const places = placesOf(world);
  const { enters } = own.contest;
  if (enters && places.length >= enters && !places.includes(userId))
    move(world, () => places.splice(enters - 1, 0, userId));
  return places;
}

const placeOf = (me: Player, world: World): number => placeOn(contestLadder(world, me), me.userId);

/** What the player has done in this season. */
function seasonOf({ own: { contest } }: Player, { round }: Phase): Player['own']['contest'] {
  if (contest.season !== round)
    Object.assign(contest, { season: round, score: 0, danlog: [], scorelog: [], fights: 0 });
  return contest;
}

const Award = { DAN: 1, POINTS: 2 };

/** What the player has reached and not taken, and the log that notes what he takes. */
function waiting({ own: { contest } }: Player, type: number, place: number) {
  const { score, danlog, scorelog } = contest;
  const reached = {
    [Award.DAN]: dans().filter(({ memberNum }) => place > 0 && place <= memberNum),
    [Award.POINTS]: Object.values(modelData.getAllScoreArenaScores() ?? {}).filter(
      ({ needScore }) => needScore <= score,
    ),
  }[type];
  const log = type === Award.DAN ? danlog : scorelog;
  return { log, rows: (reached ?? []).filter(({ id }) => !log.includes(id)) };
}

/** Notes rewards as taken, and answers what they bring. */
function take({ log, rows }: ReturnType<typeof waiting>): string[] {
  log.push(...rows.map(({ id }) => id));
  return rows.map(({ rewards }) => rewards);
}

function takeAll(me: Player, phase: Phase, place: number): string[] {
  // The points may still be those of an earlier season, which ended while the world stood still
  const ofPoints = take(waiting(me, Award.POINTS, place));
  seasonOf(me, phase);
  return [...ofPoints, ...take(waiting(me, Award.DAN, place))];
}

/**
 * Changes places. Whoever falls out of a dan with that, the loser or somebody behind a newcomer, gets by letter what he had
 * reached there and not taken.
 */
function move(world: World, change: () => void): void {
  const phase = phaseOf(world, integralArena);
  const places = placesOf(world);
  const before = readers(world).map(id => [id, placeOn(places, id)] as const);
  change();
  for (const [id, place] of before) {
    const now = placeOn(places, id);
    if (!danOf(place) || now <= place) continue;
    const lost = world.edit(id, them => {
      seasonOf(them, phase);
      const { log, rows } = waiting(them, Award.DAN, place);
      const still = waiting(them, Award.DAN, now).rows;
      return take({ log, rows: rows.filter(row => !still.includes(row)) });
    });
    const letter = { mail: Letters.FALLEN, values: [danOf(place)!.dan.name], time: world.seconds() };
    sendUnclaimed(world, id, letter, lost);
  }
}

/** The dan in which a place lies; who has none yet is measured with the last ones. */
const levelOf = (place: number, places: readonly number[]): number =>
  danOf(place)?.dan.id ?? danOf(places.length)?.dan.id ?? dans().length;

/** Some of them, in any order. */
const some = (ids: number[], num: number): number[] =>
  ids
    .map(id => ({ id, at: Math.random() }))
    .sort((a, b) => a.at - b.at)
    .slice(0, num)
    .map(({ id }) => id);

const rivals = (ids: number[], world: World) => {
  const places = placesOf(world);
  return {
    rivalList: ids.map(id => ({
      ...cardOf('ArenaPlayerVo', world.state.players[id], world),
      rank: placeOn(places, id),
    })),
  };
};

export const integral: Handlers = {
  getScoreArenaInfo(me, _, world) {
    const phase = phaseOf(world, integralArena);
    const { score, danlog, scorelog, fights } = seasonOf(me, phase);
    const rank = functionOpen(me, FUNCTION) ? placeOf(me, world) : 0;
    const { count, since } = turnsOf(me, contestTurns(), world.seconds());
    const [first] = placesOf(world);
    const { begins, ends } = seasonTimes(phase, SEASON);
    return {
      beginTime: begins,
      endTime: ends,
      rank,
      count,
      lastRevertTime: since,
      firstVo: first ? { ...cardOf('ArenaPlayerVo', world.state.players[first], world), rank: 1 } : undefined,
      danlog: [...danlog],
      scorelog: [...scorelog],
      score,
      fightCount: fights,
      buyCount: me.own.bought.scoreArenaBuyTimes ?? 0,
    };
  },

  /** Others of the player's dan; where they are few, those who follow. */
  getScoreArenaRival(me, _, world) {
    const places = placesOf(world);
    const mine = levelOf(placeOf(me, world), places);
    const others = places.filter(id => id !== me.userId);
    const beside = others.filter(id => levelOf(placeOn(places, id), places) === mine);
    const below = others.filter(id => levelOf(placeOn(places, id), places) > mine).slice(0, RIVALS);
    const chosen = some(beside, RIVALS);
    return rivals([...chosen, ...some(below, RIVALS - chosen.length)], world);
  },

  getScoreArenaRiseRival(me, _, world) {
    const places = placesOf(world);
    const place = placeOf(me, world);
    if (!canRise(place)) refuse();
    const above = places.filter(id => levelOf(placeOn(places, id), places) === levelOf(place, places) - 1);
    return rivals(some(above, RISE_RIVALS), world);
  },

  scoreArenaFight(me, { targetUserId }, world) {
    const phase = phaseOf(world, integralArena);
    const places = placesOf(world);
    const place = placeOf(me, world);
    const theirs = placeOn(places, targetUserId);
    const climb = levelOf(place, places) - levelOf(theirs, places);
    const isOn = phase.name === 'season' && functionOpen(me, FUNCTION);
    if (!isOn || !theirs || targetUserId === me.userId || climb > Number(canRise(place))) refuse();
    const now = world.seconds();
    spendTurns(me, contestTurns(), now);
    const them = world.state.players[targetUserId];
    const record = battle(me, them, FightType.INTEGRAL_POSITION);
    const isWon = record.fightResult.winResult === 0;
    const rises = isWon && (!place || theirs < place);
    if (rises) move(world, () => overtake(places, me.userId, targetUserId));

    const { points, things } = gains[isWon ? (climb > 0 ? 'rise' : 'won') : 'lost'];
    const season = seasonOf(me, phase);
    season.score += points;
    season.fights++;
    count(me, Counts.CONTEST);
    const rank = placeOn(places, me.userId);
    const standing = rank ? `第${rank}名` : '未上榜';
    note(me, LOG, isWon ? Lines.won : Lines.lost, [`6|${them.userName}`, `8|${standing}`], now);
    if (them.own.login)
      world.edit(targetUserId, other => {
        const left = `8|第${placeOn(places, targetUserId)}名`;
        note(other, LOG, isWon ? Lines.beaten : Lines.held, [`6|${me.userName}`, left], now);
      });
    return {
      fightData: { ...record, rewardItemList: give(me, things) },
      rank: rises ? rank : 0,
      score: season.score,
    };
  },

  getScoreArenaReward(me, { type, id }, world) {
    seasonOf(me, phaseOf(world, integralArena));
    const { log, rows } = waiting(me, type, placeOf(me, world));
    const row = rows.find(one => one.id === id) ?? refuse();
    log.push(id);
    return { rewardList: give(me, row.rewards) };
  },
};
