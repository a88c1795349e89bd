/*
 * Plays the chat through its real panels against a game world in the same process: enter signs a
 * player in, visit brings in a second one who acts through ask, and say or announce speak for the
 * world itself. Messages reach chatData at once, but panels draw them in a later frame, so
 * director.run comes before the cells are read. chatData and broadcastManager are single shared
 * objects, which is why some checks compare with a count taken before or reset state first.
 */
import { expect, test, vi } from 'vitest';
import ajustPhoneXUtil from '~/boot/ajustPhoneXUtil';
import MainChatPanel from '~/city/MainChatPanel';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { askReadInfo } from '~/data/server/information';
import { Call, channels } from '~/data/talk';
import { director, findPrefab, type Node, timers, touch } from '~/engine';
import LegionSupportUI from '~/legion/days/LegionSupportUI';
import XunFangPanelTypeThree from '~/officer/XunFangPanelTypeThree';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { handlers } from '../../world/commands';
import { refuse } from '../../world/refusal';
import { announce, circles, say } from '../../world/shared/messages';
import { visit } from '../../world/testing';
import { enter } from '../testing';
import broadcastManager from './broadcastManager';
import ChatItem from './ChatItem';
import type ChatItemPanel from './ChatItemPanel';
import ChatUI from './ChatUI';
import chatData, { KEPT } from './chatData';
import FriendShowDetial from './FriendShowDetial';

/**
 * The list hands its nodes to a callback, which has to run before getCells returns for found to be
 * filled. Hidden nodes are left out, so only what a player could see is compared.
 */
const cells = ({ list }: ChatUI): ChatItem[] => {
  let found: Node[] = [];
  list.getCells(nodes => {
    found = nodes.filter(({ active }) => active);
  });
  return found.map(node => node.getComponent(ChatItem)!);
};
const said = (panel: ChatUI) => cells(panel).map(({ text }) => text.string);
/**
 * Silences the toasts and records them, so that lastCall tells which text would have been shown.
 */
const toasts = () => vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

test('two players talk: what was typed shows as typed, and who is blocked is silent', async () => {
  const game = await enter('mid');
  const other = visit(game.world, 'max');
  const { userId } = game.me();
  const panel = game.open('showChatUI', 1, 0);
  other.ask('chatSend', { channel: 1, receiver: 0, msg: '<color=#ff0000>红</c>' });
  director.run(0.1);
  // A zero-width space behind the bracket keeps typed markup from being read as a colour, so the
  // reader sees the characters themselves.
  expect(said(panel).at(-1)).toContain('<\u200bcolor=#ff0000>红');

  panel.btnHandler(undefined, channels.private);
  panel.refreshName(other.me().userId);
  panel.editBox.string = '你好';
  panel.btn_send();
  director.run(0.1);
  // Sending empties the field and shows the message in the writer's own list without waiting for
  // the server to send it back.
  expect([panel.playerNameT.string, panel.editBox.string, said(panel).at(-1)]).toEqual([
    other.me().userName,
    '',
    '你好',
  ]);
  expect(other.received.at(-1)?.body).toMatchObject({ msgList: [{ userId, msg: '你好' }] });
  // What comes again with a new sign-in stands there already
  const before = chatData.chatList.length;
  // The sent message was filed without an id and now comes back with one. Sender, text and a time
  // less than 10 seconds apart identify it, so it is given the id instead of standing there twice.
  askReadInfo(() => {});
  expect(chatData.chatList).toHaveLength(before);

  game.world.edit(userId, ({ own }) => {
    own.blocked.push(other.me().userId);
  });
  game.world.edit(other.me().userId, ({ own }) => {
    own.said.at = 0;
  });
  other.ask('chatSend', { channel: 3, receiver: userId, msg: '在吗' });
  // A message from a blocked player isn't even filed, so the count stays, rather than the message
  // being hidden when drawn.
  expect(chatData.chatList).toHaveLength(before);
});

test('tabs that are closed, and what keeps a message back', async () => {
  const game = await enter('mid');
  const toast = toasts();
  const panel = game.open('showChatUI', 1, 0);
  panel.btnHandler(undefined, channels.legion);
  // A refused tab must leave the panel where it was: type stays 1 and the first toggle is ticked
  // again.
  expect([toast.mock.lastCall, panel.type, panel.tabs.toggleItems[0]!.isChecked]).toEqual([
    [Lang[100757]],
    1,
    true,
  ]);
  panel.btnHandler(undefined, channels.private);
  // Nothing is typed and nobody chosen, and the empty text is complained of first. With text
  // typed, the absent receiver is what remains.
  panel.btn_send();
  expect(toast.mock.lastCall).toEqual([Lang[100758]]);
  panel.editBox.string = '好';
  panel.btn_send();
  expect(toast.mock.lastCall).toEqual([Lang[100759]]);
  panel.btnHandler(undefined, channels.world);
  panel.editBox.string = '好';
  // Title 5 with VIP 1 falls one short on both counts. Title 6 with VIP 0, set afterwards, is
  // enough, so either condition alone opens the world channel.
  Object.assign(gameRoleDataManager.roleVo, { title: 5, vipLv: 1 });
  panel.btn_send();
  expect(toast.mock.lastCall).toEqual(['达到游侠★1或者Vip2才可发言']);
  Object.assign(gameRoleDataManager.roleVo, { title: 6, vipLv: 0 });

  const send = vi.spyOn(handlers, 'chatSend');
  // Each row holds the server's refusal, the toast it leads to and what is left in the field. Only
  // -4 leaves the text there to be sent again.
  for (const [result, text, left] of [
    [-1, 100760, ''],
    [-2, 100761, ''],
    [-3, 100762, ''],
    [-4, 100763, '好'],
    [-10, 104049, ''],
  ] as const) {
    panel.editBox.string = '好';
    send.mockImplementation(() => refuse(result));
    panel.btn_send();
    expect([toast.mock.lastCall, panel.editBox.string]).toEqual([[Lang[text]], left]);
  }
  // Typed while the answer was on its way
  send.mockImplementation(() => {
    // Stands in for a player who types on before the answer comes. The field then holds "好还有", and
    // only the "好" that was sent may go.
    panel.editBox.string += '还有';
    return undefined;
  });
  panel.editBox.string = '好';
  panel.btn_send();
  expect(panel.editBox.string).toBe('还有');
  // The handlers object is shared, so the real chatSend has to be put back for the tests that
  // follow.
  send.mockRestore();
});

test.each([
  ['a keyboard', false],
  ['the screen', true],
])('who types on %s has the field back after a message: %s', async (_, isMobile) => {
  const game = await enter('mid');
  vi.spyOn(ajustPhoneXUtil, 'isMobile').mockReturnValue(isMobile);
  const panel = game.open('showChatUI', 1, 0);
  const { editBox } = panel;
  editBox.focus();
  editBox.string = '好';
  // As Enter does it
  panel.btn_send();
  // The field loses focus after the message is sent, so the panel has to give it back in a later
  // frame. On a phone it must not, as focus belongs to the keyboard case alone.
  editBox.blur();
  director.run(0.1);
  expect(editBox.isFocused()).toBe(!isMobile);
});

test.each([
  ['in the same list', false],
  ['in another one, where that has closed meanwhile', true],
])('the card of who has written leads to a talk with him %s', async (_, closes) => {
  const game = await enter('mid');
  const other = visit(game.world, 'max');
  const chat = game.open('showChatUI', 1, 0);
  other.ask('chatSend', { channel: 1, receiver: 0, msg: '有人吗' });
  director.run(0.1);
  // Cells are found by the sender's id, since messages from elsewhere may stand in the list too.
  cells(chat)
    .find(({ dataVo }) => dataVo?.userId === other.me().userId)!
    .clickSelf();
  if (closes) gameContext.closePanel(chat.node);
  game.panel(FriendShowDetial)!.btn_chat();
  const next = game.panel(ChatUI)!;
  // While the chat is open the same panel is used again; once it was closed a new one opens.
  // Either way the talk is with the writer.
  expect([next === chat, next.playerNameT.string]).toEqual([!closes, other.me().userName]);
});

test('a busy world moves nothing that is being read, and only the newest stay', async () => {
  const game = await enter('mid');
  const panel = game.open('showChatUI', 1, 0);
  const { zone } = game.me().own;
  const talk = (from: number, to: number) => {
    // Speaks for the world directly, past the panel and the chatSend handler, and lets frames run
    // only after the whole batch, as with a burst of messages.
    for (let i = from; i < to; i++)
      say(game.world, circles.server(zone), { channel: 1, userId: game.me().userId, msg: `第${i}句` });
    director.run(0.1);
  };
  talk(0, 50);
  expect(said(panel).at(-1)).toBe('第49句');
  panel.list.scrollToOffset({ y: 1000 });
  director.run(0.1);
  const read = said(panel);
  panel.editBox.string = '正在写';
  talk(50, 1000);
  // With the list scrolled away from its end, 950 arrivals may change neither the visible texts
  // nor the half-written message; only the marker for newer ones appears.
  expect([said(panel), panel.newer.active, panel.editBox.string]).toEqual([read, true, '正在写']);
  // A channel is cut by 100 once it passes 400, so 401 becomes 301 and it stays well below 600.
  // The map by id has to shrink along with it, or it would grow for as long as the game runs.
  expect(chatData.worldList.length).toBeLessThan(2 * KEPT);
  expect(chatData.chatList.dic.size).toBeLessThan(2 * KEPT);
  panel.list.scrollToBottom();
  director.run(0.1);
  panel.toNewest();
  expect([said(panel).at(-1), panel.newer.active]).toEqual(['第999句', false]);
});

test('news run through the banner by their weight; calls for help go to the tasks, history stays silent', async () => {
  const game = await enter('mid');
  // Showing a banner does nothing here, so none ever reports that it has come or ended. The
  // manager stays busy and everything after the first message waits.
  const show = vi.spyOn(uicreator, 'showBroadcast').mockImplementation(() => {});
  // Signing in may already have set the shared manager going; its timers and its busy flag are
  // cleared so that counting starts from rest.
  timers.unscheduleAll(broadcastManager);
  broadcastManager.inBroadcast = false;
  for (const id of [10001, 10206, 10002]) announce(game.world, id, ['6|甲', '6|乙']);
  expect(show).toHaveBeenCalledTimes(1);
  // The first news went straight to the banner. The other two wait by priority, not by arrival.
  expect(broadcastManager.broadcastList.map(({ priority }) => priority)).toEqual([5, 3]);
  for (let i = 0; i < 20; i++) announce(game.world, 10001, [`6|${i}`, '6|乙']);
  // Colour tags are stripped so that the wording alone is compared.
  const waiting = broadcastManager.broadcastList.map(({ msg }) => msg.replace(/<.*?>/g, ''));
  expect(waiting).toHaveLength(5);
  expect(waiting[0]).toContain('王城易主');
  // Each message beyond five pushes out the oldest of the least important. The siege news
  // therefore keeps its place in front, and the latest of the twenty, number 19, is still there at
  // the end.
  expect(waiting[4]).toContain('19');
  expect(chatData.newMsgList).toHaveLength(3);
  // The banner couldn't be loaded
  director.run(6);
  // After 5 seconds without a banner the manager gives up and tries the next message. 6 seconds
  // leave time for one such retry, hence two calls in all.
  expect(show).toHaveBeenCalledTimes(2);

  const news = chatData.newMsgList.length;
  chatData.initChatList([{ id: 1e6, channel: 1, userId: 7, type: 2, msg: '来人' }]);
  // The record names channel 1, but its type makes it a call for help, which is filed among the
  // tasks. As history it stays out of the strip's news.
  expect([chatData.goList.at(-1)?.msg, chatData.newMsgList.length]).toEqual(['来人', news]);
  chatData.initChatList([{ id: 1e6 + 1, channel: 1, userId: 7, title: 9, vipLv: 4 }]);
  // A later message from the same sender carries a higher title and VIP level, and these are
  // written back into his older call.
  expect(chatData.goList.at(-1)).toMatchObject({ title: 9, vipLv: 4 });
});

test('a call for support leads to the stage of heroes', async () => {
  const game = await enter('max');
  const late = visit(game.world, 'late');
  say(game.world, circles.legion(game.me().corpsId), {
    channel: channels.tasks,
    type: Call.Legion,
    userId: late.me().userId,
    msg: '公会驻地缺一位援军！',
  });
  const panel = game.open('showChatUI', 1, 0);
  panel.btnHandler(undefined, channels.tasks);
  director.run(0.1);
  const call = cells(panel).at(-1)!;
  // The button to go there belongs to calls that lead somewhere; pressing it must open the support
  // panel with its five places.
  expect(call.goBtn.active).toBe(true);
  call.btn_Go();
  expect(game.panel(LegionSupportUI)!.places).toHaveLength(5);
});

test('a call in the strip of the city leads to the raid, a tap beside it to the chat', async () => {
  const game = await enter('max');
  const finder = visit(game.world, 'mid');
  // The call is made before the strip is created, so the strip has to pick it up from what is
  // already filed.
  finder.ask('lookForSeekHelp', { id: finder.me().own.finds[1]!.id });
  const strip = director.canvas.addChild(findPrefab('scene/city/chat')!.instantiate());
  director.run(0.1);
  const [call, none] = strip.getComponent(MainChatPanel)!.lines;
  const tap = ({ goBtnT }: ChatItemPanel) => {
    const { node } = goBtnT;
    // Touches a point 30 in from the left edge at half height, in world coordinates, so the tap
    // passes through the real hit test instead of calling a handler.
    const { x, y } = node.toWorld(node.left + 30, node.bottom + node.height / 2);
    touch.begin(1, x, y);
    touch.end(1);
    return [!!game.panel(XunFangPanelTypeThree), !!game.panel(ChatUI)];
  };
  expect(tap(none!)).toEqual([false, true]);
  // The chat opened by the first tap has to go, or the second tap would seem to have opened it as
  // well.
  game.panel(ChatUI)!.node.destroy();
  expect(tap(call!)).toEqual([true, false]);
});
