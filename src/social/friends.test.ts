/*
 * Checks friends from both sides: a signed-in player works the panels while a second player, or a
 * direct edit of the world, changes things on the server. What is read back comes from the panels,
 * from friendData or from the other player's own answers. Most scenes run in one fixed order, each
 * step building on the relation the one before has left. The toast spy is shared by the whole
 * module and cleared before each test, so recorded calls belong to the current one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import friendData, { MOST } from '~/data/stores/friendData';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { populate } from '../../world/accounts/others';
import { befriend } from '../../world/shared/friends';
import { visit } from '../../world/testing';
import { enter } from '../testing';
import type FriendItem from './FriendItem';
import FriendShowDetial from './FriendShowDetial';
import { agreeTo } from './playerActions';

const toast = vi.spyOn(uicreator, 'showToast');
beforeEach(() => {
  toast.mockReset();
});

/**
 * me is the signed-in player's id; other acts through the server alone and has no panels.
 */
const together = async () => {
  const game = await enter('mid');
  return { game, me: game.me().userId, other: visit(game.world, 'max') };
};

test('a request comes in while the panel is open, is agreed to, and gifts go both ways', async () => {
  const { game, me, other } = await together();
  const id = other.me().userId;
  const panel = game.open('showFriendUI');
  const row = () => {
    game.panel(FriendShowDetial);
    const rows: FriendItem[] = [];
    panel.list.getCells(cells =>
      rows.push(...cells.map(cell => cell.getComponent('FriendItem') as FriendItem)),
    );
    // Hidden cells are skipped, so undefined means that the player is no longer to be seen in the
    // open tab.
    return rows.find(({ dataVo, node }) => node.active && dataVo?.userId === id);
  };
  other.ask('requestFriend', { ids: [me] });
  panel.clickToggleHandler(undefined, 2);
  expect([row()?.dataVo?.userName, panel.dots[1]!.active]).toEqual(['走遍天下', true]);
  row()!.btn_pass();
  // Agreeing takes away the line and the dot, and with the last request gone the text for an empty
  // list appears.
  expect([row(), panel.dots[1]!.active, panel.empty[1]!.active]).toEqual([undefined, false, true]);

  panel.clickToggleHandler(undefined, 1);
  const canTake = () => row()!.take.interactable;
  // Nothing has been given yet, so there is nothing to take, while a gift can be sent. The other's
  // gift then has to unlock the button without the panel being opened again.
  expect([canTake(), row()!.send.interactable]).toEqual([false, true]);
  other.ask('givePrestige', { ids: [me] });
  expect(canTake()).toBe(true);
  const before = Number(panel.prestige.string);
  row()!.btn_getPrestige();
  row()!.btn_sendPrestige();
  expect([canTake(), row()!.send.interactable, Number(panel.prestige.string) > before]).toEqual([
    false,
    false,
    true,
  ]);
  // Asked from the other side, this proves that the gift reached the server and not just the
  // button.
  expect(other.ask('getFriendInfo', {}).body.friendList).toMatchObject([{ receive: true }]);
  other.ask('removeFriend', { ids: [me] });
  expect([row(), panel.empty[0]!.active]).toEqual([undefined, true]);
});

// The number is how many friends the full player starts with. With MOST - 1 the first request
// still fits and fills the last place, so in both rows it is the second one that fails.
test.each([
  ['the one who asks', MOST, '对方好友数量已满'],
  ['the player', MOST - 1, Lang[100747]],
])(
  'where %s has no room for a friend, the request stays and the player reads why',
  async (who, full, why) => {
    const game = await enter('mid', populate);
    const me = game.me().userId;
    const askers = ['max', 'late'].map(login => visit(game.world, login));
    const ids = askers.map(asker => asker.me().userId);
    for (const asker of askers) asker.ask('requestFriend', { ids: [me] });
    // The friends used as filler may include neither the player nor anyone who is asking him, or
    // those would be friends already before the request is agreed to.
    const known = [me, ...game.me().own.asking];
    const people = game.world.players().filter(({ userId }) => !known.includes(userId));
    game.world.edit(who === 'the player' ? me : ids[1]!, ({ own }) => {
      own.friends = people.slice(0, full).map(({ userId: id }) => ({ id, isGiven: false, hasGift: false }));
    });
    const panel = game.open('showFriendUI');
    agreeTo(panel, ids);
    expect(ids.filter(id => friendData.judgeIdIsInApply(id))).toEqual([ids[1]]);
    // Two requests are agreed to at once and one fails: a single toast, with the reason that fits
    // the side that is full.
    expect(toast.mock.calls).toEqual([[why]]);
    toast.mockClear();
    const card = game.open('showFriendDetial', { userId: ids[1]! });
    // For someone who has asked, btn_remove agrees to the request, meets the same refusal and
    // leaves the card open. Further down, with a friend, the same button parts with him.
    card.btn_remove();
    expect([card.isValid, toast.mock.calls]).toEqual([true, [[why]]]);
  },
);

test('whoever opens the list sees who is there now', async () => {
  const { game, me, other } = await together();
  befriend(game.world, me, other.me().userId);
  // A logoutTime of 0 stands for being online.
  const isThere = () => friendData.getOneFriendInfoById(other.me().userId)?.logoutTime === 0;
  expect(isThere()).toBe(true);
  other.leave();
  // Leaving isn't announced to friends, so the old state stays until opening the list asks the
  // server again.
  expect(isThere()).toBe(true);
  game.open('showFriendUI');
  expect(isThere()).toBe(false);
});

test('the card finds out who a player is, and what he is to us', async () => {
  const { game, me, other } = await together();
  const id = other.me().userId;
  const card = game.open('showFriendDetial', { userId: id });
  // Reduces the card to one value: the text of the main button, the text for parting where that
  // button shows instead, or false where there is neither.
  const shown = () => {
    game.panel(FriendShowDetial);
    return card.main.active ? card.mainT.string : card.part.active && Lang[101234];
  };
  expect([card.nameT.string, card.dataVo.generalList.length]).toEqual(['姓名：走遍天下', 5]);
  // The button goes from stranger to asked to friend while the card stays open, so it has to
  // follow each change by itself.
  expect(shown()).toBe(Lang[101235]);
  other.ask('requestFriend', { ids: [me] });
  expect(shown()).toBe(Lang[101236]);
  game.world.edit(me, ({ own }) => {
    own.asking = [];
    own.friends.push({ id, isGiven: false, hasGift: false });
  });
  expect(shown()).toBe(Lang[101234]);

  const block = () => {
    card.btn_pingbi();
    game.panel(FriendShowDetial);
    return [card.blockT.string.replace(' ', ''), game.me().own.blocked];
  };
  // The same button blocks and unblocks, so two presses end where they began, and the server's
  // list is compared along with the caption.
  expect([block(), block()]).toEqual([
    [Lang[101237], [id]],
    [Lang[101238], []],
  ]);
  // A hundred blocked players, put into the client's data alone, fill the list, so the next block
  // is turned down with a toast.
  friendData.initFriendBlackList(Array.from({ length: 100 }, (_, i) => ({ ...card.dataVo, userId: i + 1 })));
  card.btn_pingbi();
  expect(toast.mock.lastCall).toEqual([Lang[101243]]);

  card.btn_remove();
  expect([game.panel(FriendShowDetial), friendData.judgeIdIsHave(id)]).toEqual([undefined, false]);
  const own = game.open('showFriendDetial', { userId: me });
  // One's own card offers neither befriending nor parting.
  expect([own.main.active, own.part.active]).toEqual([false, false]);
});

test('who has been away for a week is ticked once; what is typed is looked at before it is sent', async () => {
  const { game, me } = await together();
  const now = game.world.seconds();
  const days = [3, 8, 0];
  friendData.initFriendList(
    days.map((away, i) => ({
      ...friendData.friendList[0]!,
      userId: i + 1,
      logoutTime: away && now - away * 86_400,
    })),
  );
  const parting = game.open('showFriendUISmall', 2);
  // The longest away stands first and the one online last. Only the 8 days of player 2 exceed a
  // week, so he alone is ticked.
  expect([parting.infoList.map(({ userId }) => userId), friendData.removeFriendIdList]).toEqual([
    [2, 1, 3],
    [2],
  ]);
  friendData.removeRemoveFriendIdList(2);
  // Drawing the list again must not tick him anew, so removing finds nobody chosen and says so.
  parting.initList(true);
  parting.btn_remove();
  expect(toast.mock.lastCall).toEqual([Lang[101274]]);

  const adding = game.open('showFriendUISmall', 1);
  const said = (text: string) => {
    adding.editBox.string = text;
    adding.btn_apply();
    return toast.mock.lastCall![0];
  };
  // Space, own id and existing friend are caught before anything is sent. 77 belongs to nobody and
  // empty text becomes 0, so both go to the server and come back with the same refusal.
  expect([said('12 3'), said(String(me)), said('3'), said('77'), said('')]).toEqual([
    Lang[101269],
    Lang[101270],
    Lang[101271],
    Lang[101273],
    Lang[101273],
  ]);
});
