import { addPrefabs, type Prefab } from '~/engine';
import ajustPhoneXUtil from './ajustPhoneXUtil';
import config from './config';
import { type ModuleBody, ModuleTable } from './moduleTable';
import type { Package } from './packages';

type Files = Record<string, { default?: unknown } | undefined>;

/** Modules that others rely on while they run. */
const FIRST = ['ajustPhoneXUtil', 'config', 'Lang'];
const PREFABS = '../../prefabs/';

/** Makes a package of its files: modules by name, prefabs by path. */
export function assemble(files: Files, prefabs: Files): Package {
  // The first two were made with the first scene already.
  const made: Record<string, unknown> = { ajustPhoneXUtil, config };
  for (const [path, file] of Object.entries(files)) {
    if (file?.default !== undefined) made[path.slice(path.lastIndexOf('/') + 1, -3)] = file.default;
  }
  const bodies: Record<string, ModuleBody> = {};
  for (const [name, value] of Object.entries(made)) {
    bodies[name] = (_request, module) => {
      module.exports = value;
    };
  }
  for (const [path, file] of Object.entries(prefabs)) {
    if (file?.default) addPrefabs({ [path.slice(PREFABS.length, -3)]: file.default as Prefab });
  }
  const names = new Set([...FIRST, ...Object.keys(bodies).sort()]);
  return { modules: new ModuleTable(bodies, [...names]) };
}
