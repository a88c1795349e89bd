import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { Player } from '../player';
import { functionOpen } from '../wear';
import type { World } from '../world';
import {
  bind,
  season as calendar,
  callForHelp,
  captivesOf,
  capture,
  duel,
  isLordOf,
  named,
  OPENS,
  ROOM,
  ranking,
  rescue,
  type Season,
  seasonIn,
  seasonOf,
  tell,
  work,
  workOf,
  workTime,
} from './captives';
import { readers, sendLetter } from './letters';
import { chanceOf, moments } from './moments';
import { anyOf } from './odds';
import { type Mode, type Phase, phaseOf } from './phases';

/** What goes on among lords and captives by itself: work, the doings of the world's own people, the season's end. */

/** Once in so many seconds somebody tries to catch a player who is away. */
const HUNT = 8 * 3600;

export const lords: Mode = { ...calendar, begins: { settling: endSeason } };

const wins = (one: Player, other: Player): boolean => !duel(one, other).fightResult.winResult;

/** Friends among the world's people come to help whoever asked them. */
function help(world: World, season: Season, now: number): void {
  const { players } = world.state;
  for (const call of season.calls) {
    const { from, to, comes = Number.POSITIVE_INFINITY } = call;
    const bond = workOf(season, from);
    if (comes > now || !bond) continue;
    call.comes = undefined;
    const [friend, lord] = [players[to], players[bond.lord]];
    if (friend && lord && wins(friend, lord)) rescue(world, season, friend, bond, comes);
    else if (friend && lord) tell(world, from, 15_019, [named(friend), named(lord)], comes);
  }
}

/** While a player is away, others try to catch him. Who has never taken part is left in peace. */
function hunt(world: World, season: Season, now: number): void {
  for (const [key, since] of Object.entries(season.hunted)) {
    const me = world.state.players[Number(key)];
    season.hunted[Number(key)] = now;
    if (!me || world.lines.has(me.userId)) continue;
    for (const { at, chance } of moments(`hunt ${key}`, HUNT, since, now)) {
      const hunters = world
        .players()
        .filter(
          one =>
            !one.own.login &&
            one.own.zone !== me.own.zone &&
            functionOpen(one, OPENS) &&
            !isLordOf(season, me.userId, one.userId) &&
            captivesOf(season, one.userId).length < ROOM,
        );
      const hunter = anyOf(hunters, chance);
      if (hunter && !workOf(season, me.userId) && wins(hunter, me)) capture(world, season, hunter, me, at);
    }
  }
}

/** The world's own people catch one another anew in each span; a captive calls those players who are his friends. */
function stir(world: World, season: Season, now: number): void {
  const span = Math.floor(now / workTime());
  if (season.span === span) return;
  const chance = chanceOf(`captives ${span}`);
  const people = world
    .players()
    .filter(one => !one.own.login && functionOpen(one, OPENS))
    .sort((a, b) => b.capacity - a.capacity);
  // The season may have begun before the world
  const days = season.span ? 0 : (now - phaseOf(world, calendar).begun) / DAY;
  if (days) for (const { userId } of people) season.scores[userId] = Math.floor(1200 * days * chance());
  season.span = span;
  const isFree = ({ userId }: Player) => !workOf(season, userId) && !captivesOf(season, userId).length;
  for (const lord of people.slice(0, people.length / 2)) {
    if (!isFree(lord)) continue;
    for (let left = Math.floor(3 * chance()); left; left--) {
      const weaker = people.filter(
        one => one.capacity < lord.capacity && one.own.zone !== lord.own.zone && isFree(one),
      );
      const captive = anyOf(weaker, chance);
      if (!captive) continue;
      const since = Math.floor(span * workTime() - 1800 * chance());
      bind(season, lord.userId, captive.userId, since);
      for (const { id } of captive.own.friends)
        if (season.hunted[id]) callForHelp(world, season, captive, id, now);
    }
  }
}

/** The last work is paid, everybody is free, and the best lords get their letters. */
function endSeason(world: World, phase: Phase): void {
  const season = seasonIn(world, phase);
  work(world, season, phase.since);
  season.bonds = [];
  season.calls = [];
  const players = new Set(readers(world));
  const awards = Object.values(modelData.getSlaveFightRank() ?? {});
  ranking(season)
    .slice(0, awards.length)
    .forEach(([userId], i) => {
      if (!players.has(userId)) return;
      sendLetter(world, userId, {
        title: '跨服领主奖励',
        text: `本赛季你的领主积分排名第${i + 1}，这是你的奖励。`,
        rewards: awards[i].award,
        time: phase.since,
      });
    });
}

/** Lets happen what has become due since somebody last asked for anything. */
export function liveOn(world: World): void {
  const now = world.seconds();
  const season = seasonOf(world);
  if (!season || season.seen === now) return;
  season.seen = now;
  hunt(world, season, now);
  help(world, season, now);
  work(world, season, now);
  stir(world, season, now);
}
