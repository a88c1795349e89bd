import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { gzipSync } from 'node:zlib';
import { build, type Connect, createServer, type Plugin, preview, type Rolldown } from 'vite';
import { alias } from '../vite.config';

/** Stands in for the hosts of other editions, at ?host=rIrid. It comes before the game's own scripts. */
const HOST_PAGE = '/src/dev/hostPage.ts';

/** The built page lacks it, so it is built by itself. */
async function hostPage(): Promise<string> {
  const [made] = (await build({
    configFile: false,
    logLevel: 'warn',
    resolve: { alias },
    build: { write: false, lib: { entry: `.${HOST_PAGE}`, formats: ['es'] } },
  })) as Rolldown.RolldownOutput[];
  return made!.output[0].code;
}

/** Pages of the edition that counts money in hundredths. */
const REGIONAL = /[?&]host=dorvGame\b/;

/** As this process was begun: the server of the built page makes production of it. */
const env = { ...process.env };
let regional: Promise<number> | undefined;

/** Port of their world. It starts with the first of them, and keeps nothing. */
function regionalWorld(): Promise<number> {
  regional ??= new Promise((done, fail) => {
    const worker = new Worker(new URL('regional.mjs', import.meta.url), { env });
    worker.once('message', done).once('error', fail).unref();
  });
  return regional;
}

/** Their tables are those of their world. */
const handTables: Connect.NextHandleFunction = (request, response, next) => {
  if (request.url !== '/data.pack' || !REGIONAL.test(request.headers.referer ?? '')) return next();
  regionalWorld().then(port => {
    response.writeHead(307, { Location: `http://127.0.0.1:${port}/data.pack` }).end();
  }, next);
};

/** Tells the page, before its scripts run, where the local world listens. */
const tellWorld = (world: number): Plugin => {
  const tell = async (html: string, url = '') => {
    const port = REGIONAL.test(url) ? await regionalWorld() : world;
    const script = `<script>globalThis.gameHost = { vipContact: '1234', servers: { devPort: ${port} } };</script>`;
    const host = /[?&]host=/.test(url) ? `<script type="module" src="${HOST_PAGE}"></script>` : '';
    return html.replace('<head>', `<head>${script}${host}`);
  };
  return {
    name: 'tell-world',
    enforce: 'pre',
    configureServer: ({ middlewares }) => void middlewares.use(handTables),
    transformIndexHtml: { order: 'pre', handler: (html, { originalUrl }) => tell(html, originalUrl) },
    configurePreviewServer({ middlewares, config }) {
      middlewares.use(handTables);
      middlewares.use((request, response, next) => {
        const { pathname } = new URL(request.url ?? '/', 'http://page');
        if (pathname === HOST_PAGE) {
          response.setHeader('Content-Type', 'text/javascript');
          hostPage().then(code => response.end(code), next);
          return;
        }
        if (pathname !== '/' && pathname !== '/index.html') return next();
        response.setHeader('Content-Type', 'text/html');
        response.setHeader('Cache-Control', 'no-cache');
        const html = readFileSync(`${config.build.outDir}/index.html`, 'utf8');
        tell(html, request.url).then(told => response.end(told), next);
      });
    },
  };
};

/** Sends texts packed, as servers on the net do. */
const packsTexts: Plugin = {
  name: 'packs-texts',
  configurePreviewServer({ middlewares, config }) {
    const packed = new Map<string, Buffer>();
    for (const file of readdirSync(config.build.outDir, { recursive: true, encoding: 'utf8' })) {
      if (/\.(js|txt|pack)$/.test(file))
        packed.set(`/${file.replaceAll('\\', '/')}`, gzipSync(readFileSync(join(config.build.outDir, file))));
    }
    middlewares.use((request, response, next) => {
      const text = packed.get(new URL(request.url ?? '/', 'http://page').pathname);
      if (!text) return next();
      response.setHeader('Content-Type', request.url!.endsWith('.js') ? 'text/javascript' : 'text/plain');
      response.setHeader('Content-Encoding', 'gzip');
      response.end(text);
    });
  },
};

export interface PageOptions {
  /** 0 takes a free one. */
  port: number;
  /** Port of the local world. */
  world: number;
  /** Live reload instead of the built page. */
  dev?: boolean;
  /** Holds the built page. */
  folder?: string;
  /** Sends its texts packed. */
  packed?: boolean;
  /** Serves the sources without reloading open pages. */
  still?: boolean;
}

/** Serves the game to this machine. */
export async function servePage({ port, world, dev, still, folder = 'build/web', packed }: PageOptions) {
  const plugins = [tellWorld(world)];
  if (dev || still) {
    const server = await createServer({
      plugins,
      // Servers without these plugins would throw away what this one has prepared, and the other way round
      cacheDir: 'node_modules/.vite/page',
      server: { port, hmr: still ? false : undefined },
    });
    await server.listen();
    return { address: server.resolvedUrls!.local[0]!, close: () => server.close() };
  }
  if (packed) plugins.push(packsTexts);
  const server = await preview({ plugins, build: { outDir: folder }, preview: { port, host: '127.0.0.1' } });
  return { address: server.resolvedUrls!.local[0]!, close: () => server.close() };
}
