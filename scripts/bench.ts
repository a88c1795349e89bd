// Prints the rows of every benchmark as the page measures them.
import { readdirSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import { build, createServer } from 'vite';
import { benchCity } from '../tests/bench';
import { openBrowser } from '../tests/browser';
import { benchFirsts } from '../tests/firsts';
import { complain } from './options';

const FOLDER = 'build/bench';
/**
 * Without a word this is empty, which every path includes, so all benchmarks run.
 */
const only = process.argv[2] ?? '';
/**
 * These get the browser and the folder of a built page, where the others run inside the served
 * one.
 */
const phones = { city: benchCity, firsts: benchFirsts };
const files = ['art/bench.ts', ...readdirSync('src', { recursive: true, encoding: 'utf8' })];
/**
 * A benchmark is named by its folder, for those in `src` without that part: `art/bench.ts` gives
 * `art`. Windows has backslashes in these paths.
 */
const inPage = files.flatMap(file =>
  basename(file) === 'bench.ts' ? dirname(file).replaceAll('\\', '/') : [],
);
const names = [...new Set([...inPage, ...Object.keys(phones)])].sort();
if (!names.some(name => `${name}/bench.ts`.includes(only)))
  complain(`No benchmark's path has "${only}". There are ${names.join(', ')}; besides week and play.`);
// Browsers give a page that nothing else can look into a finer clock
const headers = {
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Embedder-Policy': 'require-corp',
};
const server = await createServer({
  server: { port: 0, hmr: false, watch: null, headers },
  logLevel: 'error',
});
await server.listen();
const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: 640, height: 1136 } });
page.on('console', message => {
  if (message.type() === 'error') console.error(message.text());
});
await page.goto(`${server.resolvedUrls!.local[0]}?bench=${encodeURIComponent(only)}`);
// The page sets `benchRows` when it has finished, for which it has ten minutes.
await page.waitForFunction('globalThis.benchRows', undefined, { timeout: 600_000 });
const rows = (await page.evaluate('benchRows')) as { name: string; value: number; unit: string }[];
const onPhones = Object.entries(phones).filter(([name]) => name.includes(only));
if (onPhones.length) {
  // The server for the other benchmarks has set it for development
  process.env.NODE_ENV = 'production';
  // Built only when one of these benchmarks is chosen, and before the first of them, since they
  // all get this folder.
  await build({ logLevel: 'error', build: { outDir: FOLDER } });
}
for (const [, bench] of onPhones) rows.push(...(await bench(browser, FOLDER)));
const width = Math.max(...rows.map(row => row.name.length));
// From 100 on values are rounded to whole numbers, below that to three digits: 1234.4 prints as
// 1234 and 3.14159 as 3.14.
for (const { name, value, unit } of rows) {
  console.log(
    `${name.padEnd(width)}  ${value >= 100 ? Math.round(value) : Number(value.toPrecision(3))} ${unit}`,
  );
}
await browser.close();
await server.close();
// A row without a number fails the command, though all rows are printed first.
process.exit(rows.some(row => Number.isNaN(row.value)) ? 1 : 0);
