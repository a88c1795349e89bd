import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export const alias = [
  { find: /^~\//, replacement: `${at('./src')}/` },
  { find: /^~art\//, replacement: `${at('./art')}/` },
  { find: /^~prefabs\//, replacement: `${at('./prefabs')}/` },
];

export default defineConfig({
  resolve: { alias },
  build: {
    target: 'es2022',
    outDir: 'build/web',
    emptyOutDir: true,
    chunkSizeWarningLimit: 4000,
    // Classes are found by name.
    rolldownOptions: { output: { keepNames: true } },
  },
  server: { host: '127.0.0.1', hmr: { overlay: false } },
});
