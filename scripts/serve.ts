// Serves the page and the local world on this machine.
import { statSync } from 'node:fs';
import { build } from 'vite';
import { keptIn, startWorld } from '../world/main';
import { complain, readOptions, readPort } from './options';
import { servePage } from './page';

const { values } = readOptions({
  options: {
    /** Live reload instead of the built page. */
    dev: { type: 'boolean' },
    port: { type: 'string', default: '8100' },
    world: { type: 'string', default: '9100' },
    /** Another world than the usual one, such as that of a week that was played. */
    file: { type: 'string', default: keptIn },
    /** Starts the sample world anew. */
    reset: { type: 'boolean' },
  },
});

const port = readPort(values.port);
/** Live reload runs this again after each change, but the world begins anew only once. */
const wasReset =
  (statSync(values.file, { throwIfNoEntry: false })?.mtimeMs ?? 0) > Number(process.env.WATCHED_SINCE);
let address = '';
const world = await startWorld({
  port: readPort(values.world),
  reset: values.reset && !wasReset,
  file: values.file,
  address: () => address,
}).catch(error => {
  if (error.code === 'EADDRINUSE')
    complain(`Port ${values.world} is taken by something else: npm start -- --world 9200`);
  if (error.code === 'EBUSY') complain(error.message);
  throw error;
});
/** What was changed in the last moment is kept, too, and how long everybody was there. */
function stop(): void {
  world.finish();
  process.exit();
}
// On, not once: a second signal would end the process while it writes
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, stop);
if (!values.dev) {
  console.log('Building the game …');
  await build({ logLevel: 'warn' });
}
({ address } = await servePage({ port, world: world.port, dev: values.dev }));
console.log(`\nThe game: ${address}`);
console.log(`The local world listens on port ${world.port}. Ctrl+C ends both.`);
