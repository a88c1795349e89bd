// What the commands need before anything else: the packages, and for tests a browser. Plain Node only.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

/** Ends the command where Node.js is too old for what it needs: the packages would only fail somewhere within. */
function needNode() {
  const { node } = JSON.parse(readFileSync('package.json', 'utf8')).engines;
  const [major, minor] = process.versions.node.split('.').map(Number);
  const fits = [...node.matchAll(/(\^|>=)(\d+)(?:\.(\d+))?/g)].some(([, from, first, second = 0]) =>
    major === Number(first) ? minor >= Number(second) : from === '>=' && major > Number(first),
  );
  if (fits) return;
  console.error(`This is Node.js ${process.versions.node}, and the game needs ${node}`);
  process.exit(1);
}

/** Installs the packages where they are missing or older than the lock file. */
export function needPackages() {
  needNode();
  const done = 'node_modules/.package-lock.json';
  if (existsSync(done) && statSync(done).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  console.log('Installing packages …');
  // After Ctrl+C npm takes away what it had begun, and the next try mustn't meet it there
  const wait = () => {};
  process.on('SIGINT', wait);
  const { status } = spawnSync('npm', ['ci', '--no-fund', '--no-audit', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  process.off('SIGINT', wait);
  // It has said what is wrong, such as no connection
  if (status !== 0) process.exit(status ?? 1);
}

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'msedge'];

function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) if (existsSync(join(folder, name))) return join(folder, name);
  }
  return undefined;
}

/** Path of a Chromium. Installs Debian's package where that is possible, and says what to do where not. */
export function needChromium() {
  const found = findChromium();
  if (found) return found;
  const isDebian =
    existsSync('/etc/os-release') && /debian|ubuntu/i.test(readFileSync('/etc/os-release', 'utf8'));
  if (isDebian && process.getuid?.() === 0) {
    console.log('Installing Chromium …');
    spawnSync('apt-get', ['update', '-q'], { stdio: 'ignore' });
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    spawnSync('apt-get', ['install', '-y', '-q', '--no-install-recommends', 'chromium'], {
      stdio: 'ignore',
      env,
    });
    const installed = findChromium();
    if (installed) return installed;
  }
  console.error('No Chromium found. Install one, or name it: CHROMIUM=/path/to/chromium npm test');
  return undefined;
}

/** Runs a command of the project's packages; answers its exit code. */
export function run(command, args = [], options = {}) {
  const { status, signal } = spawnSync(process.execPath, [join('node_modules', command), ...args], {
    stdio: 'inherit',
    ...options,
  });
  return signal ? 1 : (status ?? 1);
}

export const TSX = 'tsx/dist/cli.mjs';
export const VITE = 'vite/bin/vite.js';
