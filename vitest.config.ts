import { defineConfig } from 'vitest/config';
import { alias } from './vite.config.ts';

export default defineConfig({
  resolve: { alias },
  test: {
    include: ['{src,art,prefabs,world,scripts}/**/*.test.ts'],
    setupFiles: ['tests/setup.ts'],
    pool: 'threads',
    // Busy machines take their time.
    testTimeout: 30_000,
    hookTimeout: 30_000,
  },
});
