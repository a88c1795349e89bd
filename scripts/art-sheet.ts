// Contact sheets of the drawn art: npx tsx scripts/art-sheet.ts [names …] [--ratio=2]  →  shots/art-NAME.png, -2 …
import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { createServer } from 'vite';
import { openBrowser } from '../tests/browser';
import { cutsFonts } from './cutFonts';

/**
 * The slash at the end of the address stays in the path, so folder names can be appended directly.
 */
const root = fileURLToPath(new URL('..', import.meta.url));
/**
 * `--ratio=` has 8 characters, so `--ratio=2` leaves "2" and a canvas 300 wide gives a picture 600
 * wide; without the option it is 1.
 */
const ratio = Number(process.argv.find(arg => arg.startsWith('--ratio='))?.slice(8) ?? 1);
const wanted = process.argv.slice(2).filter(arg => !arg.startsWith('--'));

const server = await createServer({
  configFile: false,
  root,
  logLevel: 'error',
  cacheDir: `${root}node_modules/.vite-gallery`,
  plugins: [cutsFonts()],
  resolve: {
    alias: [
      { find: /^~\//, replacement: `${root}src/` },
      { find: /^~art\//, replacement: `${root}art/` },
    ],
  },
  server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
  optimizeDeps: { entries: ['art/gallery/gallery.ts'] },
});
await server.listen();
/**
 * Port 0 asks for any free one, so the number is known only once the server listens.
 */
const { port } = server.httpServer!.address() as { port: number };
const browser = await openBrowser();
try {
  const page = await browser.newPage({ viewport: { width: 1280, height: 1136 }, deviceScaleFactor: ratio });
  page.on('console', message => message.type() !== 'debug' && console.log(message.text()));
  page.on('pageerror', error => console.error(error.message));
  const address = `http://127.0.0.1:${port}/art/gallery/index.html`;
  // Each drawing gets a page load of its own, which counts as done when the body carries
  // `data-ready`; that it is attached is enough, it need not be visible.
  const open = async (name: string) => {
    await page.goto(`${address}?${name}`);
    return page.waitForSelector('body[data-ready]', { state: 'attached', timeout: 60_000 });
  };
  // Opened without a name, the page gives the names of all drawings in `data-ready`, parted by
  // spaces.
  const all = (await (await open('')).getAttribute('data-ready'))!.split(' ');
  mkdirSync(`${root}shots`, { recursive: true });
  for (const name of wanted.length ? wanted : all) {
    await open(name);
    const pieces = await page.locator('canvas').all();
    for (const [i, piece] of pieces.entries()) {
      // The first canvas has no number and the second, at index 1, gets `-2`.
      const file = `${root}shots/art-${name}${i ? `-${i + 1}` : ''}.png`;
      await piece.screenshot({ path: file });
      console.log(file);
    }
  }
} finally {
  await browser.close();
  await server.close();
}
