/*
 * Times the way from the address to the city in a phone's browser, against a world and a page
 * server started for it. Quick and slow lines take turns, one run at a time, so that runs don't
 * compete. Each figure is the least of its line's runs, so two figures may stem from different
 * runs.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import { servePage } from '../scripts/page';
import { startWorld } from '../world/main';
import { Phone } from './phone';

const RUNS = 3;
/** Seconds that the player spends at the sign-in. */
const PAUSE = 3;

/** Seconds and bytes of one way from the address to the city, by an empty browser. */
async function enterCity(browser: Browser, address: string, isSlow: boolean) {
  const phone = await Phone.take(browser, isSlow);
  const signIn = await phone.openGame(address);
  await wait(1000 * PAUSE);
  const tapped = await phone.tap('enterBtn');
  const { at: city } = await phone.see('挑战');
  const scripts = await phone.scriptSeconds();
  // Counts bodies as they were sent, still compressed and without headers. The page's own document
  // is no 'resource' entry and isn't in the sum.
  const bytes = await phone.evaluate<number>(
    `performance.getEntriesByType('resource').reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0)`,
  );
  await phone.close();
  // `city` includes the pause at the sign-in, `afterTap` doesn't: a tap at 5 s and the city at 7 s
  // give 7 and 2.
  return { signIn, afterTap: city - tapped, city, scripts, bytes };
}

/** The way from the address to the city on a phone: the built page, the quickest of some runs. */
export async function benchCity(browser: Browser, folder: string) {
  const world = await startWorld({ port: 0, file: '' });
  // Started second, since it needs the port that the world was given.
  const { address, close } = await servePage({ port: 0, world: world.port, folder, packed: true });
  const quick: Awaited<ReturnType<typeof enterCity>>[] = [];
  const slow: typeof quick = [];
  for (let run = 0; run < RUNS; run++) {
    quick.push(await enterCity(browser, address, false));
    slow.push(await enterCity(browser, address, true));
  }
  await close();
  await world.close();
  const least = (ways: typeof quick, key: keyof (typeof quick)[0]) => Math.min(...ways.map(way => way[key]));
  return [
    { name: 'phone: from the address to the sign-in', value: least(quick, 'signIn'), unit: 's' },
    { name: 'phone: from the tap to the city', value: least(quick, 'afterTap'), unit: 's' },
    {
      name: 'phone: of both the scripts alone, without drawing and waiting',
      value: least(quick, 'scripts'),
      unit: 's',
    },
    { name: 'phone, slow line: from the address to the sign-in', value: least(slow, 'signIn'), unit: 's' },
    {
      name: `phone, slow line: from the address to the city, with ${PAUSE} s at the sign-in`,
      value: least(slow, 'city'),
      unit: 's',
    },
    { name: 'loaded until then (aim 2.1)', value: least(quick, 'bytes') / 1e6, unit: 'MB' },
  ];
}
