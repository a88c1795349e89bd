import type { Body } from '~/net/codec';
import { cardOf } from '../card';
import type { Player } from '../player';
import { refuse } from '../refusal';
import type { World } from '../world';

/** Friendship is noted with both. Every change here is told to who is signed in (`world/pushes.ts`). */

/** So many friends, and so many blocked players, at most. */
export const MOST = 100;
export const hasRoom = ({ own }: Player): boolean => own.friends.length < MOST;

/** A friend as the player sees him today. */
export const friendCard = (world: World, friend: Player['own']['friends'][number]): Body<'FriendVo'> => ({
  ...cardOf('FriendVo', world.state.players[friend.id], world),
  give: !friend.isGiven,
  receive: friend.hasGift,
});

/** Lets two players be friends, and forgets that one has asked. Refuses when one of them has too many. */
export function befriend(world: World, one: number, other: number): void {
  // Looked at first, so that a refusal leaves nobody with half a friendship
  for (const id of [one, other]) if (!world.edit(id, hasRoom)) refuse();
  for (const [userId, id] of [
    [one, other],
    [other, one],
  ])
    world.edit(userId, ({ own }) => {
      own.asking = own.asking.filter(asker => asker !== id);
      if (own.friends.some(friend => friend.id === id)) return;
      own.friends.push({ id, isGiven: false, hasGift: false });
    });
}

/** Ends a friendship with both. */
export function part(world: World, one: number, other: number): void {
  for (const userId of [one, other])
    world.edit(userId, ({ own }) => {
      own.friends = own.friends.filter(({ id }) => id !== one && id !== other);
    });
}

/** Asks a player to be a friend; who has blocked the asker hears nothing of it. */
export function askToBeFriends(world: World, asker: number, userId: number): void {
  world.edit(userId, ({ own }) => {
    const isKnown = own.asking.includes(asker) || own.friends.some(({ id }) => id === asker);
    if (!isKnown && !own.blocked.includes(asker)) own.asking.push(asker);
  });
}

/** Blocks a player. What one of them has asked the other makes no friends of them any more. */
export function block(world: World, userId: number, blocked: number): void {
  for (const one of [userId, blocked])
    world.edit(one, ({ own }) => {
      own.asking = own.asking.filter(id => id !== userId && id !== blocked);
      if (one === userId && !own.blocked.includes(blocked)) own.blocked.push(blocked);
    });
}

/** Sends today's gift to a friend, once; from who is blocked there it never comes. */
export function sendGift(world: World, from: number, to: number): void {
  const isNew = world.edit(from, ({ own }) => {
    const friend = own.friends.find(({ id }) => id === to);
    if (!friend || friend.isGiven) return false;
    friend.isGiven = true;
    return true;
  });
  if (isNew)
    world.edit(to, ({ own }) => {
      const friend = own.friends.find(({ id }) => id === from);
      if (friend && !own.blocked.includes(from)) friend.hasGift = true;
    });
}
