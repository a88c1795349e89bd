// npm test: types, lint, unit tests, build and browser flows, from a fresh checkout too.
// npm test -- <file> …: the unit tests of those files alone.
import { needChromium, needPackages, run, TSX, VITE } from './setup.mjs';

needPackages();
const VITEST = 'vitest/vitest.mjs';
const files = process.argv.slice(2);
if (files.length) process.exit(run(VITEST, ['run', ...files]));
const chromium = needChromium();
const env = { ...process.env, CHROMIUM: chromium ?? '' };

const steps = [
  ['Types', 'typescript/bin/tsc', ['--noEmit']],
  ['Lint', '@biomejs/biome/bin/biome', ['check', '--error-on-warnings']],
  ['Unit tests', VITEST, ['run', '--reporter=minimal', '--silent=passed-only']],
  ['Build', VITE, ['build', '--logLevel', 'warn']],
  ['Browser flows', TSX, ['tests/flows.ts']],
];

for (const [name, command, args] of steps) {
  const begun = Date.now();
  console.log(`\n== ${name}`);
  const code = run(command, args, { env });
  console.log(`${name}: ${code ? 'failed' : 'fine'} after ${((Date.now() - begun) / 1000).toFixed(1)} s`);
  if (code) process.exit(code);
}
