import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { alias } from './vite.config.ts';

/** The renderer as one file: its hundreds of modules would take longer than most tests. */
const renderer = fileURLToPath(new URL('./node_modules/pixi.js/dist/pixi.min.mjs', import.meta.url));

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
    include: ['{src,art,prefabs,world,scripts}/**/*.test.ts'],
    setupFiles: ['tests/setup.ts'],
    pool: 'threads',
    // Busy machines take their time.
    testTimeout: 30_000,
    hookTimeout: 30_000,
    experimental: { fsModuleCache: true },
  },
});
