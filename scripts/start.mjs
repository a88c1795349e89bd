// npm start: the game with its local world, from a fresh checkout too. `npm run dev` adds live reload.
import { needPackages } from './setup.mjs';

needPackages();
// A signal to npm ends its shell, which hands nothing on
const shell = process.ppid;
if (process.env.npm_lifecycle_event)
  setInterval(() => process.ppid === shell || process.kill(process.pid, 'SIGTERM'), 1000).unref();

const args = process.argv.slice(2);
if (args.includes('--dev')) {
  // Page and world begin again whenever a file changes that the world uses
  process.env.WATCHED_SINCE = String(Date.now());
  process.argv.splice(2, args.length, 'watch', '--clear-screen=false', 'scripts/serve.ts', ...args);
  await import('tsx/cli');
} else {
  // In this process, so that signals reach the game itself
  const { register } = await import('tsx/esm/api');
  register();
  await import('./serve.ts');
}
