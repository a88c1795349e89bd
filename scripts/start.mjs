// npm start: the game with its local world, from a fresh checkout too. `npm run dev` adds live reload.
import { needPackages, run, TSX } from './setup.mjs';

needPackages();
process.exit(run(TSX, ['scripts/serve.ts', ...process.argv.slice(2)]));
