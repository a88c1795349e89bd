import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  resolve: {
    alias: [
      { find: /^~\//, replacement: `${at('./src')}/` },
      { find: /^~art\//, replacement: `${at('./art')}/` },
      { find: /^~prefabs\//, replacement: `${at('./prefabs')}/` },
    ],
  },
  test: {
    include: ['{src,art,prefabs,world,scripts}/**/*.test.ts'],
    setupFiles: ['tests/setup.ts'],
    isolate: false,
    pool: 'threads',
  },
});
