import { Award } from '~/contests/leagues/rules';
import FightType from '~/data/enums/FightType';
import { holds } from '~/data/kit/brackets';
import { Claim, ladder, type Rung } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { CoalitionInvadedAwardRow } from '~/data/rows';
import type { RandomSource } from '~/engine/random';
import { fight } from '../battle';
import type { Player } from '../player';
import { sideNow } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';
import { readers, sendLetter, sendUnclaimed } from './letters';
import { chanceOf, moments } from './moments';
import { anyOf } from './odds';
import { type Mode, type Phase, phaseOf, sharedIn, startingAt } from './phases';
import {
  callForHelp,
  join,
  leagueIds,
  leagueOf,
  PER_HOUR,
  playerIn,
  plunder,
  pointsOf,
  type Raid,
  type Raider,
  record,
  total,
} from './raiders';
import { attackersOf, byStrength } from './rivals';

/** Four leagues of servers that raid one another. All of it goes on with the clock, whenever somebody asks. */

export const OPENS = 53;
const HOUR = 3600;
export const LENGTH = 8 * HOUR;
const [TUESDAY, THURSDAY] = [2, 4];
const days = [TUESDAY, THURSDAY].map(day => startingAt(() => ['12:00'], day));

/** Tuesdays and Thursdays from noon until eight in the evening. */
export const leagues: Mode = {
  name: 'leagues',
  round(at) {
    const weeks = days.map(round => round(at));
    return {
      since: Math.max(...weeks.map(({ since }) => since)),
      until: Math.min(...weeks.map(({ until }) => until)),
    };
  },
  phases: () => ({ raid: LENGTH, over: 0 }),
  begins: { over: end },
};

// The world's own people -------------------------------------------------------------------------------------

/** Each league has so many of its best, and of people some levels below the raids, for whoever has just come to them. */
const BEST = 10;
const WEAKER = 5;
const LEVELS_BELOW = 12;
/** Seconds between two raids among them, between two attacks on a player, and between two calls for help. */
const RAIDS = 120;
const HUNT = 2400;
const CALLS = 1200;
/** Until a mate tries to help, and until he tries again. */
const COMES = 300;

function crew(world: World): Player[] {
  const people = world
    .players()
    .filter(({ own }) => !own.login)
    .sort((a, b) => b.capacity - a.capacity);
  const below = (modelData.getFunctionOpen(OPENS)?.finishNum ?? 0) - LEVELS_BELOW;
  return leagueIds.flatMap(league => {
    const ours = people.filter(one => leagueOf(one) === league);
    return [
      ...ours.filter(one => functionOpen(one, OPENS)).slice(0, BEST),
      ...ours.filter(({ level }) => level <= below).slice(0, WEAKER),
    ];
  });
}

const beats = (one: Player, other: Player, chance: RandomSource): boolean =>
  one.capacity * chance() > other.capacity * chance();

interface Deed {
  at: number;
  chance: RandomSource;
  happens: (deed: Deed) => void;
}

/** What they do between two moments, in its order. */
function deeds(world: World, raid: Raid, { round }: Phase, from: number, to: number): Deed[] {
  const people = crew(world).filter(({ userId }) => raid.raiders[userId]);
  const foesOf = (one: Player) => people.filter(other => leagueOf(other) !== leagueOf(one));
  const attack = ({ chance }: Deed) => {
    const one = anyOf(people, chance);
    const other = one && anyOf(foesOf(one), chance);
    if (one && other && beats(one, other, chance)) plunder(world, raid, one, other.userId);
  };
  const hunt =
    (me: Player) =>
    ({ chance }: Deed) => {
      const hunter = anyOf(attackersOf(me, foesOf(me)), chance);
      if (!hunter) return;
      const { fightResult } = fight(FightType.IEAGUEINVADE, sideNow(hunter), sideNow(me), chance);
      if (!fightResult.winResult) plunder(world, raid, hunter, me.userId);
    };
  const call = ({ at, chance }: Deed) => {
    const one = anyOf(
      people.filter(({ userId }) => raid.raiders[userId]!.enemies.length),
      chance,
    );
    const enemy = one && raid.raiders[one.userId]!.enemies.at(-1);
    if (one && enemy) callForHelp(raid, one.userId, enemy, at + COMES * 6);
  };
  const players = Object.keys(raid.raiders).flatMap(id => {
    const player = playerIn(world, id);
    return player?.own.login ? player : [];
  });
  const plan = (name: string, every: number, happens: Deed['happens']) =>
    moments(`${name} ${round}`, every, from, to).map(moment => ({ ...moment, happens }));
  return [
    ...plan('league raid', RAIDS, attack),
    ...plan('league call', CALLS, call),
    ...players.flatMap(me => plan(`league hunt ${me.userId}`, HUNT, hunt(me))),
  ].sort((a, b) => a.at - b.at);
}

/** Mates come to help whoever has asked for it. */
function help(world: World, raid: Raid, to: number): void {
  for (const call of [...raid.calls]) {
    const [by, enemy] = [playerIn(world, call.by), playerIn(world, call.enemy)];
    if (!by || !enemy) raid.calls = raid.calls.filter(one => one !== call);
    if (!by || !enemy || call.comes > to || !raid.calls.includes(call)) continue;
    call.comes = to + COMES;
    const mates = crew(world).filter(
      one => leagueOf(one) === leagueOf(by) && one !== by && raid.raiders[one.userId],
    );
    const chance = chanceOf(`league help ${call.by} ${call.enemy} ${to}`);
    const mate = anyOf(mates, chance);
    if (mate && beats(mate, enemy, chance)) plunder(world, raid, mate, enemy.userId);
  }
}

// The raid ---------------------------------------------------------------------------------------------------

const blankRaid = (seen: number): Raid => ({
  raiders: {},
  calls: [],
  fought: {},
  most: {},
  hours: 0,
  seen,
  isPaid: false,
});

function giveHours(raid: Raid, begun: number, at: number): void {
  for (; begun + HOUR * (raid.hours + 1) <= at; raid.hours++)
    for (const raider of Object.values(raid.raiders)) raider.fixed += PER_HOUR;
}

/** A raid after all that has happened in it. */
export function raidOf(world: World, phase: Phase = phaseOf(world, leagues)): Raid {
  const raid = sharedIn(world, phase, () => blankRaid(phase.begun));
  const to = Math.min(world.seconds(), phase.begun + LENGTH);
  if (raid.isPaid) return raid;
  if (!Object.keys(raid.raiders).length) for (const one of crew(world)) join(world, raid, one);
  if (to > raid.seen) {
    for (const deed of deeds(world, raid, phase, raid.seen, to)) {
      giveHours(raid, phase.begun, deed.at);
      deed.happens(deed);
    }
    giveHours(raid, phase.begun, to);
    raid.seen = to;
    help(world, raid, to);
  }
  record(world, raid);
  return raid;
}

/** A player in the present raid; his first visit brings him into it. */
export function raiderOf(world: World, me: Player, phase: Phase): Raider | undefined {
  const raid = raidOf(world, phase);
  const known = raid.raiders[me.userId];
  if (known || phase.name !== 'raid') return known;
  const raider = join(world, raid, me);
  if (me.own.isRobbed) {
    me.own.isRobbed = false;
    const people = crew(world);
    const foes = byStrength(
      people.filter(one => leagueOf(one) !== leagueOf(me)),
      me.capacity,
    );
    const mate = people.find(one => leagueOf(one) === leagueOf(me));
    if (foes[0]) raider.enemies.push(foes[0].userId);
    if (foes[1] && mate) callForHelp(raid, mate.userId, foes[1].userId, phase.until);
  }
  record(world, raid);
  return raider;
}

/** A player is gone. */
export function leaveRaid(world: World, userId: number): void {
  const raid = world.state.rounds[leagues.name]?.shared as Raid | undefined;
  if (!raid) return;
  delete raid.raiders[userId];
  raid.calls = raid.calls.filter(({ by, enemy }) => by !== userId && enemy !== userId);
  for (const raider of Object.values(raid.raiders))
    raider.enemies = raider.enemies.filter(id => id !== userId);
}

/** All who take part, the most points in front. */
export const ranking = ({ raiders }: Raid): { id: number; points: number }[] =>
  Object.entries(raiders)
    .map(([id, raider]) => ({ id: Number(id), points: pointsOf(raider) }))
    .sort((a, b) => b.points - a.points);

/** The leagues with their points, the first in front; those without any have no rank yet. */
export const standings = (world: World, raid: Raid): { id: number; points: number; rank: number }[] =>
  leagueIds
    .map(id => ({ id, points: total(world, raid, id) }))
    .sort((a, b) => b.points - a.points)
    .map((one, i) => ({ ...one, rank: one.points ? i + 1 : -1 }));

/** What points earn, the player's own and those of his league, with how far he has come and whether he took it. */
export function scoreRewards(raid: Raid, me: Player): Rung<CoalitionInvadedAwardRow>[] {
  const { most = 0, claimed = [] } = raid.raiders[me.userId] ?? {};
  const reached = { [Award.PlayerScore]: most, [Award.LeagueScore]: raid.most[leagueOf(me)] };
  return [Award.PlayerScore, Award.LeagueScore].flatMap(type =>
    ladder(modelData.getLeagueRankByType(type), {
      reached: reached[type],
      needs: row => row.needScore,
      taken: claimed,
    }),
  );
}

const Letters = { PLAYER: 72, LEAGUE: 73, SCORE: 74 };

/** Sends what a player could have claimed. */
function payScore(world: World, raid: Raid, me: Player, time: number): void {
  const left = scoreRewards(raid, me).filter(({ state }) => state === Claim.Ready);
  raid.raiders[me.userId]?.claimed.push(...left.map(({ id }) => id));
  const awards = left.map(({ award }) => award);
  sendUnclaimed(world, me.userId, { mail: Letters.SCORE, time }, awards);
}

/** Eight in the evening: ranks are paid by letter, and so is what nobody has claimed. */
function end(world: World, phase: Phase): void {
  const raid = raidOf(world, phase);
  if (raid.isPaid) return;
  raid.isPaid = true;
  const pay = (id: number, mail: number, type: number, rank: number) => {
    const rewards = modelData
      .getLeagueRankByType(type)
      .find(({ ranking: places }) => holds(places, rank))?.award;
    if (rewards) sendLetter(world, id, { mail, values: [rank], rewards, time: phase.since });
  };
  const ids = new Set(readers(world));
  const places = standings(world, raid);
  ranking(raid).forEach(({ id }, i) => {
    if (!ids.has(id)) return;
    const player = playerIn(world, id)!;
    pay(id, Letters.PLAYER, Award.PlayerRank, i + 1);
    const league = places.find(one => one.id === leagueOf(player));
    if (league) pay(id, Letters.LEAGUE, Award.LeagueRank, league.rank);
    payScore(world, raid, player, phase.since);
  });
}
