import { gzipSync } from 'node:zlib';
import type { Browser, Response } from 'playwright-core';
import { build } from 'vite';
import { servePage } from '../scripts/page';
import { startWorld } from '../world/main';
import { Play } from './play';

const FOLDER = 'build/bench';

/** What a browser knows of somebody who has played before: agreed, and read the day's notice. */
function remember(): void {
  const known = {
    agreementLeft: '1',
    isNew: '1',
    localNoticeTime: '1',
    noticeNoShow: new Date().toLocaleDateString(),
  };
  for (const [key, value] of Object.entries(known)) localStorage.setItem(key, value);
}

/** What a line would carry of an answer: texts are packed by servers, fonts and pictures are packed already. */
async function sizeOf(response: Response): Promise<number> {
  const body = await response.body().catch(() => Buffer.alloc(0));
  return /woff2|png|webp/.test(response.url()) ? body.length : gzipSync(body).length;
}

/** The way from the address to the city: the built page, opened by an empty browser. */
export async function benchCity(browser: Browser) {
  const world = await startWorld({ port: 0, file: '' });
  // The server for the other benchmarks has set it for development
  process.env.NODE_ENV = 'production';
  await build({ logLevel: 'error', build: { outDir: FOLDER } });
  const { address, close } = await servePage({ port: 0, world: world.port, folder: FOLDER });
  const context = await browser.newContext({ viewport: { width: 640, height: 1136 } });
  await context.addInitScript(remember);
  const play = new Play(await context.newPage(), address);
  const meter = await context.newCDPSession(play.page);
  await meter.send('Performance.enable', { timeDomain: 'threadTicks' });

  const sizes: Promise<number>[] = [];
  play.page.on('response', response => sizes.push(sizeOf(response)));
  const begun = performance.now();
  await play.open('as=max');
  await play.see('enterBtn');
  const ready = performance.now();
  await play.tap('enterBtn');
  await play.see('挑战');
  const entered = performance.now();
  const { metrics } = await meter.send('Performance.getMetrics');
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);

  await context.close();
  await close();
  await world.close();
  return [
    { name: 'from the address to the sign-in', value: (ready - begun) / 1000, unit: 's' },
    { name: 'from there to the city', value: (entered - ready) / 1000, unit: 's' },
    {
      name: 'of both the scripts alone, without drawing and waiting',
      value: metrics.find(({ name }) => name === 'ScriptDuration')!.value,
      unit: 's',
    },
    { name: 'loaded until then (aim 2.8)', value: bytes / 1e6, unit: 'MB' },
  ];
}
