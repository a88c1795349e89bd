// Serves the page and the local world on this machine.
import { build } from 'vite';
import { startWorld } from '../world/main';
import { readOptions, readPort } from './options';
import { servePage } from './page';

const { values } = readOptions({
  options: {
    /** Live reload instead of the built page. */
    dev: { type: 'boolean' },
    port: { type: 'string', default: '8100' },
    world: { type: 'string', default: '9100' },
    /** Another world than the usual one, such as that of a week that was played. */
    file: { type: 'string' },
    /** Starts the sample world anew. */
    reset: { type: 'boolean' },
  },
});

const port = readPort(values.port);
let address = '';
const world = await startWorld({
  port: readPort(values.world),
  reset: values.reset,
  file: values.file,
  address: () => address,
}).catch(error => {
  if (error.code === 'EADDRINUSE')
    console.error(`Port ${values.world} is taken by something else: npm start -- --world 9200`);
  else if (error.code === 'EBUSY') console.error(error.message);
  else throw error;
  process.exit(1);
});
/** What was changed in the last moment is kept, too, and how long everybody was there. */
function stop(): void {
  world.finish();
  process.exit();
}
// On, not once: a second signal would end the process while it writes
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, stop);
// A signal to npm ends its shell, which hands nothing on
const shell = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === shell || stop(), 1000).unref();
if (!values.dev) {
  console.log('Building the game …');
  await build({ logLevel: 'warn' });
}
({ address } = await servePage({ port, world: world.port, dev: values.dev }));
console.log(`\nThe game: ${address}`);
console.log(`The local world listens on port ${world.port}. Ctrl+C ends both.`);
