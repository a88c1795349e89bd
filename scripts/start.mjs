// npm start: the game with its local world, from a fresh checkout too. `npm run dev` adds live reload.
import { needPackages } from './setup.mjs';

needPackages();
// In this process, so that signals reach the game itself
const { register } = await import('tsx/esm/api');
register();
await import('./serve.ts');
