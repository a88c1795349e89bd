// npm run bench -- [word]: the benchmarks, run in a browser; with a word only those whose path holds it.
// npm run bench -- week [role …]: a week of the sample world, in figures.
// npm run bench -- play [role …]: a player by chance, and what is wrong afterwards.
import { needChromium, needPackages, run, TSX } from './setup.mjs';

needPackages();
const [word, ...roles] = process.argv.slice(2);
if (word === 'week') process.exit(run(TSX, ['scripts/week.ts', ...roles]));
if (word === 'play') {
  // Without its command line the test runner takes the roles for files
  const env = { ...process.env, PLAY: JSON.stringify(roles) };
  process.exit(run('vitest/vitest.mjs', ['run', '--config', 'tests/chance.config.ts'], { env }));
}
const chromium = needChromium();
if (!chromium) process.exit(1);
process.exit(
  run(TSX, ['scripts/bench.ts', ...process.argv.slice(2)], { env: { ...process.env, CHROMIUM: chromium } }),
);
