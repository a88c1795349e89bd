// One sheet of the ends of battles: each type won, those that can be lost also lost, each kind of panel without
// rewards. Name types to see only those: npx tsx scripts/results.ts 2 5 19
import { mkdir } from 'node:fs/promises';
import { createServer } from 'vite';
import { openBrowser } from '../tests/browser';

interface Page {
  getModule(name: string): { types(): number[]; show(...args: unknown[]): Promise<void> };
}

/**
 * Port 0 lets the system pick a free port, so the address is only known after listen. Without
 * watching, a file saved during the run can't reload the page between two pictures.
 */
const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
await server.listen();
const browser = await openBrowser();
const size = { width: 640, height: 1136 };
const page = await browser.newPage({ viewport: size });
// Both listeners are attached before the page loads, so that messages from its start are printed
// too.
page.on(
  'console',
  message => message.type() !== 'debug' && console.log(`[${message.type()}] ${message.text()}`),
);
page.on('pageerror', error => console.log(`[error] ${error.stack ?? error}`));
await page.goto(`${server.resolvedUrls!.local[0]}?open=`);
await page.waitForFunction('globalThis.pageReady', undefined, { timeout: 120_000 });

/**
 * Without arguments the list is empty, and the page itself is asked for its types, which works
 * only once pageReady is set.
 */
const asked = process.argv.slice(2).map(Number);
const types = asked.length
  ? asked
  : await page.evaluate(() => (globalThis as unknown as Page).getModule('resultPage').types());
/**
 * The second case takes its result from the parity of the type: 5 is shown with 1, and 2 with 2.
 * Named types get a third case without rewards, so "2 5 19" makes nine pictures.
 */
const cases = types.flatMap(type => [
  { type, winResult: 0, isEmpty: false },
  { type, winResult: type % 2 ? 1 : 2, isEmpty: false },
  ...(asked.length ? [{ type, winResult: 0, isEmpty: true }] : []),
]);
const shots: string[] = [];
for (const { type, winResult, isEmpty } of cases) {
  await page.evaluate(
    args => (globalThis as unknown as Page).getModule('resultPage').show(...args),
    [type, winResult, isEmpty],
  );
  // The picture shows whatever stands 2.6 seconds after show has resolved.
  await page.waitForTimeout(2600);
  const shot = await page.screenshot({ clip: { x: 0, y: 230, width: 640, height: 680 } });
  shots.push(
    `<figure><img width="320" src="data:image/png;base64,${shot.toString('base64')}">${type}: ${winResult}</figure>`,
  );
}
await mkdir('shots', { recursive: true });
/**
 * Room for eight in a row: a figure is 320 wide and the gap 6, so eight need 2602 of the 2608
 * points.
 */
const sheet = await browser.newPage({ viewport: { width: 8 * 326, height: 600 } });
await sheet.setContent(
  `<style>*{margin:0;color:#fff;font:16px sans-serif}body{background:#333;display:flex;flex-wrap:wrap;gap:6px}
  figure{width:320px}</style>${shots.join('')}`,
);
await sheet.screenshot({ path: 'shots/results.png', fullPage: true });
console.log('shots/results.png');
await browser.close();
await server.close();
process.exit(0);
