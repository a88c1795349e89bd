// npm run shot -- "showConfirmLayer('…')" …: pictures of panels, several on one sheet.
import { needChromium, needPackages, run, TSX } from './setup.mjs';

needPackages();
const chromium = needChromium();
if (!chromium) process.exit(1);
process.exit(
  run(TSX, ['scripts/shot.ts', ...process.argv.slice(2)], { env: { ...process.env, CHROMIUM: chromium } }),
);
