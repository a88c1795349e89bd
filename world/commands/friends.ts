/*
 * Answers the commands about friends, requests, blocked players and daily gifts. A request sits in
 * the `asking` list of whoever receives it, until it is agreed to, rejected or settled by the loop
 * in getFriendInfo. The world's own people answer through isAround: they befriend at once or give
 * back when they are there, and otherwise later or not at all. Handlers work on lists of ids, drop
 * those that don't apply, and mostly refuse when none is left.
 */
import type { AbstractItemVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import {
  askToBeFriends,
  befriend,
  block,
  friendCard,
  hasRoom,
  MOST,
  part,
  sendGift,
} from '../shared/friends';
import { countRun, runsToday } from '../shared/runs';
import { PRESTIGE } from '../tables/kit';
import { teamOf } from '../team';
import { giveOne } from '../things';
import type { World } from '../world';

/**
 * Answered when each player found has already been asked or is a friend.
 */
const ASKED = -3;
/** Players that are recommended at a time. */
const RECOMMENDED = 8;
/** Gifts that bring prestige, each day, and how much. */
const PAID = 30;
const WORTH = 2;

const cards = (world: World, ids: readonly number[]) =>
  ids.map(id => cardOf('FriendVo', world.state.players[id], world));

/** One of the world's own people, who is there right now. */
const isAround = (world: World, them: Player): boolean =>
  !them.own.login && !cardOf('FriendVo', them, world).logoutTime;

/**
 * Pays prestige for as many gifts as the day still allows, counting sent and taken ones apart.
 * With 28 counted today and 5 more, 2 are paid and bring 4 prestige; at 30 the list is empty,
 * though the gifts themselves have still moved.
 */
const paid = (me: Player, mode: 'gifts sent' | 'gifts taken', num: number): AbstractItemVo[] => {
  const left = Math.min(num, PAID - runsToday(me, mode));
  if (left <= 0) return [];
  countRun(me, mode, left);
  return [giveOne(me, PRESTIGE, left * WORTH)];
};

/** Strangers in any order, those who are there first. */
function recommended(me: Player, world: World): Player[] {
  const { friends, asking, blocked } = me.own;
  // Left out are the player, friends, people who are waiting for an answer and those who are
  // blocked; the filter below adds those the player has already asked.
  const known = new Set([me.userId, ...friends.map(({ id }) => id), ...asking, ...blocked]);
  // The sort key is a random number below 1, plus 1 for those who are away. So people who are
  // around always come first, and each group is shuffled within itself.
  return world
    .players()
    .filter(one => !known.has(one.userId) && one.userName && !one.own.asking.includes(me.userId))
    .map(one => ({ one, at: Math.random() + (isAround(world, one) ? 0 : 1) }))
    .sort((a, b) => a.at - b.at)
    .slice(0, RECOMMENDED)
    .map(({ one }) => one);
}

/** Friends, who would like to be one, who is blocked, and the small gifts of each day. */
export const friends: Handlers = {
  // Settles waiting requests before the list is read, so that new friends are in the answer. Room
  // is checked again for each one, as every new friend takes a place.
  getFriendInfo(me, _, world) {
    // Who was away when asked has come back meanwhile
    for (const one of world.players())
      if (one.own.asking.includes(me.userId) && isAround(world, one) && hasRoom(one) && hasRoom(me))
        befriend(world, me.userId, one.userId);
    return { friendList: me.own.friends.map(friend => friendCard(world, friend)) };
  },
  getRequestFriendInfo: ({ own }, _, world) => ({ requestFriendList: cards(world, own.asking) }),
  getBlacklist: ({ own }, _, world) => ({ blacklist: cards(world, own.blocked) }),

  /** A player with the heroes of the team; without an id some strangers. */
  findUser(me, { id }, world) {
    if (!id) return { strangerList: recommended(me, world).map(one => cardOf('FriendVo', one, world)) };
    const player = world.state.players[id] ?? refuse();
    // Places without a hero yield an empty list and so vanish from the result.
    const generalList = teamOf(player).battleGeneralObjList.flatMap(({ generalVo }) => generalVo ?? []);
    return { strangerList: [{ ...cardOf('FriendVo', player, world), generalList }] };
  },

  requestFriend(me, { ids }, world) {
    const { players } = world.state;
    // Unknown ids and the player's own are dropped silently; the refusal comes only when nothing
    // remains.
    const found = ids.filter(id => players[id] && id !== me.userId);
    if (!found.length) refuse();
    const fresh = found.filter(
      id => !players[id].own.asking.includes(me.userId) && !me.own.friends.some(friend => friend.id === id),
    );
    if (!fresh.length) refuse(ASKED);
    if (!hasRoom(me)) refuse(-2);
    for (const id of fresh) {
      // Who has asked already needn't be asked
      const isMutual = me.own.asking.includes(id) || isAround(world, players[id]);
      // Room is tested anew in each round, since earlier ones may have filled the list. Whoever no
      // longer fits is sent an ordinary request instead.
      if (isMutual && hasRoom(players[id]) && hasRoom(me)) befriend(world, me.userId, id);
      else askToBeFriends(world, me.userId, id);
    }
    return undefined;
  },

  agreeRequestFriend(me, { ids }, world) {
    const agreed = me.own.asking.filter(id => ids.includes(id) && hasRoom(world.state.players[id]));
    // Cuts the list to the places left: with 2 free and 5 agreed to, the first 2 in the order of
    // `asking` become friends. This needs a friend list no longer than MOST, as an array's length
    // can't be negative.
    agreed.length = Math.min(agreed.length, MOST - me.own.friends.length);
    if (!agreed.length) refuse();
    for (const id of agreed) befriend(world, me.userId, id);
    return {
      agreeFriendList: me.own.friends
        .filter(({ id }) => agreed.includes(id))
        .map(one => friendCard(world, one)),
    };
  },

  rejectRequestFriend({ own }, { ids }) {
    own.asking = own.asking.filter(id => !ids.includes(id));
    return undefined;
  },

  removeFriend(me, { ids }, world) {
    const gone = me.own.friends.filter(({ id }) => ids.includes(id));
    if (!gone.length) refuse();
    // `gone` is a list of its own, so parting can change the friends without upsetting this loop.
    for (const { id } of gone) part(world, me.userId, id);
    return undefined;
  },

  addBlacklist(me, { targetId }, world) {
    const { blocked } = me.own;
    // Blocked players are limited by the same MOST as friends.
    if (!world.state.players[targetId] || targetId === me.userId || blocked.length >= MOST) refuse();
    block(world, me.userId, targetId);
    return undefined;
  },

  removeBlacklist({ own }, { targetId }) {
    own.blocked = own.blocked.filter(id => id !== targetId);
    return undefined;
  },

  /** Friends of the world's own people give something back. */
  givePrestige(me, { ids }, world) {
    // A friend whose `isGiven` is set is passed over, so ids sent twice bring no second gift or
    // prestige.
    const given = me.own.friends
      .filter(({ id, isGiven }) => !isGiven && ids.includes(id))
      .map(({ id }) => id);
    if (!given.length) refuse();
    for (const id of given) {
      sendGift(world, me.userId, id);
      // Only those who are around return a gift; it waits as any other until receivePrestige takes
      // it.
      if (isAround(world, world.state.players[id])) sendGift(world, id, me.userId);
    }
    return { itemVoList: paid(me, 'gifts sent', given.length) };
  },

  receivePrestige(me, { ids }) {
    const waiting = me.own.friends.filter(({ id, hasGift }) => hasGift && ids.includes(id));
    if (!waiting.length) refuse();
    // The mark goes from every waiting gift, also from those beyond the daily limit that bring no
    // prestige.
    for (const friend of waiting) friend.hasGift = false;
    return { itemVoList: paid(me, 'gifts taken', waiting.length) };
  },
};
