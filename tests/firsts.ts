import { setTimeout as wait } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import { servePage } from '../scripts/page';
import { startWorld } from '../world/main';
import { Phone } from './phone';

const RUNS = 3;
/** Seconds that the player looks at the city before the first tap. */
const LOOK = 12;
/** Seconds in which a panel or a battle has begun. */
const STAND = 4;

/** Phones have graphics cards; here the processor would fill the pixels, for longer than all else takes. */
const NO_PIXELS = `for (const name of ['drawElements', 'drawArrays', 'clear'])
  WebGL2RenderingContext.prototype[name] = () => {};`;

/** The longest time between two frames, from the next touch on. */
const WATCH = `globalThis.longest = new Promise(done => {
  const begin = () => {
    let last = performance.now();
    const end = last + ${1000 * STAND};
    let most = 0;
    const turn = () => {
      const now = performance.now();
      most = Math.max(most, now - last);
      last = now;
      if (now < end) requestAnimationFrame(turn);
      else done(most);
    };
    requestAnimationFrame(turn);
  };
  addEventListener('pointerdown', begin, { once: true, capture: true });
}); 0`;

/** The page believes that two minutes have gone by. */
const TWO_MINUTES = `new Promise(done => {
  const { now } = Performance.prototype;
  performance.now = () => now.call(performance) + 120_000;
  setTimeout(() => {
    delete performance.now;
    done();
  }, 1000);
})`;

async function longestFrame(phone: Phone, place: string): Promise<number> {
  await phone.evaluate(WATCH);
  await phone.tap(place);
  return phone.evaluate<number>('longest');
}

async function play(browser: Browser, address: string) {
  const phone = await Phone.take(browser);
  await phone.openGame(address);
  await phone.evaluate(NO_PIXELS);
  await phone.tap('enterBtn');
  await phone.see('挑战');
  await wait(1000 * LOOK);
  const panel = await longestFrame(phone, 'button3');
  await longestFrame(phone, 'button1');
  await phone.evaluate(TWO_MINUTES);
  const again = await longestFrame(phone, 'button3');
  for (const button of [4, 5, 6, 2, 1]) await longestFrame(phone, `button${button}`);
  await longestFrame(phone, 'fubenNode');
  const canvases = await phone.canvasBytes();
  const battle = await longestFrame(phone, 'fightPanel/challenge_btn');
  await phone.close();
  return { panel, again, battle, canvases };
}

/** What stumbles when it is seen for the first time on a phone: the built page, the best of some runs. */
export async function benchFirsts(browser: Browser, folder: string) {
  const runs: Awaited<ReturnType<typeof play>>[] = [];
  for (let run = 0; run < RUNS; run++) {
    const world = await startWorld({ port: 0, file: '' });
    const { address, close } = await servePage({ port: 0, world: world.port, folder });
    runs.push(await play(browser, address));
    await close();
    await world.close();
  }
  const least = (key: keyof (typeof runs)[0]) => Math.min(...runs.map(run => run[key]));
  return [
    { name: 'phone: hero panel opened, longest frame (aim 150)', value: least('panel'), unit: 'ms' },
    { name: 'phone: the same after two minutes elsewhere (aim 100)', value: least('again'), unit: 'ms' },
    { name: 'phone: first battle, longest frame (aim 250)', value: least('battle'), unit: 'ms' },
    {
      name: 'phone: canvases beside the textures after a round of panels (aim 60)',
      value: least('canvases') / 2 ** 20,
      unit: 'MB',
    },
  ];
}
