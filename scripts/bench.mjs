// npm run bench -- [word]: the benchmarks, run in a browser; with a word only those whose path holds it.
import { needChromium, needPackages, run, TSX } from './setup.mjs';

needPackages();
const chromium = needChromium();
if (!chromium) process.exit(1);
process.exit(
  run(TSX, ['scripts/bench.ts', ...process.argv.slice(2)], { env: { ...process.env, CHROMIUM: chromium } }),
);
