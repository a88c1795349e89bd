// A world that counts money in hundredths, beside the other one: a process has its tables once.
import { parentPort } from 'node:worker_threads';
import { register } from 'tsx/esm/api';

register();
const { countInHundredths } = await import('../world/tables/hundredths.ts');
countInHundredths();
const { startWorld } = await import('../world/main.ts');
const { port } = await startWorld({ port: 0, file: '' });
parentPort.postMessage(port);
