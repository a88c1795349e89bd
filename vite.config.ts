import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { defineConfig, type Plugin } from 'vite';
import { cutsFonts } from './scripts/cutFonts.ts';
import { listsModules } from './scripts/modules.ts';
import { unwritten } from './scripts/unwritten.ts';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export const alias = [
  { find: /^~\//, replacement: `${at('./src')}/` },
  { find: /^~art\//, replacement: `${at('./art')}/` },
  { find: /^~prefabs\//, replacement: `${at('./prefabs')}/` },
];

/** Answers what the page asks for beside its scripts. */
const pageData: Plugin = {
  name: 'page-data',
  configureServer(server) {
    server.middlewares.use((request, response, next) => {
      const { pathname } = new URL(request.url ?? '', 'http://page');
      if (!/^\/(world$|battle\/)|\.pack$/.test(pathname)) return next();
      server
        .ssrLoadModule('/scripts/pageData.ts')
        .then(({ answer }) => answer(pathname))
        .then(found => response.end(found), next);
    });
  },
  /** The built page has its tables beside it. */
  generateBundle() {
    execFileSync(process.execPath, [at('./node_modules/tsx/dist/cli.mjs'), at('./scripts/pack.ts')]);
    for (const fileName of ['data.pack', 'config.pack']) {
      this.emitFile({ type: 'asset', fileName, source: readFileSync(at(`./build/data/${fileName}`)) });
    }
  },
};

export default defineConfig({
  plugins: [unwritten(), listsModules(), cutsFonts(), pageData],
  resolve: { alias },
  build: {
    // Web views of apps and phones without updates; what these lack besides stands in src/boot/standIns.ts
    target: ['chrome90', 'firefox90', 'safari15'],
    outDir: 'build/web',
    emptyOutDir: true,
    chunkSizeWarningLimit: 4000,
    // Classes are found by name.
    rolldownOptions: { output: { keepNames: true }, checks: { pluginTimings: false } },
  },
  server: { host: '127.0.0.1', hmr: { overlay: false } },
});
