import { LONGEST } from '../../src/data/talk';
import type { Flow, Play } from '../play';

const UPRIGHT = { width: 390, height: 844 };
const SIDEWAYS = { width: 844, height: 390 };
const KEYBOARD = 300;

/** The keyboard comes and goes with the field that is written in, and makes the page lower. */
async function settle({ page }: Play): Promise<void> {
  const isWriting = await page.evaluate(() => document.activeElement !== document.body);
  await page.setViewportSize({ ...UPRIGHT, height: UPRIGHT.height - (isWriting ? KEYBOARD : 0) });
}

/** A phone that is turned upright in the city, and a chat above its keyboard, with a thumb that is slow to leave 发送. */
const hand: Flow = async play => {
  const { page } = play;
  // A finger points
  await page.addInitScript(() => {
    const ask = window.matchMedia.bind(window);
    window.matchMedia = query => ask(query.replace('pointer: coarse', 'width'));
  });
  await page.setViewportSize(SIDEWAYS);
  await play.signIn('mid');
  await play.see('挑战');
  await page.setViewportSize(UPRIGHT);
  await play.tap('buttom/英雄');
  await play.tap('newGeneralUI/升级');
  await play.tap('buttom/征途');

  await play.tap('mainChatPanel');
  const { width } = await play.see('chatUI/content');
  await play.tap('chatUI/editBox');
  await settle(play);
  const field = await play.see('chatUI/editBox');
  if ((await play.see('chatUI/content')).width !== width)
    throw new Error('the keyboard made the game smaller');
  if (field.y > UPRIGHT.height - KEYBOARD) throw new Error('the keyboard covers the field');

  const input = page.locator('#game input');
  await input.fill('满'.repeat(LONGEST));
  await input.press('Home');
  await page.keyboard.insertText('多');
  const [text, caret] = await input.evaluate((one: HTMLInputElement) => [one.value, one.selectionEnd]);
  if (text !== '满'.repeat(LONGEST) || caret)
    throw new Error(`a full field took one more: ${text}, ${caret}`);

  await input.fill('在吗？');
  const { x, y } = await play.see('发送');
  await page.mouse.move(x, y);
  await page.mouse.down();
  await settle(play);
  await play.goOn(40);
  await page.mouse.up();
  await settle(play);
  await play.see('在吗？');
};

export default hand;
