import type { Player } from '../player';
import { inhabited } from '../servers';
import type { World } from '../world';
import { ladderFor } from './arena';
import { placeOn } from './ladders';
import { keepNewest } from './logs';

/** Players who raid one another's leagues: their points, and whom they have to pay back. */

/** Somebody who takes part. */
export interface Raider {
  /** Points that others can take away, and those that are safe. */
  flow: number;
  fixed: number;
  plundered: number;
  /** The most points that he ever had in this raid. */
  most: number;
  /** Rewards taken. */
  claimed: number[];
  /** Who has beaten him and was not paid back yet. */
  enemies: number[];
  /** Revenges and helps so far. */
  revenges: number;
  helps: number;
}

export interface Raid {
  raiders: Record<number, Raider>;
  /** Who asks the league for help against whom. One of the world's own people tries it at `comes`. */
  calls: { by: number; enemy: number; comes: number }[];
  /** When a player has fought another last: "one other". */
  fought: Record<string, number>;
  /** The most points of each league. */
  most: Record<number, number>;
  /** Hours for which points have been given. */
  hours: number;
  /** Up to when all this has happened. */
  seen: number;
  isPaid: boolean;
}

export const leagueIds = inhabited.map((_, i) => i + 1);
/** The server of each league. */
export const serverOf = (league: number): number => inhabited[league - 1] ?? 0;
/** The league of a player's server; 0 for one that takes no part. */
export const leagueOf = ({ own }: Player): number => inhabited.indexOf(own.zone as never) + 1;

export const playerIn = (world: World, id: number | string): Player | undefined =>
  world.state.players[Number(id)];

/** Whether somebody is of a league; who is gone is of none. */
export function isOf(world: World, id: number | string, league: number): boolean {
  const player = playerIn(world, id);
  return !!player && leagueOf(player) === league;
}

/** For who comes: by the place in the arena of his server. */
const FIRST = { most: 2000, least: 1000, perPlace: 20 };
export const PER_HOUR = 500;
const PER_VICTORY = 50;
const SHARE = 0.1;
const MOST_ENEMIES = 10;

export const pointsOf = ({ flow, fixed }: Raider): number => flow + fixed;
/** What a victory over somebody takes away. */
export const prey = ({ flow }: Raider): number => Math.floor(SHARE * flow);

export const total = (world: World, { raiders }: Raid, league: number): number =>
  Object.entries(raiders).reduce(
    (sum, [id, raider]) => sum + (isOf(world, id, league) ? pointsOf(raider) : 0),
    0,
  );

/** Notes the highest points, of players and of leagues. */
export function record(world: World, raid: Raid): void {
  for (const raider of Object.values(raid.raiders)) raider.most = Math.max(raider.most, pointsOf(raider));
  for (const league of leagueIds)
    raid.most[league] = Math.max(raid.most[league] ?? 0, total(world, raid, league));
}

export function join(world: World, raid: Raid, player: Player): Raider {
  const place = placeOn(ladderFor(world, player), player.userId) || FIRST.most;
  const flow = Math.max(FIRST.least, FIRST.most - FIRST.perPlace * (place - 1));
  const fixed = PER_HOUR * raid.hours;
  const raider: Raider = {
    flow,
    fixed,
    plundered: 0,
    most: flow + fixed,
    claimed: [],
    enemies: [],
    revenges: 0,
    helps: 0,
  };
  raid.raiders[player.userId] = raider;
  return raider;
}

/** Whoever was beaten is no enemy any more, neither to the winner nor to those who called his league. */
function payBack(world: World, raid: Raid, winner: Player, loser: number): void {
  const league = leagueOf(winner);
  const friends = raid.calls
    .filter(({ by, enemy }) => enemy === loser && isOf(world, by, league))
    .map(({ by }) => by);
  raid.calls = raid.calls.filter(({ by, enemy }) => enemy !== loser || !friends.includes(by));
  for (const id of [winner.userId, ...friends]) {
    const raider = raid.raiders[id];
    if (raider) raider.enemies = raider.enemies.filter(enemy => enemy !== loser);
  }
}

/** Somebody has beaten another. Answers the points that he takes away. */
export function plunder(world: World, raid: Raid, winner: Player, loser: number): number {
  const [mine, theirs] = [raid.raiders[winner.userId]!, raid.raiders[loser]!];
  const points = prey(theirs);
  theirs.flow -= points;
  mine.flow += points;
  mine.fixed += PER_VICTORY;
  mine.plundered += points;
  payBack(world, raid, winner, loser);
  theirs.enemies = theirs.enemies.filter(id => id !== winner.userId);
  keepNewest(theirs.enemies, winner.userId, MOST_ENEMIES);
  record(world, raid);
  return points;
}

/** A player has asked for help against somebody who is still to be paid back. */
export const hasCalled = ({ calls }: Raid, by: number, enemy: number): boolean =>
  calls.some(one => one.by === by && one.enemy === enemy);

export function callForHelp(raid: Raid, by: number, enemy: number, comes: number): void {
  raid.calls = raid.calls.filter(one => one.by !== by || one.enemy !== enemy);
  raid.calls.push({ by, enemy, comes });
}
