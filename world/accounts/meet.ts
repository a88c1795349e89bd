import { askToBeFriends, befriend } from '../shared/friends';
import type { World } from '../world';

/** Whether today's gift was sent, and whether one waits. */
const gifts = [
  [false, true],
  [false, false],
  [true, true],
  [true, false],
  [false, false],
];
const ASKING = 2;

/** Lets a player know some of the world's own people: friends, two who would like to be one, and one who is blocked. */
export function meet(world: World, userId: number): void {
  const others = world.players().flatMap(one => (one.own.login ? [] : one.userId));
  // Neighbours differ in when they are there
  const friends = others.splice(0, gifts.length);
  for (const id of friends) befriend(world, userId, id);
  for (const id of others.splice(0, ASKING)) askToBeFriends(world, id, userId);
  world.edit(userId, ({ own }) => {
    own.friends.forEach((friend, i) => {
      [friend.isGiven, friend.hasGift] = gifts[i];
    });
    own.blocked = others.slice(0, 1);
  });
}
