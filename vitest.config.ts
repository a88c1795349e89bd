import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { alias } from './vite.config.ts';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** The renderer as one file: its hundreds of modules would take longer than most tests. */
const renderer = at('./node_modules/pixi.js/dist/pixi.min.mjs');

const folders = ['src', 'art', 'prefabs', 'world', 'scripts'];
const tests = folders.flatMap(folder =>
  readdirSync(at(folder), { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.test.ts'))
    .map(file => `${folder}/${file.replaceAll('\\', '/')}`),
);
const calls = /import \{[^}]*\benter\b[^}]*\} from '.*testing'/;
/** Files that call `enter` play the whole game. Loading it takes longer than most of them, so they share it. */
const playing = tests.filter(file => calls.test(readFileSync(at(file), 'utf8')));
const FILES_A_PROCESS = 40;

export default defineConfig({
  resolve: { alias: [...alias, { find: /^pixi\.js(\/filters)?$/, replacement: renderer }] },
  plugins: [
    {
      name: 'globs-are-not-kept',
      configureVitest({ experimental_defineCacheKeyGenerator: define }) {
        define(({ sourceCode }) => (sourceCode.includes('import.meta.glob') ? false : undefined));
      },
    },
  ],
  test: {
    setupFiles: ['tests/setup.ts'],
    // Threads are a little quicker, but Node sometimes ends them, and all with them, on a busy machine
    pool: 'forks',
    // Busy machines take their time.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    experimental: { fsModuleCache: true },
    projects: [
      {
        extends: true,
        test: { name: 'parts', include: folders.map(folder => `${folder}/**/*.test.ts`), exclude: playing },
      },
      {
        extends: true,
        test: {
          name: 'game',
          include: playing,
          isolate: false,
          maxWorkers: Math.ceil(playing.length / FILES_A_PROCESS),
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
