// Plays through the built game in a real browser, each flow against a world of its own.
// `npx tsx tests/flows.ts enter` plays those whose names contain the word; `--sources` needs no build.
import { mkdirSync, readdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { servePage } from '../scripts/page';
import { setEvent } from '../world/events/schedule';
import { startWorld } from '../world/main';
import { openBrowser } from './browser';
import { type Flow, Play } from './play';
import './clock';
import { comparePictures } from './picture';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { sources: { type: 'boolean' } },
});
const word = positionals[0] ?? '';
const names = readdirSync(new URL('flows', import.meta.url))
  .map(file => file.replace(/\.ts$/, ''))
  .filter(name => name.includes(word));
const AT_ONCE = 2;
const DAY_GIFTS = 52;
const LONGEST = 300_000;
/** The player is far from the server: days and hours are the server's all the same. */
const timezoneId = new Date().getTimezoneOffset() > 0 ? 'Asia/Tokyo' : 'Pacific/Honolulu';

const browser = await openBrowser();
let failures = 0;

async function play(name: string): Promise<void> {
  const { default: flow } = (await import(`./flows/${name}`)) as { default: Flow };
  const world = await startWorld({ port: 0, file: '' });
  // Its packs open by themselves with each entry, over whatever a flow is about to tap
  setEvent(world.world, DAY_GIFTS, { days: 0 });
  const { address, close } = await servePage({ port: 0, world: world.port, still: values.sources });
  // Few pixels: the browser draws without a graphics card.
  const viewport = { width: 640, height: 1136 };
  const context = await browser.newContext({ viewport, deviceScaleFactor: 0.5, timezoneId });
  const player = new Play(await context.newPage(), address);
  const begun = Date.now();
  const say = (how: string) =>
    console.log(`${name}: ${how} after ${((Date.now() - begun) / 1000).toFixed(1)} s`);
  try {
    let late: NodeJS.Timeout | undefined;
    const tooLong = new Promise<never>((_, fail) => {
      late = setTimeout(() => fail(new Error('takes too long')), LONGEST);
    });
    await Promise.race([flow(player, world), tooLong]).finally(() => clearTimeout(late));
    for (const page of context.pages()) await comparePictures(page, name);
    if (player.errors.length) throw new Error(`the page complained:\n${player.errors.join('\n')}`);
    say('fine');
  } catch (error) {
    failures++;
    say('failed');
    console.error(error);
    if (player.errors.length) console.error(player.errors.join('\n'));
    mkdirSync('build/flows', { recursive: true });
    await player.page.screenshot({ path: `build/flows/${name}.png` }).catch(() => {});
  } finally {
    await context.close();
    await close();
    await world.close();
  }
}

const waiting = [...names];
await Promise.all(
  Array.from({ length: AT_ONCE }, async () => {
    for (let name = waiting.shift(); name; name = waiting.shift()) await play(name);
  }),
);
await browser.close();
if (!names.length) console.error(`no flow is called ${word}`);
process.exit(failures || !names.length ? 1 : 0);
