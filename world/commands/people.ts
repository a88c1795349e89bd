import { cardOf } from '../card';
import type { Handlers } from '../handler';
import { friendCard } from '../shared/friends';
import { heardBy } from '../shared/messages';
import type { World } from '../world';

const cards = (world: World, ids: readonly number[]) =>
  ids.map(id => cardOf('FriendVo', world.state.players[id], world));

/** Friends, who would like to be one, and what people say. */
export const people: Handlers = {
  getFriendInfo: ({ own }, _, world) => ({
    friendList: own.friends.map(friend => friendCard(world, friend)),
  }),
  getRequestFriendInfo: ({ own }, _, world) => ({ requestFriendList: cards(world, own.asking) }),
  getBlacklist: ({ own }, _, world) => ({ blacklist: cards(world, own.blocked) }),
  getChatMessage: (me, { channel }, world) => ({ msgList: heardBy(world, me, channel) }),

  getGameLog: ({ own }, { type }) => ({ logs: own.logs[type] ?? [] }),
};
