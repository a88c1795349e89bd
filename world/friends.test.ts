/*
 * Plays friendship through the commands that visitors ask in one world: requests and agreements,
 * gifts, the limit of a hundred, blocking, talk and the search for strangers. The checks read a
 * command's result, or the lists it leaves in a player's record. A request waits in `asking` of
 * the one who is asked until he agrees, so a test can fill a list or block somebody in between.
 */
import { describe, expect, it } from 'vitest';
import { populate } from './accounts/others';
import { PRESTIGE } from './tables/kit';
import { desk, visit } from './testing';

const d = desk();
const two = () => ['max', 'guide'].map(login => visit(d.world, login));
const ids = (players: { userId: number }[]) => players.map(({ userId }) => userId);

describe('friends', () => {
  it('begin with a request and an agreement, give each other something once a day, and end for both', () => {
    const [one, other] = two();
    const [id, otherId] = [one.me().userId, other.me().userId];
    expect(one.ask('requestFriend', { ids: [otherId] }).result).toBe(1);
    expect(one.ask('requestFriend', { ids: [otherId] }).result).toBe(-3);
    expect(one.ask('requestFriend', { ids: [id] }).result).toBe(-1);
    expect(one.ask('requestFriend', { ids: [5] }).result).toBe(-1);
    expect(one.ask('agreeRequestFriend', { ids: [otherId] }).result).toBe(-1);
    // Only `id` has asked. The 5 beside him is passed over without spoiling the agreement, whereas
    // the lone ids above were refused with -1.
    const { agreeFriendList } = other.ask('agreeRequestFriend', { ids: [id, 5] }).body;
    expect(agreeFriendList).toMatchObject([{ userId: id, give: true, receive: false }]);

    // Read before the gift, since giving also earns the giver prestige: the answer must list just
    // what his own record gained.
    const { prestige } = one.me();
    const { itemVoList } = one.ask('givePrestige', { ids: [otherId] }).body;
    expect(itemVoList).toMatchObject([{ itemId: PRESTIGE, num: one.me().prestige - prestige }]);
    expect(one.ask('givePrestige', { ids: [otherId] }).result).toBe(-1);
    expect(other.ask('getFriendInfo', {}).body.friendList).toMatchObject([{ receive: true }]);
    expect(other.ask('receivePrestige', { ids: [id] }).result).toBe(1);
    expect(other.ask('receivePrestige', { ids: [id] }).result).toBe(-1);

    expect(other.ask('removeFriend', { ids: [id] }).result).toBe(1);
    expect(one.ask('getFriendInfo', {}).body.friendList).toEqual([]);
  });

  it('are a hundred at most, on either side', () => {
    const [one, other] = two();
    const [id, otherId] = [one.me().userId, other.me().userId];
    one.ask('requestFriend', { ids: [otherId] });
    one.leave();
    d.world.edit(id, ({ own }) => {
      // The ids run from -1 to -100, so the asker's list is full while the one who agrees still
      // has none.
      own.friends = Array.from({ length: 100 }, (_, i) => ({ id: -i - 1, isGiven: false, hasGift: false }));
    });
    expect(other.ask('agreeRequestFriend', { ids: [id] }).result).toBe(-1);
    // The refused agreement leaves the request where it was, so it isn't lost.
    expect([other.me().own.friends.length, other.me().own.asking]).toEqual([0, [id]]);
  });

  it('hear nothing of who is blocked', () => {
    const [one, other] = two();
    const [id, otherId] = [one.me().userId, other.me().userId];
    one.ask('addBlacklist', { targetId: otherId });
    other.ask('requestFriend', { ids: [id] });
    expect(one.me().own.asking).toEqual([]);
    expect(ids(one.ask('getBlacklist', {}).body.blacklist)).toEqual([otherId]);
    one.ask('removeBlacklist', { targetId: otherId });
    // The same request as above now arrives: the one sent during the block left nothing behind
    // that would hold it up.
    other.ask('requestFriend', { ids: [id] });
    expect(one.me().own.asking).toEqual([otherId]);
  });

  it.each(['the one who asks', 'the one who is asked'])(
    'are never made by a request once %s blocks the other',
    who => {
      const [one, other] = two();
      const [id, otherId] = [one.me().userId, other.me().userId];
      // The request is made before the block, so it is already waiting when the agreement is
      // tried.
      one.ask('requestFriend', { ids: [otherId] });
      if (who === 'the one who asks') one.ask('addBlacklist', { targetId: otherId });
      else other.ask('addBlacklist', { targetId: id });
      expect(other.ask('agreeRequestFriend', { ids: [id] }).result).toBe(-1);
      // Asking in the opposite direction must not make the pair either, though the first request
      // came from the other side.
      other.ask('requestFriend', { ids: [id] });
      expect([one.me().own.friends, other.me().own.friends]).toEqual([[], []]);
    },
  );

  it('are not told the same twice within a minute', () => {
    const [me, one] = two();
    const other = visit(d.world, 'late');
    // Each row waits, then speaks. The second comes 5 seconds after the first and is refused; the
    // third passes because it goes to another listener, and doesn't clear the way for the fourth.
    // The fifth passes after a full minute. The last passes only 10 seconds after the same words,
    // because something else was said to that listener in between.
    for (const [listener, msg, wait, result] of [
      [one, '好', 5, 1],
      [one, '好', 5, -10],
      [other, '好', 5, 1],
      [one, '好', 5, -10],
      [one, '好', 60, 1],
      [one, '好的', 5, 1],
      [one, '好', 5, 1],
    ] as const) {
      // `ahead` counts milliseconds, the rows seconds.
      d.world.state.ahead += 1000 * wait;
      const said = me.ask('chatSend', { channel: 3, receiver: listener.me().userId, msg });
      // The message and the wait stand on both sides only so that a failure shows its row.
      expect([msg, wait, said.result]).toEqual([msg, wait, result]);
    }
  });

  it('are found among the people of the world, who agree and give something back', () => {
    populate(d.world);
    const one = visit(d.world, 'max');
    const strangers = one.ask('findUser', { id: 0 }).body.strangerList;
    const around = strangers.filter(({ logoutTime }) => !logoutTime);
    expect([strangers.length, around.length > 0]).toEqual([8, true]);
    const [{ userId }] = around;
    expect(one.ask('findUser', { id: userId }).body.strangerList[0].generalList.length).toBeGreaterThan(0);
    one.ask('requestFriend', { ids: ids(strangers) });
    // No agreement is asked for here: those who are around accept by themselves. Others may have
    // done so too, hence `arrayContaining`.
    expect(ids(one.ask('getFriendInfo', {}).body.friendList)).toEqual(expect.arrayContaining(ids(around)));
    one.ask('givePrestige', { ids: [userId] });
    expect(one.me().own.friends.find(({ id }) => id === userId)).toMatchObject({
      isGiven: true,
      hasGift: true,
    });
  });
});
