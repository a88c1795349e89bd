import { parts } from '~/contests/peakBattle/season';
import { fight, sideOf } from '../battle';
import type { Player } from '../player';
import { note } from '../shared/logs';
import { moments } from '../shared/moments';
import { anyOf } from '../shared/odds';
import type { Phase } from '../shared/phases';
import { functionOpen } from '../wear';
import type { World } from '../world';
import type { Season } from './peakBattle';

/** The score stage: battles for score and star stones, between players who are equals. */

const FUNCTION = 33;
/** Battles that the world's people fight in a season, and their score from each one won. */
const BATTLES = 25;
const LEAST = 10;
const MOST = 50;
/** Level at which somebody would win them all. */
const MASTER = 200;
/** Star stones with which everybody begins, and the winner's share of the loser's. */
const STONES = 1000;
const SHARE = 0.04;
/** Rivals to choose from, and the equals from whom they are taken. */
const RIVALS = 5;
const EQUALS = 15;
/** Seconds in which somebody comes for the player's stones. */
const RAID = 6 * 3600;
/** The log of these battles, and its lines. */
export const LOG = 5;
export const lines = { lost: 5001, won: 5002, defended: 5003, robbed: 5004 } as const;

/** Whoever may take part. */
export const mayFight = (player: Player): boolean => functionOpen(player, FUNCTION);
const entrants = (world: World): Player[] => world.players().filter(mayFight);

/** Seconds of the score stage that have passed. */
function passed({ name, since }: Phase, now: number): number {
  if (name === 'rest') return 0;
  return name === 'score' ? Math.min(parts.score, now - since) : parts.score;
}

/** A player's notes of this season; whoever comes from an earlier one begins anew. */
export function notesOf(me: Player, season: Season): Player['own']['peak'] {
  const { peak } = me.own;
  if (peak.season !== season.number)
    Object.assign(peak, { season: season.number, score: 0, stones: STONES, rivals: [], seen: 0 });
  return peak;
}

/** Score of those who fight by the clock. */
function byClock({ userId, level }: Player, season: Season, time: number): number {
  const battles = moments(`peak ${season.number} ${userId}`, parts.score / BATTLES, 0, time);
  const scores = battles.map(({ chance }) =>
    chance() < level / MASTER ? between(LEAST, MOST, chance()) : 0,
  );
  return scores.reduce((sum, score) => sum + score, 0);
}
const between = (least: number, most: number, share: number) =>
  least + Math.floor(share * (most - least + 1));

export function scoreOf(player: Player, season: Season, phase: Phase, now: number): number {
  const { login, peak } = player.own;
  const own = peak.season === season.number ? peak.score : 0;
  return login && !peak.isKeen ? own : own + byClock(player, season, passed(phase, now));
}

/** Who has won score, the best in front. */
export function ranking(world: World, season: Season, phase: Phase): { player: Player; score: number }[] {
  const now = world.seconds();
  return entrants(world)
    .map(player => ({ player, score: scoreOf(player, season, phase, now) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score || a.player.userId - b.player.userId);
}

/** Those closest to a player in strength. */
function equalsOf(me: Player, world: World): Player[] {
  const distance = ({ capacity }: Player) =>
    Math.abs(Math.log(Math.max(1, capacity) / Math.max(1, me.capacity)));
  return entrants(world)
    .filter(({ userId }) => userId !== me.userId)
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, EQUALS);
}

/** Other rivals than before. */
export function chooseRivals(me: Player, world: World): number[] {
  const before = me.own.peak.rivals;
  const found = equalsOf(me, world).map(({ userId }) => ({
    userId,
    at: Math.random() + Number(before.includes(userId)),
  }));
  return found
    .sort((a, b) => a.at - b.at)
    .slice(0, RIVALS)
    .map(({ userId }) => userId);
}

/** What a victory brings: the stronger the loser is beside the winner, the more. */
export const scoreFor = (winner: Player, loser: Player): number =>
  between(LEAST, MOST - 1, Math.min(1, loser.capacity / Math.max(1, winner.capacity) / 1.2));

/** The part of a player's stones that a victory over him brings. */
export function stonesFrom(loser: Player, season: Season): number {
  const { peak, login } = loser.own;
  return Math.floor(SHARE * (login && peak.season === season.number ? peak.stones : STONES));
}

/** Others came for the player's stones since he was last looked at. Who hasn't fought yet is left alone. */
export function beRaided(me: Player, world: World, season: Season, phase: Phase): void {
  const mine = notesOf(me, season);
  const now = world.seconds();
  const time = passed(phase, now);
  const raids = mine.score ? moments(`raid ${season.number} ${me.userId}`, RAID, mine.seen, time) : [];
  const equals = raids.length ? equalsOf(me, world) : [];
  mine.seen = time;
  for (const { at, chance } of raids) {
    const raider = anyOf(equals, chance);
    if (!raider) continue;
    const { winResult } = fight(
      0,
      sideOf(raider),
      sideOf(world.state.players[me.userId]),
      chance,
    ).fightResult;
    const loss = winResult ? 0 : stonesFrom(me, season);
    mine.stones -= loss;
    const told = [`6|${raider.userName}`, ...(loss ? [`0|${loss}`] : [])];
    note(me, LOG, loss ? lines.robbed : lines.defended, told, now - time + at);
  }
}
