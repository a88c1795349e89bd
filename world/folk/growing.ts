import { DAY } from '~/data/kit/days';
import { comeTo, rise } from '../accounts/pace';
import { isLongAway } from '../card';
import type { Player } from '../player';
import { isAsStrong, powerOf } from '../power';
import { chanceOf, type Doing, moments } from '../shared/moments';
import { BEFORE_FIRST, levelAt, STAGES } from '../tables/road';
import type { World } from '../world';

/** Each day the world's own people pass some stages, and their levels and their strength follow. */

/** The keenest pass so many stages a day, but never more than this share of their way so far. */
const MOST = 25;
const SHARE = 0.05;

/** How keen somebody is changes with the week: that is how they pass one another. */
const keenness = (userId: number, at: number): number =>
  chanceOf(`keen ${userId} ${Math.floor(at / (7 * DAY))}`)();

function walk(world: World, userId: number, at: number, chance: () => number): void {
  const before = world.state.players[userId];
  const stage = before.instanceVo!.instanceCityId - BEFORE_FIRST;
  const passed = Math.floor(keenness(userId, at) * Math.min(MOST, SHARE * stage) + chance());
  if (!passed) return;
  const next = Math.min(STAGES, stage + passed);
  const level = Math.floor(levelAt(next));
  const isHigher = level > before.level;
  // A kept record is frozen. Most days bring no level: then only this much of it is new
  const me: Player = isHigher
    ? structuredClone(before)
    : { ...before, instanceVo: { ...before.instanceVo! } };
  comeTo(me, next);
  if (isHigher) rise(me, level);
  if (!isAsStrong(before, me)) me.capacity = powerOf(me);
  world.state.players[userId] = me;
  world.save();
}

export const growth = (world: World, from: number, to: number): Doing[] =>
  world.players().flatMap(({ userId, own }) =>
    own.login || isLongAway(userId)
      ? []
      : moments(`day of ${userId}`, DAY, from, to).map(({ at, chance }) => ({
          at,
          does: () => walk(world, userId, at, chance),
        })),
  );
