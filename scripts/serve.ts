// Serves the page and the local world on this machine.
import { parseArgs } from 'node:util';
import { build, createServer, preview } from 'vite';
import { startWorld } from '../world/main';

const { values } = parseArgs({
  options: {
    /** Live reload instead of the built page. */
    dev: { type: 'boolean' },
    port: { type: 'string', default: '8100' },
    world: { type: 'string', default: '9100' },
    /** Starts the sample world anew. */
    reset: { type: 'boolean' },
  },
});

const world = await startWorld({ port: Number(values.world), reset: values.reset });
const port = Number(values.port);
let address: string | undefined;
if (values.dev) {
  const server = await createServer({ server: { port } });
  await server.listen();
  address = server.resolvedUrls?.local[0];
} else {
  await build({ logLevel: 'warn' });
  const server = await preview({ preview: { port, host: '127.0.0.1' } });
  address = server.resolvedUrls?.local[0];
}
console.log(`\nThe game: ${address}`);
console.log(`The local world listens on port ${world.port}. Ctrl+C ends both.`);
