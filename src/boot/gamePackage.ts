import { addPrefabs, type Prefab } from '~/engine';
import { type ModuleBody, ModuleTable } from './moduleTable';

// Everything of the game beyond the start: fetched behind the progress bar.
const files = import.meta.glob(
  ['../**/*.ts', '!../**/*.test.ts', '!../**/bench.ts', '!../engine/**', '!../boot/**', '!../net/schema/**'],
  { eager: true, import: 'default' },
);
const prefabFiles = import.meta.glob<Prefab>('../../prefabs/**/*.ts', { eager: true, import: 'default' });

const bodies: Record<string, ModuleBody> = {};
for (const [path, made] of Object.entries(files)) {
  if (made === undefined) continue;
  const name = path.slice(path.lastIndexOf('/') + 1, -3);
  bodies[name] = (_request, module) => {
    module.exports = made;
  };
}

/** Modules that others rely on while they run. */
const FIRST = ['ajustPhoneXUtil', 'config', 'game', 'Lang'];

export const modules = new ModuleTable(bodies, [...FIRST, ...Object.keys(bodies).sort()]);

addPrefabs(
  Object.fromEntries(
    Object.entries(prefabFiles).map(([path, made]) => [path.slice('../../prefabs/'.length, -3), made]),
  ),
);
