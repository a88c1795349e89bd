/*
 * Moves the world's clock and the hunt's phases by hand and checks what two signed-in pages show
 * of it. Only the first page strikes, so the second has to learn of each change through the world.
 * The letters are counted last, in the world's own state, once the hunt is over.
 */
import { beast, woundBeast } from '../../world/events/beast';
import { setEvent } from '../../world/events/schedule';
import { playerOf } from '../../world/login';
import { setPhase } from '../../world/shared/phases';
import type { Flow } from '../play';

/** Two players hunt the same beast: both see it struck, fall and return, and both are paid. */
const festival: Flow = async (play, { world }) => {
  // Negative after ten: at 15:00 it is -18_000_000.
  world.state.ahead = new Date().setHours(10, 0, 0, 0) - Date.now();
  setEvent(world, 30, { days: 7, param: 2 });
  setPhase(world, beast, 'alive');
  await play.signIn('max');
  await play.see('挑战');
  const other = await play.another();
  await other.open('as=late');
  await other.tap('enterBtn');
  await other.see('挑战');

  const life = async (one: typeof play) => Number(await one.value('WildBossData', 'nianBody.hp'));
  for (const one of [play, other]) {
    await one.call('uicreator', 'showNewYearActivityUI');
    await one.see('年兽商店');
  }
  const before = await life(other);
  await play.tap('newYearActivityUI/轰天雷');
  await play.tap('awardLayer/确定');
  await play.gone('awardLayer');
  await other.until('the other sees the blow', async () => (await life(other)) < before);

  woundBeast(world, 1e-9);
  await play.tap('newYearActivityUI/轰天雷');
  await play.tap('awardLayer/确定');
  await play.gone('awardLayer');
  for (const one of [play, other]) await one.see('年兽已被击退');
  // Added, so that the shift to ten o'clock stays.
  world.state.ahead += 61_000;
  for (const one of [play, other]) await one.see('newYearActivityUI/鞭炮');

  setPhase(world, beast, 'over');
  for (const one of [play, other]) await one.see('年兽到来还有：');
  // The match is greedy: what follows the last ## is left, and a title without one stays whole.
  const letters = (login: string) =>
    playerOf(world, login).own.letters.map(({ title }) => title.replace(/^.*##/, ''));
  if (!letters('max').includes('66')) throw new Error('the ranks were not paid');
  // The second player never struck, yet must get this letter too; two are as wrong as none.
  for (const login of ['max', 'late'])
    if (letters(login).filter(mail => mail === '67').length !== 1)
      throw new Error('the kill was not paid once');
  // The runner reads only the first page's errors.
  if (other.errors.length) throw new Error(other.errors.join('\n'));
};

export default festival;
