import { DAY } from '~/data/kit/days';
import { awaySince } from '../card';
import { askToBeFriends, hasRoom } from '../shared/friends';
import { type Doing, moments } from '../shared/moments';
import { anyOf } from '../shared/odds';
import { byStrength } from '../shared/rivals';
import type { World } from '../world';

/** Now and then one of the world's own people would like to be a player's friend. */

const EVERY = 2 * DAY;
/** So many may wait for an answer. */
const MOST_ASKING = 5;
/** Those who ask are near in strength. */
const ALIKE = 15;

function ask(world: World, userId: number, at: number, chance: () => number): void {
  const me = world.state.players[userId];
  const { friends, asking, blocked, zone } = me.own;
  if (!hasRoom(me) || asking.length >= MOST_ASKING) return;
  const known = new Set([...friends.map(({ id }) => id), ...asking, ...blocked]);
  const strangers = world
    .players()
    .filter(one => !one.own.login && one.own.zone === zone && !known.has(one.userId) && hasRoom(one))
    .filter(one => !awaySince(one, world, at));
  const asker = anyOf(byStrength(strangers, me.capacity).slice(0, ALIKE), chance);
  if (asker) askToBeFriends(world, asker.userId, userId);
}

export const requests = (world: World, from: number, to: number): Doing[] =>
  world.players().flatMap(({ userId, userName, own }) =>
    own.login && userName
      ? moments(`stranger ${userId}`, EVERY, from, to).map(({ at, chance }) => ({
          at,
          does: () => ask(world, userId, at, chance),
        }))
      : [],
  );
