// Saves pictures of panels, opened from the address as on the development page.
import { mkdir } from 'node:fs/promises';
import { createServer } from 'vite';
import { openBrowser } from '../tests/browser';
import { Play } from '../tests/play';
import { complain, readOptions } from './options';

const { values, positionals } = readOptions({
  allowPositionals: true,
  options: {
    /** Path of the picture. */
    out: { type: 'string', default: 'shots/shot.png' },
    /** Size of the window; a narrow one is a phone's. */
    size: { type: 'string', default: '640x1136' },
    /** Seconds to wait before the picture is taken. */
    wait: { type: 'string', default: '1' },
    /**
     * What is tapped then, by its name or text; each gives one more picture. The lines of a list are called by their
     * number: "heads/1/face".
     */
    tap: { type: 'string', multiple: true, default: [] },
    /** The address of a game that `npm run dev` has started; without it one is started. */
    at: { type: 'string' },
    /** The number of an event that is open then, in a world of its own. */
    event: { type: 'string' },
    /** A sample role to sign in as. */
    as: { type: 'string' },
    /** The scene below the panel, such as mainCityNew; nothing without it. */
    scene: { type: 'string' },
    /** Opens an address as it is instead of a panel. */
    page: { type: 'boolean' },
  },
});

if (values.event && values.at) complain('An event opens in a world of its own: without --at.');
if (values.at) {
  const page = await fetch(values.at).catch(() => complain(`Nothing answers at ${values.at}`));
  if (!(await page.text()).includes('/@vite/client'))
    complain('A built game opens no panels: --at takes the address of one that npm run dev has started.');
}
const [width, height] = values.size.split('x').map(Number) as [number, number];
const opening = openBrowser();
const server = values.at
  ? undefined
  : await createServer({ server: { port: 0, hmr: { overlay: false }, watch: null }, logLevel: 'error' });
await server?.listen();
const address = values.at ?? server!.resolvedUrls!.local[0]!;
// The local world starts while the page loads
const world = server && fetch(`${address}world`);
const browser = await opening;
if (values.event) {
  const open = `http://127.0.0.1:${await (await world!).text()}/control/event?type=${values.event}`;
  const { error } = await (await fetch(open, { method: 'POST' })).json();
  if (error) complain(error);
}

/** Answers whether there was something to tap; without, the pictures so far are kept. */
async function tap(play: Play, place: string): Promise<boolean> {
  try {
    await play.see(place, 20_000);
    await play.tap(place);
    return true;
  } catch (error) {
    console.log(`[error] ${(error as Error).message}`);
    return false;
  }
}

/** Loads the game and opens what the address says. */
async function load(call: string): Promise<Play> {
  const phone = width < 500 ? { isMobile: true, hasTouch: true, deviceScaleFactor: 2 } : {};
  const page = await browser.newPage({ viewport: { width, height }, ...phone });
  page.on('console', message => {
    // Without a graphics card the driver has much to say
    if (message.type() !== 'debug' && !message.text().includes('GL Driver'))
      console.log(`[${message.type()}] ${message.text()}`);
  });
  page.on('pageerror', error => console.log(`[error] ${error.stack ?? error}`));
  const query = new URLSearchParams(values.page || !call ? call : { open: call });
  for (const name of ['as', 'scene'] as const) if (values[name]) query.set(name, values[name]);
  const play = new Play(page, address);
  // The first page takes long on a busy machine
  page.setDefaultTimeout(180_000);
  await play.open(String(query));
  // The server has said what is wrong
  if (world && !(await world).ok) process.exit(1);
  await page.waitForFunction('globalThis.pageReady', undefined, { timeout: 180_000 }).catch(() => {});
  return play;
}

const shots: Buffer[] = [];
let play: Play | undefined;
for (const call of positionals.length ? positionals : ['']) {
  // Loading takes most of the time: panels open one after the other in the same game
  if (play && !values.page) await play.page.evaluate(`openNext(${JSON.stringify(call)})`);
  else {
    await play?.page.close();
    play = await load(call);
  }
  const { page } = play;
  for (const place of ['', ...values.tap]) {
    if (place && !(await tap(play, place))) break;
    await play.goOn(Number(values.wait) * 60);
    shots.push(await page.screenshot());
  }
  const missing = (await page.evaluate('globalThis.missingPictures?.() ?? []')) as string[];
  if (missing.length) console.log(`pictures without a recipe of their own: ${missing.join(', ')}`);
}

await mkdir(values.out.replace(/[^/]*$/, '') || '.', { recursive: true });
const sheet = await browser.newPage({
  viewport: { width: Math.min(4, shots.length) * (width + 12), height },
});
await sheet.setContent(
  `<body style="margin:0;background:#333;display:flex;flex-wrap:wrap;gap:12px">${shots
    .map(shot => `<img width="${width}" src="data:image/png;base64,${shot.toString('base64')}">`)
    .join('')}`,
);
await sheet.screenshot({ path: values.out, fullPage: true });
console.log(values.out);
await browser.close();
await server?.close();
process.exit(0);
