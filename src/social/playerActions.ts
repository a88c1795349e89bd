import friendData, { MOST } from '~/data/stores/friendData';
import type { Component } from '~/engine';
import type { FriendVo } from '~/net/messages.generated';
import { type Action, act, type Request } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** What a panel adds to an action on another player: its own texts, and what follows. */
export interface After extends Pick<Action<Request>, 'toasts' | 'redraw'> {
  /** The toast that tells of the success. */
  said?: string;
  /** Tells that there is no room for another friend. */
  full?: string;
  /** Follows the success, also when the panel has been closed meanwhile. */
  done?(): void;
}

type Ids = readonly number[];

const lacksRoom =
  ({ full = Lang[100747] }: After) =>
  () =>
    friendData.friendList.length >= MOST ? full : undefined;

/** Sends it, records the success, and does what the panel adds. Buttons for different players don't wait for each other. */
function ask<R extends Request>(
  panel: Component,
  ids: Ids,
  { said, done, redraw, toasts }: After,
  action: Action<R>,
): boolean {
  return act<R>(
    panel,
    {
      ...action,
      redraw,
      toasts: { ...action.toasts, ...toasts },
      ok: (body, reply) => {
        action.ok?.(body, reply);
        if (said) uicreator.showToast(said);
        done?.();
      },
    },
    ids.join(),
  );
}

/** Asks players to be friends. */
export const askPlayers = (panel: Component, ids: Ids, after: After = {}): boolean =>
  ask(panel, ids, after, {
    check: lacksRoom(after),
    send: ['requestFriend', { ids: [...ids] }],
    toasts: { [-3]: Lang[100748] },
  });

/** Said of who has no room for another friend. */
const THEY_ARE_FULL = '对方好友数量已满';

/**
 * Lets players who have asked be friends. The server takes as many as there is room for, with them and with the player;
 * the others go on asking.
 */
export const agreeTo = (panel: Component, ids: Ids, { said, ...after }: After = {}): boolean =>
  ask(panel, ids, after, {
    check: lacksRoom(after),
    send: ['agreeRequestFriend', { ids: [...ids] }],
    ok: ({ agreeFriendList }) => {
      friendData.refuseApplyByIds(agreeFriendList.map(({ userId }) => userId));
      friendData.addFriendInfo(agreeFriendList);
      const isAll = agreeFriendList.length >= ids.length;
      const text = isAll ? said : (lacksRoom(after)() ?? THEY_ARE_FULL);
      if (text) uicreator.showToast(text);
    },
    toasts: { other: THEY_ARE_FULL },
  });

export const refusePlayers = (panel: Component, ids: Ids, after: After = {}): boolean =>
  ask(panel, ids, after, {
    send: ['rejectRequestFriend', { ids: [...ids] }],
    ok: () => friendData.refuseApplyByIds(ids),
  });

/** Ends friendships. */
export const removeFriends = (panel: Component, ids: Ids, after: After = {}): boolean =>
  ask(panel, ids, after, {
    send: ['removeFriend', { ids: [...ids] }],
    ok: () => friendData.removeFriendsByIds(ids),
  });

/** Silences a player: no messages, requests or gifts come from there any more. */
export const blockPlayer = (panel: Component, player: FriendVo, after: After = {}): boolean =>
  ask(panel, [player.userId], after, {
    check: () => (friendData.friendBlackList.length >= MOST ? Lang[101243] : undefined),
    send: ['addBlacklist', { targetId: player.userId }],
    ok: () => friendData.addfriendBlack(player),
  });

export const unblockPlayer = (panel: Component, id: number, after: After = {}): boolean =>
  ask(panel, [id], after, {
    send: ['removeBlacklist', { targetId: id }],
    ok: () => friendData.removefriendBlackById(id),
  });
