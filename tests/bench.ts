import type { Browser } from 'playwright-core';
import { build } from 'vite';
import { servePage } from '../scripts/page';
import { startWorld } from '../world/main';
import { Play } from './play';

const STEPS = 600;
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

/** Runs in the page: how long the scripts of each step take while the city is only looked at. */
function measureSteps(count: number): Promise<number[]> {
  const { director } = globalThis as unknown as { director: { step(): void } };
  const step = director.step.bind(director);
  const times: number[] = [];
  return new Promise(done => {
    director.step = () => {
      const begun = performance.now();
      step();
      if (times.push(performance.now() - begun) === count) done(times);
    };
  });
}

/** The way from the address to the city, and the city at rest: the built page, opened by an empty browser. */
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

  const begun = performance.now();
  await play.open('as=max');
  await play.see('enterBtn');
  const ready = performance.now();
  await play.tap('enterBtn');
  await play.see('挑战');
  const entered = performance.now();
  const { metrics } = await meter.send('Performance.getMetrics');
  const times = (await play.page.evaluate(measureSteps, STEPS)).sort((a, b) => a - b);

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
    { name: 'the city at rest: a step', value: times.reduce((a, b) => a + b) / STEPS, unit: 'ms' },
    { name: '95 % of the steps under', value: times[Math.floor(STEPS * 0.95)]!, unit: 'ms' },
  ];
}
