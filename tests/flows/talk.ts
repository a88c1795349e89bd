/*
 * Lets two pages talk to each other and judges the outcome mainly by the first page's `chatList`,
 * which `times` counts. `writeOn` takes `times` as its sign that a delayed answer has come. The
 * ids read from both pages find the first player's line in the world and name the pair that talks
 * in private.
 */
import { channels } from '../../src/data/talk';
import type { Line } from '../../world/line';
import { sendLetter } from '../../world/shared/letters';
import { circles, say } from '../../world/shared/messages';
import type { Flow, Play } from '../play';

/** Milliseconds until an answer comes. */
const SLOW = 2500;
/**
 * Tags that are never closed, then wide letters: 17 characters, filled up with 15 more W to 32.
 */
const HOSTILE = '<size=90><b>大<c>W'.padEnd(32, 'W');

const write = async (play: Play, text: string) => {
  await play.tap('editBox');
  await play.page.locator('#game input').fill(text);
  await play.tap('发送');
};

/**
 * Sends a message and writes on before its answer is there, in characters that are put together; sends these as they
 * are, and does the same again.
 */
async function writeOn(play: Play, line: Line, times: (text: string) => Promise<number>): Promise<void> {
  // `fill` sets a field's text at once; only the browser's debugging protocol can leave a
  // composition open.
  const driver = await play.page.context().newCDPSession(play.page);
  const field = play.page.locator('#game input');
  line.delay = SLOW;
  await write(play, '在吗？');
  // The first round sends the bare letters, whose answer the second awaits. That one sends
  // nothing, so its composition is still open for `insertText` to replace.
  for (const sent of ['在吗？', 'ni']) {
    await play.until('the field', () => field.isVisible());
    await driver.send('Input.imeSetComposition', { text: 'ni', selectionStart: 2, selectionEnd: 2 });
    await play.until(`the answer to ${sent}`, async () => (await times(sent)) > 0);
    if (!(await field.inputValue()).endsWith('ni')) throw new Error('the letters are lost');
    if (sent !== 'ni') await play.tap('发送');
  }
  line.delay = 0;
  await driver.send('Input.insertText', { text: '您' });
  await play.until('the new text alone', async () => (await field.inputValue()) === '您');
}

/** Two players on two pages: before all, from card to private talk, over a cut line, and until one wants to hear no more. */
const talk: Flow = async (play, { world }) => {
  await play.signIn('mid');
  await play.see('挑战');
  const other = await play.another();
  await other.open('as=max');
  await other.see('enterBtn', 90_000);
  await other.tap('enterBtn');
  await other.see('挑战');
  // The order of the pages decides who is `me` and who is `them`.
  const [me, them] = (await Promise.all(
    [play, other].map(one => one.value('gameRoleDataManager', 'roleVo.userId')),
  )) as [number, number];
  /** How often the first player sees that message. */
  const times = async (text: string) =>
    ((await play.value('chatData', 'chatList')) as { msg: string }[]).filter(({ msg }) => msg === text)
      .length;

  for (const one of [play, other]) {
    await one.refuseOffers();
    await one.tap('mainChatPanel');
    await one.see('chatUI/私聊');
  }
  await write(other, HOSTILE);
  // The text is drawn with a zero-width space after each "<". `look` strips blanks, but `\s`
  // doesn't match this one, so the place must contain it.
  await play.tap(HOSTILE.replaceAll('<', '<\u200b'));
  await play.tap('friendShowDetial/私聊');
  await play.see('走遍天下');
  await writeOn(play, world.lines.get(me)!, times);
  await other.tap('chatUI/私聊');
  await other.see('在吗？');

  world.lines.get(me)!.cut();
  // Said straight after the cut, without waiting for a new login, so the page has to catch up on
  // it.
  say(world, circles.pair(me, them), { channel: channels.private, userId: them, msg: '在的' });
  sendLetter(world, me, { title: '信', text: '' });
  await play.see('在的');
  const letters = (await play.value('mailData', 'mailList')) as unknown[];
  if (letters.length !== world.state.players[me]!.own.letters.length) throw new Error('a letter is missing');
  // A count of 0 means that a message was lost with the line, 2 that it was added again after the
  // new login.
  for (const text of ['在吗？', '在的', HOSTILE])
    if ((await times(text)) !== 1) throw new Error(`${text} stands there ${await times(text)} times`);

  await play.tap('在的');
  await play.tap('friendShowDetial/拉黑');
  await play.gone('在的');
  await write(other, '听得到吗？');
  // Until the sender sees his text, a count of 0 could just mean that it wasn't sent yet.
  await other.see('听得到吗？');
  if (await times('听得到吗？')) throw new Error('who is blocked was heard');
  // Each `Play` gathers the errors of its own page only.
  if (other.errors.length) throw new Error(other.errors.join('\n'));
};

export default talk;
