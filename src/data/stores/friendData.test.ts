/*
 * Checks the shared friend store through its public methods: the two sort orders, the changes that
 * arrive as answers or pushes, and a missing list. The tests work on the one instance the module
 * exports, so friends and applications must be emptied before each of them.
 */
import { beforeEach, expect, test } from 'vitest';
import type { FriendVo } from '~/net/messages.generated';
import { blank } from '../../../world/player';
import friendData from './friendData';

const player = (userId: number, more: Partial<FriendVo> = {}): FriendVo => ({
  ...blank('FriendVo'),
  userId,
  ...more,
});
const ids = (players: readonly FriendVo[]) => players.map(({ userId }) => userId);

beforeEach(() => {
  friendData.initFriendList([]);
  friendData.initFriendApplyList([]);
});

test('the friends with gifts come first, and for removal those who are away longest', () => {
  friendData.initFriendList([
    player(1, { lv: 50, give: true, logoutTime: 700 }),
    player(2, { lv: 60, logoutTime: 0 }),
    player(3, { lv: 40, give: true, receive: true, logoutTime: 300 }),
    player(4, { lv: 70, receive: true, logoutTime: 500 }),
    player(5, { lv: 55, give: true, logoutTime: 0 }),
  ]);
  // Player 3 has both flags; 5 and 1 have only give, so level 55 goes before 50; 4 has only
  // receive, and 2 has neither, so its level 60 doesn't help.
  expect(ids(friendData.rankFriendListforUI())).toEqual([3, 5, 1, 4, 2]);
  // Times 300, 500 and 700 go upward. A logoutTime of 0 counts as not away, so 2 and 5 come last
  // and, being equal, keep their list order.
  expect(ids(friendData.rankFriendList())).toEqual([3, 4, 1, 2, 5]);
  expect([friendData.getAllCanGiveIds(), friendData.getAllCanGetIds()]).toEqual([
    [1, 3, 5],
    [3, 4],
  ]);
});

test('a friend stands in the list once, though the answer and the push both bring him', () => {
  friendData.addfriendApplyList([player(7), player(8)]);
  friendData.syncFriendInfo([
    { type: 1, friendVo: player(7, { give: true }), deleteId: 0 },
    { type: 4, deleteId: 7 },
  ]);
  friendData.addFriendInfo([player(7)]);
  expect([ids(friendData.friendList), ids(friendData.friendApplyList)]).toEqual([[7], [8]]);
  // Nobody has the id 99: removing an unknown friend must do no harm.
  friendData.syncFriendInfo([
    { type: 2, deleteId: 7 },
    { type: 2, deleteId: 99 },
  ]);
  // Player 8 still asks, which alone keeps the dot lit.
  expect([friendData.friendList.length, friendData.judgeRedAll()]).toEqual([0, true]);
});

test('an answer without a list leaves the old one', () => {
  friendData.initFriendList([player(7)]);
  friendData.initFriendList(undefined);
  expect(ids(friendData.friendList)).toEqual([7]);
});
